import { createSlice } from '@reduxjs/toolkit'
import { prepareReducer } from '@/core/store/prepare-reducer'

const slice = createSlice({
  name: 'AUTH',
  /** True once the app has suggested to secure the data with an account, or the person has signed in. */
  initialState: { secureYourDataShown: false },
  reducers: { SECURE_YOUR_DATA_SHOWN: () => ({ secureYourDataShown: true }) },
})
export const authReducer = prepareReducer(slice.reducer)
export const { SECURE_YOUR_DATA_SHOWN: secureYourDataShown } = slice.actions
