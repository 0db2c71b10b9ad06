import type { FailureValue } from './remote-error'

/** A server that accepts a request and never answers would else hold the app for ever. */
const TIME_LIMIT = 30_000

/**
 * Shorter ones outlive a page that is left or reloaded, so that nobody's last tick is lost with it. Browsers refuse them
 * as soon as those on their way hold 64 kB together, so long texts are no part of it.
 */
const OUTLIVES_PAGE = 1000

type Message = { method: string; body?: string; headers: Record<string, string>; signal: AbortSignal }

/**
 * Sends one request. Answers status, value and the length of its text, or rejects with a failure value that holds the
 * status if there was one.
 */
export async function send(address: string, { signal, ...message }: Message) {
  const limit = new AbortController()
  const stop = () => limit.abort()
  const timer = setTimeout(stop, TIME_LIMIT)
  signal.addEventListener('abort', stop)
  try {
    const keepalive = message.method !== 'GET' && (message.body ?? '').length < OUTLIVES_PAGE
    const response = await fetch(address, { ...message, keepalive, signal: limit.signal })
    return readAnswer(response, await response.text(), message.method)
  } catch (error) {
    throw isFailure(error) ? error : toFailure(error)
  } finally {
    clearTimeout(timer)
    signal.removeEventListener('abort', stop)
  }
}

function readAnswer(response: Response, text: string, method: string) {
  const { status, ok } = response
  const value = parse(text)
  // A page where JSON should be is no answer of ours: public networks send their log-in page with status 200.
  const isOurs = text === '' || value !== undefined
  // Whoever asks for something gets a list or a record, if need be an empty one. Nothing would be stored in its place.
  const isMissing = method === 'GET' && status !== 204 && (value ?? null) === null
  if (ok && isOurs && !isMissing) return { status, value: text === '' ? response : value, length: text.length }
  const failure: FailureValue = isRecord(value)
    ? { ...value }
    : { error: ok ? 'The answer is none of ours' : text.slice(0, 200) }
  if (typeof failure.message === 'string') failure.message = parse(failure.message) ?? failure.message
  throw Object.assign(failure, { status, [ANSWERED]: true })
}

const ANSWERED = Symbol('answered')
const isFailure = (error: unknown) => isRecord(error) && ANSWERED in error

const toFailure = (error: unknown): FailureValue =>
  error instanceof Error ? { name: error.name, message: error.message } : { message: String(error) }

const isRecord = (value: unknown): value is Record<string, unknown> =>
  typeof value === 'object' && value !== null && !Array.isArray(value)

function parse(text: string): unknown {
  try {
    return JSON.parse(text)
  } catch {
    return undefined
  }
}
