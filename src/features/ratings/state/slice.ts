import type { AppAction, AppState } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'

/** Features that can be rated. The names are also the keys of the remote triggers. */
export type RateFeatureType = 'CHECK' | 'REFLECTION' | 'CONTENT' | 'STATS'

/** How often the dialog opens after check-offs at most. */
export const MAX_COUNT_RATE_US_SHOW = 3

/** Belongs to the device and survives signing out. */
export type RateUsState = {
  rateUsIsOpen: boolean
  /** The route on which the dialog was opened. */
  openFrom: string | null
  countOpenModal: number
  countCheckedHabits: number
  /** Whether this session has decided if it asks after a check-off. */
  currentSessionProcessed: boolean
  didShowCustomOnToday: boolean
  /** Open the system's review dialog when Today is mounted next. */
  needShowRateUs: boolean
  /** Open the system's review dialog as soon as it doesn't interrupt. */
  isReviewDue: boolean
  /** Title of the feature that is being rated. */
  rateFeatureTitle: string
  rateFeatureType: RateFeatureType | null
  wasShownRateCoreFeature: boolean
  wasShownTodayRateUs: boolean
}

const initialRateUsState: RateUsState = {
  rateUsIsOpen: false,
  openFrom: null,
  countOpenModal: 0,
  countCheckedHabits: 0,
  currentSessionProcessed: false,
  didShowCustomOnToday: false,
  needShowRateUs: false,
  isReviewDue: false,
  rateFeatureTitle: '',
  rateFeatureType: null,
  wasShownRateCoreFeature: false,
  wasShownTodayRateUs: false,
}

const RATE_US_ACTIONS_TYPES = {
  OPEN_RATE_US: 'RATE_US/OPEN_RATE_US',
  SET_COUNT_OPEN_MODAL: 'RATE_US/SET_COUNT_OPEN_MODAL',
  HABIT_CHECKED: 'RATE_US/HABIT_CHECKED',
  CURRENT_SESSION_PROCESSED: 'RATE_US/CURRENT_SESSION_PROCESSED',
  CLEAR_COUNT_OPEN_MODAL: 'RATE_US/CLEAR_COUNT_OPEN_MODAL',
  SET_DID_SHOW_CUSTOM_ON_TODAY: 'RATE_US/SET_DID_SHOW_CUSTOM_ON_TODAY',
  SET_FEATURE_TITLE: 'RATE_US/SET_FEATURE_TITLE',
  SET_FEATURE_TYPE: 'RATE_US/SET_FEATURE_TYPE',
  SET_NEED_SHOW_RATE_US: 'RATE_US/SET_NEED_SHOW_RATE_US',
  SET_IS_REVIEW_DUE: 'RATE_US/SET_IS_REVIEW_DUE',
  SET_WAS_SHOWN_RATE_CORE_FEATURE: 'RATE_US/SET_WAS_SHOWN_RATE_CORE_FEATURE',
  SET_WAS_SHOWN_TODAY_RATE_US: 'RATE_US/SET_WAS_SHOWN_TODAY_RATE_US',
} as const

const T = RATE_US_ACTIONS_TYPES

type Opening = { isOpen?: boolean; from?: string | null }

export function rateUsReducer(state = initialRateUsState, { type, payload }: AppAction): RateUsState {
  switch (type) {
    case T.OPEN_RATE_US: {
      const { isOpen, from } = payload as Opening
      return { ...state, rateUsIsOpen: isOpen === true, openFrom: from ?? null }
    }
    case T.SET_COUNT_OPEN_MODAL:
      return { ...state, countOpenModal: state.countOpenModal + 1 }
    case T.HABIT_CHECKED:
      return { ...state, countCheckedHabits: state.countCheckedHabits + 1 }
    case T.CURRENT_SESSION_PROCESSED:
      return { ...state, currentSessionProcessed: true }
    case T.CLEAR_COUNT_OPEN_MODAL:
      return { ...state, countOpenModal: 0 }
    case T.SET_DID_SHOW_CUSTOM_ON_TODAY:
      return { ...state, didShowCustomOnToday: true }
    case T.SET_FEATURE_TITLE:
      return { ...state, rateFeatureTitle: payload as string }
    case T.SET_FEATURE_TYPE:
      return { ...state, rateFeatureType: payload as RateFeatureType | null }
    case T.SET_NEED_SHOW_RATE_US:
      return { ...state, needShowRateUs: payload as boolean }
    case T.SET_IS_REVIEW_DUE:
      return { ...state, isReviewDue: payload as boolean }
    case T.SET_WAS_SHOWN_RATE_CORE_FEATURE:
      return { ...state, wasShownRateCoreFeature: true }
    case T.SET_WAS_SHOWN_TODAY_RATE_US:
      return { ...state, wasShownTodayRateUs: true }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

/** An empty object closes the dialog. */
export const setIsOpenedRateUsModalAC = (payload: Opening) => ({ type: T.OPEN_RATE_US, payload })
export const setCountOpenModalAC = () => ({ type: T.SET_COUNT_OPEN_MODAL })
export const habitCheckedAC = () => ({ type: T.HABIT_CHECKED })
export const setCurrentSessionProcessedAC = () => ({ type: T.CURRENT_SESSION_PROCESSED })
export const clearCountOpenModalAC = () => ({ type: T.CLEAR_COUNT_OPEN_MODAL })
export const setDidShowCustomRateUsOnTodayAC = () => ({ type: T.SET_DID_SHOW_CUSTOM_ON_TODAY })
export const setRateFeatureTitleAC = (payload: string) => ({ type: T.SET_FEATURE_TITLE, payload })
export const setRateFeatureTypeAC = (payload: RateFeatureType | null) => ({ type: T.SET_FEATURE_TYPE, payload })
export const setNeedShowRateUsAC = (payload: boolean) => ({ type: T.SET_NEED_SHOW_RATE_US, payload })
export const setIsReviewDueAC = (payload: boolean) => ({ type: T.SET_IS_REVIEW_DUE, payload })
export const setWasShownRateCoreFeatureAC = () => ({ type: T.SET_WAS_SHOWN_RATE_CORE_FEATURE })
export const setWasShownTodayRateUsAC = () => ({ type: T.SET_WAS_SHOWN_TODAY_RATE_US })

export const getRateUsIsOpen = (state: AppState) => state.rateUs.rateUsIsOpen
export const getRateUsOpenFrom = (state: AppState) => state.rateUs.openFrom
export const getFeatureRateUsTitle = (state: AppState) => state.rateUs.rateFeatureTitle
export const getFeatureRateUsType = (state: AppState) => state.rateUs.rateFeatureType
export const getNeedShowRateUs = (state: AppState) => state.rateUs.needShowRateUs
export const getIsReviewDue = (state: AppState) => state.rateUs.isReviewDue
export const getWasShownRateCoreFeature = (state: AppState) => state.rateUs.wasShownRateCoreFeature
export const getCountCheckedHabits = (state: AppState) => state.rateUs.countCheckedHabits
export const getWasShownTodayRateUs = (state: AppState) => state.rateUs.wasShownTodayRateUs
export const getDidShowCustomOnToday = (state: AppState) => state.rateUs.didShowCustomOnToday
