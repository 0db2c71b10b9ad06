import type { RequestLogEntry } from '@/core/app-status/slice'

const VISIBLE_MS = 10_000
const PAUSE_MS = 300

/** Shows new failed requests one by one. Calls `show` with null to hide the toast. */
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
    timer = setTimeout(hide, VISIBLE_MS)
  }
  const hide = () => {
    clearTimeout(timer)
    show(null)
    timer = setTimeout(showNext, PAUSE_MS)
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

/** The error of a failed request. The app's own errors contain it in `data`. */
export function describeFailure({ id, path, status, result }: RequestLogEntry) {
  const [name, message] = ['name', 'message'].map(field => {
    const text = read(result, field) ?? read(read(result, 'data'), field)
    return typeof text === 'string' && text ? `; ${text}` : ''
  })
  return { title: path + name, text: `id: ${id}; status: ${status ?? 'no answer'}${message}` }
}

const read = (value: unknown, field: string) => (value as Record<string, unknown> | null | undefined)?.[field]
