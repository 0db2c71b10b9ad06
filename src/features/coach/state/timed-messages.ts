import type { AppThunk } from '@/app/store/state'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { getUserHabit } from '@/features/habits/state/getters'
import { DEFAULT_TIME_ID, MENTAL_COACH_MESSAGE_TYPES, type MentalCoachMessageType } from './constants'
import { createWindow, isFromToday, isOver, type MessageWindow } from './message-windows'
import type { CoachMessageItem } from './records'
import { getHabitHookItem, getIntentionItem, getReflectionItem, getRewardItem } from './selectors'
import { finishCoachMessage, setCoachMessage } from './slice'

const { HABIT_HOOK, REWARD, REFLECTION, INTENTION } = MENTAL_COACH_MESSAGE_TYPES

const WINDOW_MINUTES = 60

type Ending = 'close' | 'timeout' | 'start'

const track =
  (type: MentalCoachMessageType, event: 'show' | Ending, userHabitId: number): AppThunk =>
  (_, getState) => {
    const names: Partial<Record<typeof event, string>> = AE.COACH[type]
    trackEvent(AC.COACH, names[event]!, { habit_id: getUserHabit(getState(), { userHabitId })?.habit_id ?? null })
  }

const open =
  (type: MentalCoachMessageType, userHabitId: number, window: MessageWindow): AppThunk =>
  dispatch => {
    dispatch(setCoachMessage({ type, params: { ...window, userHabitId, isFinish: false } }))
  }

/*
 * Today's coach area and a card of the grid may both open the same message, so each of these checks first whether it
 * is open already.
 */

/** `isLate`: the window had started before the habit was shown. */
export const openHabitHook =
  (userHabitId: number, window: MessageWindow, isLate: boolean): AppThunk =>
  (dispatch, getState) => {
    const item = getHabitHookItem(getState(), { timeId: window.timeId, userHabitId })
    if (item?.dateEnd === window.dateEnd || isOver(window)) return
    dispatch(open(HABIT_HOOK, userHabitId, window))
    if (!isLate) dispatch(track(HABIT_HOOK, 'show', userHabitId))
  }

export const openReward =
  (userHabitId: number, window: MessageWindow): AppThunk =>
  (dispatch, getState) => {
    const item = getRewardItem(getState(), { timeId: window.timeId, userHabitId })
    if (isFromToday(item) || item?.dateStart === window.dateStart) return
    dispatch(open(REWARD, userHabitId, window))
    dispatch(track(REWARD, 'show', userHabitId))
  }

/** At most once a day. */
export const openReflection =
  (userHabitId: number): AppThunk =>
  (dispatch, getState) => {
    if (isFromToday(getReflectionItem(getState(), { timeId: DEFAULT_TIME_ID, userHabitId }))) return
    dispatch(open(REFLECTION, userHabitId, createWindow(DEFAULT_TIME_ID, new Date(), WINDOW_MINUTES)))
    dispatch(track(REFLECTION, 'show', userHabitId))
  }

/** Once a day, after that day's reflection. */
export const openIntention =
  (userHabitId: number): AppThunk =>
  (dispatch, getState) => {
    const of = { timeId: DEFAULT_TIME_ID, userHabitId }
    const reflection = getReflectionItem(getState(), of)
    const item = getIntentionItem(getState(), of)
    if (!reflection?.isFinish || !isFromToday(reflection)) return
    if (item && (!item.isFinish || isFromToday(item))) return
    dispatch(open(INTENTION, userHabitId, createWindow(DEFAULT_TIME_ID, new Date(), WINDOW_MINUTES)))
    dispatch(track(INTENTION, 'show', userHabitId))
  }

/** Ends a message that was closed or answered, or whose time has passed. */
export const endMessage =
  (type: MentalCoachMessageType, userHabitId: number, ending: Ending): AppThunk =>
  (dispatch, getState) => {
    const item = getState().coach[type][userHabitId]
    if (!item || item.isFinish) return
    dispatch(finishCoachMessage({ type, userHabitId }))
    dispatch(track(type, ending, userHabitId))
  }

/** Ends a message whose time has passed, unless it was replaced meanwhile. */
export const timeOutMessage =
  (type: MentalCoachMessageType, item: CoachMessageItem): AppThunk =>
  (dispatch, getState) => {
    if (getState().coach[type][item.userHabitId] === item) dispatch(endMessage(type, item.userHabitId, 'timeout'))
  }
