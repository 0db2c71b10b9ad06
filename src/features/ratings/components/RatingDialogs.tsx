/*
 * Works out once whether the current route tolerates a dialog and hands that single answer to the
 * system review and the three dialogs, so they follow the same rule.
 */
import { FeedBackModalWrapper } from './FeedBackModalWrapper'
import { RateFeatureModalComponent } from './RateFeatureModalComponent'
import { RateUsModalComponent } from './RateUsModalComponent'
import { useIsQuiet } from './use-is-quiet'
import { useReview } from './use-review'

/** The dialogs that ask for ratings, reviews and the survey. */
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
