import { useNavigation } from '@react-navigation/native'
import { useEffect, type RefObject } from 'react'
import type { View } from 'react-native'
import { keepOut } from './keep-out'

/** For a screen that stays drawn below a see-through one: keys must not lead into it. */
export function useKeptOutWhileCovered(view: RefObject<View | null>) {
  const navigation = useNavigation()
  useEffect(() => {
    const stopListening = [
      navigation.addListener('blur', () => keepOut(view.current, true)),
      navigation.addListener('focus', () => keepOut(view.current, false)),
    ]
    return () => stopListening.forEach(stop => stop())
  }, [navigation, view])
}
