export type SignInProvider = 'apple' | 'google' | 'facebook'

/** Which app asks; the client ids of our web application and iOS app at Google. Apple and Facebook have theirs in the build. */
export type SignInKeys = { google?: string; googleIos?: string }
