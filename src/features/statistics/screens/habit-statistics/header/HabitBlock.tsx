/*
 * Draws a row with the habit's icon inside a progress ring, its name, the percentage and up to two
 * buttons. One `progress` value feeds both the ring and the text, so the two can't disagree about
 * their source. The picture in the ring is chosen by a helper that tells routines from single
 * habits. Without a habit the row is still laid out, with an empty disc and no name.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { RoutineIconComponent } from '@/features/habits/components/RoutineIconComponent'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { UserHabitMerged } from '@/features/habits/state/records'
import { SignButton } from '@/ui/buttons/SignButton'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { CircularProgress } from '@/ui/pictures/CircularProgress'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  /**
   * Null and undefined both mean that there is no habit to show yet.
   */
  userHabit?: UserHabitMerged | null
  /** Progress of the habit's course, from 0 to 1. */
  progress?: number
  /** For the shared picture: without animations and buttons. */
  isDummy?: boolean
  /** Each button is only shown if it has a handler. */
  onSharePress?: () => unknown
  /**
   * Ignored if `isDummy` is set, like the share handler.
   */
  onEditPress?: () => unknown
}

/** The habit's name and its icon in a progress ring. */
export const HabitBlock = memo(function HabitBlock(props: Props) {
  // Missing progress counts as 0. The text rounds down, so 0.996 reads as 99 percent, and 100
  // isn't shown before the course is complete.
  const { userHabit = null, progress = 0, isDummy = false, onSharePress, onEditPress } = props
  return (
    <View style={styles.row}>
      <CircularProgress
        // Restarts the animation from 0 for each new value.
        key={progress}
        isFilling={!isDummy}
        size={RING}
        width={STROKE}
        fill={progress * 100}
        duration={800}
        tintColor={COLORS.DUSTY_ORANGE}
        backgroundColor={COLORS.LIGHT_PEACH}
      >
        <View style={styles.disc}>{userHabit && <HabitIcon userHabit={userHabit} />}</View>
      </CircularProgress>
      <View style={styles.texts}>
        <TextComponent role="heading" numberOfLines={2} style={styles.name}>
          {userHabit?.name}
        </TextComponent>
        <TextComponent style={styles.percent}>
          {t('HABIT_STATS.HABIT_PROGRESS', { percent: Math.floor(progress * 100) })}
        </TextComponent>
      </View>
      {!isDummy && onSharePress ? (
        <SignButton
          icon={IMAGES.ICON_SHARE_COLORED}
          accessibilityLabel={t('CONTROLS.SHARE')}
          iconStyle={styles.share}
          onPress={onSharePress}
        />
      ) : null}
      {!isDummy && onEditPress ? (
        <SignButton
          icon={IMAGES.EDIT_HABIT_BLACK}
          accessibilityLabel={t('CONTROLS.EDIT')}
          style={styles.edit}
          iconStyle={styles.editIcon}
          onPress={onEditPress}
        />
      ) : null}
    </View>
  )
})

function HabitIcon({ userHabit }: { userHabit: UserHabitMerged }) {
  // Null marks a habit that isn't a routine. A routine without a job list gets an empty array
  // instead, so the next check can tell the two apart.
  const jobs = userHabitIsRoutine(userHabit) ? (userHabit.jobs ?? []) : null
  // Routines with no jobs or with several get the combined icon. One with exactly one job goes on
  // to the single picture below.
  if (jobs && jobs.length !== 1)
    return (
      <RoutineIconComponent
        jobs={jobs}
        itemSize={dw(25)}
        backgroundColor={COLORS.VERY_LIGHT_PINK}
        borderColor={COLORS.WHITE}
      />
    )
  // Takes the only job's icon for a routine; for other habits `jobs` is null, so the habit's own
  // icon is used.
  const { icon_active } = jobs?.[0] ?? userHabit
  return <CachedImage source={{ uri: icon_active }} resizeMode="contain" style={styles.icon} />
}

/**
 * These sizes must be defined before `styles`, which reads `DISC` as soon as the module loads. The
 * component only reads them when it renders.
 */
const RING = dh(65, true)
const STROKE = dw(5, true)
/**
 * The disc leaves room for the stroke and a gap of 1 on both sides: a ring of 65 with a stroke of
 * 5 gives 65 - 2 * 6 = 53.
 */
const DISC = RING - 2 * (STROKE + 1)

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    alignItems: 'center',
    paddingTop: dw(10),
    paddingRight: dw(15),
    paddingLeft: dw(20),
  },
  disc: {
    width: DISC,
    height: DISC,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: DISC / 2,
    backgroundColor: COLORS.WHITE,
    overflow: 'hidden',
  },
  icon: { width: dh(40), height: dh(40) },
  texts: { flex: 1, marginRight: dw(8), marginLeft: dw(15) },
  name: {
    ...FONT_STYLE.SEMI_BOLD,
    // The lines are lower than the letters, so the last one would lose the foot of its "g".
    paddingBottom: dw(4),
    color: COLORS.SPRUCE,
    fontSize: dw(22),
    lineHeight: dw(26),
  },
  percent: { fontSize: dw(12) },
  share: { width: dw(16), height: dw(20), tintColor: COLORS.BLACK },
  edit: { marginLeft: dw(15) },
  editIcon: { width: dw(22), height: dw(22) },
})
