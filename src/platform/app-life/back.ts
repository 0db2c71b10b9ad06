import { BackHandler } from 'react-native'

/** Handlers are called from the newest to the oldest, until one returns true. */
export function onBack(handle: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle)
  return () => subscription.remove()
}

/** On phones the navigator handles the back button itself if no handler has done so. */
export function startBack(_goBack: () => boolean): void {}
