import vm from 'node:vm'

type Call = (...values: any[]) => unknown
type NativeClass = new (...values: any[]) => object

/**
 * Passes values between the app and the simulated device. As on a real phone they share no objects, and each has its
 * own `Object` and `Promise`: the device's results are copied into the app's JavaScript context.
 */
export function createBridge(context: vm.Context, onError: (error: unknown) => void) {
  const app = vm.runInContext('({ Object, Array, Promise, Error, Uint8Array })', context) as typeof globalThis
  const appObjects = new WeakMap<object, object>()
  const nativeObjects = new WeakMap<object, object>()
  let isOpen = true

  /** Wraps calls into the app: their errors must not end the test process, and after `close` they do nothing. */
  const guard =
    (work: Call): Call =>
    (...values) => {
      if (!isOpen) return
      try {
        return work(...values)
      } catch (error) {
        onError(error)
      }
    }

  function toApp(value: any): any {
    if (typeof value === 'function') return toAppFunction(value)
    if (typeof value !== 'object' || value === null) return value
    if (appObjects.has(value)) return appObjects.get(value)
    if (value instanceof Promise)
      return new app.Promise((resolve, reject) =>
        value.then(
          result => resolve(toApp(result)),
          error => reject(Object.assign(new app.Error(error.message), { code: error.code })),
        ),
      )
    if (value instanceof Uint8Array) return app.Uint8Array.from(value)
    if (Array.isArray(value)) return app.Array.from(value, toApp)
    if (Object.getPrototypeOf(value) !== Object.prototype) return value
    return app.Object.fromEntries(Object.entries(value).map(([key, inner]) => [key, toApp(inner)]))
  }

  const fromApp = (value: any): any => {
    if (typeof value === 'function') return guard((...values) => value(...values.map(toApp)))
    return nativeObjects.get(value) ?? value
  }

  const toAppFunction =
    (work: Call): Call =>
    (...values) =>
      toApp(work(...values.map(fromApp)))

  /** Creates the class that the app sees for a class that the device implements. */
  function toAppClass(Native: NativeClass, Base: NativeClass): NativeClass {
    const AppSide = class extends Base {
      constructor(...values: unknown[]) {
        super()
        const native = new Native(...values.map(fromApp))
        nativeObjects.set(this, native)
        appObjects.set(native, this)
      }
    }
    for (const [name, { get, value }] of Object.entries(readMembers(Native.prototype))) {
      const member = get
        ? { get: toAppMember(get), set() {} }
        : { value: name === 'constructor' ? AppSide : toAppMember(value), writable: true }
      Object.defineProperty(AppSide.prototype, name, { configurable: true, ...member })
    }
    return AppSide
  }

  const toAppMember = (work: Call) =>
    function (this: object, ...values: unknown[]) {
      return toApp(work.apply(nativeObjects.get(this), values.map(fromApp)))
    }

  return { toApp, toAppClass, guard, close: () => void (isOpen = false) }
}

const readMembers = (prototype: object): Record<string, PropertyDescriptor> =>
  prototype === Object.prototype
    ? {}
    : { ...readMembers(Object.getPrototypeOf(prototype)), ...Object.getOwnPropertyDescriptors(prototype) }

export type Bridge = ReturnType<typeof createBridge>
