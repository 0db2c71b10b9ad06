import { useRoute, type RouteProp } from '@react-navigation/native'
import { useRef, type RefObject } from 'react'
import { ROUTES } from '@/core/navigation/routes'
import type { InsightItem } from '@/features/discover/state/records'
import type { CarouselHandle } from '../../components/discover/CarouselComponent'

type Params = { from?: string; feed?: { item: InsightItem; hasTurned?: boolean } }

/**
 * The viewer passes its last item back when it closes. Call the returned function on focus to scroll the carousel
 * there, unless it is the pressed one.
 */
export function useReturnFromViewer(carousel: RefObject<CarouselHandle | null>) {
  const { params } = useRoute<RouteProp<{ TODAY: Params | undefined }>>()
  const known = useRef(params)
  return () => {
    if (params === known.current) return
    known.current = params
    const { from, feed } = params ?? {}
    if (from === ROUTES.INSIGHT_ARTICLE && feed?.hasTurned) carousel.current?.scrollToItem(feed.item.id, feed.item.type)
  }
}
