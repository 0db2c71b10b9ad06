import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { getIsNewHabitRoutine, getIsTopHabitRoutine } from '../state/getters'
import { TYPES_HABIT } from '../state/habit-constants'
import type { CatalogueHabit, HabitType } from '../state/records'
import { selectHabitHasUserHabit } from '../state/selectors'
import { ButtonComponent } from './ButtonComponent'
import { CardTitle, CatalogueCard } from './CatalogueCard'
import { InfoBlockComponent } from './InfoBlockComponent'
import { JobsListSmallComponent } from './JobsListSmallComponent'

export type PressedHabit = {
  habitId: number
  type: HabitType
  hasTopLabel: boolean
  hasNewLabel: boolean
  categoryId: number
}

type Props = {
  habit: CatalogueHabit
  /** A unique key for the shared elements, because a habit may be in several lists. */
  keyShare?: string
  /** Shows the "top" badge. Omit it in the list of top habits, where every card would have it. */
  showTop?: boolean
  onPress: (habit: PressedHabit) => void
}

/** The card of a catalogue habit or routine. Its shared elements animate into the page that it opens. */
export const HabitCardComponent = memo(function HabitCardComponent({ habit, keyShare, showTop, onPress }: Props) {
  const { id, type, name, jobs } = habit
  const key = keyShare ?? String(id)
  const item = { habitId: id, habitType: type }
  const isTop = useAppSelector(state => getIsTopHabitRoutine(state, item))
  const isNew = useAppSelector(state => getIsNewHabitRoutine(state, item))
  const isOwned = useAppSelector(state => selectHabitHasUserHabit(state, item))
  const press = useLatestCallback(() =>
    onPress({ habitId: id, type, hasTopLabel: isTop, hasNewLabel: isNew, categoryId: habit.category_id }),
  )
  const label = isNew ? IMAGES.LABEL_NEW : showTop && isTop ? IMAGES.LABEL_TOP : null

  return (
    <CatalogueCard
      // Keyboards and screen readers use the button on the card.
      holdsButtons
      habit={habit}
      keyShare={key}
      label={label}
      onPress={press}
      style={styles.card}
      contentStyle={styles.content}
    >
      <View style={styles.row}>
        <View style={styles.texts}>
          <CardTitle keyShare={key} name={name} />
          <SharedElement id={`${ID.INFO_BLOCK}/${key}`} style={styles.info}>
            <TextComponent style={styles.description}>{habit.description}</TextComponent>
            <InfoBlockComponent habit={habit} style={styles.infoLine} />
          </SharedElement>
        </View>
        {type === TYPES_HABIT.ROUTINE && jobs ? <JobsListSmallComponent jobs={jobs} keyShare={key} /> : null}
      </View>
      <SharedElement id={`${ID.FOOTER}/${key}`} style={styles.footer}>
        <ButtonComponent
          isLight={isOwned}
          accessibilityLabel={`${t('HABIT_SELECT.VIEW_HABIT')} ${name}`}
          onPress={press}
        />
      </SharedElement>
    </CatalogueCard>
  )
})

/** The height of the description and the button beside it, so that both are aligned. */
const INFO_BAND = dw(33)

const styles = StyleSheet.create({
  card: { width: dw(345), marginHorizontal: dw(15), marginBottom: dw(10) },
  content: { paddingHorizontal: dw(15), paddingVertical: dw(10) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
  info: { marginTop: dw(5), marginBottom: -INFO_BAND, paddingBottom: INFO_BAND },
  description: { fontSize: dw(12), letterSpacing: -dw(0.31) },
  infoLine: { position: 'absolute', left: 0, bottom: 0 },
  footer: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: dw(10) },
})
