import { BackHandler } from 'react-native'

/** The handler added last is asked first; true means handled. */
export function onBack(handle: () => boolean): () => void {
  const subscription = BackHandler.addEventListener('hardwareBackPress', handle)
  return () => subscription.remove()
}

/** On phones the navigator takes the button by itself when no handler wants it. */
export function startBack(_goBack: () => boolean): void {}
