/*
 * Fills a CatalogueCard with the name and description of a routine and a foot with its info and
 * jobs. One key goes to the shared elements of all these parts, and one isNew flag sets both the
 * label and the data of a press. The card doesn't navigate itself: it hands the press to onPress.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { useAppSelector } from '@/core/store/hooks'
import { CardTitle, CatalogueCard } from '@/features/habits/components/CatalogueCard'
import type { PressedHabit } from '@/features/habits/components/HabitCardComponent'
import { InfoBlockComponent } from '@/features/habits/components/InfoBlockComponent'
import { JobsListSmallComponent } from '@/features/habits/components/JobsListSmallComponent'
import { getIsNewHabitRoutine } from '@/features/habits/state/getters'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import type { CatalogueHabit } from '@/features/habits/state/records'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

type Props = { routine: CatalogueHabit; onPress: (routine: PressedHabit) => void }

/** A small card of a catalogue routine. Its shared elements animate into the page that it opens. */
export const RoutineCardComponent = memo(function RoutineCardComponent({ routine, onPress }: Props) {
  const { id, category_id, type, name, description, jobs = [] } = routine
  // The category is part of the key, so routine 7 in the categories 2 and 3 gives 7/2 and 7/3, and
  // two such cards don't claim the same shared element.
  const key = `${id}/${category_id}`
  // Read from the store and not from a prop, so the label follows a change there even when memo
  // sees the same routine.
  const isNew = useAppSelector(state => getIsNewHabitRoutine(state, { habitId: id, habitType: TYPES_HABIT.ROUTINE }))
  return (
    <CatalogueCard
      aria-label={name}
      habit={routine}
      keyShare={key}
      label={isNew ? IMAGES.LABEL_NEW : null}
      onPress={() => onPress({ habitId: id, categoryId: category_id, type, hasTopLabel: true, hasNewLabel: isNew })}
      style={styles.card}
      pictureStyle={styles.picture}
      contentStyle={styles.content}
    >
      <CardTitle keyShare={key} name={name} numberOfLines={1} />
      <SharedElement id={`${ID.INFO_BLOCK}/${key}`}>
        <TextComponent numberOfLines={1} style={styles.description}>
          {description}
        </TextComponent>
      </SharedElement>
      <View style={styles.foot}>
        <InfoBlockComponent habit={routine} isShortStyle isViceVersaInfo styleItem={styles.info} />
        <JobsListSmallComponent jobs={jobs} keyShare={key} />
      </View>
    </CatalogueCard>
  )
})

/**
 * The styles below take the size from here, and the picture is as wide as the card. MARGIN isn't
 * applied by the card itself.
 */
export const ROUTINE_CARD = { WIDTH: dw(220), HEIGHT: dw(200), MARGIN: dw(15) }

/**
 * The foot fills the height that the texts leave and aligns its parts to the end, so they stay at
 * the bottom edge.
 */
const styles = StyleSheet.create({
  card: { width: ROUTINE_CARD.WIDTH, height: ROUTINE_CARD.HEIGHT },
  picture: { width: ROUTINE_CARD.WIDTH },
  content: { flex: 1, paddingTop: dw(10), paddingHorizontal: dw(12), paddingBottom: dw(10) },
  description: { marginTop: dw(1), color: COLORS.COCOA, fontSize: dw(12), letterSpacing: -dw(0.31) },
  foot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  info: { height: dw(25), marginRight: dw(10) },
})
