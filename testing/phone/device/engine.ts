import vm from 'node:vm'

/** Globals that Node.js has, but Hermes, the phones' JavaScript engine, has not. */
const UNKNOWN = ['Iterator', 'WebAssembly', 'SharedArrayBuffer', 'Atomics', 'Temporal']
const KNOWN_INTL = ['Collator', 'DateTimeFormat', 'NumberFormat', 'getCanonicalLocales']

/** The global classes that Expo's native code defines before the app starts. */
const EXPO_BASE = `(() => {
  class EventEmitter {
    #listeners = {}
    addListener(name, listener) {
      const all = (this.#listeners[name] ??= new Set()).add(listener)
      return { remove: () => all.delete(listener) }
    }
    removeListener(name, listener) { this.#listeners[name]?.delete(listener) }
    removeAllListeners(name) { this.#listeners[name]?.clear() }
    emit(name, ...values) { [...this.#listeners[name] ?? []].forEach(tell => tell(...values)) }
    listenerCount(name) { return this.#listeners[name]?.size ?? 0 }
    startObserving() {}
    stopObserving() {}
  }
  class SharedObject extends EventEmitter { release() {} }
  class SharedRef extends SharedObject {}
  class NativeModule extends EventEmitter { ViewPrototypes = {} }
  return { EventEmitter, SharedObject, SharedRef, NativeModule }
})()`

/** Sets the app's clock forward by `ahead` milliseconds. */
const SET_CLOCK = `ahead => {
  const RealDate = Date
  globalThis.Date = class Date extends RealDate {
    constructor(...values) { values.length ? super(...values) : super(Date.now()) }
    static now() { return RealDate.now() + ahead }
  }
}`

export function createEngine(clockAhead: number) {
  const context = vm.createContext({})
  const app = vm.runInContext('globalThis', context)
  vm.runInContext(SET_CLOCK, context)(clockAhead)
  for (const name of UNKNOWN) delete app[name]
  for (const name of Object.getOwnPropertyNames(app.Intl)) if (!KNOWN_INTL.includes(name)) delete app.Intl[name]
  app.global = app
  return { context, app, expoBase: vm.runInContext(EXPO_BASE, context) }
}
