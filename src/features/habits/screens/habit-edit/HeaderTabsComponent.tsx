/*
 * Draws a pill with one button per tab and a white marker that slides beneath the titles. The
 * marker follows place, which the parent animates, while the bold title and the disabled state
 * follow activeTab at once. Pressing a tab just reports it through onPress; the selected tab is
 * kept by the parent.
 */
import { memo } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { between } from '@/ui/animations/between'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

/**
 * The order of the entries is the order of the tabs, so the guide has to stay first to match place
 * 0. The values also build the text keys, for example 'guide' gives HABIT_EDIT.TABS.GUIDE.
 */
export const HEADER_TABS_TYPE = { GUIDE: 'guide', REINFORCEMENT: 'reinforcement' } as const
export type HeaderTab = (typeof HEADER_TABS_TYPE)[keyof typeof HEADER_TABS_TYPE]

type Props = {
  activeTab: HeaderTab
  onPress: (tab: HeaderTab) => void
  /** Position between the first tab (0) and the second (1). */
  place: AnimatedNodeInput
}

/** The tabs of the edit screen. */
export const HeaderTabsComponent = memo(function HeaderTabsComponent({ activeTab, onPress, place }: Props) {
  const translateX = between(place, 0, 1, 0, TAB_WIDTH)
  return (
    <View style={styles.block}>
      <View role="tablist" style={styles.pill}>
        <Animated.View style={[styles.active, { transform: [{ translateX }] }]} />
        {Object.values(HEADER_TABS_TYPE).map(tab => (
          <TabComponent
            key={tab}
            isActive={tab === activeTab}
            onPress={() => onPress(tab)}
            title={t(`HABIT_EDIT.TABS.${tab.toUpperCase()}`)}
          />
        ))}
      </View>
    </View>
  )
})

/**
 * The active tab is disabled, so pressing it again does not call onPress.
 */
const TabComponent = ({ isActive, onPress, title }: { isActive: boolean; onPress: () => void; title: string }) => (
  <TouchableComponent role="tab" aria-selected={isActive} disabled={isActive} onPress={onPress} style={styles.tab}>
    <TextComponent style={[styles.title, isActive && styles.activeTitle]}>{title}</TextComponent>
  </TouchableComponent>
)

const GAP = dw(2)
/**
 * The pill is dw(345) wide, the screen width of 375 less 15 on both sides. In unscaled units a tab
 * is (345 - 4) / 2 = 170.5. The marker starts at 2, moves to 172.5 and ends at 343, which leaves
 * the same gap of 2 on the right.
 */
const TAB_WIDTH = (dw(345) - 2 * GAP) / 2

/**
 * Both radii are half of a height: 17.5 for the pill of 35, and 15.5 for the marker, which is 31
 * high after the two gaps.
 */
const styles = StyleSheet.create({
  block: { paddingHorizontal: dw(15), paddingBottom: dw(20) },
  pill: {
    flexDirection: 'row',
    height: dw(35),
    marginTop: dw(25),
    padding: GAP,
    borderRadius: dw(17.5),
    backgroundColor: COLORS.LIGHT_PEACH,
  },
  active: {
    position: 'absolute',
    top: GAP,
    bottom: GAP,
    left: GAP,
    width: TAB_WIDTH,
    borderRadius: dw(15.5),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.COCOA, opacity: 0.15, radius: 2, offset: 1 }),
  },
  tab: { flex: 1, alignItems: 'center', justifyContent: 'center' },
  title: { color: COLORS.COCOA, letterSpacing: -dw(0.07) },
  activeTitle: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLACK },
})
