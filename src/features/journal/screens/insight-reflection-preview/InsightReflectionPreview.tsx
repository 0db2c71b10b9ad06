import type { StackScreenProps } from '@react-navigation/stack'
import { Animated, Easing, ScrollView, StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { selectSuggestedRoutineByCategoryId } from '@/features/habits/state/catalogue-selectors'
import { THEMES } from '@/features/journal/components/themes'
import { isMotionReduced } from '@/ui/animations/reduced-motion'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import type { Picture } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { useBackButton } from '@/ui/screens/use-back-button'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw, HEADER_HEIGHT } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ReflectionBlockComponent } from './ReflectionBlockComponent'
import { SuggestedRoutineComponent } from './SuggestedRoutineComponent'

type Props = StackScreenProps<Pick<RouteParams, 'INSIGHT_REFLECTION_PREVIEW'>>

/** Praises the person after the answer to a question was saved. */
export function InsightReflectionPreview({ route }: Props) {
  const { item, from, userHabitId, callback } = route.params
  const name = useAppSelector(selectUserNameWithoutDefault)
  const routine = useAppSelector(state =>
    selectSuggestedRoutineByCategoryId(state, { categoryId: item.habit_category_id }),
  )
  const close = () => {
    if (!callback?.({ finished: false, route: route.name })) navigationService.navigate<string>(from)
  }
  // Going back must not return to the text field below this screen.
  useBackButton(close)

  const isShortName = name && name.length <= TEXT_LIMITS.USER_NAME_IN_BIG_BUBBLE
  return (
    <ScreenFrame background={THEMES.BROWN.bg} hasBack={false} onClosePress={close}>
      <Confetti />
      <ScrollView showsVerticalScrollIndicator={false} contentContainerStyle={styles.page}>
        <TextComponent role="heading" style={styles.title}>
          {isShortName ? t('REFLECTION.FEED_PREVIEW.TITLE_WITH_NAME', { name }) : t('REFLECTION.FEED_PREVIEW.TITLE')}
        </TextComponent>
        <ReflectionBlockComponent item={item} userHabitId={userHabitId} />
        {routine ? (
          <View style={styles.sheet}>
            <SuggestedRoutineComponent item={routine} />
            <View style={styles.below} />
          </View>
        ) : null}
      </ScrollView>
    </ScreenFrame>
  )
}

/** Confetti that falls around the title once. */
function Confetti() {
  const from = isMotionReduced() ? 1 : 0
  const fallen = useFollowingValue(1, { from, duration: 800, easing: Easing.out(Easing.quad) })
  const translateY = fallen.interpolate({ inputRange: [0, 1], outputRange: [-dh(20), 0] })
  return <Animated.Image source={CONFETTI} style={[styles.cheer, { opacity: fallen, transform: [{ translateY }] }]} />
}
const CONFETTI: Picture = require('./cheer.webp')

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  // Starts behind the close button, where the list would cut it off.
  cheer: { position: 'absolute', top: -HEADER_HEIGHT, left: 0, width: dw(375), height: dw(170), pointerEvents: 'none' },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dh(19),
    marginBottom: dh(40),
    marginHorizontal: dw(50),
    fontSize: dw(28),
    lineHeight: dw(36),
    letterSpacing: dw(-0.72),
    textAlign: 'center',
  },
  // A light layer on top of the background.
  sheet: {
    flexGrow: 1,
    marginTop: dh(28),
    paddingTop: dh(28),
    borderTopLeftRadius: dw(25),
    borderTopRightRadius: dw(25),
    backgroundColor: COLORS.VERY_LIGHT_PINK_TWO,
  },
  below: {
    position: 'absolute',
    top: '100%',
    left: 0,
    right: 0,
    height: dh(300),
    backgroundColor: COLORS.VERY_LIGHT_PINK_TWO,
  },
})
