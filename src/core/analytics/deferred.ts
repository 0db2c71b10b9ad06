/** A result that somebody else settles later. */
export function createDeferred<Value = void>() {
  let resolve!: (value: Value) => void
  const promise = new Promise<Value>(settle => (resolve = settle))
  return { promise, resolve }
}
