import type { MoodIconName } from '@/features/journal/state/moods'
import type { Picture } from '@/ui/pictures/images'

/** In full colour, and muted for each theme. */
export const ICONS_TYPES = { ACTIVE: 'ACTIVE', BROWN: 'BROWN', GREEN: 'GREEN' } as const
export type MoodIconType = keyof typeof ICONS_TYPES

const ICONS: Record<MoodIconName, Record<MoodIconType, Picture>> = {
  REALLY_TERRIBLE: {
    ACTIVE: require('./icon-really-terrible-active.png'),
    BROWN: require('./icon-really-terrible-brown.png'),
    GREEN: require('./icon-really-terrible-green.png'),
  },
  SOMEWHAT_BAD: {
    ACTIVE: require('./icon-somewhat-bad-active.png'),
    BROWN: require('./icon-somewhat-bad-brown.png'),
    GREEN: require('./icon-somewhat-bad-green.png'),
  },
  COMPLETELY_OKAY: {
    ACTIVE: require('./icon-completely-okay-active.png'),
    BROWN: require('./icon-completely-okay-brown.png'),
    GREEN: require('./icon-completely-okay-green.png'),
  },
  PRETTY_GOOD: {
    ACTIVE: require('./icon-pretty-good-active.png'),
    BROWN: require('./icon-pretty-good-brown.png'),
    GREEN: require('./icon-pretty-good-green.png'),
  },
  SUPER_AWESOME: {
    ACTIVE: require('./icon-super-awesome-active.png'),
    BROWN: require('./icon-super-awesome-brown.png'),
    GREEN: require('./icon-super-awesome-green.png'),
  },
}

export const getIcon = (name: MoodIconName, type: MoodIconType): Picture =>
  ICONS[name]?.[type] ?? ICONS.COMPLETELY_OKAY.BROWN
