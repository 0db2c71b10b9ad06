/*
 * Delivers a support request, first as a ticket and, if that throws, as a prepared mail. The outer
 * thunk hands the state to the ticket step and dispatches the mail step as a thunk of its own.
 * Both routes share the subject prefix, the web or app source and the device name. The ticket
 * carries the device facts as custom fields, the mail as lines of text below the message.
 */
import type { AppState, AppThunk } from '@/app/store/state'
import { getFirebaseId, getIDFA, getIDFV } from '@/core/analytics/device/ids'
import { getIDFO } from '@/core/analytics/device/install-id'
import { getSupportEmail } from '@/core/remote-config/selectors'
import { getUuidFromWeb } from '@/features/account/state/user-slice'
import { APP_INFO } from '@/platform/device/app-info'
import { DEVICE_INFO } from '@/platform/device/device-info'
import { OS_NAME } from '@/platform/device/os'
import { writeMail } from '@/platform/links/links'
import { postTicket } from './support-desk'
import { transformDeviceInfoToCustomValues } from './support-ticket'

/** Prefix of the subject of all support requests. */
const ZENDESK_SUPPORT_SUBJECT = '[Tarvo]'
const SOURCES_APP = { WEB: 'web', APP: 'app' } as const

export const REQUEST_CATEGORIES = ['BUG', 'FEEDBACK', 'OTHER'] as const
export type RequestCategory = (typeof REQUEST_CATEGORIES)[number]

type SupportRequest = {
  name: string
  mail: string
  subject: string
  body: string
  category: RequestCategory | null
}

/**
 * Creates a ticket; if that fails, opens the mail app with the same text. Rejects if it isn't certain that one of them
 * has worked.
 */
export const sendZendesk =
  (request: SupportRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    // A failure while the ids are collected leads to the mail as well, not just a refusal by the
    // desk. An error from the mail step isn't caught here and reaches the caller.
    try {
      await createTicket(request, getState())
    } catch {
      await dispatch(sendMessage(request))
    }
  }

async function createTicket({ name, mail, subject, body, category }: SupportRequest, state: AppState) {
  // The four ids are fetched at the same time. If one of them rejects, nothing is posted.
  const [idfo, idfa, idfv, firebaseId] = await Promise.all([getIDFO(), getIDFA(), getIDFV(), getFirebaseId()])
  // A null category or an empty id may be passed, as such facts are dropped from the result.
  const custom_fields = transformDeviceInfoToCustomValues({
    app_name: APP_INFO.name,
    tracker: getSource(state),
    idfo,
    idfa,
    idfv,
    firebaseId,
    version: APP_INFO.version,
    platform: OS_NAME,
    platform_version: DEVICE_INFO.systemVersion,
    device_name: getDeviceName(),
    category,
  })
  await postTicket({
    ticket: {
      subject: `${ZENDESK_SUPPORT_SUBJECT} ${subject}`,
      mail,
      comment: { body },
      custom_fields,
      requester: { name: name || 'User', email: mail },
    },
  })
}

/** Rejects unless the mail app has taken over the text. */
const sendMessage =
  ({ subject, body }: Pick<SupportRequest, 'subject' | 'body'>): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const customerId = await getIDFO()
    // Read after the wait for the id, so the mail shows the state of that moment.
    const state = getState()
    // The empty entry becomes a blank line between message and facts: 'Hi' starts the mail as
    // 'Hi', a blank line, then 'App name: …'.
    const lines = [
      body,
      '',
      `App name: ${APP_INFO.name}`,
      `App version: ${APP_INFO.version};`,
      `Platform: ${OS_NAME};`,
      `Platform version: ${DEVICE_INFO.systemVersion};`,
      `Device name: ${getDeviceName()};`,
      `User id:${state.user.id};`,
      `Tracker: ${getSource(state)};`,
      `Customer ID: ${customerId};`,
    ]
    const to = getSupportEmail(state)
    const mail = {
      to,
      subject: `${ZENDESK_SUPPORT_SUBJECT} №${state.user.id} ${subject}`,
      body: lines.map(line => `${line}\n`).join(''),
    }
    // Without an address the check stops at the first half, and writeMail isn't called.
    if (!to || !(await writeMail(mail))) throw new Error('No mail program took the message')
  }

const getSource = (state: AppState) => (getUuidFromWeb(state) ? SOURCES_APP.WEB : SOURCES_APP.APP)

const getDeviceName = () => [DEVICE_INFO.brand, DEVICE_INFO.model, DEVICE_INFO.modelId].join(' ')
