import type { Picture } from '@/ui/pictures/images'
import type { CoachMessage } from '../state/records'

const PICTURES: Partial<Record<CoachMessage['type'], Picture>> = {
  habitHook: require('./icon-habit-hook.png'),
  reward: require('./icon-reward.png'),
  reflection: require('./icon-reflection.png'),
  intention: require('./icon-intention.png'),
}

export const getMessageIcon = ({ icon, type }: CoachMessage) => icon || PICTURES[type]

/** Turns a URL into an image source; the app's own pictures are sources already. */
export const toPicture = (icon: string | Picture) => (typeof icon === 'string' ? { uri: icon } : icon)
