import { COLORS } from '@/ui/theme/colors'

/** The first row that holds one of a key's words decides. */
const WORD_COLORS: [words: string[], color: string][] = [
  [['id', 'type'], 'blue'],
  [['delete', 'remove'], 'red'],
  [['name', 'title', 'description', 'text'], 'green'],
]

/** "userHabit_id" has the words user, habit and id, "HTMLText" has html and text. */
const toWords = (key: string) =>
  key
    .replace(/([a-z])([A-Z])/g, '$1_$2')
    .replace(/([A-Z])([A-Z][a-z])/g, '$1_$2')
    .toLowerCase()
    .split('_')

/** Makes the keys that one looks for stand out. */
export function getKeyColor(key: string): string {
  if (key === 'id' || key === 'type') return 'purple'
  const words = toWords(key)
  const found = WORD_COLORS.find(([list]) => list.some(word => words.includes(word)))
  return found?.[1] ?? COLORS.BLUE_GREEN
}
