import { useEffect, useRef } from 'react'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { followHabit, selectHabitDraftForEdit } from '../../state/edit-draft'

/** "Save" sends all fields. Without this it would undo what another device has changed since the screen was opened. */
export function useFollowingDraft(userHabitId: number) {
  const dispatch = useAppDispatch()
  const saved = useAppSelector(state => selectHabitDraftForEdit(state, { userHabitId }))
  const known = useRef(saved)
  useEffect(() => {
    if (known.current !== saved) dispatch(followHabit(known.current, saved))
    known.current = saved
  }, [dispatch, saved])
}
