import { requestService } from '@/core/analytics/service-request'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { findService, type Service } from '@/core/settings/find-service'
import type { SupportTicket } from './support-ticket'
import { withTags } from './support-ticket'

/** People wait for it with their message typed, and a failure sends them to their mail program. */
const TIME_LIMIT = 40_000

let service: Service | null = null

/** Tickets sent from now on carry this token. */
export async function startSupportDesk({ authToken }: { authToken: string }) {
  service = findService(BUILD_SETTINGS.supportUrl, authToken)
}

/** Rejects when the desk did not take the ticket. */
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
