import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'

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

const initialState: RateUsState = {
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

const slice = createSlice({
  name: 'RATE_US',
  initialState,
  reducers: {
    /** An empty object closes the dialog. */
    OPEN_RATE_US: (state, { payload }: PayloadAction<{ isOpen?: boolean; from?: string | null }>) => ({
      ...state,
      rateUsIsOpen: payload.isOpen === true,
      openFrom: payload.from ?? null,
    }),
    SET_COUNT_OPEN_MODAL: state => ({ ...state, countOpenModal: state.countOpenModal + 1 }),
    HABIT_CHECKED: state => ({ ...state, countCheckedHabits: state.countCheckedHabits + 1 }),
    CURRENT_SESSION_PROCESSED: state => ({ ...state, currentSessionProcessed: true }),
    CLEAR_COUNT_OPEN_MODAL: state => ({ ...state, countOpenModal: 0 }),
    SET_DID_SHOW_CUSTOM_ON_TODAY: state => ({ ...state, didShowCustomOnToday: true }),
    SET_FEATURE_TITLE: (state, { payload }: PayloadAction<string>) => ({ ...state, rateFeatureTitle: payload }),
    SET_FEATURE_TYPE: (state, { payload }: PayloadAction<RateFeatureType | null>) => ({
      ...state,
      rateFeatureType: payload,
    }),
    SET_NEED_SHOW_RATE_US: (state, { payload }: PayloadAction<boolean>) => ({ ...state, needShowRateUs: payload }),
    SET_IS_REVIEW_DUE: (state, { payload }: PayloadAction<boolean>) => ({ ...state, isReviewDue: payload }),
    SET_WAS_SHOWN_RATE_CORE_FEATURE: state => ({ ...state, wasShownRateCoreFeature: true }),
    SET_WAS_SHOWN_TODAY_RATE_US: state => ({ ...state, wasShownTodayRateUs: true }),
  },
})
export const rateUsReducer = prepareReducer(slice.reducer)
export const {
  OPEN_RATE_US: setIsOpenedRateUsModalAC,
  SET_COUNT_OPEN_MODAL: setCountOpenModalAC,
  HABIT_CHECKED: habitCheckedAC,
  CURRENT_SESSION_PROCESSED: setCurrentSessionProcessedAC,
  CLEAR_COUNT_OPEN_MODAL: clearCountOpenModalAC,
  SET_DID_SHOW_CUSTOM_ON_TODAY: setDidShowCustomRateUsOnTodayAC,
  SET_FEATURE_TITLE: setRateFeatureTitleAC,
  SET_FEATURE_TYPE: setRateFeatureTypeAC,
  SET_NEED_SHOW_RATE_US: setNeedShowRateUsAC,
  SET_IS_REVIEW_DUE: setIsReviewDueAC,
  SET_WAS_SHOWN_RATE_CORE_FEATURE: setWasShownRateCoreFeatureAC,
  SET_WAS_SHOWN_TODAY_RATE_US: setWasShownTodayRateUsAC,
} = slice.actions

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
