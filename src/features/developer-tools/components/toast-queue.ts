import type { RequestLogEntry } from '@/core/app-status/slice'

const STAY = 10_000
const PAUSE = 300

/** Shows what fails from now on, one request after another. `show` hears null when nothing is left to see. */
export function createToastQueue(known: RequestLogEntry[], show: (failed: RequestLogEntry | null) => void) {
  let seen = known
  const waiting: RequestLogEntry[] = []
  let isBusy = false
  let timer: ReturnType<typeof setTimeout> | undefined

  const showNext = () => {
    const next = waiting.shift()
    isBusy = Boolean(next)
    if (!next) return
    show(next)
    timer = setTimeout(hide, STAY)
  }
  const hide = () => {
    clearTimeout(timer)
    show(null)
    timer = setTimeout(showNext, PAUSE)
  }
  return {
    update(failed: RequestLogEntry[]) {
      const ids = new Set([...seen, ...waiting].map(({ id }) => id))
      waiting.push(...failed.filter(({ id }) => !ids.has(id)))
      seen = failed
      if (!isBusy) showNext()
    },
    hide,
    stop: () => clearTimeout(timer),
  }
}

/** What a failed request says of itself; the app's own errors hold it one level deeper. */
export function describeFailure({ id, path, status, result }: RequestLogEntry) {
  const [name, message] = ['name', 'message'].map(field => {
    const text = read(result, field) ?? read(read(result, 'data'), field)
    return typeof text === 'string' && text ? `; ${text}` : ''
  })
  return { title: path + name, text: `id: ${id}; status: ${status ?? 'no answer'}${message}` }
}

const read = (value: unknown, field: string) => (value as Record<string, unknown> | null | undefined)?.[field]
