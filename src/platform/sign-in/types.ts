export type SignInProvider = 'apple' | 'google' | 'facebook'

/** Which app asks; `google` is the client id of the web application. Apple and Facebook have theirs in the build. */
export type SignInKeys = { google?: string }
