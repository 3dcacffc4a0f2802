/* What the native objects of Expo's modules have in common. */
class EventEmitter {
  listenersOf(name) {
    // Not a field: the app's classes may be made without the constructor.
    this.listeners ??= {};
    return (this.listeners[name] ??= new Set());
  }
  addListener(name, listener) {
    this.listenersOf(name).add(listener);
    return { remove: () => this.listenersOf(name).delete(listener) };
  }
  removeListener(name, listener) {
    this.listenersOf(name).delete(listener);
  }
  removeAllListeners(name) {
    this.listenersOf(name).clear();
  }
  emit(name, ...args) {
    Array.from(this.listenersOf(name)).forEach(listener => listener(...args));
  }
  listenerCount(name) {
    return this.listenersOf(name).size;
  }
  startObserving() {}
  stopObserving() {}
}
class NativeModule extends EventEmitter {}
class SharedObject extends EventEmitter {
  release() {}
}
class SharedRef extends SharedObject {}

module.exports = { EventEmitter, NativeModule, SharedObject, SharedRef };
