import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { IS_ANDROID } from '@/platform/device/os'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { getIsNewHabitRoutine, getIsTopHabitRoutine } from '../state/getters'
import { TYPES_HABIT } from '../state/habit-constants'
import type { CatalogueHabit, HabitType } from '../state/records'
import { selectHabitHasUserHabit } from '../state/selectors'
import { ButtonComponent } from './ButtonComponent'
import { HabitImageComponent } from './HabitImageComponent'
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
  /** Tells the cards of one habit apart that stand in several lists. */
  keyShare?: string
  /** Not among the top ones, where every card would say so. */
  showTop?: boolean
  onPress: (habit: PressedHabit) => void
}

/** A habit or routine of the catalogue. Its parts travel to their places on the page that it opens. */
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
  const hasJobs = type === TYPES_HABIT.ROUTINE && jobs
  const jobsList = hasJobs ? <JobsListSmallComponent jobs={jobs} /> : null
  const label = isNew ? IMAGES.LABEL_NEW : showTop && isTop ? IMAGES.LABEL_TOP : null

  return (
    // Keyboards and screen readers find the button; the rest of the card is for fingers.
    <TouchableComponent hasOpacity={false} holdsButtons onPress={press} style={styles.card}>
      <HabitImageComponent habitId={id} icon={habit.icon_active} type={type} keyShare={key} style={styles.picture} />
      <View style={styles.content}>
        <SharedElement id={`${ID.BG}/${key}`} style={styles.ground} />
        <SharedElement id={`${ID.EMPTY_BG}/${key}`} style={styles.empty} />
        <SharedElement id={`${ID.EMPTY_LABEL}/${key}`} style={[styles.emptyLabel, isNew && styles.emptyLabelNew]} />
        <View style={styles.row}>
          <View style={styles.texts}>
            <SharedElement id={`${ID.TITLE}/${key}`}>
              <TextComponent style={styles.title}>{name}</TextComponent>
            </SharedElement>
            <SharedElement id={`${ID.INFO_BLOCK}/${key}`} style={styles.info}>
              <TextComponent style={styles.description}>{habit.description}</TextComponent>
              <InfoBlockComponent habit={habit} style={styles.infoLine} />
            </SharedElement>
          </View>
          {!IS_ANDROID && jobsList ? <SharedElement id={`${ID.JOBS}/${key}`}>{jobsList}</SharedElement> : jobsList}
        </View>
        <SharedElement id={`${ID.FOOTER}/${key}`} style={styles.footer}>
          <ButtonComponent
            isLight={isOwned}
            accessibilityLabel={`${t('HABIT_SELECT.VIEW_HABIT')} ${name}`}
            onPress={press}
          />
        </SharedElement>
      </View>
      <SharedElement id={`${ID.LABEL_FROM}/${key}`} style={styles.label}>
        {label && <Image source={label} style={styles.labelPicture} />}
      </SharedElement>
    </TouchableComponent>
  )
})

const CORNER = dw(15)
/** As high as a line of the description and the button beside it, so that the two stand level. */
const INFO_BAND = dw(33)

const styles = StyleSheet.create({
  card: {
    width: dw(345),
    marginHorizontal: dw(15),
    marginBottom: dw(10),
    borderRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 1 }),
  },
  picture: { borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  content: { paddingHorizontal: dw(15), paddingVertical: dw(10) },
  ground: {
    ...StyleSheet.absoluteFill,
    borderBottomLeftRadius: CORNER,
    borderBottomRightRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    pointerEvents: 'none',
  },
  empty: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
  emptyLabel: {
    position: 'absolute',
    top: -dw(5),
    right: dw(25),
    width: dw(96),
    height: dw(30),
    pointerEvents: 'none',
  },
  emptyLabelNew: { width: dw(80) },
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  texts: { flexShrink: 1 },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16), letterSpacing: -dw(0.41) },
  info: { marginTop: dw(5), marginBottom: -INFO_BAND, paddingBottom: INFO_BAND },
  description: { fontSize: dw(12), letterSpacing: -dw(0.31) },
  infoLine: { position: 'absolute', left: 0, bottom: 0 },
  footer: { flexDirection: 'row', justifyContent: 'flex-end', marginTop: dw(10) },
  label: { position: 'absolute', top: dw(15), left: -dw(5), width: dw(56), height: dw(60), pointerEvents: 'none' },
  labelPicture: { width: '100%', height: '100%', resizeMode: 'contain' },
})
