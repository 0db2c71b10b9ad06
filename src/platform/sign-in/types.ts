export type SignInProvider = 'apple' | 'google' | 'facebook'

/** The client ids of our web application and iOS app at Google. Those for Apple and Facebook are part of the build. */
export type SignInKeys = { google?: string; googleIos?: string }
