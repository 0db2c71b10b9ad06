import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import type { AppState, AppThunk } from '@/app/store/state'
import { prepareReducer } from '@/core/store/prepare-reducer'
import { i18n } from '@/core/texts'

/** What belongs to the device, not to the account: signing out changes none of it. */
export type SettingsState = {
  locale: string | null
  userMuteVideo: boolean
  isVibrationOff: boolean
  isSoundMute: boolean
}

const initialState: SettingsState = { locale: null, userMuteVideo: true, isVibrationOff: false, isSoundMute: false }

const slice = createSlice({
  name: 'SETTINGS',
  initialState,
  reducers: {
    SET_LOCALE: (state, { payload }: PayloadAction<string>) => ({ ...state, locale: payload }),
    SET_MUTE_VIDEO: (state, { payload }: PayloadAction<boolean>) => ({ ...state, userMuteVideo: payload }),
    SET_IS_VIBRATION_OFF: (state, { payload }: PayloadAction<boolean>) => ({ ...state, isVibrationOff: payload }),
    SET_IS_SOUND_MUTE: (state, { payload }: PayloadAction<boolean>) => ({ ...state, isSoundMute: payload }),
  },
})
export const settingsReducer = prepareReducer(slice.reducer)
export const {
  SET_MUTE_VIDEO: setMuteVideo,
  SET_IS_VIBRATION_OFF: setIsVibrationOffAC,
  SET_IS_SOUND_MUTE: setIsSoundMuteAC,
} = slice.actions

/** Keeps the language of the texts, so that a change of language can be noticed at the next start. */
export const initLocalization = (): AppThunk => (dispatch, getState) => {
  if (getState().settings.locale !== i18n.locale) dispatch(slice.actions.SET_LOCALE(i18n.locale))
}

export const getIsSoundMute = (state: AppState) => state.settings.isSoundMute
export const getIsVibrationOff = (state: AppState) => state.settings.isVibrationOff
export const getIsVideoMute = (state: AppState) => state.settings.userMuteVideo
