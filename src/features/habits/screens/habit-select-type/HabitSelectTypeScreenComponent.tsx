/*
 * Shows two cards, one for a single habit and one for a routine, and opens the catalogue for the
 * pressed type. A remote setting chooses the set of pictures, with a fallback for values that have
 * no set. Nothing is stored here: the choice travels only as a route param.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { STYLE_SELECT_HABIT_TYPE } from '@/core/remote-config/defaults'
import { getStyleSelectHabitType } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { IMAGES } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { TYPES_HABIT } from '../../state/habit-constants'
import type { HabitType } from '../../state/records'

const { APPLES, PLANTS, STARS } = STYLE_SELECT_HABIT_TYPE

/**
 * The keys are typed as plain strings, since the table is searched with a remote value. Each set
 * must have a picture for both types. The paths are written out in full because the bundler
 * resolves `require` while building and can't follow a computed path.
 */
const PICTURES: Record<string, Record<HabitType, number>> = {
  [APPLES]: { habit: require('./habit-apples.webp'), routine: require('./routine-apples.webp') },
  [PLANTS]: { habit: require('./habit-plants.webp'), routine: require('./routine-plants.webp') },
  [STARS]: { habit: require('./habit-stars.webp'), routine: require('./routine-stars.webp') },
}

/** Asks whether to add a habit or a routine. */
export const HabitSelectTypeScreenComponent = memo(function HabitSelectTypeScreenComponent() {
  // The lookup below accepts only the table's own keys. A plain index with "constructor", for
  // example, would find an inherited function, and both pictures would be undefined; with
  // `Object.hasOwn` it gives the plants.
  const style = useAppSelector(getStyleSelectHabitType)
  // The remote value may be an unknown string.
  const pictures = Object.hasOwn(PICTURES, style) ? PICTURES[style] : PICTURES[PLANTS]
  // The catalogue treats a missing type as a habit, so a routine has to be named explicitly.
  const open = (typeHabit: HabitType) => navigationService.navigate(ROUTES.HABIT_SELECT, { typeHabit })
  // The container takes the height left below the title and centres the cards in it. Their bottom
  // margin of dh(30) counts in the centring and so moves them up by half of that.
  return (
    <ScreenFrame
      background={IMAGES.BG_TODAY}
      header={<HeaderComponent onBackPress={navigationService.goBack} style={styles.header} />}
    >
      <TextComponent role="heading" style={styles.title}>
        {t('HABIT_SELECT_TYPE.TITLE')}
      </TextComponent>
      <View style={styles.container}>
        <View style={styles.cards}>
          <CardTypeComponent
            title={t('HABIT_SELECT_TYPE.SINGLE_HABIT.TITLE')}
            description={t('HABIT_SELECT_TYPE.SINGLE_HABIT.DESCRIPTION')}
            picture={pictures.habit}
            onPress={() => open(TYPES_HABIT.HABIT)}
          />
          <CardTypeComponent
            title={t('HABIT_SELECT_TYPE.ROUTINE.TITLE')}
            description={t('HABIT_SELECT_TYPE.ROUTINE.DESCRIPTION')}
            picture={pictures.routine}
            onPress={() => open(TYPES_HABIT.ROUTINE)}
          />
        </View>
      </View>
    </ScreenFrame>
  )
})

/**
 * The texts arrive already translated, and `picture` is the numeric id that `require` returns for
 * a bundled image.
 */
type CardProps = { title: string; description: string; picture: number; onPress: () => void }

/**
 * A plain function without `memo`, as the `onPress` handlers above are created anew on each render
 * and a comparison of the props would never match.
 */
function CardTypeComponent({ title, description, picture, onPress }: CardProps) {
  // The shadow belongs to the outer view and the press to the inner one, which fills the card, so
  // the padding can be pressed too.
  return (
    <View style={styles.card}>
      <TouchableComponent onPress={onPress} style={styles.content}>
        <Image source={picture} style={styles.picture} />
        <TextComponent style={styles.cardTitle}>{title}</TextComponent>
        <View style={styles.descriptionBox}>
          <TextComponent style={styles.description}>{description}</TextComponent>
        </View>
      </TouchableComponent>
    </View>
  )
}

/**
 * The side margins add up: dw(2.5) of the row and dw(7.5) of a card leave dw(10) at each outer
 * side, and two card margins leave dw(15) between the cards. Both cards are as high as the taller
 * one, and `descriptionBox` centres a shorter text in the spare room.
 */
const styles = StyleSheet.create({
  header: { height: HEADER_HEIGHT },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dh(47),
    marginHorizontal: dw(35),
    fontSize: dw(26),
    letterSpacing: -dw(0.67),
    textAlign: 'center',
  },
  container: { flex: 1, justifyContent: 'center' },
  cards: { flexDirection: 'row', marginBottom: dh(30), marginHorizontal: dw(2.5) },
  card: {
    flex: 1,
    marginHorizontal: dw(7.5),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.1, radius: 15 }),
  },
  content: {
    flexGrow: 1,
    alignItems: 'center',
    paddingHorizontal: dw(15),
    paddingVertical: dw(25),
    // Also rounds the focus outline.
    borderRadius: dw(15),
  },
  picture: { width: dw(130), height: dw(90), resizeMode: 'contain' },
  cardTitle: { ...FONT_STYLE.SEMI_BOLD, marginTop: dw(13), fontSize: dw(16), letterSpacing: -dw(0.41) },
  descriptionBox: { flexGrow: 1, justifyContent: 'center', marginTop: dw(5) },
  description: { fontSize: dw(12), lineHeight: dw(20.04), letterSpacing: -dw(0.31), textAlign: 'center' },
})
