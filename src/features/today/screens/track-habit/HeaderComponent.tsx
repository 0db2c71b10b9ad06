/*
 * Lays a handle, an optional title and a reminder button over a picture, which comes from a URL or
 * else from the app's own images. The reminder times are joined into one line of text, and if
 * there are none, the button offers to add one. Nothing is stored here; a press goes straight to
 * the caller.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { formatTime } from '@/core/dates/time'
import { t } from '@/core/texts'
import type { UserHabitTime } from '@/features/habits/state/records'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dh, dw, WINDOW } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'

type Props = {
  /** URL of the category's picture. Custom habits have none. */
  backgroundImage?: string | null
  title?: string | null
  /**
   * A missing list is treated like an empty one.
   */
  reminderTimes?: readonly Pick<UserHabitTime, 'reminder'>[]
  onPressReminders?: () => void
}

/**
 * Entries without a reminder are dropped, since flatMap adds nothing for an empty array. It also
 * creates a new array, so sort() leaves the caller's list alone. Sorting compares text and must
 * come before formatting: "08:00" and "20:30" sort by time, whereas "1:00 PM" would come before
 * "9:00 AM". An empty result is an empty string, which makes the button fall back to its other
 * text.
 */
const describeReminders = (times: NonNullable<Props['reminderTimes']>) =>
  times
    .flatMap(({ reminder }) => reminder ?? [])
    .sort()
    .map(time => formatTime(time))
    .join(', ')

/** The top of the sheet: a picture with the habit's name and reminders. */
export const HeaderComponent = memo(function HeaderComponent(props: Props) {
  const { backgroundImage, title, reminderTimes = [], onPressReminders } = props
  return (
    <View style={styles.header}>
      {backgroundImage ? (
        <CachedImage source={{ uri: backgroundImage }} resizeMode="cover" style={styles.picture} />
      ) : (
        <Image source={require('./custom-habit.webp')} style={styles.picture} />
      )}
      <View style={styles.handle} />
      {title ? (
        <TextComponent role="heading" numberOfLines={2} style={styles.title}>
          {title}
        </TextComponent>
      ) : null}
      <TouchableComponent style={styles.reminders} hitSlop={HIT_SLOP_10} onPress={onPressReminders}>
        <Image source={require('./icon-bell.png')} style={styles.bell} />
        <TextComponent numberOfLines={1} style={styles.times}>
          {describeReminders(reminderTimes) || t('TODAY.TRACK_HABIT_MODAL.ADD_REMINDER')}
        </TextComponent>
      </TouchableComponent>
    </View>
  )
})

/**
 * Applied to the picture alone. The header has no background of its own, so nothing shows in the
 * cut corners.
 */
const CORNERS = { borderTopLeftRadius: dh(25), borderTopRightRadius: dh(25) }

/**
 * The picture is out of the layout and rendered first, so it lies beneath the rest. The reminders
 * are pinned to the bottom, so a title of one or two lines doesn't move them. The header takes at
 * most a third of the window: 160 for a height of 480.
 */
const styles = StyleSheet.create({
  // In a low window the habits need the room.
  header: { height: Math.min(dw(195), WINDOW.height / 3), alignItems: 'center' },
  picture: {
    ...StyleSheet.absoluteFill,
    ...CORNERS,
    width: '100%',
    height: '100%',
    resizeMode: 'cover',
    // Title and reminders stay readable until the picture is loaded.
    backgroundColor: COLORS.DULL_TEAL,
  },
  handle: { width: dw(40), height: dw(4), marginTop: dw(10), borderRadius: dw(2), backgroundColor: COLORS.WHITE },
  title: {
    ...FONT_STYLE.BOLD,
    marginTop: dw(14),
    paddingHorizontal: dw(40),
    color: COLORS.DARK_BLUE,
    fontSize: dw(24),
    lineHeight: dw(32),
    textAlign: 'center',
    // Keeps the title readable on dark parts of the picture.
    textShadowColor: getColorAlpha(COLORS.WHITE, 0.8),
    textShadowOffset: { width: 0, height: 0 },
    textShadowRadius: dw(10),
  },
  reminders: {
    position: 'absolute',
    left: dw(15),
    bottom: dw(14),
    flexDirection: 'row',
    alignItems: 'center',
    maxWidth: dw(345),
  },
  bell: { width: dw(18), height: dw(18), resizeMode: 'contain' },
  times: {
    ...FONT_STYLE.SEMI_BOLD,
    flexShrink: 1,
    marginLeft: dw(6),
    color: COLORS.WHITE,
    fontSize: dw(14),
    lineHeight: dw(20),
  },
})
