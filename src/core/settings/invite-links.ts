import { OWN_ORIGIN } from '@/platform/network/origin'
import { BUILD_SETTINGS } from './build-settings'

/** The address where invited people get the app. Empty if the build has none. */
export const APP_INVITE_LINK = BUILD_SETTINGS.inviteUrl || (OWN_ORIGIN && `${OWN_ORIGIN}/pages/invite`)

const COMMUNITY_LINK = BUILD_SETTINGS.communityUrl || (OWN_ORIGIN && `${OWN_ORIGIN}/pages/community`)

/** Our pages in social networks; without them the community's own page. */
export const FACEBOOK_LINK = BUILD_SETTINGS.facebookUrl || COMMUNITY_LINK
export const INSTAGRAM_LINK = BUILD_SETTINGS.instagramUrl || COMMUNITY_LINK

/** Adds what was shared with the invitation, for the attribution service. */
const withCampaign = (name: string) =>
  APP_INVITE_LINK && `${APP_INVITE_LINK}${APP_INVITE_LINK.includes('?') ? '&' : '?'}adj_campaign=${name}`

export const APP_INVITE_LINK_HABIT_STATISTIC = withCampaign('invite_habit_statistic')
export const APP_INVITE_LINK_ROUTINE = withCampaign('invite_routine')
