import { useMemo, useState } from 'react'
import { Animated, Easing } from 'react-native'
import type { CoursePage } from '@/features/courses/state/page-records'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useAnimationPagesController } from '../../components/engine/AnimationPagesController'
import { DURATION, getDurationAnimPage, getHeaderOpacity } from './page-look'

const { FADE_OUT, HEADER, BUTTONS } = DURATION

/** The fades between pages, with the duration of each page type. */
export function usePageFades() {
  const values = useAnimationPagesController()
  const controller = useAnimationController()
  // Keeps the buttons hidden until an article was read.
  const [gate] = useState(() => new Animated.Value(0))
  const [scrollValue] = useState(() => new Animated.Value(0))

  return useMemo(() => {
    const common = { durationHeader: HEADER, durationFooter: BUTTONS }
    return {
      values,
      /** The scroll offset of the page, on which the header's background depends. */
      scrollValue,
      animValueButton: Animated.multiply(gate, values.animValueFooter),

      enter(page: CoursePage, isRead: boolean) {
        controller.stopAll()
        gate.setValue(isRead ? 1 : 0)
        const options = { duration: getDurationAnimPage(page), headerOpacity: getHeaderOpacity(page) }
        return values.fadeInAnimation({ ...common, ...options })
      },
      leave(page: CoursePage) {
        const isLetter = page.type === 'letter'
        return values.fadeOutAnimation({
          ...common,
          duration: isLetter ? DURATION.LETTER : FADE_OUT,
          easingPage: isLetter ? Easing.out(Easing.quad) : Easing.ease,
          headerOpacity: getHeaderOpacity(page),
          // Reversed, so that the letter slides back into its envelope.
          reverseFadeIn: isLetter,
        })
      },
      /** Shows a page without a fade. */
      showAtOnce(page: CoursePage, isRead: boolean) {
        gate.setValue(isRead ? 1 : 0)
        values.animValueHeaderOpacityStart.setValue(getHeaderOpacity(page).start)
      },
      /** Hides the page, so that the next one can fade in. */
      hide() {
        values.animValuePage.setValue(0)
        values.animValueFooter.setValue(0)
        values.animValueHeaderOpacityStart.setValue(0)
      },
      releaseButtons: () => void controller.start(timing(gate, { toValue: 1, duration: BUTTONS, easing: Easing.ease })),
    }
  }, [values, controller, gate, scrollValue])
}
