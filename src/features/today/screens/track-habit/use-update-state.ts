import { useCallback, useState } from 'react'

/** An optimistic value that overrides the stored one until that changes. The third result tells whether it does. */
export function useUpdateState<Value>(stored: Value) {
  const [state, setState] = useState({ stored, current: stored, isOwn: false })
  if (state.stored !== stored) setState({ stored, current: stored, isOwn: false })
  const setCurrent = useCallback((current: Value) => setState(before => ({ ...before, current, isOwn: true })), [])
  const isOwn = state.stored === stored && state.isOwn
  return [isOwn ? state.current : stored, setCurrent, isOwn] as const
}
