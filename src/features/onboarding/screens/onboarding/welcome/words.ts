/*
 * Holds the word lists of the greetings as plain data: text keys with colours, translated where
 * they are drawn.
 */
import { COLORS } from '@/ui/theme/colors'

/**
 * `localId` also serves as the React key, so it must be unique within a list.
 */
export type WelcomeWord = {
  color: string
  backgroundColor: string
  /** Text key. */
  localId: string
}

/**
 * Text and background colours are paired here and spread into the words, so a change to a pair
 * reaches both lists. The order of the words matters too: the picture greeting places them by
 * index.
 */
const ORANGE = { color: COLORS.DUSTY_ORANGE, backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR }
const BROWN = { color: COLORS.COCOA, backgroundColor: COLORS.EGG_SHELL }
const GREEN = { color: COLORS.BLUE_GREEN, backgroundColor: COLORS.DUCK_EGG_BLUE }

/** Words about how habits are built. */
export const COLORS_TEXT: WelcomeWord[] = [
  { ...ORANGE, localId: 'WELCOME.WORDS.A' },
  { ...BROWN, localId: 'WELCOME.WORDS.B' },
  { ...GREEN, localId: 'WELCOME.WORDS.C' },
  { ...ORANGE, localId: 'WELCOME.WORDS.D' },
  { ...GREEN, localId: 'WELCOME.WORDS.F' },
  { ...BROWN, localId: 'WELCOME.WORDS.J' },
]

/** Words about what it takes. */
export const COLORS_TEXT_V2: WelcomeWord[] = [
  { ...ORANGE, localId: 'WELCOME_V2.WORDS.A' },
  { ...BROWN, localId: 'WELCOME_V2.WORDS.B' },
  { ...GREEN, localId: 'WELCOME_V2.WORDS.C' },
  { ...ORANGE, localId: 'WELCOME_V2.WORDS.D' },
]
