import { useEffect, useEffectEvent, useRef, useState, type ComponentType } from 'react'
import { Animated, Easing, StyleSheet, View } from 'react-native'
import { getIsConnected } from '@/core/app-status/selectors'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import {
  selectQuestionsFlow,
  type QuestionScreenType,
  type VariantsParams,
} from '@/features/onboarding/state/questions'
import { getCategoryOrDefault, getQuestionsIndex, setQuestionsIndexAC } from '@/features/onboarding/state/slice'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { COLORS } from '@/ui/theme/colors'
import { NightBay } from '../bay/NightBay'
import { Goals } from './Goals'
import { HabitCategories } from './HabitCategories'
import { Motivations } from './Motivations'
import { ProgressComponent } from './ProgressComponent'
import { ReflectionRating } from './ReflectionRating'
import type { QuestionProps } from './types'
import { VariantList } from './VariantList'

/** The screen of each question type. Some take parameters, which the list of questions provides. */
const QUESTION_SCREENS = {
  HABIT_CATEGORIES: HabitCategories,
  REFLECTION_RATING: ReflectionRating,
  GOALS: Goals,
  VARIANTS_LIST: VariantList,
  MOTIVATIONS: Motivations,
} as Record<QuestionScreenType, ComponentType<QuestionProps & Partial<VariantsParams>>>

/** After this time, either the next step is shown or `onNext` had no effect. */
const STEP_HAS_CHANGED_MS = 500

/** The QUESTIONS step: shows one question at a time. */
export function Onboarding({ onNext }: { onNext: () => unknown }) {
  const dispatch = useAppDispatch()
  const flow = useAppSelector(selectQuestionsFlow)
  const storedIndex = useAppSelector(getQuestionsIndex)
  const category = useAppSelector(getCategoryOrDefault)
  const isConnected = useAppSelector(getIsConnected)
  const index = flow[storedIndex] ? storedIndex : 0
  const question = flow[index]

  const [opacity] = useState(() => new Animated.Value(0))
  const controller = useAnimationController()
  const [isMoving, setIsMoving] = useState(false)
  const timer = useRef<ReturnType<typeof setTimeout>>(undefined)

  const fade = (toValue: number) => controller.start(timing(opacity, { toValue, duration: 150, easing: Easing.ease }))
  const appear = useEffectEvent(() => void fade(1))
  useEffect(() => {
    appear()
    return () => clearTimeout(timer.current)
  }, [])

  const handleNext = async () => {
    if (!isConnected || isMoving) return
    setIsMoving(true)
    if (index + 1 < flow.length) {
      await fade(0)
      dispatch(setQuestionsIndexAC(index + 1))
      await fade(1)
      setIsMoving(false)
    } else {
      // The step may stay, or be shown again after signing up; then its answers must work again.
      timer.current = setTimeout(setIsMoving, STEP_HAS_CHANGED_MS, false)
      onNext()
    }
  }

  if (!question) return null
  const Screen = QUESTION_SCREENS[question.screenType]
  return (
    <View style={styles.screen}>
      <NightBay progress={index / Math.max(flow.length - 1, 1)} />
      <ProgressComponent flowLength={flow.length} questionsIndex={index} />
      {/* Takes no answer that would not count, such as the second tap of a double tap. */}
      <Animated.View style={[styles.question, { opacity, pointerEvents: isMoving || !isConnected ? 'none' : 'auto' }]}>
        <Screen {...question.params} category={category} onNext={handleNext} />
      </Animated.View>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, overflow: 'hidden', backgroundColor: COLORS.DARK_GRAY_BLUE },
  question: { flex: 1 },
})
