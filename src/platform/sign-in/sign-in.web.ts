import { IS_IOS } from '../device/os'
import { askForIdentity } from './test-identity'
import type { SignInKeys, SignInProvider } from './types'

/** Only on a developer's computer: a published page has no such sign-in. */
export const canSignInWith = (provider: SignInProvider, _keys?: SignInKeys): boolean =>
  process.env.EXPO_PUBLIC_LOCAL_SIGN_IN === 'on' && (provider !== 'apple' || IS_IOS)

/** A made-up account takes the place of the provider's; only the local back end accepts it. */
export async function signInWith(provider: SignInProvider, _keys?: SignInKeys): Promise<string | null> {
  const name = await askForIdentity(provider)
  return name && `stub:${provider}:${name}`
}
