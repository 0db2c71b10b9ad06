/*
 * Runs the rating of a feature from the question to the thanks. The store holds the type and title
 * that open the dialog, and the local isRated chooses which of the two contents is drawn. A rating
 * fades the question out, then isRated swaps the content, fades the thanks in and starts the timer
 * that clears the store. Once the dialog is hidden, the local state is reset for the next
 * question.
 */
import { useEffect, useState } from 'react'
import { Animated, Easing, Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { Vector } from '@/platform/vector-animation/Vector'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { Modal } from '@/ui/dialogs/Modal'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { closeFeatureRateAction } from '../state/feature-rating'
import { setNeedShowFeatureNativeRateUsAction } from '../state/review'
import { getFeatureRateUsTitle, getFeatureRateUsType } from '../state/slice'
import { StarWrapperComponent } from './Stars'

/**
 * Counted from the moment the thanks are drawn, so it includes their fade of 300 ms and leaves
 * about 1700 ms at full opacity.
 */
const THANKS_MS = 2000

const fade = (value: Animated.Value, toValue: number) => timing(value, { toValue, duration: 300, easing: Easing.ease })

/** Asks to rate a feature with up to five stars, then thanks for the rating. Only closes by "Cancel" or a star. */
export function RateFeatureModalComponent({ isQuiet }: { isQuiet: boolean }) {
  const dispatch = useAppDispatch()
  const insets = useSafeAreaInsets()
  const title = useAppSelector(getFeatureRateUsTitle)
  const type = useAppSelector(getFeatureRateUsType)
  const [isRated, setIsRated] = useState(false)
  // Kept during the closing animation, because the store clears the title at once.
  const [shownTitle, setShownTitle] = useState(title)
  // Setting state while rendering makes React render again at once with the new title. The
  // comparison ends this after one round, and an empty title is ignored so that the last one
  // stays.
  if (title && title !== shownTitle) setShownTitle(title)
  const [question] = useState(() => new Animated.Value(0))
  const [thanks] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()

  const thank = async () => {
    // Waits for the fade, because setting isRated removes the question from the tree. If the
    // dialog is hidden during the fade, the animation ends unfinished and no thanks follow.
    const { finished } = await controller.start(fade(question, 0), 'question')
    if (finished) setIsRated(true)
  }
  const thankAndAskForReview = () => {
    // Dispatched before the fade, so the wish for a review is kept even if the thanks are cut
    // short.
    dispatch(setNeedShowFeatureNativeRateUsAction())
    void thank()
  }
  // Clearing the store makes the dialog invisible; the local state follows later in prepareNext,
  // when it has gone.
  const close = () => dispatch(closeFeatureRateAction())
  // Runs after each hiding, whatever caused it. If another screen hides an unanswered question,
  // the store is left alone and the question fades in again later.
  const prepareNext = () => {
    // Another screen can hide the thanks early. The question must not come back after that.
    if (isRated) close()
    // Ends a question fade that still runs, so that thank() cannot set isRated after the reset
    // below.
    controller.stopAll()
    // Both contents must start transparent, as the next opening fades the question in from 0.
    question.setValue(0)
    thanks.setValue(0)
    setIsRated(false)
  }

  // The view that uses the thanks value exists only while isRated is true, so its fade starts
  // here, after that render, and not in thank().
  useEffect(() => {
    if (!isRated) return
    void controller.start(fade(thanks, 1), 'thanks')
    const timer = setTimeout(() => dispatch(closeFeatureRateAction()), THANKS_MS)
    // Leaving the thanks early or unmounting cancels the timer. Otherwise it could close a
    // question that was opened in the meantime.
    return () => clearTimeout(timer)
  }, [isRated, controller, thanks, dispatch])

  // Opening needs both a type and a title, so setting one of them in the store shows nothing yet.
  // Swipe and backdrop are switched off, which leaves "Cancel" and the stars to the person.
  return (
    <Modal
      visible={Boolean(type && title) && isQuiet}
      canHiddenOnSwipe={false}
      canHiddenOnBackdropPress={false}
      onModalWillShow={() => void controller.start(fade(question, 1), 'question')}
      onModalHide={prepareNext}
      childrenWithoutWrapper
    >
      <View style={[styles.sheet, { height: dw(345) + insets.bottom }]}>
        <Image source={require('./stars-sky.webp')} style={styles.sky} />
        {isRated ? (
          <>
            <Vector source={require('../../../../assets/animations/thank-you.json')} style={styles.tick} />
            <Animated.View style={{ opacity: thanks }}>
              <TextComponent style={styles.text}>{t('FEATURE_RATE.THANK_YOU')}</TextComponent>
            </Animated.View>
          </>
        ) : (
          <Animated.View style={{ opacity: question }}>
            <TouchableTextComponent
              text={t('FEATURE_RATE.CANCEL')}
              onPress={close}
              hitSlop={HIT_SLOP_10}
              style={styles.cancel}
              textStyle={styles.cancelText}
            />
            <TextComponent role="heading" style={[styles.text, styles.question]}>
              {shownTitle}
            </TextComponent>
            <StarWrapperComponent onSuccess={thankAndAskForReview} onCancel={() => void thank()} />
          </Animated.View>
        )}
      </View>
    </Modal>
  )
}

/**
 * The question's minimum height, dw(56), is two lines of dw(28), so the stars stay in place under
 * a title of one line or two.
 */
const styles = StyleSheet.create({
  sheet: {
    overflow: 'hidden',
    borderTopLeftRadius: dh(25),
    borderTopRightRadius: dh(25),
    backgroundColor: COLORS.DARK_BLUE,
  },
  // Extends below the sheet, for phones with a bottom inset.
  sky: { position: 'absolute', top: 0, left: 0, width: dw(375), height: dw(395) },
  cancel: { alignSelf: 'flex-end', marginTop: dw(17), marginRight: dw(20) },
  cancelText: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.WHITE, fontSize: dw(16), letterSpacing: dw(-0.41) },
  text: {
    ...FONT_STYLE.SEMI_BOLD,
    marginHorizontal: dw(45),
    color: COLORS.WHITE,
    fontSize: dw(20),
    lineHeight: dw(28),
    letterSpacing: dw(-0.52),
    textAlign: 'center',
  },
  // The margins wrap the longest question before "habit-tracking".
  question: { minHeight: dw(56), marginHorizontal: dw(62), marginTop: dw(19), marginBottom: dw(27) },
  tick: { width: '100%', height: dw(90), marginTop: dw(72), marginBottom: dw(23) },
})
