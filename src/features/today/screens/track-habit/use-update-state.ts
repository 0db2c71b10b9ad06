import { useCallback, useState } from 'react'

/** A value of one's own that runs ahead of the stored one, until the stored one changes. Also tells which it is. */
export function useUpdateState<Value>(stored: Value) {
  const [state, setState] = useState({ stored, current: stored, isOwn: false })
  if (state.stored !== stored) setState({ stored, current: stored, isOwn: false })
  const setCurrent = useCallback((current: Value) => setState(before => ({ ...before, current, isOwn: true })), [])
  const isOwn = state.stored === stored && state.isOwn
  return [isOwn ? state.current : stored, setCurrent, isOwn] as const
}
