import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useEffect } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import { scrollToTopOnTabPressHandler } from '@/core/navigation/scroll-to-top'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'

type TabPress = { data?: { route: string } }
type Tabs = { addListener: (event: 'tabPress', listener: (event: TabPress) => void) => () => void }

/** Hears of the own tab, pressed while it is open, and of the press that leaves it. */
export function useTabPresses(onOwnTab: () => void, onOtherTab: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const scrollToTop = useLatestCallback(onOwnTab)
  const leave = useLatestCallback(onOtherTab)
  useEffect(() => {
    scrollToTopOnTabPressHandler(navigation, scrollToTop)
    const tabs = navigation.getParent() as Tabs | undefined
    return tabs?.addListener('tabPress', ({ data }) => {
      if (data?.route !== ROUTES.TODAY) leave()
    })
  }, [navigation, scrollToTop, leave])
}
