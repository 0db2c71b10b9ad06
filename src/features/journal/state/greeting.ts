import { t } from '@/core/texts'

/** "Hi, Ann!", or "Hi!" if the name is unknown. */
export const greet = (key: string, name?: string | null) =>
  name ? t(key, { name }) : t(key).replace(/,\s%\{name\}/, '')
