/**
 * Responses can arrive in another order than their requests were sent. For each key (a day, a habit) this remembers
 * which request or local change is the newest, so that an older response does not replace newer data.
 */
export function createAnswerOrder<Key>() {
  let moment = 0
  const newest = new Map<Key, number>()
  return {
    /** Call it when a request is sent. The returned function says whether its response is the newest for a key. */
    ask() {
      const asked = ++moment
      return (key: Key) => {
        const isNewest = (newest.get(key) ?? 0) <= asked
        if (isNewest) newest.set(key, asked)
        return isNewest
      }
    },
    /** The person has changed the data on this device: responses to earlier requests are outdated. */
    change(key: Key) {
      newest.set(key, ++moment)
    },
  }
}
