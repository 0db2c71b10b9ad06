import { Animated, StyleSheet, View } from 'react-native'
import { userHabitIsRoutine } from '@/features/habits/state/predicates'
import type { TodayHabit } from '@/features/habits/state/today-selectors'
import type { AnimatedNodeInput } from '@/ui/animations/animated-node-input'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HabitImgComponent } from '../HabitImgComponent'
import { MILESTONE_SIZE } from '../MilestoneComponent'
import { CompletedHabitControlComponent } from './CompletedHabitControlComponent'
import { FlyingStar } from './FlyingStar'
import { HabitDescriptionMissed } from './HabitDescriptionMissed'
import { RoutineImageComponent } from './RoutineImageComponent'
import { StarsComponent } from './StarsComponent'
import type { useMilestone } from './use-milestone'

type Props = {
  item: TodayHabit
  activeDay: string
  isFuture: boolean
  /** The habit is done for the day. */
  isCompleted: boolean
  isActive: boolean
  /** The tip about the long press is visible. */
  isVisibleCoach: boolean
  /** This is the copy that the tip highlights. */
  isCopy: boolean
  milestone: ReturnType<typeof useMilestone>
  /**
   * Runs from 0 to 1 after a long press has checked the habit off, to animate its picture. Null before the first one.
   */
  pulse: Animated.Value | null
  opacity?: AnimatedNodeInput
}

/** Routine names have one line only, so longer ones get a smaller font. */
const LONG_NAME = 19

/** The content inside the ring of a big card. */
export function BigHabitFace(props: Props) {
  const { item, isFuture, opacity } = props
  const isRoutine = userHabitIsRoutine(item)
  return (
    <Animated.View style={[styles.face, !isRoutine && styles.habit, opacity && { opacity }]}>
      <Picture {...props} />
      {isRoutine ? (
        <View style={[styles.routineWords, isFuture && item.isActiveDay && styles.routineWordsAlone]}>
          <NameAndStatus {...props} />
        </View>
      ) : (
        <NameAndStatus {...props} />
      )}
    </Animated.View>
  )
}

function Picture({ item, isFuture, milestone, pulse, isCopy }: Props) {
  const isRoutine = userHabitIsRoutine(item)
  const icon = {
    iconActive: item.icon_active,
    iconInactive: item.icon_inactive,
    isActive: item.isActiveDay && !isFuture,
  }
  return (
    <View style={[styles.picture, isRoutine && styles.routinePicture, milestone.isCelebrating && styles.above]}>
      <Animated.View style={[isRoutine && styles.wide, milestone.styleIcon]}>
        {isRoutine ? (
          <RoutineImageComponent
            {...icon}
            gradientColorInactive={item.isActiveDay && isFuture ? COLORS.WHITE : undefined}
            style={styles.routineImage}
          />
        ) : (
          <HabitImgComponent {...icon} habitId={pulse && item.habit_id} animProgressValue={pulse ?? undefined} />
        )}
      </Animated.View>
      {milestone.isCelebrating && !isCopy ? (
        <FlyingStar milestone={milestone} scales={STAR_SCALES} smallWidth={dw(24)} />
      ) : null}
    </View>
  )
}

const STAR_SCALES: [number, number, number] = [0.5, 1.1, 1]

function NameAndStatus({ item, activeDay, isFuture, isCompleted, isActive, isVisibleCoach, isCopy, milestone }: Props) {
  const isRoutine = userHabitIsRoutine(item)
  return (
    <>
      <TextComponent
        aria-hidden // The label of the card has the name.
        numberOfLines={isRoutine ? 1 : 2}
        style={[
          styles.name,
          isRoutine && item.name.length > LONG_NAME && styles.longName,
          !item.isActiveDay && styles.restingText,
        ]}
      >
        {item.name}
      </TextComponent>
      {item.isActiveDay ? (
        <>
          <StarsComponent
            current={milestone.currentMilestone}
            canExplain={isActive && !isCopy}
            milestoneSize={MILESTONE_SIZE.XXS}
            onNodeMilestone={isCopy ? undefined : milestone.setSmallStar}
          />
          {isFuture ? (
            <View />
          ) : (
            <CompletedHabitControlComponent
              activeDay={activeDay}
              isActive={isActive}
              isCompleted={isCompleted}
              isVisibleCoach={isVisibleCoach}
              userHabit={item}
            />
          )}
        </>
      ) : (
        <TextComponent style={[styles.missed, isRoutine && styles.missedRoutine]}>
          <HabitDescriptionMissed activeDay={activeDay} repeat_days={item.repeat_days} type={item.type} />
        </TextComponent>
      )}
    </>
  )
}

const styles = StyleSheet.create({
  face: {
    flex: 1,
    alignItems: 'center',
    justifyContent: 'space-around',
    borderRadius: 9999,
    overflow: 'hidden',
  },
  habit: { paddingVertical: dw(20) },
  picture: { width: '100%', alignItems: 'center', justifyContent: 'center' },
  /** The flying star must be above the texts. */
  above: { zIndex: 1 },
  routinePicture: { marginBottom: dw(-10) },
  wide: { width: '100%' },
  routineImage: { height: dw(130) },
  routineWords: {
    flex: 1,
    width: '100%',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingBottom: dw(20),
  },
  routineWordsAlone: { justifyContent: 'space-around', paddingTop: dw(20) },
  name: { ...FONT_STYLE.SEMI_BOLD, maxWidth: '80%', fontSize: dw(20), textAlign: 'center' },
  longName: { fontSize: dw(17) },
  restingText: { color: COLORS.COCOA },
  missed: {
    width: '60%',
    paddingTop: dw(5),
    fontSize: dw(12),
    letterSpacing: dw(-0.31),
    textAlign: 'center',
    color: COLORS.COCOA,
  },
  missedRoutine: { marginBottom: dw(7) },
})
