import type { Service } from '@/core/settings/find-service'

type ServiceRequest<Answer> = {
  /** Null if this build has no address or token for it. */
  service: Service | null
  path: string
  /** With a body it is a POST. */
  body?: object
  /** Message of the error after a failed response. */
  errorMessage: string
  read: (answer: Response) => Promise<Answer> | Answer
  timeout: number
}

const JSON_HEADERS = { Accept: 'application/json', 'Content-Type': 'application/json' }

/**
 * Sends a request to a service other than our back end. Rejects after an error response, without a response or by
 * timeout.
 */
export async function requestService<Answer>(request: ServiceRequest<Answer>): Promise<Answer> {
  const { service, path, body, errorMessage, read, timeout } = request
  if (!service) throw new Error(errorMessage)
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeout)
  try {
    const answer = await fetch(service.address + path, {
      method: body ? 'POST' : 'GET',
      headers: { ...(service.token && { Authorization: `Bearer ${service.token}` }), ...JSON_HEADERS },
      body: body && JSON.stringify(body),
      signal: controller.signal,
    })
    if (!answer.ok) throw new Error(errorMessage)
    return await read(answer)
  } finally {
    clearTimeout(timer)
  }
}
