/*
 * Shows up to two items, each an icon with a text: the duration and the formatted number of
 * people. Each item has its own condition, and if neither holds, the component returns an empty
 * view. The flags change only the order and the wording, and the style props come last, so a
 * caller can override the sizes.
 */
import { memo } from 'react'
import { Image, StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { t } from '@/core/texts'
import { formatCountNumber } from '@/features/discover/components/format-count-number'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { MIN_ON_TRACK_COUNT, TYPES_HABIT } from '../state/habit-constants'
import type { CatalogueHabit } from '../state/records'

type Props = {
  habit: CatalogueHabit
  /** Only the number of people, without text. */
  isShortStyle?: boolean
  /** Shows the number of people first. */
  isViceVersaInfo?: boolean
  style?: StyleProp<ViewStyle>
  styleIcon?: StyleProp<ImageStyle>
  /**
   * Comes after `styleIcon`, so it wins for the timer where both set the same property.
   */
  styleIconDuration?: StyleProp<ImageStyle>
  styleIconOnTrack?: StyleProp<ImageStyle>
  styleItem?: StyleProp<ViewStyle>
  styleText?: StyleProp<TextStyle>
}

/** The duration of a routine, and how many people do it. */
export const InfoBlockComponent = memo(function InfoBlockComponent(props: Props) {
  const { habit, isShortStyle = false, isViceVersaInfo = false } = props
  const { style, styleIcon, styleIconDuration, styleIconOnTrack, styleItem, styleText } = props
  // An empty or zero duration counts as absent. The `? :` below matters, since `&&` would put the
  // bare value into a View, where React Native allows no text.
  const duration = habit.type === TYPES_HABIT.HABIT ? null : habit.duration
  // A count equal to the minimum is still hidden.
  const hasOnTrack = habit.on_track > MIN_ON_TRACK_COUNT
  if (!duration && !hasOnTrack) return <View />

  const count = formatCountNumber(habit.on_track)
  return (
    <View style={[styles.row, isViceVersaInfo && styles.reversed, style]}>
      {duration ? (
        <View style={[styles.item, styleItem]}>
          <Image source={IMAGES.ICON_TIMER} style={[styles.icon, styles.timer, styleIcon, styleIconDuration]} />
          <TextComponent style={[styles.text, styleText]}>{duration}</TextComponent>
        </View>
      ) : null}
      {hasOnTrack && (
        <View style={[styles.item, styleItem]}>
          <Image source={IMAGES.ICON_PROFILE} style={[styles.icon, styles.person, styleIcon, styleIconOnTrack]} />
          <TextComponent style={[styles.text, styleText]}>
            {isShortStyle ? count : t('HABIT_SELECT.ON_TRACK', { count_track: count })}
          </TextComponent>
        </View>
      )}
    </View>
  )
})

/**
 * In a reversed row `flex-end` is the left edge, so the items stay left aligned when they swap
 * places. Each has its own right margin, which separates them in both orders.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  reversed: { flexDirection: 'row-reverse', justifyContent: 'flex-end' },
  item: { flexDirection: 'row', alignItems: 'center', marginRight: dw(18) },
  icon: { marginRight: dw(3), resizeMode: 'contain' },
  timer: { width: dw(14), height: dw(14) },
  person: { width: dw(11), height: dw(13) },
  text: { fontSize: dw(10), letterSpacing: -dw(0.31) },
})
