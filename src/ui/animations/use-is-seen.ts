import { NavigationContext } from '@react-navigation/native'
import { useContext, useEffect, useState } from 'react'

/** Whether the screen around the component is the open one. Covered screens stay alive and would go on working. */
export function useIsSeen(): boolean {
  // Dialogs of the whole app stand outside every screen.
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
