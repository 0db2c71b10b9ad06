/*
 * Names the pictures of the tiles in one object, cast to `Picture` because `require` returns an
 * untyped value.
 */
import type { Picture } from '@/ui/pictures/images'

export const STATISTIC_IMAGES = {
  BALLON: require('../ballon.png') as Picture,
  BG: require('../bg.webp') as Picture,
  CHAPTERS: require('../chapters.webp') as Picture,
  HABIT: require('../habit.webp') as Picture,
  JOURNAL: require('../journal.webp') as Picture,
  STREAK: require('../streak.webp') as Picture,
}
