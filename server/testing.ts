import { mkdtempSync, rmSync } from 'node:fs'
import { tmpdir } from 'node:os'
import { join } from 'node:path'
import { signDevice } from './requests/device.ts'
import { startServer } from './start.ts'

/** Helpers for tests. Each test starts a real server. */

/** With the keys of the local builds, so that these work with the server too. */
export const SETTINGS = {
  port: 0,
  authSecret: 'localdevkey0001',
  eventsToken: 'local-events',
  supportToken: 'local-support',
  demoPassword: 'demo-password',
  acceptsProviderStubs: true,
  hasDevPages: true,
  country: 'US',
}

export function createFolder() {
  const folder = mkdtempSync(join(tmpdir(), 'tarvo-'))
  return { folder, remove: () => rmSync(folder, { recursive: true, force: true }) }
}

/** A server of its own for a test, on which `clock.now` can be set. */
export async function startTestServer(options: Partial<Parameters<typeof startServer>[0]> = {}) {
  const { folder, remove } = createFolder()
  const clock = { now: Date.now() }
  const faults: string[] = []
  const log = (line: string) => void (line.startsWith('FAULT') && faults.push(line))
  const server = await startServer({ ...SETTINGS, dataFolder: folder, now: () => clock.now, log, ...options })
  return {
    url: server.url,
    clock,
    faults,
    newDevice: (idfv: string) => new Device(server.url, idfv, clock),
    async [Symbol.asyncDispose]() {
      await server.close()
      remove()
    },
  }
}

type Fields = Record<string, unknown>
interface Answer {
  status: number
  // Untyped, so that tests can read any field.
  body: any
}

/** A client that sends requests like the app. */
export class Device {
  token = ''
  private url: string
  private idfv: string
  private clock: { now: number }

  constructor(url: string, idfv: string, clock: { now: number }) {
    this.url = url
    this.idfv = idfv
    this.clock = clock
  }

  /** `name` is method and path, as in the app's requests. */
  async send(name: string, { query, body }: { query?: Fields; body?: unknown } = {}): Promise<Answer> {
    const [method, path] = name.split(' ') as [string, string]
    const search = query ? `?${new URLSearchParams(query as Record<string, string>)}` : ''
    const response = await fetch(`${this.url}/app/api/v1/${path}${search}`, {
      method,
      headers: { Authorization: `Bearer ${this.token}`, 'Content-Type': 'application/json; charset=UTF-8' },
      ...(body !== undefined && { body: typeof body === 'string' ? body : JSON.stringify(body) }),
    })
    return { status: response.status, body: await response.json() }
  }

  /** Resolves to the body of the response. Rejects for any status but 200. */
  async get(path: string, query?: Fields) {
    return this.expect(`GET ${path}`, { ...(query && { query }) })
  }

  async post(path: string, body?: unknown) {
    return this.expect(`POST ${path}`, { body })
  }

  async put(path: string, body: unknown) {
    return this.expect(`PUT ${path}`, { body })
  }

  async delete(path: string, query?: Fields) {
    return this.expect(`DELETE ${path}`, { ...(query && { query }) })
  }

  private async expect(name: string, data: { query?: Fields; body?: unknown }) {
    const { status, body } = await this.send(name, data)
    if (status !== 200) throw new Error(`${name} gave ${status}: ${JSON.stringify(body)}`)
    return body
  }

  signed(fields: Fields = {}) {
    const timestamp = this.clock.now
    const auth_string = signDevice(this.idfv, timestamp, SETTINGS.authSecret)
    return { idfv: this.idfv, timestamp, auth_string, ...fields }
  }

  /** Signs in or up and keeps the token, as the app does. */
  async enter(request: string, fields: Fields = {}) {
    const answer = await this.send(`POST auth/${request}`, { body: this.signed(fields) })
    if (answer.status === 200) this.token = answer.body.access_token
    return answer
  }

  async register(name = 'Max', timeZone = 0) {
    const place = { country: 'US', device_language: 'en', time_zone: timeZone }
    const { body } = await this.enter('register-by-device', {
      ...place,
      name,
      has_manual_feed: false,
      first_habits_completions: 21,
    })
    return body
  }

  signIn(email: string, password = SETTINGS.demoPassword) {
    return this.enter('login-by-social', { provider: 'email', email, password })
  }

  addHabit(habitId: number | null, creationDatetime: string, fields: Fields = {}) {
    return this.post('habits/users-habits/add', {
      habit_id: habitId,
      creation_datetime: creationDatetime,
      base_course_id: 0,
      base_course_version: 0,
      required_chapters_count: 1,
      ...fields,
    })
  }

  /** Marks a slot, or one job of a routine's slot, done or open. */
  mark(userHabitId: number, slotId: number, datetime: string, isDone = true, jobId?: number) {
    return this.post('courses/habit-completed', {
      user_habit_id: userHabitId,
      user_habit_time_id: slotId,
      user_habit_job_id: jobId,
      time: null,
      is_completed: isDone,
      event_datetime: datetime,
    })
  }
}
