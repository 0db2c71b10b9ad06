/*
 * Lets a person pick a motivation picture from a grid in a sheet. The parent opens it through the
 * ref with the details of the habit, which are kept until a picture is tapped. The tap highlights
 * the picture, and after a short delay a timer opens the next screen and hides the sheet. Closing
 * the sheet by hand cancels that timer and reports the last completed choice.
 */
import { memo, useEffect, useImperativeHandle, useRef, useState, type Ref } from 'react'
import { FlatList, StyleSheet, View } from 'react-native'
import { trackEventCourse } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { VisualMotivationParams } from '@/core/navigation/route-params'
import { ROUTES, type RouteName } from '@/core/navigation/routes'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { fetchVisualMotivation } from '@/features/habits/state/loading'
import { selectUserHabitsWithDataHabits } from '@/features/habits/state/selectors'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { Modal } from '@/ui/dialogs/Modal'
import { LoadAgainComponent } from '@/ui/lists/LoadAgainComponent'
import { useLatestCallback } from '@/ui/hooks/use-latest-callback'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { selectVisualMotivationPics } from '../../state/motivation-pictures'
import { VisualMotivationPicture } from './VisualMotivationPicture'

/**
 * What the sheet was opened with. Apart from selectedId, which moves with each tap, it is passed
 * on unchanged to the next screen.
 */
type Choice = {
  defaultText: string
  selectedId: number | null
  userHabitId: number | null
  finishRoute: RouteName | null
}

export type MotivationPicsHandle = {
  showModal: (
    defaultText: string,
    selectedId: number | null,
    userHabitId: number | null,
    finishRoute: RouteName | null,
  ) => void
}

type Props = {
  ref?: Ref<MotivationPicsHandle>
  /** Replaces the navigation to the screen of the motivation picture, to wait for its result. */
  navigate?: (route: 'VISUAL_MOTIVATION', params: VisualMotivationParams) => unknown
  /** Called when the sheet is closed, with the id of the chosen picture or null. */
  onClose?: (pickedId: number | null) => void
}

/**
 * The state before the first showModal. Its null ids make a tap do nothing.
 */
const NO_CHOICE: Choice = { defaultText: '', selectedId: null, userHabitId: null, finishRoute: null }
const IN_A_ROW = 3
const SCREENFUL = 9
/** How long the chosen picture is highlighted before its screen opens. */
const SHOW_CHOICE_MS = 300

/** A sheet to choose a motivation picture. A choice opens the screen where its text is written. */
export const VisualMotivationPicsModalComponent = memo(function VisualMotivationPicsModalComponent(props: Props) {
  const { ref, navigate = navigationService.navigate, onClose } = props
  const dispatch = useAppDispatch()
  const pictures = useAppSelector(selectVisualMotivationPics)
  const userHabits = useAppSelector(selectUserHabitsWithDataHabits)
  const [isVisible, setIsVisible] = useState(false)
  const [choice, setChoice] = useState(NO_CHOICE)
  // A ref, because the timer writes it and close reads it without a render in between. It is set
  // only when the timer fires, so closing during the delay reports null.
  const lastPicked = useRef<number | null>(null)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)
  // Without this the timer could still navigate after the component has been unmounted.
  useEffect(() => () => clearTimeout(timer.current), [])

  useImperativeHandle(ref, () => ({
    showModal(defaultText, selectedId, userHabitId, finishRoute) {
      // Otherwise closing without a choice would report the picture from the previous opening.
      lastPicked.current = null
      setChoice({ defaultText, selectedId, userHabitId, finishRoute })
      setIsVisible(true)
    },
  }))
  // The cells are memoized, so a handler that changed with each render would redraw them all.
  const pick = useLatestCallback((selectedPicId: number) => {
    const { defaultText, userHabitId, finishRoute } = choice
    // Both values are needed by the next screen; without them the tap isn't even highlighted or
    // tracked.
    if (!userHabitId || !finishRoute) return
    setChoice({ ...choice, selectedId: selectedPicId })
    // The habit may be missing from the list. The event is then sent without its details, and the
    // choice goes on as usual.
    const habit = userHabits.find(({ id }) => id === userHabitId)
    const params = { habit_id: habit?.habit_id, custom: habit?.is_custom, photo_id: selectedPicId }
    trackEventCourse(AE.COURSE.motivation.select_photo, params)
    // A second tap replaces the first. If picture 4 is tapped and picture 7 follows 100 ms later,
    // only 7 opens, 400 ms after the first tap, though both taps are tracked.
    clearTimeout(timer.current)
    timer.current = setTimeout(() => {
      lastPicked.current = selectedPicId
      navigate(ROUTES.VISUAL_MOTIVATION, { selectedPicId, defaultText, userHabitId, finishRoute })
      setIsVisible(false)
    }, SHOW_CHOICE_MS)
  })
  // Clearing the timer comes first, so that no screen opens after the person has dismissed the
  // sheet.
  const close = () => {
    clearTimeout(timer.current)
    setIsVisible(false)
    onClose?.(lastPicked.current)
  }
  // An empty list offers to load the pictures again. A picture without a preview shows its full
  // file in the grid.
  return (
    <Modal visible={isVisible} onClose={close}>
      <View style={styles.sheet}>
        <View style={styles.header}>
          <TextComponent role="heading" style={styles.title}>
            {t('VISUAL_MOTIVATION.CHOOSE_PICTURE')}
          </TextComponent>
          <CloseButton style={styles.close} onPress={close} />
        </View>
        <FlatList
          data={pictures}
          extraData={choice.selectedId}
          numColumns={IN_A_ROW}
          initialNumToRender={SCREENFUL}
          maxToRenderPerBatch={SCREENFUL}
          keyExtractor={({ id }) => String(id)}
          contentContainerStyle={styles.list}
          ListEmptyComponent={<LoadAgainComponent load={() => dispatch(fetchVisualMotivation())} />}
          renderItem={({ item: { id, preview, file }, index }) => (
            <VisualMotivationPicture
              id={id}
              picture={preview || file}
              label={t('VISUAL_MOTIVATION.PICTURE', { number: index + 1 })}
              selected={id === choice.selectedId}
              onPress={pick}
            />
          )}
        />
      </View>
    </Modal>
  )
})

/**
 * The sheet gives up some of its height when there is less room, since flexShrink is set.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, height: dh(617) },
  header: { justifyContent: 'center', marginTop: dh(22), marginBottom: dh(10) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), textAlign: 'center' },
  close: { position: 'absolute', right: dw(10) },
  // Three cells leave 6 units of a row free: half of them stand on each side.
  list: { paddingLeft: dw(8), paddingRight: dw(2), paddingBottom: dh(20) },
})
