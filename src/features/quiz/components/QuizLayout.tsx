/*
 * Puts a quiz on a feed page and shows its start card, the current question or the result. useQuiz
 * supplies the place, the answers and the handlers for next, back and answer; this component turns
 * them into a card, a header, floating controls and a bottom button. A chosen answer goes from the
 * card to useQuiz and comes back as a prop. Scroll and pull values come from the parent or from a
 * local pair. Closing passes through one function, which on a question runs after the user has
 * agreed in a dialog.
 */
import { useImperativeHandle, useRef, useState, type Ref } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { getItemKey, SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { Buttons } from '@/features/chapters/components/page-buttons/Buttons'
import { getHeightButton } from '@/features/chapters/components/page-buttons/page-button-styles'
import type { PageButton } from '@/features/courses/state/page-records'
import type { BodyProps, FeedLayoutHandle } from '@/features/discover/components/content-layout/BodyFeedLayout'
import { Controls } from '@/features/discover/components/content-layout/Controls'
import { FeedLayout } from '@/features/discover/components/content-layout/FeedLayout'
import { ExitModal } from '@/ui/dialogs/ExitModal'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import type { Quiz } from '../state/records'
import {
  getCountRightAnswers,
  getEndQuizContentByAnswersCount,
  getProgress,
  QUIZ_STEPS,
  type QuizPlace,
  type QuizStep,
} from '../state/rules'
import { EndQuiz } from './EndQuiz'
import { HeaderQuiz } from './HeaderQuiz'
import { trackQuizClose } from './quiz-events'
import { QuizQuestionCard } from './QuizQuestionCard'
import { StartQuiz } from './StartQuiz'
import { useQuiz } from './use-quiz'
import { useShareQuiz } from './use-share-quiz'

/**
 * Handed straight to FeedLayout, which does the scrolling.
 */
type Scrolling = Pick<BodyProps, 'onScroll' | 'onScrollBeginDrag' | 'onScrollEndDrag'>
type Actions = Pick<
  BodyProps,
  'isVisibleLike' | 'isVisibleShare' | 'isVisibleBookmark' | 'onPressLike' | 'onPressBookmark'
>

type Props = Scrolling &
  Actions & {
    ref?: Ref<FeedLayoutHandle>
    quiz: Quiz
    /** Shows a button on the result too. */
    visibleBtnOnLastStep?: boolean
    /** One of `AP.QUIZ.start.open.source`, for events. */
    source?: string
    habitId?: number | null
    courseId?: number | null
    courseVersion?: number | null
    /** A neighbour of the open page, which must not report events. */
    isDummy?: boolean
    onPressClose: () => void
    /** Return true to handle the step yourself; the quiz then stays where it is. */
    onPressNext?: (from: QuizPlace, to: QuizPlace) => boolean | void
    /**
     * Gets the place at the time of the press. It runs as soon as sharing has begun, whatever
     * comes of it.
     */
    onPressShare?: (step: QuizStep, question: number) => void
    /** Called when the result is shown. */
    trackEventSuccess?: () => void
    scrollValue?: Animated.Value
    /** How far the page is pulled down to close it. */
    panValue?: Animated.Value
    /** Opacity of the controls. */
    animValueControlsVisible?: Animated.Value
  }

const { START, QUESTION, END } = QUIZ_STEPS

/** A quiz from its start card through its questions to the result. */
export function QuizLayout(props: Props) {
  const { ref, quiz, visibleBtnOnLastStep = false, isDummy = false, onPressClose } = props
  const { habitId = null, courseId = null, courseVersion = null, source, onPressNext, trackEventSuccess } = props
  const layout = useRef<FeedLayoutHandle>(null)
  // Gives the parent the handle of FeedLayout itself. React attaches the refs of children before
  // it runs this, so layout.current is set by then.
  useImperativeHandle(ref, () => layout.current!)
  const { place, answers, pageValue, hasButton, buttonValue, isButtonReady, next, back, answer } = useQuiz({
    quiz,
    isDummy,
    source,
    habitId,
    courseId,
    courseVersion,
    hasButtonAtEnd: visibleBtnOnLastStep,
    onNext: onPressNext,
    // Reads the ref at the time of the call, and does nothing when no layout is mounted.
    onPlaceLeft: () => layout.current?.scrollToTop(),
    onFinished: trackEventSuccess,
  })
  // The question's index is also the key of its card. Each question therefore mounts anew and
  // doesn't take over the running animations of the one before.
  const { step, question } = place
  // The card ref sits on a view with collapsable={false}, since React Native might otherwise drop
  // that view on Android and leave nothing to capture. While isCaptured is set, the view has a
  // white background.
  const { card, isCaptured, share } = useShareQuiz(quiz, step)
  // Created once per mounted quiz and kept between renders, as a new Animated.Value on each render
  // would lose its position.
  const [still] = useState(() => ({ scroll: new Animated.Value(0), pan: new Animated.Value(0) }))
  // The floating controls get the opacity animValueControlsVisible × (1 − panValue). Fully visible
  // controls on a page pulled to 0.25 are drawn at 0.75.
  const { scrollValue = still.scroll, panValue = still.pan, animValueControlsVisible = SHOWN } = props

  const [visibleExitModal, setVisibleExitModal] = useState(false)
  // Serves both the close button and the dialog's consent. The event is sent before onPressClose,
  // while the place is still that of the open quiz.
  const close = () => {
    setVisibleExitModal(false)
    trackQuizClose(quiz, place)
    onPressClose()
  }
  // One set for the header and the floating controls, so both show the same progress and act
  // alike. Close opens the dialog on a question and closes at once on the start card and the
  // result.
  const controls = {
    ...getProgress(place, quiz),
    onBackPress: step === START ? undefined : back,
    onClosePress: step === QUESTION ? () => setVisibleExitModal(true) : close,
  }
  const button = step === END ? BTN_BIG : BTN_SMALL
  // Used twice: as the height of the button's strip and as padding below the card, so that the end
  // of the card can be scrolled clear of the button.
  const height = getHeightButton(button)
  // The start card stands outside the shared TEXT element because it has one with the same id
  // inside. Wrapping it too would put that id on the page twice.
  return (
    <View style={styles.layout}>
      <FeedLayout
        ref={layout}
        item={quiz}
        header={<HeaderQuiz {...controls} title={quiz.title} />}
        content={
          <View style={{ paddingBottom: height }}>
            <View ref={card} collapsable={false} style={isCaptured && styles.captured}>
              {step === START ? (
                <StartQuiz quiz={quiz} animValue={pageValue} />
              ) : (
                <SharedElement id={ID.TEXT + getItemKey(quiz)}>
                  {step === QUESTION ? (
                    <QuizQuestionCard
                      key={question}
                      question={quiz.questions[question]}
                      answer={answers[question]}
                      isShowAllAnswersRight={quiz.show_all_answers_right}
                      animValue={pageValue}
                      onSelectAnswer={answer}
                    />
                  ) : (
                    <EndQuiz endQuizContent={getResult(quiz, answers)} animValue={pageValue} />
                  )}
                </SharedElement>
              )}
            </View>
          </View>
        }
        scrollValue={scrollValue}
        panValue={panValue}
        alwaysBounceVertical={false}
        canControlledColorStatusBar={false}
        hideBookmarkFooter={step === QUESTION}
        isVisibleLike={props.isVisibleLike}
        isVisibleShare={props.isVisibleShare}
        isVisibleBookmark={props.isVisibleBookmark}
        onPressLike={props.onPressLike}
        onPressBookmark={props.onPressBookmark}
        onPressShare={() => {
          // Not awaited, so a slow share doesn't hold back the parent's callback.
          void share()
          props.onPressShare?.(step, question)
        }}
        onScroll={props.onScroll}
        onScrollBeginDrag={props.onScrollBeginDrag}
        onScrollEndDrag={props.onScrollEndDrag}
      />
      <Animated.View
        style={[
          styles.controls,
          { opacity: Animated.multiply(animValueControlsVisible, Animated.subtract(1, panValue)) },
        ]}
      >
        <Controls
          {...controls}
          isProgressVisible
          scrollValue={scrollValue}
          progressActiveBarColor={COLORS.WHITE}
          progressInactiveBarColor={getColorAlpha(COLORS.WHITE, 0.55)}
        />
      </Animated.View>
      <SharedElement id={ID.BUTTON} style={[styles.button, { height }]}>
        <Buttons button={hasButton ? button : null} animValue={buttonValue} disabled={!isButtonReady} onNext={next} />
      </SharedElement>
      <ExitModal visible={visibleExitModal} onAccept={close} onCancel={() => setVisibleExitModal(false)} />
    </View>
  )
}

/**
 * Kept outside the component so that Buttons gets the same object on each render.
 */
const BTN_BIG: PageButton = { type: 'big', name: 'QUIZ.BTN_NEXT' }
const BTN_SMALL: PageButton = { type: 'small' }
/**
 * Default for quizzes whose parent doesn't fade the controls. All of them share this value, so it
 * has to stay at 1.
 */
const SHOWN = new Animated.Value(1)

/** A quiz without results ends with its own title. */
const getResult = (quiz: Quiz, answers: Parameters<typeof getCountRightAnswers>[1]) =>
  getEndQuizContentByAnswersCount(quiz.results, getCountRightAnswers(quiz, answers)) ?? { title: quiz.title }

/**
 * With box-none the two overlays take no touches themselves: their buttons work, and presses
 * beside them reach the card below.
 */
const styles = StyleSheet.create({
  layout: { flex: 1 },
  captured: { backgroundColor: COLORS.WHITE },
  controls: { position: 'absolute', top: 0, left: 0, right: 0, pointerEvents: 'box-none' },
  button: { position: 'absolute', left: 0, right: 0, bottom: 0, pointerEvents: 'box-none' },
})
