import { memo, useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { COLORS } from '@/ui/theme/colors'
import { dh, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'

export type HeaderFeedHandle = { show: () => void; hidden: () => void }

type Props = {
  ref?: Ref<HeaderFeedHandle>
  children?: ReactNode
  /** If given, the bar is shown while this value is at least `collapsibleOffset`. */
  scrollValue?: Animated.Value
  collapsibleOffset?: number
}

const SLIDE_MS = 450

/** The white header that slides in once the picture at the top of a page is scrolled away. */
export const HeaderFeedLayout = memo(function HeaderFeedLayout({
  ref,
  children,
  scrollValue,
  collapsibleOffset = 0,
}: Props) {
  const { top } = useSafeAreaInsets()
  const controller = useAnimationController()
  const [place] = useState(() => new Animated.Value(0))
  const [isShown, setIsShown] = useState(false)

  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), hidden: () => setIsShown(false) }), [])
  useEffect(() => {
    if (!scrollValue) return
    const listener = scrollValue.addListener(({ value }) => setIsShown(value >= collapsibleOffset))
    return () => scrollValue.removeListener(listener)
  }, [scrollValue, collapsibleOffset])
  useEffect(() => {
    void controller.start(timing(place, { toValue: isShown ? 1 : 0, duration: SLIDE_MS }))
  }, [controller, isShown, place])

  // Higher than the bar, because its shadow has to leave the screen too.
  const translateY = place.interpolate({ inputRange: [0, 1], outputRange: [-dh(50) - top, 0] })
  // A page that is pulled down would uncover the bar at its place above the screen.
  const opacity = place.interpolate({ inputRange: [0, 0.01], outputRange: [0, 1], extrapolate: 'clamp' })
  return (
    <Animated.View
      aria-hidden={!isShown}
      style={[styles.bar, { height: HEADER_HEIGHT + top, paddingTop: top, opacity, transform: [{ translateY }] }]}
    >
      {children}
    </Animated.View>
  )
})

const styles = StyleSheet.create({
  bar: {
    position: 'absolute',
    top: 0,
    left: 0,
    right: 0,
    zIndex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.1, radius: 4, offset: 2 }),
  },
})
