/*
 * Takes a single item off a tile's list and swaps the ground picture.
 */
#include "app/kit/IsoTile.h"

void IsoTile::removeItem(const IsoItem& item)
{
    const auto last = std::find_if(_items.rbegin(), _items.rend(),
                                   [&item](const auto& other) { return other.get() == &item; });
    // base() points one past a reverse iterator's element, so next() comes first; an unlisted item
    // changes nothing.
    if (last != _items.rend())
        _items.erase(std::next(last).base());
}

void IsoTile::changeGround(stage::Ref<stage::Image> ground, float offsetX, float offsetY)
{
    if (_ground)
        _ground->removeFromParent();
    _ground = add(std::move(ground));
    _ground->alignPivot();
    _ground->moveBy(offsetX, offsetY);
}
