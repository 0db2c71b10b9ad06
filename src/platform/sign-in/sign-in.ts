import * as Apple from 'expo-apple-authentication'
import { getTrackingPermissionsAsync } from 'expo-tracking-transparency'
import { Platform } from 'react-native'
import { isLinked } from '../trackers/linked'
import type { SignInKeys, SignInProvider } from './types'

/** Whether this build includes what the provider needs. */
export function canSignInWith(provider: SignInProvider, { google }: SignInKeys = {}): boolean {
  if (provider === 'apple') return Platform.OS === 'ios'
  return provider === 'google' ? Boolean(google) && isLinked('RNGoogleSignin') : isLinked('FBLoginManager')
}

/** Opens the provider's dialog. Resolves to the token that identifies the person, or to null if they have cancelled. */
export async function signInWith(provider: SignInProvider, keys: SignInKeys = {}): Promise<string | null> {
  if (provider === 'apple') return signInWithApple()
  return provider === 'google' ? signInWithGoogle(keys) : signInWithFacebook()
}

async function signInWithApple(): Promise<string | null> {
  const { FULL_NAME, EMAIL } = Apple.AppleAuthenticationScope
  try {
    const { identityToken } = await Apple.signInAsync({ requestedScopes: [FULL_NAME, EMAIL] })
    return requireToken(identityToken)
  } catch (error) {
    if ((error as { code?: string }).code === 'ERR_REQUEST_CANCELED') return null
    throw error
  }
}

async function signInWithGoogle({ google: webClientId, googleIos: iosClientId }: SignInKeys): Promise<string | null> {
  const { GoogleSignin } =
    require('@react-native-google-signin/google-signin') as typeof import('@react-native-google-signin/google-signin')
  GoogleSignin.configure({ webClientId, iosClientId })
  await GoogleSignin.hasPlayServices()
  const { data } = await GoogleSignin.signIn()
  return data && requireToken(data.idToken)
}

async function signInWithFacebook(): Promise<string | null> {
  const { AccessToken, AuthenticationToken, LoginManager } =
    require('react-native-fbsdk-next') as typeof import('react-native-fbsdk-next')
  if (Platform.OS === 'android') LoginManager.setLoginBehavior('web_only')
  // On iOS, without permission to track, only a limited login is possible. It gives an authentication token.
  const isLimited = Platform.OS === 'ios' && !(await getTrackingPermissionsAsync()).granted
  const mode = isLimited ? 'limited' : 'enabled'
  const { isCancelled } = await LoginManager.logInWithPermissions(['public_profile', 'email'], mode)
  if (isCancelled) return null
  return isLimited
    ? requireToken((await AuthenticationToken.getAuthenticationTokenIOS())?.authenticationToken)
    : requireToken((await AccessToken.getCurrentAccessToken())?.accessToken)
}

function requireToken(token?: string | null): string {
  if (!token) throw new Error('The provider gave no token')
  return token
}
