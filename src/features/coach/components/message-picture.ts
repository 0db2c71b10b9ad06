import type { CoachMessage } from '../state/records'

/** An address becomes a picture; the app's own pictures are ones already. */
export const toPicture = (icon: NonNullable<CoachMessage['icon']>) => (typeof icon === 'string' ? { uri: icon } : icon)
