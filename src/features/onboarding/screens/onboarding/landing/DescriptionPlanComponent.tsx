/*
 * A press on the header flips `isOpen`, and one animated value follows it to turn the arrow, fade
 * the list and change the box's height. The list stays mounted while closed, so its height can be
 * measured before the first opening. That measured height times the animated value gives the
 * height of the box.
 */
import { useState } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { getOpenDescriptionPlan } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { useGettingSize } from '@/ui/hooks/use-getting-size'
import { DescriptionListComponent } from './DescriptionListComponent'

/** An expandable card about how the plan works. */
export function DescriptionPlanComponent() {
  const isOpenAtFirst = useAppSelector(getOpenDescriptionPlan)
  // The remote setting only provides the initial state. If it changes while the card is mounted,
  // the card keeps the state it has.
  const [isOpen, setIsOpen] = useState(isOpenAtFirst)
  // Heights don't support the native driver.
  const opening = useFollowingValue(isOpen, { from: 0, duration: 250, easing: Easing.ease, useNativeDriver: false })
  // Until the list has been measured, the missing height counts as 0 and the box stays collapsed,
  // even if the card begins open.
  const { height, handleLayout } = useGettingSize()

  const rotateX = opening.interpolate({ inputRange: [0, 1], outputRange: ['0deg', '180deg'] })
  // The list is fully visible at 0.7 of the opening, before the box reaches its full height. At
  // 0.35 it is half visible.
  const opacity = opening.interpolate({ inputRange: [0, 0.7, 1], outputRange: [0, 1, 1] })
  // A closed list is still mounted, so `aria-hidden` has to keep screen readers out of it.
  return (
    <View style={styles.card}>
      <TouchableComponent
        vibration={false}
        hasOpacity={false}
        aria-expanded={isOpen}
        onPress={() => setIsOpen(!isOpen)}
        style={styles.header}
      >
        <TextComponent style={[styles.title, !isOpen && styles.closed]}>
          {t('ONBOARDING.LANDING.DESCRIPTION_PLAN.TITLE')}
        </TextComponent>
        <Animated.Image
          source={IMAGES.ICON_MORE}
          resizeMode="contain"
          style={[styles.arrow, { transform: [{ rotateX }] }]}
        />
      </TouchableComponent>
      <Animated.View
        aria-hidden={!isOpen}
        style={[styles.box, { opacity, height: Animated.multiply(opening, height ?? 0) }]}
      >
        <View onLayout={handleLayout} style={styles.list}>
          <DescriptionListComponent />
        </View>
      </Animated.View>
    </View>
  )
}

/**
 * The absolute position keeps the list's measured height independent of the box's animated one.
 * Being anchored at the bottom, the list slides down into view: with a height of 400 and an
 * opening of 0.5, the box shows its lower 200. `overflow` cuts off the rest.
 */
const styles = StyleSheet.create({
  card: { alignSelf: 'center', width: dw(345), borderRadius: dw(18), backgroundColor: COLORS.DUCK_EGG_BLUE },
  header: { alignItems: 'center', justifyContent: 'center', minHeight: dw(60) },
  title: { ...FONT_STYLE.BOLD, fontSize: dw(18) },
  closed: { color: COLORS.SPRUCE },
  arrow: { position: 'absolute', right: dw(20), width: dw(16), height: dw(16) },
  box: { overflow: 'hidden' },
  list: { position: 'absolute', right: 0, bottom: 0, left: 0 },
})
