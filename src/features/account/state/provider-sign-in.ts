import type { RemoteCourseParams } from '@/core/remote-config/defaults'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import type { SignInProvider } from '@/platform/sign-in/types'
import { canSignInWith, signInWith } from '@/platform/sign-in/sign-in'
import { AUTH_SOCIAL } from './records'
import { signInSocial, signUpSocial } from './requests'

const KEYS = { google: BUILD_SETTINGS.googleClientId, googleIos: BUILD_SETTINGS.googleIosClientId }

/** Apple sign-in needs an Apple device, the others a key in the build settings. */
export const isOffered = (social: SignInProvider) => canSignInWith(social, KEYS)

/** Gets a token from the provider, then the account from the server. Rejects when the person cancels. */
const pressButton =
  (social: SignInProvider) =>
  async ({ isSignUp = false } = {}) => {
    const socialToken = await signInWith(social, KEYS)
    return isSignUp ? signUpSocial({ social, socialToken }) : signInSocial({ social, socialToken })
  }

export const onAppleButtonPress = pressButton(AUTH_SOCIAL.APPLE)
export const onGoogleButtonPress = pressButton(AUTH_SOCIAL.GOOGLE)
export const onFacebookButtonPress = pressButton(AUTH_SOCIAL.FB)

type SignIn = { email?: string; password?: string; remoteParams?: RemoteCourseParams }

export const onEmailSignInPress = ({ email = '', password = '', remoteParams }: SignIn) =>
  signInSocial({ social: AUTH_SOCIAL.EMAIL, email, password, remoteParams })

/** `socialToken` is the guest account's access token: that account gets the credentials and keeps everything in it. */
export const onEmailSignUpPress = ({ email = '', password = '', socialToken = '' }) =>
  signUpSocial({ social: AUTH_SOCIAL.EMAIL, email, password, socialToken })
