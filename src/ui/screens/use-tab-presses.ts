import { useNavigation, type NavigationProp, type ParamListBase } from '@react-navigation/native'
import { useEffect } from 'react'
import { scrollToTopOnTabPressHandler } from '@/core/navigation/scroll-to-top'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'

type Tabs = { addListener: (event: 'tabPress', listener: (event: { data?: { route: string } }) => void) => () => void }

/**
 * For the screen of a tab: `onOwnTab` is called when its tab is pressed again, `onOtherTab` when another one is
 * pressed.
 */
export function useTabPresses(ownTab: string, onOwnTab: () => void, onOtherTab: () => void) {
  const navigation = useNavigation<NavigationProp<ParamListBase>>()
  const scrollToTop = useLatestCallback(onOwnTab)
  const leave = useLatestCallback(onOtherTab)
  useEffect(() => {
    scrollToTopOnTabPressHandler(navigation, scrollToTop)
    const tabs = navigation.getParent() as unknown as Tabs | undefined
    return tabs?.addListener('tabPress', ({ data }) => {
      if (data?.route !== ownTab) leave()
    })
  }, [navigation, ownTab, scrollToTop, leave])
}
