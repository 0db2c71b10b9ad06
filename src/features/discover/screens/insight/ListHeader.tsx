/*
 * Stacks the rows that precede the feed, chosen by mode and load state. A row of stories shows
 * while it loads or has items, so an empty result takes no space. Among the bookmarks, super
 * stories take the place of the routines.
 */
import { memo, type ComponentProps } from 'react'
import { View } from 'react-native'
import type { SuperStoryItem } from '../../state/records'
import { HorizontalListRoutinesComponent } from './HorizontalListRoutinesComponent'
import { InsightHorizontalListStories } from './InsightHorizontalListStories'

type Props = Omit<ComponentProps<typeof InsightHorizontalListStories>, 'place'> & {
  superStories: SuperStoryItem[]
  isLoadingSuperStories: boolean
}

/** The rows above the feed. */
export const ListHeader = memo(function ListHeader(props: Props) {
  // These are kept out of rest because rest is spread into both rows: the super stories have their
  // own data and mustn't take over the ref.
  const { ref, data, superStories, isLoading, isLoadingSuperStories, ...rest } = props
  return (
    <View>
      {(isLoading || data.length > 0) && (
        <InsightHorizontalListStories {...rest} ref={ref} data={data} isLoading={isLoading} place="header" />
      )}
      {rest.isOnlyBookmark && (isLoadingSuperStories || superStories.length > 0) && (
        <InsightHorizontalListStories
          {...rest}
          isSuperStories
          data={superStories}
          isLoading={isLoadingSuperStories}
          place="header"
        />
      )}
      {!rest.isOnlyBookmark && <HorizontalListRoutinesComponent />}
    </View>
  )
})
