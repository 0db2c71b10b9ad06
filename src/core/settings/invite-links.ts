import { BUILD_SETTINGS } from './build-settings'

const { inviteLink } = BUILD_SETTINGS

/** Lets the attribution service tell from where an invitation was sent. */
const from = (campaign: string) =>
  inviteLink && `${inviteLink}${inviteLink.includes('?') ? '&' : '?'}adj_campaign=${campaign}`

/** Brings somebody who gets it to the app. Empty when the build names none. */
export const APP_INVITE_LINK = inviteLink
export const APP_INVITE_LINK_HABIT_STATISTIC = from('invite_habit_statistic')
export const APP_INVITE_LINK_ROUTINE = from('invite_routine')
