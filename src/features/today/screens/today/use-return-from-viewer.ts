import type { RefObject } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import type { InsightItem } from '@/features/discover/state/records'
import { useReturnedResult } from '@/ui/screens/use-returned-result'
import type { CarouselHandle } from '../../components/discover/CarouselComponent'

type Params = { from?: string; feed?: { item: InsightItem; hasTurned?: boolean } }

/**
 * The viewer passes its last item back when it closes. Call the returned function on focus to scroll the carousel
 * there, unless it is the pressed one.
 */
export function useReturnFromViewer(carousel: RefObject<CarouselHandle | null>) {
  const takeResult = useReturnedResult<Params>()
  return () => {
    const { from, feed } = takeResult() ?? {}
    if (from === ROUTES.INSIGHT_ARTICLE && feed?.hasTurned) carousel.current?.scrollToItem(feed.item.id, feed.item.type)
  }
}
