#pragma once

#include <cstdint>
#include <type_traits>
#include <utility>

namespace stage
{

// A reference-counted object: a display object may be held by its parent and a game's pool, a texture by all
// images that show it. It is destroyed with its last `Ref`. Use it on one thread only.
class Shared
{
public:
    Shared(const Shared&) = delete;
    Shared& operator=(const Shared&) = delete;

protected:
    Shared() = default;
    virtual ~Shared() = default;

private:
    template <class> friend class Ref;
    // Starts at 1, so that a constructor may make a `Ref` to `this`; make() takes over that first reference.
    mutable std::uint32_t _refCount = 1;
};

// A counted reference to a Shared object, or to nothing.
template <class T> class Ref
{
public:
    Ref() = default;
    Ref(std::nullptr_t) {}
    explicit Ref(T* object) : _object(object) { retain(); }
    Ref(const Ref& other) : _object(other._object) { retain(); }
    Ref(Ref&& other) noexcept : _object(std::exchange(other._object, nullptr)) {}
    template <class U>
    requires std::is_convertible_v<U*, T*> Ref(const Ref<U>& other) : _object(other.get()) { retain(); }
    template <class U>
    requires std::is_convertible_v<U*, T*> Ref(Ref<U>&& other)
    noexcept : _object(other.release()) {}
    ~Ref() { drop(); }

    Ref& operator=(Ref other) noexcept
    {
        std::swap(_object, other._object);
        return *this;
    }

    T* get() const { return _object; }
    T& operator*() const { return *_object; }
    T* operator->() const { return _object; }
    explicit operator bool() const { return _object != nullptr; }

    template <class U> bool operator==(const Ref<U>& other) const { return _object == other.get(); }
    bool operator==(const T* other) const { return _object == other; }

    // Takes over a new object's first reference, which is counted already.
    static Ref adopt(T* object)
    {
        Ref ref;
        ref._object = object;
        return ref;
    }
    T* release() { return std::exchange(_object, nullptr); }

private:
    void retain() const
    {
        if (_object)
            ++static_cast<const Shared*>(_object)->_refCount;
    }
    void drop()
    {
        if (_object && --static_cast<const Shared*>(_object)->_refCount == 0)
            delete static_cast<const Shared*>(_object);
    }

    T* _object = nullptr;
};

// Creates a shared object and calls its public `create()`, if it has one. Unlike a constructor, `create()`
// reaches the overrides of subclasses.
template <class T, class... Args> Ref<T> make(Args&&... args)
{
    Ref<T> object = Ref<T>::adopt(new T(std::forward<Args>(args)...));
    if constexpr (requires { object->create(); })
        object->create();
    return object;
}

} // namespace stage
