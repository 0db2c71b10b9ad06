/*
 * Turns what the attribution service reports into one flat `Attribution`, and that into user
 * properties. `toAttribution` takes the campaign text apart first; a Facebook referrer, if there
 * is one, then replaces the status, network, campaign and ad name but leaves `adid` alone.
 */
import { isRecord } from '@/core/store/shapes'
import type { RawAttribution } from '@/platform/trackers/types'
import { parseBigNumberJson } from './big-number-json'

export const STATUSES = { TIMEOUT: 'NotFetchedByTimeout', ORGANIC: 'Organic', NON_ORGANIC: 'Non-organic' } as const

/** What led to the installation. After a timeout only the status is known. */
export type Attribution = { status: string } & Partial<
  Record<'adid' | 'campaignName' | 'campaignId' | 'network' | 'adName', string>
>

const ORGANIC_NETWORKS = ['Organic', 'No User Consent', 'Untrusted Devices']
const FACEBOOK_PLATFORMS = ['instagram', 'messenger', 'audience_network']

/**
 * A missing network is not in the list and so counts as non-organic.
 */
const getStatusByNetwork = (network?: string) =>
  ORGANIC_NETWORKS.includes(network ?? '') ? STATUSES.ORGANIC : STATUSES.NON_ORGANIC

/** A campaign is written "Network ||| Name (id)"; network and id may be missing. */
export function toAttribution(raw: Partial<RawAttribution>): Attribution {
  const campaign = raw.campaign ?? ''
  const segments = campaign.split('|||')
  const idPart = findIdPart(campaign)
  // The first segment is a network only if "|||" occurs; otherwise it is already the name.
  // "Facebook Ads ||| Spring sale (123)" gives "Facebook Ads", while "Spring sale (123)" falls
  // back to `raw.network`, as does an empty first segment.
  const network = (segments.length > 1 && segments[0].trim()) || raw.network
  const creative = raw.creative ?? ''
  const attribution = {
    adid: raw.adid,
    status: getStatusByNetwork(network),
    campaignName: segments[segments.length - 1].replace(idPart, '').trim(),
    campaignId: idPart.slice(1, -1),
    network,
    adName: creative.replace(findIdPart(creative), '').trim(),
  }
  return raw.fbInstallReferrer ? applyFacebookReferrer(attribution, raw.fbInstallReferrer) : attribution
}

/** "Spring sale (7) (45)" → "(45)" */
const findIdPart = (text: string) => text.match(/\([^)]+\)/g)?.pop() ?? ''

/** Facebook's own referrer names the campaign more exactly than the attribution service. */
function applyFacebookReferrer(attribution: Attribution, referrer: unknown): Attribution {
  const outer = stringToObject(referrer)
  // The fields may lie in the referrer itself or one level deeper, as a text or an object.
  const data = outer.fb_install_referrer ? stringToObject(outer.fb_install_referrer) : outer
  const { publisher_platform, campaign_group_id, campaign_group_name, adgroup_name } = data
  // Id and name are needed together; without either, the service's own answer stays whole.
  if (!campaign_group_id || !campaign_group_name) return attribution
  return {
    ...attribution,
    status: STATUSES.NON_ORGANIC,
    network: FACEBOOK_PLATFORMS.includes(String(publisher_platform)) ? String(publisher_platform) : 'facebook',
    campaignName: String(campaign_group_name),
    campaignId: String(campaign_group_id),
    adName: String(adgroup_name ?? ''),
  }
}

/**
 * Gives an empty object for whatever is unreadable or no record, so callers can take fields from
 * it without a check.
 */
function stringToObject(value: unknown): Record<string, unknown> {
  if (isRecord(value)) return value
  try {
    const parsed = typeof value === 'string' ? parseBigNumberJson(value) : null
    return isRecord(parsed) ? parsed : {}
  } catch {
    return {}
  }
}

/**
 * Fields that are not known stay undefined here, and `setUserProperty` sends them as an empty
 * text.
 */
export const mapAttributionToUserProperties = (attribution: Attribution) => ({
  adjust_ad_name: attribution.adName,
  adjust_status: attribution.status,
  adjust_campaign: attribution.campaignName,
  adjust_campaign_id: attribution.campaignId,
  adjust_network: attribution.network,
})
