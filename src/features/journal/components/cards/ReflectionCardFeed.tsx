/*
 * Shows an answered question as a picture card and opens its full text in a sheet when pressed.
 * The state of the sheet comes from `useCardSheet`, which separates being mounted from being open:
 * closing first makes the sheet invisible, and `remove` is called when it reports that it is
 * hidden.
 */
import { memo } from 'react'
import type { RouteName } from '@/core/navigation/routes'
import { CardWithImage } from '@/features/discover/components/CardWithImage'
import type { ReflectionInsightView } from '@/features/journal/state/insight-answers'
import { dw } from '@/ui/theme/dimensions'
import { ModalReflectionInfoInsight } from '../info/ModalReflectionInfoInsight'
import { useCardSheet } from '../info/use-card-sheet'
import { DateStatic } from './DateStatic'

type Props = {
  item: ReflectionInsightView
  /** The route that shows the card. */
  routeName: RouteName
  canEditInfo?: boolean
  /** Uses a picture of smaller height. */
  isSmall?: boolean
  width?: number
  onOpenModal?: () => void
  onCloseModal?: () => void
}

/** The answer to a question from Discover, with the question's picture. */
export const ReflectionCardFeed = memo(function ReflectionCardFeed(props: Props) {
  // `onOpenModal` and `onCloseModal` aren't read here; they reach the hook through `props`.
  const { item, routeName, canEditInfo, isSmall = false, width } = props
  const sheet = useCardSheet(props)
  // An empty title falls back to the question. Without `isSmall` the height is left undefined for
  // the card to decide.
  return (
    <>
      <CardWithImage
        preview={item.preview}
        title={item.title || item.question}
        icon={<DateStatic date={item.date} />}
        imageWidth={width}
        imageHeight={isSmall ? dw(96) : undefined}
        withoutBookmark
        isVisibleLikes={false}
        onPress={sheet.open}
      />
      {sheet.isMounted ? (
        <ModalReflectionInfoInsight
          routeName={routeName}
          canEditInfo={canEditInfo}
          data={item}
          visible={sheet.isOpen}
          onClose={sheet.close}
          onHidden={sheet.remove}
        />
      ) : null}
    </>
  )
})
