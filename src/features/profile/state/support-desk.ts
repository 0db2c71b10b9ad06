import { requestService } from '@/core/analytics/service-request'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { findService, type Service } from '@/core/settings/find-service'
import { withTags, type SupportTicket } from './support-ticket'

/** The form waits for the request. After a timeout the mail app opens instead. */
const TIME_LIMIT = 40_000

let service: Service | null = null

/** Sets the token for all following tickets. */
export async function startSupportDesk({ authToken }: { authToken: string }) {
  service = findService(BUILD_SETTINGS.supportUrl, authToken)
}

/** Rejects if the ticket wasn't created. */
export async function postTicket(ticket: SupportTicket) {
  await requestService({
    service,
    path: '/api/v2/tickets',
    body: withTags(ticket),
    errorMessage: 'The support desk refused the ticket',
    timeout: TIME_LIMIT,
    read: () => undefined,
  })
}
