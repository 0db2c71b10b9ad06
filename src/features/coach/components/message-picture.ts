import type { CoachMessage } from '../state/records'

/** Turns a URL into an image source; the app's own pictures are sources already. */
export const toPicture = (icon: NonNullable<CoachMessage['icon']>) => (typeof icon === 'string' ? { uri: icon } : icon)
