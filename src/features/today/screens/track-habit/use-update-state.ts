import { useCallback, useState } from 'react'

/** A value of one's own that runs ahead of the stored one, until the stored one changes. */
export function useUpdateState<Value>(stored: Value) {
  const [state, setState] = useState({ stored, current: stored })
  if (state.stored !== stored) setState({ stored, current: stored })
  const setCurrent = useCallback((current: Value) => setState(before => ({ ...before, current })), [])
  return [state.stored === stored ? state.current : stored, setCurrent] as const
}
