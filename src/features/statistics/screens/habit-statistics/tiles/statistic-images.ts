import type { Picture } from '@/ui/pictures/images'

export const STATISTIC_IMAGES = {
  BALLON: require('../ballon.png') as Picture,
  BG: require('../bg.png') as Picture,
  CHAPTERS: require('../chapters.png') as Picture,
  HABIT: require('../habit.png') as Picture,
  JOURNAL: require('../journal.png') as Picture,
  STREAK: require('../streak.png') as Picture,
}
