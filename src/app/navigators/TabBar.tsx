/*
 * Draws the row of tab buttons at the bottom edge of the screen and decides what a press on one
 * does. A press goes out as a `tabPress` event first, then either scrolls the open tab to its top
 * or navigates to the other one. The store's `visibleTabBar` flag both slides the bar out of view
 * and turns presses off.
 */
import type { BottomTabBarProps } from '@react-navigation/bottom-tabs'
import { StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { scrollTopOnTabPress } from '@/core/navigation/scroll-to-top'
import { useAppSelector } from '@/core/store/hooks'
import { HideableView } from '@/ui/animations/HideableView'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { COLORS } from '@/ui/theme/colors'
import { TAB_BAR_HEIGHT } from '@/ui/theme/tab-bar'
import { TabBarIcon } from './TabBarIcon'

type Props = Pick<BottomTabBarProps, 'navigation' | 'state'>

export function TabBar({ navigation, state }: Props) {
  const visible = useAppSelector(store => store.navigation.visibleTabBar)
  const { bottom } = useSafeAreaInsets()
  const position = useFollowingValue(visible, { duration: 300 })
  // The bar is as tall as its buttons plus the bottom inset, so it has to move by both. With an
  // inset of 34 it sits `34 + TAB_BAR_HEIGHT` lower at position 0 and in its place at 1.
  const translateY = position.interpolate({ inputRange: [0, 1], outputRange: [bottom + TAB_BAR_HEIGHT, 0] })

  const openTab = (route: { name: string }, isFocused: boolean) => {
    // The flag changes before the 300 ms slide is over, so a press on a bar that is still leaving
    // does nothing.
    if (!visible) return
    // Without a target every open tab gets the event, so that the one that is left can clean up.
    const event = navigation.emit({
      type: 'tabPress',
      canPreventDefault: true,
      data: { isFocused, route: route.name },
    } as never)
    if (isFocused) return scrollTopOnTabPress(route.name)
    if ((event as unknown as { defaultPrevented: boolean }).defaultPrevented) return
    // Comes after both returns, so a press on the open tab or a prevented one is not counted as
    // opening the feed.
    if (route.name === ROUTES.INSIGHTS) trackEvent(AC.INSIGHT, AE.INSIGHT.feed.open, { source: 'tabbar' })
    navigationService.navigate(route.name)
  }

  return (
    <HideableView
      role="tablist"
      isHidden={!visible}
      style={[styles.bar, { paddingBottom: bottom, transform: [{ translateY }] }]}
    >
      {state.routes.map((route, index) => (
        <TabBarIcon key={route.key} data={route} isFocused={index === state.index} onPress={openTab} />
      ))}
    </HideableView>
  )
}

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    left: 0,
    right: 0,
    bottom: 0,
    flexDirection: 'row',
    backgroundColor: COLORS.WHITE,
    boxShadow: '0 -1px 1px rgba(45, 45, 45, 0.1)',
  },
})
