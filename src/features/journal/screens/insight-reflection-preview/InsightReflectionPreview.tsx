import type { StackScreenProps } from '@react-navigation/stack'
import { useEffect } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { selectSuggestedRoutineByCategoryId } from '@/features/habits/state/catalogue-selectors'
import { THEMES } from '@/features/journal/components/themes'
import { onBack } from '@/platform/app-life/back'
import { useIsSeen } from '@/ui/animations/use-is-seen'
import { useLatestCallback } from '@/ui/lists/use-latest-callback'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ReflectionBlockComponent } from './ReflectionBlockComponent'
import { SuggestedRoutineComponent } from './SuggestedRoutineComponent'

type Props = StackScreenProps<Pick<RouteParams, 'INSIGHT_REFLECTION_PREVIEW'>>

/** A word of praise after the answer to a question has been saved. */
export function InsightReflectionPreview({ route }: Props) {
  const { item, from, userHabitId, callback } = route.params
  const name = useAppSelector(selectUserNameWithoutDefault)
  const routine = useAppSelector(state =>
    selectSuggestedRoutineByCategoryId(state, { categoryId: item.habit_category_id }),
  )
  const close = useLatestCallback(() => {
    if (!callback?.({ finished: false, route: route.name })) navigationService.navigate<string>(from)
    return true
  })
  const isSeen = useIsSeen()
  // Below lies the field in which the answer was written.
  useEffect(() => (isSeen ? onBack(close) : undefined), [isSeen, close])

  const isShortName = name && name.length <= TEXT_LIMITS.USER_NAME_IN_BIG_BUBBLE
  return (
    <ScreenFrame background={THEMES.BROWN.bg} hasBack={false} onClosePress={close}>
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

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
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
  // A pale sheet over the paper of the journal.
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
