export type UserProperties = Record<string, string | number | null | undefined>
export type UserData = { userProperty?: UserProperties } & Record<string, unknown>

/** What the server answers to every login, registration and sign-in, with `data` already read from its text. */
export type AuthData = {
  access_token: string
  id: number
  name: string
  psychotype: string
  is_guest_user: boolean
  registration_datetime: string
  is_onboarding_finished: boolean
  data: UserData
}
