import type { HabitsCarousel, InsightItem } from './records'

type Kept = { texts: Record<string, string | undefined>; habitsCarousel: HabitsCarousel }

const mapItems = (carousels: HabitsCarousel, change: (item: InsightItem) => InsightItem): HabitsCarousel =>
  Object.fromEntries(Object.entries(carousels).map(([habit, items]) => [habit, items.map(change)]))

/**
 * Habits of one kind come with the same articles, whose texts are by far the longest part of all content. On the device
 * and, once they come from there, in memory each text is held once.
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
