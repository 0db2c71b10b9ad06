import type { HabitsCarousel, InsightItem } from './records'

type Kept = { texts: Record<string, string | undefined>; habitsCarousel: HabitsCarousel }

const mapItems = (carousels: HabitsCarousel, change: (item: InsightItem) => InsightItem): HabitsCarousel =>
  Object.fromEntries(Object.entries(carousels).map(([habit, items]) => [habit, items.map(change)]))

/**
 * Similar habits have the same articles, whose texts take up most of the storage. Each text is persisted only once, and
 * shared in memory after it was restored.
 */
export const takeTextsOut = (carousels: HabitsCarousel): Kept => ({
  texts: Object.fromEntries(
    Object.values(carousels)
      .flat()
      .map(({ id, text }) => [id, text]),
  ),
  habitsCarousel: mapItems(carousels, item => ({ ...item, text: undefined })),
})

export const putTextsBack = ({ texts, habitsCarousel, ...others }: Kept) => ({
  ...others,
  habitsCarousel: mapItems(habitsCarousel, item => (item.id in texts ? { ...item, text: texts[item.id] } : item)),
})
