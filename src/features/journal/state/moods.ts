import { t } from '@/core/texts'

/** Icon names of the five moods. */
export const MOOD_ICONS = {
  REALLY_TERRIBLE: 'REALLY_TERRIBLE',
  SOMEWHAT_BAD: 'SOMEWHAT_BAD',
  COMPLETELY_OKAY: 'COMPLETELY_OKAY',
  PRETTY_GOOD: 'PRETTY_GOOD',
  SUPER_AWESOME: 'SUPER_AWESOME',
} as const
export type MoodIconName = keyof typeof MOOD_ICONS

const MOODS = { TERRIBLE: 'TERRIBLE', BAD: 'BAD', OKAY: 'OKAY', GOOD: 'GOOD', SUPER: 'SUPER' } as const

export type Mood = {
  id: keyof typeof MOODS
  icon: MoodIconName
  /** 1 to 5. */
  value: number
  /** Text keys: "Really terrible", on two lines, and "Terrible". */
  translate: string
  translateShort: string
}

const icons = Object.values(MOOD_ICONS)

/** From the worst to the best. */
export const MOODS_LIST: readonly Mood[] = Object.values(MOODS).map((id, index) => ({
  id,
  icon: icons[index],
  value: index + 1,
  translate: `MOOD.MOOD_${index}`,
  translateShort: `MOOD.MOOD_${index}_SHORT`,
}))

export const MOODS_BY_VALUE: Partial<Record<number, Mood>> = Object.fromEntries(
  MOODS_LIST.map(mood => [mood.value, mood]),
)

/** The key of the question about a missed habit. No entry has this mood. */
export const MOOD_SKIPPING_VALUE = 6

/** "Really terrible", on one line. */
export const getMoodText = (mood?: Mood | null) => (mood ? t(mood.translate).replace('\n', ' ') : '')
