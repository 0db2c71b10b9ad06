import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { prepareReducer } from '@/core/store/prepare-reducer'
import { REMOTE_DEFAULT_PARAMS, type RemoteParams } from './defaults'

/** `hasFirstFetch` is absent until parameters have arrived once. */
export type RemoteConfigState = RemoteParams & { hasFirstFetch?: boolean }

const initialState: RemoteConfigState = REMOTE_DEFAULT_PARAMS

const slice = createSlice({
  name: 'REMOTE_CONFIG',
  initialState,
  reducers: {
    SET_DATA: (state, { payload }: PayloadAction<Partial<RemoteParams>>) => ({
      ...state,
      ...payload,
      hasFirstFetch: true,
    }),
  },
})
export const remoteConfigReducer = prepareReducer(slice.reducer)
export const { SET_DATA: setRemoteConfigData } = slice.actions
