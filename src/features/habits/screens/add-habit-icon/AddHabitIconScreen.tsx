import type { StackScreenProps } from '@react-navigation/stack'
import { useState } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { ControlHeaderIconComponent, RIGHT_SIDE_TYPE } from '@/ui/headers/ControlHeaderIconComponent'
import { ShadowComponent } from '@/ui/headers/ShadowComponent'
import { LoadAgainComponent } from '@/ui/lists/LoadAgainComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { OwnHabitScreen } from '../../components/OwnHabitScreen'
import { getCustomIcons, getUserHabitDraft } from '../../state/getters'
import { fetchHabitsCustomIcons } from '../../state/loading'
import type { CustomIcon } from '../../state/records'
import { updateUserHabitDraft } from '../../state/slice'
import { RoundIcon } from './RoundIcon'
import { useEntrance } from './use-entrance'
import { useSaveIcon } from './use-save-icon'

type Props = StackScreenProps<Pick<RouteParams, 'ADD_HABIT_ICON'>>

/** Asks for the icon of a custom habit. */
export function AddHabitIconScreen({ route, navigation }: Props) {
  const { isHabitCreation, name } = route.params
  const dispatch = useAppDispatch()
  const icons = useAppSelector(getCustomIcons)
  const [chosenId, setChosenId] = useState(useAppSelector(state => getUserHabitDraft(state)?.icon_id))
  const { styles: moves, fadeOut } = useEntrance()
  const { isBusy, save } = useSaveIcon({ isHabitCreation, name, chosenId, fadeOut })
  const [scrollValue] = useState(() => new Animated.Value(0))
  const onScroll = useScrollEvent(scrollValue)

  const choose = useLatestCallback(({ id }: CustomIcon) => {
    setChosenId(id)
    // A new habit keeps it while the person goes back to the name. An edited one changes with "Done" only.
    if (isHabitCreation) dispatch(updateUserHabitDraft({ icon_id: id }))
  })
  const goBack = async () => {
    await fadeOut()
    // A second press has waited too, and must not close the screen below.
    if (navigation.isFocused()) navigation.goBack()
  }

  return (
    <OwnHabitScreen isHabitCreation={isHabitCreation}>
      <ControlHeaderIconComponent
        rightSideType={RIGHT_SIDE_TYPE.DONE}
        rightSideComponent={isBusy ? <DoubleBounceLoader size={dw(24)} color={COLORS.SPRUCE} /> : undefined}
        disabledBack={isBusy}
        disabledClose={!chosenId}
        onPressBack={goBack}
        onPressClose={save}
      />
      <View style={styles.head}>
        <TitleComponent isAnimated style={[styles.title, moves.title]}>
          {t('ADD_ICON_SCREEN.TITLE')}
        </TitleComponent>
        <ShadowComponent scrollYAnimatedValue={scrollValue} />
      </View>
      {icons.length ? (
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          showsVerticalScrollIndicator={false}
          style={[styles.list, moves.icons]}
          contentContainerStyle={styles.icons}
        >
          {icons.map((icon, index) => (
            <RoundIcon
              key={icon.id}
              item={icon}
              uri={icon.icon_active}
              label={String(index + 1)}
              isActive={icon.id === chosenId}
              disabled={isBusy}
              onPress={choose}
            />
          ))}
        </Animated.ScrollView>
      ) : (
        <LoadAgainComponent load={() => dispatch(fetchHabitsCustomIcons())} />
      )}
    </OwnHabitScreen>
  )
}

const styles = StyleSheet.create({
  head: { zIndex: 1 },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    marginHorizontal: dw(40),
    fontSize: dw(28),
    letterSpacing: -dw(0.72),
  },
  list: { flex: 1 },
  icons: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    paddingTop: dh(15),
    paddingHorizontal: dw(25),
    paddingBottom: dh(40),
  },
})
