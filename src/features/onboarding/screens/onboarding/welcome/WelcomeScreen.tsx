/*
 * Picks the greeting from the remote config and gives each variant the same set of props. The
 * picture variant goes to `WelcomeAnimationsComponent`, the two text variants share
 * `WelcomeTextComponent` with different word lists. The chosen component calls `trackShowEvent`
 * back once its entrance has ended.
 */
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { WELCOME_LIST_TYPE } from '@/core/remote-config/defaults'
import { getWelcomeListType } from '@/core/remote-config/selectors'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TallPage } from '@/ui/screens/TallPage'
import type { StepProps } from '../step-props'
import { WelcomeAnimationsComponent } from './WelcomeAnimationsComponent'
import { WelcomeTextComponent } from './WelcomeTextComponent'
import { COLORS_TEXT, COLORS_TEXT_V2 } from './words'

/** The first step, with one of three greetings as an A/B test. */
export function WelcomeScreen({ onNext }: StepProps) {
  const wanted = useAppSelector(getWelcomeListType)
  const { OLD, NEW_TEXT, NEW_SCREEN } = WELCOME_LIST_TYPE
  // A value other than the two new names falls back to `OLD`. The show event still reports
  // `wanted` as configured, so the two can differ.
  const type = [NEW_TEXT, NEW_SCREEN].find(name => name === wanted) ?? OLD
  const trackShowEvent = () => trackEvent(AC.ONBOARDING, AE.ONBOARDING.WELCOME.show, { type: wanted })

  // Both new variants use the same title and button texts, and differ in layout alone.
  const texts = type === OLD ? 'WELCOME' : 'WELCOME_V2'
  const common = { type, title: t(`${texts}.TITLE`), titleBtn: t(`${texts}.BTN_TITLE`), onNext, trackShowEvent }
  return (
    <TallPage>
      {type === NEW_SCREEN ? (
        <WelcomeAnimationsComponent {...common} />
      ) : (
        <WelcomeTextComponent {...common} data={type === OLD ? COLORS_TEXT : COLORS_TEXT_V2} />
      )}
    </TallPage>
  )
}
