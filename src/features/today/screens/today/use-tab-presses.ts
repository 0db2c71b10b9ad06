import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useEffect } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { scrollToTopOnTabPressHandler } from '@/core/navigation/scroll-to-top'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

type TabPress = { data?: { route: string } }
type Tabs = {
  addListener: (event: 'tabPress', listener: (event: TabPress) => void) => () => void
  getState: () => { routes: { name: string; params?: { scrollToTop?: () => void } }[] }
}

/** Hears of the own tab, pressed while it is open, and of the press that leaves it. */
export function useTabPresses(onOwnTab: () => void, onOtherTab: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const scrollToTop = useLatestCallback(onOwnTab)
  const leave = useLatestCallback(onOtherTab)
  useEffect(() => {
    const tabs = navigation.getParent() as unknown as Tabs | undefined
    const register = () => {
      const own = tabs?.getState().routes.find(({ name }) => name === ROUTES.TODAY)
      if (own?.params?.scrollToTop !== scrollToTop) scrollToTopOnTabPressHandler(navigation, scrollToTop)
    }
    register()
    const stopListening = [
      // Whoever comes back with parameters of his own takes the tab's away.
      navigation.addListener('focus', register),
      tabs?.addListener('tabPress', ({ data }) => {
        if (data?.route !== ROUTES.TODAY) leave()
      }),
    ]
    return () => stopListening.forEach(stop => stop?.())
  }, [navigation, scrollToTop, leave])
}
