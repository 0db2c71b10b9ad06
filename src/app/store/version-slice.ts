import { createSlice, type PayloadAction } from '@reduxjs/toolkit'
import { prepareReducer } from '@/core/store/prepare-reducer'

/** The version of the stored state. Null until an installation has recorded one. */
export type VersionState = { store: number | null }

const initialState: VersionState = { store: null }

const slice = createSlice({
  name: 'VERSION',
  initialState,
  reducers: { SET_VERSION: (_state, { payload }: PayloadAction<number>) => ({ store: payload }) },
})
export const versionReducer = prepareReducer(slice.reducer)
export const { SET_VERSION: setVersion } = slice.actions
