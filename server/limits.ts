export const MB = 1024 * 1024

/** What keeps one guest from stopping the server for everybody. The testers' page shows them. */
export const LIMITS = {
  /** Includes deleted habits, which statistics and journal still need. */
  habits: 1000,
  /** For slots, places and spheres. Many responses contain them. */
  listItems: 50,
  /** The app lets people type 40 characters. */
  placeLength: 100,
  /** All habits, forms and journal entries of an account: twenty years of a full page a day. */
  accountBytes: 10 * MB,
  bodyBytes: MB,
  /** Sign-ins, sign-ups and new passwords from one network address that wait for their password to be hashed. */
  waitingPasswords: 30,
  /** Of the experiment's participants the latest are remembered. */
  installations: 10_000,
  /** After this time without progress, a response that the client does not read is dropped. */
  unreadResponseMs: 2 * 60 * 1000,
  /** Space on the disk that only deletions may use. */
  reservedBytes: 48 * MB,
}

/** For the testers' page. */
export const LIMITS_IN_WORDS = [
  `An account keeps ${LIMITS.habits} habits, deleted ones too, and ${LIMITS.accountBytes / MB} MB of texts.`,
  `A habit has ${LIMITS.listItems} times and as many places of ${LIMITS.placeLength} characters.`,
  `A request holds ${LIMITS.bodyBytes / MB} MB.`,
  `${LIMITS.waitingPasswords} passwords of one network address wait to be checked. More are refused with code 18.`,
  `A response that nobody reads is dropped after ${LIMITS.unreadResponseMs / 60_000} minutes.`,
  `On a full disk only deleting works, in ${LIMITS.reservedBytes / MB} MB that are kept for it.`,
]
