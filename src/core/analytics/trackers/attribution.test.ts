/*
 * Checks how the raw texts of the attribution service and Facebook's referrer become one
 * attribution. `toMatchObject` compares only the fields that a case lists, so the others may hold
 * anything.
 */
import { toAttribution } from './attribution'

/**
 * The referrer is JSON inside JSON, so it is parsed twice. Its id has 17 digits, more than a
 * number holds exactly: plain `JSON.parse` would turn the final 7 into an 8.
 */
const referrer = JSON.stringify({
  fb_install_referrer:
    '{"campaign_group_id":12345678901234567,"campaign_group_name":"Autumn","publisher_platform":"instagram","adgroup_name":"Cat"}',
})

test.each([
  [
    'network, name and id of a campaign',
    { campaign: 'Facebook Ads ||| Spring sale (123)', network: 'x', creative: 'Dog (9)' },
    { network: 'Facebook Ads', campaignName: 'Spring sale', campaignId: '123', adName: 'Dog', status: 'Non-organic' },
  ],
  [
    'only the last brackets hold the id',
    { campaign: 'Spring sale (123) (45)', network: 'Search' },
    { network: 'Search', campaignName: 'Spring sale (123)', campaignId: '45', adName: '' },
  ],
  ['who refuses tracking counts as organic', { network: 'No User Consent' }, { status: 'Organic', campaignId: '' }],
  [
    'Facebook knows better, and no digit of its id is lost',
    { network: 'Organic', fbInstallReferrer: referrer },
    {
      status: 'Non-organic',
      network: 'instagram',
      campaignName: 'Autumn',
      campaignId: '12345678901234567',
      adName: 'Cat',
    },
  ],
  ['a referrer that cannot be read', { network: 'Organic', fbInstallReferrer: '{"' }, { network: 'Organic' }],
])('%s', (_, raw, expected) => {
  expect(toAttribution(raw)).toMatchObject(expected)
})
