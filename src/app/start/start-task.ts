import { useEffect, useState } from 'react'

/**
 * Work of the start that runs once and that a component waits for. It can run before the first render; if it is done by
 * then, the component never renders empty. It counts as done even if it fails: an app with a fault is better than none.
 */
export function createStartTask(work: () => Promise<unknown>) {
  let isDone = false
  let running: Promise<void> | undefined

  const run = () =>
    (running ??= work()
      .catch(error => console.warn('A part of the start failed', error))
      .then(() => {
        isDone = true
      }))

  function useIsDone(): boolean {
    const [isKnownDone, setIsKnownDone] = useState(isDone)
    useEffect(() => void run().then(() => setIsKnownDone(true)), [])
    return isKnownDone
  }

  return { run, useIsDone }
}
