import { IS_IOS } from '../device/os'
import { askForIdentity } from './test-identity'
import type { SignInKeys, SignInProvider } from './types'

/** Available in local builds only. */
export const canSignInWith = (provider: SignInProvider, _keys?: SignInKeys): boolean =>
  process.env.EXPO_PUBLIC_LOCAL_SIGN_IN === 'on' && (provider !== 'apple' || IS_IOS)

/** Uses a test account in place of the provider's. Only the local back end accepts it. */
export async function signInWith(provider: SignInProvider, _keys?: SignInKeys): Promise<string | null> {
  const name = await askForIdentity(provider)
  return name && `stub:${provider}:${name}`
}
