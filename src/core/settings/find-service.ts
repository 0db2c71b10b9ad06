import { OWN_RELAY } from '@/platform/network/origin'

/** The address and key of an outside service. */
export type Service = { address: string; token: string }

/**
 * Null without an address or a key: the service is then not used. A web page cannot keep a key secret, so it sends its
 * requests to our back end, which adds the key and passes them on.
 */
export function findService(address: string, token: string): Service | null {
  if (address) return token ? { address, token } : null
  return OWN_RELAY ? { address: OWN_RELAY, token: '' } : null
}
