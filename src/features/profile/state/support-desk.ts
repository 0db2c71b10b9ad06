import { requestService } from '@/core/analytics/service-request'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { OWN_ORIGIN } from '@/platform/network/origin'
import type { SupportTicket } from './support-ticket'
import { withTags } from './support-ticket'

const ADDRESS = BUILD_SETTINGS.supportUrl || OWN_ORIGIN
/** People wait for it with their message typed, and a failure sends them to their mail program. */
const TIME_LIMIT = 40_000

let token: string | undefined

/** Tickets sent from now on carry this token. */
export async function startSupportDesk({ authToken }: { authToken: string }) {
  token = authToken
}

/** Rejects when the desk did not take the ticket. */
export async function postTicket(ticket: SupportTicket) {
  if (token === undefined) throw new Error('The support desk has not been started')
  await requestService({
    url: `${ADDRESS}/api/v2/tickets`,
    token,
    body: withTags(ticket),
    errorMessage: 'The support desk refused the ticket',
    timeout: TIME_LIMIT,
    read: () => undefined,
  })
}
