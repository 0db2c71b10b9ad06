import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/** Whether the component's screen is focused. Screens below another one stay mounted and have to pause their work. */
export function useIsScreenFocused(): boolean {
  // Dialogs of the whole app are outside every screen and have no `navigation`.
  const navigation = useContext(NavigationContext)
  const [isFocused, setIsFocused] = useState(() => navigation?.isFocused() ?? true)

  useEffect(() => {
    if (!navigation) return
    const update = () => setIsFocused(navigation.isFocused())
    update()
    const subscriptions = [
      navigation.addListener('focus', () => setIsFocused(true)),
      navigation.addListener('blur', () => setIsFocused(false)),
    ]
    return () => subscriptions.forEach(unsubscribe => unsubscribe())
  }, [navigation])
  return isFocused
}
