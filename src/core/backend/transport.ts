import { isRecord, parseJson } from '@/core/store/shapes'
import type { FailureValue } from './remote-error'

/** Without a limit, a server that accepts a request and never responds would keep the app waiting for ever. */
const TIME_LIMIT = 30_000

/**
 * Shorter requests use `keepalive`, so that a browser completes them after the page is closed or reloaded. Browsers
 * allow 64 kB for all such requests together, which long texts would use up.
 */
const KEEPALIVE_LENGTH = 1000

type Message = { method: string; body?: string; headers: Record<string, string>; signal: AbortSignal }

/**
 * Sends one request. Resolves to the response's status, parsed value and text length, or rejects with a `FailureValue`
 * that holds the status if there was a response.
 */
export async function send(address: string, { signal, ...message }: Message) {
  const limit = new AbortController()
  const stop = () => limit.abort()
  const timer = setTimeout(stop, TIME_LIMIT)
  signal.addEventListener('abort', stop)
  try {
    const keepalive = message.method !== 'GET' && (message.body ?? '').length < KEEPALIVE_LENGTH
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
  const value = parseJson(text)
  // HTML in place of JSON does not come from our server: public networks send their log-in page with status 200.
  const isOurs = text === '' || value !== undefined
  // Our server responds to a GET with a list or a record, even if it is empty. Anything less must not reach the store.
  const isMissing = method === 'GET' && status !== 204 && (value ?? null) === null
  if (ok && isOurs && !isMissing) return { status, value: text === '' ? response : value, length: text.length }
  const failure: FailureValue = isRecord(value)
    ? { ...value }
    : { error: ok ? 'The answer is none of ours' : text.slice(0, 200) }
  if (typeof failure.message === 'string') failure.message = parseJson(failure.message) ?? failure.message
  throw Object.assign(failure, { status, [ANSWERED]: true })
}

const ANSWERED = Symbol('answered')
const isFailure = (error: unknown) => isRecord(error) && ANSWERED in error

const toFailure = (error: unknown): FailureValue =>
  error instanceof Error ? { name: error.name, message: error.message } : { message: String(error) }
