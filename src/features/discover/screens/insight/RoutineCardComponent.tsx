import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { useAppSelector } from '@/core/store/hooks'
import type { PressedHabit } from '@/features/habits/components/HabitCardComponent'
import { HabitImageComponent } from '@/features/habits/components/HabitImageComponent'
import { InfoBlockComponent } from '@/features/habits/components/InfoBlockComponent'
import { JobsListSmallComponent } from '@/features/habits/components/JobsListSmallComponent'
import { getIsNewHabitRoutine } from '@/features/habits/state/getters'
import { TYPES_HABIT } from '@/features/habits/state/habit-constants'
import type { CatalogueHabit } from '@/features/habits/state/records'
import { IS_ANDROID } from '@/platform/device/os'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

type Props = { routine: CatalogueHabit; onPress: (routine: PressedHabit) => void }

/** A routine of the catalogue as a small card. Its parts travel to their places on the page that it opens. */
export const RoutineCardComponent = memo(function RoutineCardComponent({ routine, onPress }: Props) {
  const { id, category_id, type, name, description, jobs = [] } = routine
  const key = `${id}/${category_id}`
  const isNew = useAppSelector(state => getIsNewHabitRoutine(state, { habitId: id, habitType: TYPES_HABIT.ROUTINE }))
  const jobsList = <JobsListSmallComponent jobs={jobs} />
  return (
    <TouchableComponent
      hasOpacity={false}
      aria-label={name}
      onPress={() => onPress({ habitId: id, categoryId: category_id, type, hasTopLabel: true, hasNewLabel: isNew })}
      style={styles.card}
    >
      <HabitImageComponent habitId={id} icon={routine.icon_active} type={type} keyShare={key} style={styles.picture} />
      <View style={styles.content}>
        <SharedElement id={`${ID.BG}/${key}`} style={styles.ground} />
        <SharedElement id={`${ID.EMPTY_BG}/${key}`} style={styles.empty} />
        <SharedElement id={`${ID.EMPTY_LABEL}/${key}`} style={[styles.emptyLabel, isNew && styles.emptyLabelNew]} />
        <SharedElement id={`${ID.TITLE}/${key}`}>
          <TextComponent numberOfLines={1} style={styles.title}>
            {name}
          </TextComponent>
        </SharedElement>
        <SharedElement id={`${ID.INFO_BLOCK}/${key}`}>
          <TextComponent numberOfLines={1} style={styles.description}>
            {description}
          </TextComponent>
        </SharedElement>
        <View style={styles.foot}>
          <InfoBlockComponent habit={routine} isShortStyle isViceVersaInfo styleItem={styles.info} />
          {IS_ANDROID ? jobsList : <SharedElement id={`${ID.JOBS}/${key}`}>{jobsList}</SharedElement>}
        </View>
      </View>
      <SharedElement id={`${ID.LABEL_FROM}/${key}`} style={styles.label}>
        {isNew && <Image source={IMAGES.LABEL_NEW} style={styles.labelPicture} />}
      </SharedElement>
    </TouchableComponent>
  )
})

export const ROUTINE_CARD = { WIDTH: dw(220), HEIGHT: dw(200), MARGIN: dw(15) }
const CORNER = dw(15)

const styles = StyleSheet.create({
  card: {
    width: ROUTINE_CARD.WIDTH,
    height: ROUTINE_CARD.HEIGHT,
    borderRadius: CORNER,
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 1 }),
  },
  picture: { width: ROUTINE_CARD.WIDTH, borderTopLeftRadius: CORNER, borderTopRightRadius: CORNER },
  content: { flex: 1, paddingTop: dw(10), paddingHorizontal: dw(12), paddingBottom: dw(10) },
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
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16), letterSpacing: -dw(0.41) },
  description: { marginTop: dw(1), color: COLORS.COCOA, fontSize: dw(12), letterSpacing: -dw(0.31) },
  foot: { flex: 1, flexDirection: 'row', alignItems: 'flex-end', justifyContent: 'space-between' },
  info: { height: dw(25), marginRight: dw(10) },
  label: { position: 'absolute', top: dw(15), left: -dw(5), width: dw(56), height: dw(60), pointerEvents: 'none' },
  labelPicture: { width: '100%', height: '100%', resizeMode: 'contain' },
})
