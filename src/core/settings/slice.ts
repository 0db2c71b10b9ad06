import type { AppAction, AppState, AppThunk } from '@/app/store/state'
import { ROOT_ACTIONS_TYPES } from '@/core/store/root-actions'
import { i18n } from '@/core/texts'

/** What belongs to the device, not to the account: signing out changes none of it. */
export type SettingsState = {
  locale: string | null
  userMuteVideo: boolean
  isVibrationOff: boolean
  isSoundMute: boolean
}

export const initialSettingsState: SettingsState = {
  locale: null,
  userMuteVideo: true,
  isVibrationOff: false,
  isSoundMute: false,
}

export const SETTINGS_ACTIONS_TYPES = {
  SET_LOCALE: 'SETTINGS/SET_LOCALE',
  SET_MUTE_VIDEO: 'SETTINGS/SET_MUTE_VIDEO',
  SET_IS_VIBRATION_OFF: 'SETTINGS/SET_IS_VIBRATION_OFF',
  SET_IS_SOUND_MUTE: 'SETTINGS/SET_IS_SOUND_MUTE',
} as const

export function settingsReducer(state: SettingsState = initialSettingsState, action: AppAction): SettingsState {
  switch (action.type) {
    case SETTINGS_ACTIONS_TYPES.SET_LOCALE:
      return { ...state, locale: action.payload as string }
    case SETTINGS_ACTIONS_TYPES.SET_MUTE_VIDEO:
      return { ...state, userMuteVideo: action.payload as boolean }
    case SETTINGS_ACTIONS_TYPES.SET_IS_VIBRATION_OFF:
      return { ...state, isVibrationOff: action.payload as boolean }
    case SETTINGS_ACTIONS_TYPES.SET_IS_SOUND_MUTE:
      return { ...state, isSoundMute: action.payload as boolean }
    case ROOT_ACTIONS_TYPES.MIGRATION:
      return { ...state }
    default:
      return state
  }
}

export const setMuteVideo = (payload: boolean) => ({ type: SETTINGS_ACTIONS_TYPES.SET_MUTE_VIDEO, payload })
export const setIsVibrationOffAC = (payload: boolean) => ({
  type: SETTINGS_ACTIONS_TYPES.SET_IS_VIBRATION_OFF,
  payload,
})
export const setIsSoundMuteAC = (payload: boolean) => ({ type: SETTINGS_ACTIONS_TYPES.SET_IS_SOUND_MUTE, payload })

/** Keeps the language of the texts, so that a change of language can be noticed at the next start. */
export const initLocalization = (): AppThunk => (dispatch, getState) => {
  if (getState().settings.locale !== i18n.locale) {
    dispatch({ type: SETTINGS_ACTIONS_TYPES.SET_LOCALE, payload: i18n.locale })
  }
}

export const getIsSoundMute = (state: AppState) => state.settings.isSoundMute
export const getIsVibrationOff = (state: AppState) => state.settings.isVibrationOff
export const getIsVideoMute = (state: AppState) => state.settings.userMuteVideo
