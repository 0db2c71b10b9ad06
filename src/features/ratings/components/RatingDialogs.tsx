import { FeedBackModalWrapper } from './FeedBackModalWrapper'
import { RateFeatureModalComponent } from './RateFeatureModalComponent'
import { RateUsModalComponent } from './RateUsModalComponent'
import { useIsQuiet } from './use-is-quiet'
import { useReview } from './use-review'

/** What the app asks of people who use it: how they like it, and whether they take part in a survey. */
export function RatingDialogs() {
  const isQuiet = useIsQuiet()
  useReview(isQuiet)
  return (
    <>
      <RateFeatureModalComponent isQuiet={isQuiet} />
      <FeedBackModalWrapper isQuiet={isQuiet} />
      <RateUsModalComponent isQuiet={isQuiet} />
    </>
  )
}
