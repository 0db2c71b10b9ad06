import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/** Whether the component's screen is focused. Screens below another one stay mounted and have to pause their work. */
export function useIsSeen(): boolean {
  // Dialogs of the whole app are outside every screen and have no `navigation`.
  const navigation = useContext(NavigationContext)
  const [isSeen, setIsSeen] = useState(() => navigation?.isFocused() ?? true)

  useEffect(() => {
    if (!navigation) return
    const update = () => setIsSeen(navigation.isFocused())
    update()
    const subscriptions = [
      navigation.addListener('focus', () => setIsSeen(true)),
      navigation.addListener('blur', () => setIsSeen(false)),
    ]
    return () => subscriptions.forEach(unsubscribe => unsubscribe())
  }, [navigation])
  return isSeen
}
