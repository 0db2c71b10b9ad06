/**
 * Answers can arrive late or in another order than they were asked for. For each thing that answers speak about (a day,
 * a habit) this remembers the newest word, so that an older one does not replace it.
 */
export function createAnswerOrder<Key>() {
  let moment = 0
  const newest = new Map<Key, number>()
  return {
    /** Call it when a request leaves. What it returns tells, once the answer is there, whether to take it for a key. */
    ask() {
      const asked = ++moment
      return (key: Key) => {
        const isNewest = (newest.get(key) ?? 0) <= asked
        if (isNewest) newest.set(key, asked)
        return isNewest
      }
    },
    /** The person has changed it here: answers that were asked for earlier know nothing of that. */
    change(key: Key) {
      newest.set(key, ++moment)
    },
  }
}
