/*
 * Turns a text into glyphs with pen positions. read() makes an unscaled item of each visible
 * character, breakLines() groups the items into lines at a given scale, and place() aligns the
 * lines in the field and writes the glyphs. To shrink a text, the constructor tries scales with
 * fits(), which breaks the lines anew each time. The steps pass their results on in _items and
 * _lines, so their order matters.
 */
#include "stage/text/TextLayout.h"

#include "stage/text/Utf8.h"

#include <algorithm>
#include <cmath>

namespace stage
{

namespace
{

// In em. Capitals stand in the middle of their line, so that captions look centred.
constexpr float LINE_HEIGHT = 1.2f;
constexpr float BASE_LINE = 0.96f;

constexpr float TITLE_SIZE = 48; // texts of this size or larger use the titles' typeface
// A text that doesn't fit even at this scale sticks out of its field.
constexpr float SMALLEST_SCALE = 0.3f;

bool isSpace(char32_t character)
{
    // 0x3000 is the wide space of Chinese and Japanese. The no-break space isn't included, so no
    // line ends at it.
    return character == ' ' || character == '\t' || character == 0x3000;
}

// Control characters and the like, which have no shape of their own.
bool isInvisible(char32_t character)
{
    return (character < 0x20 && character != '\n' && character != '\t') || character == 0xFEFF
        || (character >= 0x200B && character <= 0x200F) || (character >= 0xFE00 && character <= 0xFE0F);
}

// Chinese and Japanese lines may end after any of these.
bool isIdeograph(char32_t character)
{
    return character >= 0x2E80 && character <= 0x9FFF;
}

bool mayEndLine(char32_t character)
{
    // The line ends after the character, so a hyphen stays on the upper line.
    return isSpace(character) || character == '-' || isIdeograph(character);
}

float lineHeight(float size)
{
    // Whole units: size 24 gives 28.8, rounded to 29.
    return std::round(size * LINE_HEIGHT);
}

} // namespace

TextLayout::TextLayout(std::string_view text, const std::vector<Span>& spans, const TextStyle& style,
                       Fonts& fonts)
{
    read(text, spans, style, fonts);
    float scale = 1;
    if (style.shrinksToFit && !fits(1, style))
    {
        float tooLargeScale = 1;
        scale = SMALLEST_SCALE;
        // Bisection: `tooLargeScale` has failed and `scale` has fitted, or is still the smallest.
        // The gap of 0.7 is halved seven times, starting with a try at 0.65.
        while (tooLargeScale - scale > 0.01f)
        {
            const float middle = (scale + tooLargeScale) / 2;
            (fits(middle, style) ? scale : tooLargeScale) = middle;
        }
    }
    // Needed even after the search, whose last try may have left the lines of a scale that was too
    // large.
    breakLines(scale, style);
    place(scale, style);
    _items = {};
}

void TextLayout::read(std::string_view text, const std::vector<Span>& spans, const TextStyle& style,
                      Fonts& fonts)
{
    const BitmapFont* const bitmapFont = fonts.bitmapFont(style.font);
    _items.reserve(text.size());
    // Gives a height to lines without items, such as that of an empty text. `spans` must not be
    // empty.
    _lastSpanSize = spans.back().size;

    std::size_t span = 0;
    const Typeface* lastTypeface = nullptr;
    Typeface::Glyph lastGlyph;
    for (std::size_t position = 0; position < text.size();)
    {
        // Several spans may start at the same byte, if nothing was appended in one; the last of
        // them counts.
        while (span + 1 < spans.size() && spans[span + 1].start <= position)
            ++span;
        const float size = spans[span].size;
        // This moves `position` on to the next character, so it comes after the span is chosen.
        Item item{.character = nextCharacter(text, position)};
        if (isInvisible(item.character))
            continue;
        item.glyph.span = static_cast<int>(span);
        item.glyph.size = size;
        // A tab is as wide as a space.
        const char32_t shownCharacter = item.character == '\t' ? U' ' : item.character;
        // Characters that the bitmap font lacks fall through to a typeface.
        item.glyph.bitmapGlyph = bitmapFont ? bitmapFont->find(shownCharacter) : nullptr;
        if (item.glyph.bitmapGlyph || item.character == '\n')
        {
            item.advance = item.glyph.bitmapGlyph ? item.glyph.bitmapGlyph->advance * size : 0;
            // Ends the kerning: the next glyph has no left neighbour from a typeface.
            lastTypeface = nullptr;
        }
        else
        {
            // Goes by the unscaled size, so shrinking a text never changes its typeface.
            const auto purpose = size >= TITLE_SIZE ? Fonts::Purpose::TITLE : Fonts::Purpose::TEXT;
            Typeface& typeface = fonts.typeface(purpose, shownCharacter);
            const Typeface::Glyph glyph = typeface.find(shownCharacter);
            // Glyph indices mean something only within one typeface, so pairs from two typefaces
            // aren't kerned.
            if (&typeface == lastTypeface)
                item.kerning = typeface.kerning(lastGlyph, glyph) * size;
            item.glyph.typeface = lastTypeface = &typeface;
            item.glyph.index = glyph.index;
            item.advance = glyph.advance * size;
            lastGlyph = glyph;
        }
        _items.push_back(item);
    }
}

// Returns false if a word had to be broken. Whether lines wrap depends on the scale: at size 24, a
// field 40 high is too low for two lines of 29, but at scale 0.65 they are 19 high and it wraps.
bool TextLayout::breakLines(float scale, const TextStyle& style)
{
    // In a field too low for two lines, long lines aren't broken.
    const bool wraps =
        style.width > 0 && (style.height <= 0 || style.height >= 2 * lineHeight(_lastSpanSize * scale));
    bool keepsWords = true;

    _lines.clear();
    Line line{.size = _lastSpanSize * scale};
    const auto endLine = [&](std::size_t end, bool isBroken)
    {
        // The line keeps its trailing spaces as items; only the local `end` moves back, for the
        // width.
        line.end = end;
        // Spaces at which a line was broken don't count in its width.
        while (isBroken && end > line.begin && isSpace(_items[end - 1].character))
            --end;
        line.width = 0;
        float size = 0;
        for (std::size_t i = line.begin; i < line.end; ++i)
        {
            if (i < end)
                line.width += (_items[i].advance + (i > line.begin ? _items[i].kerning : 0)) * scale;
            size = std::max(size, _items[i].glyph.size * scale);
        }
        // A line without items keeps the size that it was given beforehand.
        if (size > 0)
            line.size = size;
        _lines.push_back(line);
    };

    float x = 0;
    std::size_t possibleEnd = 0; // the last place where this line may end
    for (std::size_t i = 0; i < _items.size(); ++i)
    {
        const Item& item = _items[i];
        if (item.character == '\n')
        {
            // Matters for an empty line, which takes the size of its line break.
            line.size = item.glyph.size * scale;
            endLine(i, false);
            line = {.begin = i + 1, .size = _lastSpanSize * scale};
            possibleEnd = i + 1;
            x = 0;
            continue;
        }
        x += (item.advance + (i > line.begin ? item.kerning : 0)) * scale;
        // Spaces may stick out, and 0.01 allows for rounding. A line's first item is never moved
        // on, or the loop wouldn't advance.
        if (wraps && x > style.width + 0.01f && !isSpace(item.character) && i > line.begin)
        {
            // No place to end was found since the line began, so the word is cut before this item.
            const bool isWordBroken = possibleEnd <= line.begin;
            const std::size_t end = isWordBroken ? i : possibleEnd;
            keepsWords &= !isWordBroken;
            endLine(end, true);
            line = {.begin = end, .size = _lastSpanSize * scale};
            possibleEnd = end;
            // The loop's ++i then resumes at `end`. If the "m" of "go home" (item 5) is too far
            // right, the line ends at 3 and "home" is measured again from there.
            i = end - 1;
            x = 0;
            continue;
        }
        if (mayEndLine(item.character))
            possibleEnd = i + 1;
    }
    // There is always a last line, even for an empty text; place() needs one to find the widest.
    endLine(_items.size(), false);
    return keepsWords;
}

float TextLayout::textHeight(float scale, const TextStyle& style) const
{
    // Spacing stands only between lines: three of size 24 with a spacing of 2 are 3 * 29 + 2 * 2 =
    // 91 high.
    float height = (static_cast<float>(_lines.size()) - 1) * style.lineSpacing * scale;
    for (const Line& line : _lines)
        height += lineHeight(line.size);
    return height;
}

bool TextLayout::fits(float scale, const TextStyle& style)
{
    // A text shrinks rather than have a word broken.
    if (!breakLines(scale, style))
        return false;
    // Lines can be too wide here when the field is too low to wrap.
    const bool fitsWidth = style.width <= 0
        || std::ranges::all_of(_lines, [&](const Line& line) { return line.width <= style.width + 0.01f; });
    return fitsWidth && (style.height <= 0 || textHeight(scale, style) <= style.height);
}

void TextLayout::place(float scale, const TextStyle& style)
{
    // The enums' values 0, 1 and 2 give none, half or all of the room: 0, 15 or 30 of 30. Both
    // must keep that order. Negative room lets a centred text stick out equally on both sides.
    const auto alignedOffset = [](float room, auto align) { return room * static_cast<float>(align) / 2; };

    const float height = textHeight(scale, style);
    const float width = std::ranges::max(_lines, {}, &Line::width).width;
    _fieldSize = {style.width > 0 ? style.width : width, style.height > 0 ? style.height : height};

    const float top = alignedOffset(_fieldSize.height - height, style.alignY);
    _textBounds = {alignedOffset(_fieldSize.width - width, style.align), top, width, height};
    _glyphs.reserve(_items.size());
    float y = top;
    for (const Line& line : _lines)
    {
        float x = alignedOffset(_fieldSize.width - line.width, style.align);
        for (std::size_t i = line.begin; i < line.end; ++i)
        {
            const Item& item = _items[i];
            // Must add up as in breakLines(), or aligned lines would be off.
            if (i > line.begin)
                x += item.kerning * scale;
            // Spaces only move the pen.
            if (!isSpace(item.character))
            {
                Glyph& glyph = _glyphs.emplace_back(item.glyph);
                glyph.size *= scale;
                // The base line follows the line's largest size, so parts of different sizes stand
                // on the same one: at size 20 it is 19.2 below the line's top.
                glyph.pen = {x, y + line.size * BASE_LINE};
            }
            x += item.advance * scale;
        }
        y += lineHeight(line.size) + style.lineSpacing * scale;
    }
}

} // namespace stage
