import { t, type TextKey } from '@/core/texts/texts'

/** "Hi, Ann!", or "Hi!" if the name is unknown. */
export const greet = (key: TextKey, name?: string | null) =>
  name ? t(key, { name }) : t(key).replace(/,\s%\{name\}/, '')
