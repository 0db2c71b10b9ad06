import { Image, type ImageStyle, type StyleProp } from 'react-native'
import { ICONS_NAMES } from '@/features/journal/state/constants'
import type { Picture } from '@/ui/pictures/images'

type SphereIconName = keyof typeof ICONS_NAMES

const ICONS: Record<SphereIconName, { plain: Picture; active: Picture }> = {
  WORK: { plain: require('./icon-work.png'), active: require('./icon-work-active.png') },
  EDUCATION: { plain: require('./icon-education.png'), active: require('./icon-education-active.png') },
  FRIENDS: { plain: require('./icon-friends.png'), active: require('./icon-friends-active.png') },
  FAMILY: { plain: require('./icon-family.png'), active: require('./icon-family-active.png') },
  FOOD: { plain: require('./icon-food.png'), active: require('./icon-food-active.png') },
  EXERCISE: { plain: require('./icon-exercise.png'), active: require('./icon-exercise-active.png') },
  RELATIONSHIP: { plain: require('./icon-relationship.png'), active: require('./icon-relationship-active.png') },
  TRAVELING: { plain: require('./icon-traveling.png'), active: require('./icon-traveling-active.png') },
  PLUS: { plain: require('./icon-plus.png'), active: require('./icon-plus-active.png') },
  OTHER_ADDED: { plain: require('./icon-other-added.png'), active: require('./icon-other-added-active.png') },
}

type Props = {
  /** Defaults to the icon of custom spheres. */
  name?: SphereIconName
  isActive?: boolean
  style?: StyleProp<ImageStyle>
}

/** The picture of a life sphere. */
function SphereIconView({ name = ICONS_NAMES.OTHER_ADDED, isActive = false, style }: Props) {
  const { plain, active } = ICONS[name]
  return <Image source={isActive ? active : plain} style={style} />
}

export const SphereIcon = Object.assign(SphereIconView, { ICONS_NAMES })
