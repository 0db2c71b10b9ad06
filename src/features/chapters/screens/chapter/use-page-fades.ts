import { useMemo, useState } from 'react'
import { Animated, Easing } from 'react-native'
import type { CoursePage } from '@/features/courses/state/page-records'
import { timing } from '@/ui/animations/combinators'
import { useAnimationController } from '@/ui/animations/use-animation-controller'
import { useAnimationPagesController } from '../../components/engine/AnimationPagesController'
import { DURATION, getDurationAnimPage, getHeaderOpacity } from './page-look'

const { FADE_OUT, HEADER, BUTTONS } = DURATION

/** Lets the pages of a chapter come and go, each in its own time. */
export function usePageFades() {
  const values = useAnimationPagesController()
  const controller = useAnimationController()
  // Holds the buttons back while an article has not been read.
  const [gate] = useState(() => new Animated.Value(0))

  return useMemo(() => {
    const common = { durationHeader: HEADER, durationFooter: BUTTONS }
    return {
      values,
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
          // The letter sinks back into its envelope.
          reverseFadeIn: isLetter,
        })
      },
      /** For a page that takes another one's place without a fade. */
      showAtOnce(page: CoursePage, isRead: boolean) {
        gate.setValue(isRead ? 1 : 0)
        values.animValueHeaderOpacityStart.setValue(getHeaderOpacity(page).start)
      },
      /** The next page begins from nothing. */
      hide() {
        values.animValuePage.setValue(0)
        values.animValueFooter.setValue(0)
        values.animValueHeaderOpacityStart.setValue(0)
      },
      releaseButtons: () => void controller.start(timing(gate, { toValue: 1, duration: BUTTONS, easing: Easing.ease })),
    }
  }, [values, controller, gate])
}

export type PageFades = ReturnType<typeof usePageFades>
