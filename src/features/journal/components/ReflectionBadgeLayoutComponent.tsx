/*
 * Draws the badge with its feather, text and button, and fades it in and out. `isVisible` is the
 * target, while `isMounted` keeps the badge in the tree until the fade-out has ended. Text and
 * colour follow from the type, unless a title is given.
 */
import { memo, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { t } from '@/core/texts'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

type Props = {
  /** "question", "daily", "routine" or "habit". */
  badgeType: string
  isVisible?: boolean
  /** Replaces the default text. */
  title?: string | null
  onPress: () => void
}

/**
 * Types that are absent here get "TITLE_HABIT" where the text is chosen.
 */
const TITLES: Partial<Record<string, string>> = {
  [REFLECTION_TYPES.DAILY]: 'TITLE_DAY',
  [REFLECTION_TYPES.ROUTINE]: 'TITLE_ROUTINE',
}

/** An invitation to write, at the bottom of a habit's sheet. */
export const ReflectionBadgeLayoutComponent = memo(function ReflectionBadgeLayoutComponent(props: Props) {
  const { badgeType, isVisible = true, title, onPress } = props
  const insets = useSafeAreaInsets()
  // Starts equal to `isVisible`, so a badge that is hidden from the start renders nothing.
  const [isMounted, setIsMounted] = useState(isVisible)
  // Set during render, so that React renders again at once with the badge mounted and the fade-in
  // has something to show. The second condition prevents an endless loop.
  if (isVisible && !isMounted) setIsMounted(true)
  const opacity = useFollowingValue(isVisible, {
    duration: 200,
    easing: Easing.ease,
    // After a fade-out this unmounts the badge; after a fade-in it leaves it mounted.
    onReached: () => setIsMounted(isVisible),
  })
  // Must stay below the hooks: returning earlier would change how many of them run between
  // renders.
  if (!isMounted) return null

  // On the lighter browns its white text would be hard to read.
  const color = badgeType === REFLECTION_TYPES.QUESTION ? COLORS.STEEL_BLUE : COLORS.MUSHROOM
  // Only null or undefined lead to the default text; an empty title stays empty. For `DAILY`
  // without a title, the key is "TODAY.REFLECTION_BADGE.TITLE_DAY".
  const text = title ?? t<string>(`TODAY.REFLECTION_BADGE.${TITLES[badgeType] ?? 'TITLE_HABIT'}`)
  // Presses are disabled as soon as `isVisible` is false, because the badge is still on screen
  // while it fades. The bottom inset keeps it above the system's home area.
  return (
    <Animated.View style={[styles.place, { bottom: insets.bottom + dh(20), opacity }]}>
      <TouchableComponent onPress={onPress} disabled={!isVisible} style={[styles.badge, { backgroundColor: color }]}>
        <Image source={FEATHER} style={styles.feather} />
        <TextComponent numberOfLines={3} style={styles.title}>
          {text.trim()}
        </TextComponent>
        <View style={styles.button}>
          <TextComponent style={[styles.label, { color }]}>{t('TODAY.REFLECTION_BADGE.BTN_TITLE')}</TextComponent>
        </View>
      </TouchableComponent>
    </Animated.View>
  )
})

/**
 * Defined below the component, but only read when it renders, after the module has been evaluated.
 */
const FEATHER = require('./badge-feather.png')

/**
 * The radius of 31 is half the minimum height of 62, which gives round ends. Two lines of text
 * need 2 × 19 + 2 × 8 = 54 and fit; three need 73, so the badge grows.
 */
const styles = StyleSheet.create({
  place: { position: 'absolute', alignSelf: 'center', width: dw(345) },
  badge: {
    ...createShadow({ color: COLORS.TE_PAPA_GREEN, opacity: 0.15, radius: 6, offset: 3 }),
    flexDirection: 'row',
    alignItems: 'center',
    minHeight: dw(62),
    paddingVertical: dw(8),
    paddingHorizontal: dw(15),
    borderRadius: dw(31),
  },
  feather: { width: dw(30), height: dw(30), resizeMode: 'contain' },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    flex: 1,
    marginHorizontal: dw(10),
    color: COLORS.WHITE,
    fontSize: dw(15),
    lineHeight: dw(19),
    letterSpacing: dw(-0.38),
  },
  button: {
    justifyContent: 'center',
    height: dw(32),
    paddingHorizontal: dw(14),
    borderRadius: dw(16),
    backgroundColor: COLORS.WHITE,
  },
  label: { ...FONT_STYLE.BOLD, fontSize: dw(14), letterSpacing: dw(-0.36) },
})
