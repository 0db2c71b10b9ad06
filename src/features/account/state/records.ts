export type UserProperty = string | number | null | undefined
export type UserProperties = Record<string, UserProperty>
export type UserData = { userProperty?: UserProperties } & Record<string, unknown>

/** The server's response to every login and registration, with `data` already parsed. */
export type AuthData = {
  access_token: string
  id: number
  name: string
  psychotype: string
  is_guest_user: boolean
  registration_datetime: string
  is_onboarding_finished: boolean
  data: UserData
  /** As the login has told it to the server. */
  time_zone?: number
}

export type Profile = Omit<AuthData, 'access_token'>

/** The fields that the app may change. */
export type ProfilePatch = {
  name?: string
  gender?: string
  birth_year?: number
  time_zone?: number
  is_onboarding_finished?: boolean
  data?: UserData
}

export const AUTH_SOCIAL = { FB: 'facebook', GOOGLE: 'google', APPLE: 'apple', EMAIL: 'email' } as const
export type AuthSocial = (typeof AUTH_SOCIAL)[keyof typeof AUTH_SOCIAL]
