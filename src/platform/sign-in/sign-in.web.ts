import { askForIdentity } from './test-identity'
import type { SignInKeys, SignInProvider } from './types'

/**
 * On a developer's computer a made-up account takes the place of the provider's; only the local back end accepts it.
 * A published page has no such sign-in and answers as if the person had cancelled.
 */
export async function signInWith(provider: SignInProvider, _keys?: SignInKeys): Promise<string | null> {
  if (process.env.EXPO_PUBLIC_LOCAL_SIGN_IN !== 'on') return null
  const name = await askForIdentity(provider)
  return name && `stub:${provider}:${name}`
}
