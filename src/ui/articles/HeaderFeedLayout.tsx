/*
 * Keeps one flag, whether the header is shown, and hands it to a bar that slides accordingly. The
 * flag is set from outside through the ref's `show` and `hidden`, or by a listener on
 * `scrollValue`. Both write the same state, so the latest call wins.
 */
import { memo, useEffect, useImperativeHandle, useState, type ReactNode, type Ref } from 'react'
import { StyleSheet, View, type Animated } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { COLORS } from '@/ui/theme/colors'
import { HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { createShadow } from '@/ui/theme/shadow'
import { DroppingBar } from './DroppingBar'

export type HeaderFeedHandle = { show: () => void; hidden: () => void }

type Props = {
  ref?: Ref<HeaderFeedHandle>
  children?: ReactNode
  /** If given, the bar is shown while this value is at least `collapsibleOffset`. */
  scrollValue?: Animated.Value
  collapsibleOffset?: number
}

/**
 * Slower than the bar's own default of 250 ms.
 */
const SLIDE_MS = 450

/** The white header that slides in once the picture at the top of a page is scrolled away. */
export const HeaderFeedLayout = memo(function HeaderFeedLayout({
  ref,
  children,
  scrollValue,
  collapsibleOffset = 0,
}: Props) {
  // Added to both the height and the top padding, so the content keeps the full `HEADER_HEIGHT`
  // below the status bar.
  const { top } = useSafeAreaInsets()
  const [isShown, setIsShown] = useState(false)

  useImperativeHandle(ref, () => ({ show: () => setIsShown(true), hidden: () => setIsShown(false) }), [])
  useEffect(() => {
    if (!scrollValue) return
    // With an offset of 200, a value of 199 hides the bar and 200 shows it. The listener hears
    // only changes, so the bar stays hidden until the value first moves. Setting the flag to what
    // it already is starts no new slide.
    const listener = scrollValue.addListener(({ value }) => setIsShown(value >= collapsibleOffset))
    return () => scrollValue.removeListener(listener)
  }, [scrollValue, collapsibleOffset])

  return (
    <DroppingBar isShown={isShown} duration={SLIDE_MS}>
      <View style={[styles.bar, { height: HEADER_HEIGHT + top, paddingTop: top }]}>{children}</View>
    </DroppingBar>
  )
})

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.1, radius: 4, offset: 2 }),
  },
})
