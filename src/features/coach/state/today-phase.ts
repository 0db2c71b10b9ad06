import { useSyncExternalStore } from 'react'
import { createSharedValue } from '@/core/store/shared-value'

/** Whether Today is covered by another screen, open, or open without running animations. */
type Phase = 'covered' | 'open' | 'still'

const phase = createSharedValue<Phase>('covered')

export const setTodayPhase = phase.set

export const isTodayOpen = () => phase.get() !== 'covered'

/*
 * Pass the other conditions as `isWanted` instead of combining them with the result: a component then doesn't re-render
 * at every change of the phase, only if its own result changes.
 */
export const useTodayIsOpen = (isWanted: boolean) =>
  useSyncExternalStore(phase.subscribe, () => isWanted && isTodayOpen())
/** For tips, because their targets must not move. */
export const useTodayIsStill = (isWanted: boolean) =>
  useSyncExternalStore(phase.subscribe, () => isWanted && phase.get() === 'still')
