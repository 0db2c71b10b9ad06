import { tallyoClient } from '@/core/analytics/collector/client'
import { getDeviceProps } from '@/core/analytics/device/device-props'
import { getIDFA, getIDFV } from '@/core/analytics/device/ids'
import { getIDFO } from '@/core/analytics/device/install-id'
import { userProps } from '@/core/analytics/device/user-props'
import { pivraApi } from './api'
import { activateConditions } from './conditions'
import { SKIPPED, type PivraConfig, type SelectedVariants } from './config'
import { activateExperiments } from './experiments'
import { fetchCache, fetchTime, selectedVariants } from './storage'
import { pivraStratification } from './stratification'

/** Counts for this start even if the device has no room to store it. */
let latest: PivraConfig | undefined

/** Parameters and experiments from the service: one document for everybody, applied here to this person. */
export const pivraClient = {
  /** Fetches the document unless the last one is at most `ttl` seconds old. */
  async fetch(ttl = 3600) {
    const age = Date.now() - ((await fetchTime.get()) ?? 0)
    // An age below 0 means that the device's clock has been set back.
    if (ttl > 0 && age >= 0 && age <= ttl * 1000) return
    latest = await pivraApi.fetchRemoteConfig()
    tallyoClient.setUserProperty('__geo_country__', latest.country ?? null)
    void store(latest)
  },

  /** The values that hold for this person, by key. Rejects when no document has ever arrived. */
  async activate(): Promise<Record<string, unknown>> {
    const config = latest ?? (await fetchCache.get())
    if (!config) throw new Error('No parameters have been fetched yet')
    const [stored, person] = await Promise.all([selectedVariants.get(), getPerson(config.country)])
    const known = addActiveExperiments(stored, config.active_experiments)
    const { remote_config, experiments = [], experiments_stratification = [], country = null } = config
    pivraStratification.setStats(experiments_stratification)
    pivraStratification.setParams({ country })

    const parameters = activateConditions(remote_config.parameters, remote_config.conditions ?? [], person)
    const { values, selected } = activateExperiments(experiments, parameters, person, known)
    void reportVariants(known, selected)
    return values
  },
}

/** Without the time of a stored document the next start fetches again. */
const store = (config: PivraConfig) =>
  fetchCache
    .set(config)
    .then(() => fetchTime.set(Date.now()))
    .catch(() => undefined)

/** After a new installation the service still knows the variants that this device had. */
function addActiveExperiments(known: SelectedVariants | null, active: PivraConfig['active_experiments']) {
  if (!active?.length) return known
  return { ...known, ...Object.fromEntries(active.map(one => [one.experiment_id, one.variant_id])) }
}

async function getPerson(country: unknown) {
  const [idfo, idfa, idfv, properties, events] = await Promise.all([
    getIDFO(),
    getIDFA(),
    getIDFV(),
    userProps.fetch(),
    userProps.fetchEventCounters(),
  ])
  return { idfo, events, properties: { geo_country: country, ...getDeviceProps(), ...properties, idfa, idfv, idfo } }
}

/** Stores the choices only after the service has accepted them; until then the next start draws again. */
async function reportVariants(known: SelectedVariants | null, selected: SelectedVariants) {
  const variants = Object.entries(selected)
    .filter(([, variant_id]) => variant_id !== SKIPPED)
    .map(([id, variant_id]) => ({ experiment_id: Number(id), variant_id }))
  try {
    if (variants.length > 0) await pivraApi.pushSelectedVariants(variants)
    await selectedVariants.set({ ...known, ...selected })
  } catch {
    // Nobody waits for this report.
  }
}
