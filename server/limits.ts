export const MB = 1024 * 1024

/** What keeps one guest from stopping the server for everybody. The testers' page shows them. */
export const LIMITS = {
  /** Includes deleted habits, which statistics and journal still need. */
  habits: 1000,
  /** For slots, places and spheres. Many responses contain them. */
  listItems: 50,
  /** For places, names of people, and what a device tells of itself. The app lets people type 48 characters. */
  shortTextLength: 100,
  /** Only the latest are kept. */
  tokensOfDevice: 100,
  /** All habits, forms and journal entries of an account: twenty years of a full page a day. */
  accountBytes: 10 * MB,
  bodyBytes: MB,
  /** What has arrived of all unfinished bodies together. */
  unfinishedBytes: 64 * MB,
  /** Sign-ins, sign-ups and new passwords from one network address that wait for their password to be hashed. */
  waitingPasswords: 30,
  /** Requests of one account that wait for their turn. */
  waitingRequests: 100,
  /** After a longer one, the next request of the account waits for twice its length. */
  longRequestMs: 5,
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
  `A habit has ${LIMITS.listItems} times and as many places.`,
  `Places, names of people and ids of devices have ${LIMITS.shortTextLength} characters.`,
  `The latest ${LIMITS.tokensOfDevice} sign-ins of a device stay valid.`,
  `A request holds ${LIMITS.bodyBytes / MB} MB. All unfinished ones hold ${LIMITS.unfinishedBytes / MB} MB; beyond that the longest is refused.`,
  `One request of an account runs at a time. After more than ${LIMITS.longRequestMs} ms the next one waits twice as long; ${LIMITS.waitingRequests} may wait.`,
  `${LIMITS.waitingPasswords} passwords of one network address wait to be checked. More are refused with code 18.`,
  `A response that nobody reads is dropped after ${LIMITS.unreadResponseMs / 60_000} minutes.`,
  `On a full disk only deleting works, in ${LIMITS.reservedBytes / MB} MB that are kept for it.`,
]
