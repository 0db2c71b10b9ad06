import type { ComponentProps } from 'react'
import { Image } from 'react-native'
import { MOOD_ICONS, type MoodIconName } from '@/features/journal/state/moods'
import type { Picture } from '@/ui/pictures/images'

/** In full colour, and muted for each theme. */
const ICONS_TYPES = { ACTIVE: 'ACTIVE', BROWN: 'BROWN', GREEN: 'GREEN' } as const
type MoodIconType = keyof typeof ICONS_TYPES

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

const getIcon = (name: MoodIconName, type: MoodIconType): Picture => ICONS[name]?.[type] ?? ICONS.COMPLETELY_OKAY.BROWN

type Props = Omit<ComponentProps<typeof Image>, 'source'> & { name: MoodIconName; type?: MoodIconType }

/** One of the five mood icons. */
const MoodIconView = ({ name, type = ICONS_TYPES.ACTIVE, ...rest }: Props) => (
  <Image {...rest} source={getIcon(name, type)} />
)

export const MoodIcon = Object.assign(MoodIconView, { ICONS_NAMES: MOOD_ICONS, ICONS_TYPES })
