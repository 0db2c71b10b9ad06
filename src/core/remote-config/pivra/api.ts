import { getIDFA, getIDFV } from '@/core/analytics/device/ids'
import { getIDFO } from '@/core/analytics/device/install-id'
import { requestService } from '@/core/analytics/service-request'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { findService } from '@/core/settings/find-service'
import type { ExperimentId, PivraConfig, VariantId } from './config'
import { pivraStratification } from './stratification'

const SERVICE = findService(BUILD_SETTINGS.experimentsUrl, BUILD_SETTINGS.eventsToken)
/** The start of the app waits for the answer. */
const TIMEOUT = 8000

/** Without a token or an address nothing is fetched, and every parameter keeps its value. */
export const hasExperiments = SERVICE !== null

const request = <Answer>(path: string, read: (answer: Response) => Promise<Answer>, body?: object) =>
  requestService({
    service: SERVICE,
    path: `/api/v1.0${path}`,
    body,
    errorMessage: 'Pivra API Error',
    timeout: TIMEOUT,
    read,
  })

export const pivraApi = {
  fetchRemoteConfig: () => request('/config?with_country=1', readConfig),

  async pushSelectedVariants(variants: { experiment_id: ExperimentId; variant_id: VariantId }[]) {
    const [idfo, idfa, idfv] = await Promise.all([getIDFO(), getIDFA(), getIDFV()])
    const body = { idfo, idfa, idfv, variants, ...pivraStratification.getParams() }
    await request('/experiment-variant', answer => answer.json(), body)
  },
}

/**
 * Rejects anything but a valid document, such as a network's log-in page, so that it does not replace the last good
 * one.
 */
async function readConfig(answer: Response): Promise<PivraConfig> {
  const config = (await answer.json()) as PivraConfig | null
  if (!Array.isArray(config?.remote_config?.parameters)) throw new Error('The experiments service sent no parameters')
  return config
}
