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

/** Begins the subject of everything that people write to the support. */
const ZENDESK_SUPPORT_SUBJECT = '[Tarvo]'
const SOURCES_APP = { WEB: 'web', APP: 'app' } as const

export const REQUEST_CATEGORIES = ['BUG', 'FEEDBACK', 'OTHER'] as const
export type RequestCategory = (typeof REQUEST_CATEGORIES)[number]

export type SupportRequest = {
  name: string
  mail: string
  subject: string
  body: string
  category: RequestCategory | null
}

/**
 * Files a ticket, or else prepares a mail with the same words. Rejects when it is not known that either of them has the
 * words, so that nobody is thanked for a lost message.
 */
export const sendZendesk =
  (request: SupportRequest): AppThunk<Promise<void>> =>
  async (dispatch, getState) => {
    try {
      await fileTicket(request, getState())
    } catch {
      await dispatch(sendMessage(request))
    }
  }

async function fileTicket({ name, mail, subject, body, category }: SupportRequest, state: AppState) {
  const [idfo, idfa, idfv, firebaseId] = await Promise.all([getIDFO(), getIDFA(), getIDFV(), getFirebaseId()])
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

/** Rejects when no mail program is known to have the words. */
const sendMessage =
  ({ subject, body }: Pick<SupportRequest, 'subject' | 'body'>): AppThunk<Promise<void>> =>
  async (_, getState) => {
    const customerId = await getIDFO()
    const state = getState()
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
    if (!to || !(await writeMail(mail))) throw new Error('No mail program took the message')
  }

const getSource = (state: AppState) => (getUuidFromWeb(state) ? SOURCES_APP.WEB : SOURCES_APP.APP)

const getDeviceName = () => [DEVICE_INFO.brand, DEVICE_INFO.model, DEVICE_INFO.modelId].join(' ')
