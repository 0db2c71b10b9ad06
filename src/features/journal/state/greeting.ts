import { t, type TextKey } from '@/core/texts/texts'

/** "Hi, Ann!", and "Hi!" for people who never said their name. */
export const greet = (key: TextKey, name?: string | null) =>
  name ? t(key, { name }) : t(key).replace(/,\s%\{name\}/, '')
