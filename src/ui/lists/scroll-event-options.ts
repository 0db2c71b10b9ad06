import type { NativeScrollEvent, NativeSyntheticEvent } from 'react-native'

export type OnScroll = (event: NativeSyntheticEvent<NativeScrollEvent>) => void

export type ScrollEventOptions = {
  /** From this offset on, nothing depends on the value any more. Browsers then leave it as it is. */
  end?: number
  /** Called with each event, too. */
  onScroll?: OnScroll
}
