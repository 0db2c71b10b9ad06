import type { ComponentProps } from 'react'
import { Image } from 'react-native'
import { MOOD_ICONS, type MoodIconName } from '@/features/journal/state/moods'
import { getIcon, ICONS_TYPES, type MoodIconType } from './mood-pictures'

type Props = Omit<ComponentProps<typeof Image>, 'source'> & { name: MoodIconName; type?: MoodIconType }

/** One of the five mood icons. */
const MoodIconView = ({ name, type = ICONS_TYPES.ACTIVE, ...rest }: Props) => (
  <Image {...rest} source={getIcon(name, type)} />
)

export const MoodIcon = Object.assign(MoodIconView, { ICONS_NAMES: MOOD_ICONS, ICONS_TYPES })
