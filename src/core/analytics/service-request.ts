type ServiceRequest<Answer> = {
  url: string
  token: string
  /** With a body it is a POST. */
  body?: object
  /** What a refusal is called. */
  errorMessage: string
  read: (answer: Response) => Promise<Answer> | Answer
  timeout: number
}

/** Asks one of the services beside our back end. Rejects when it refuses, does not answer or takes too long. */
export async function requestService<Answer>(request: ServiceRequest<Answer>): Promise<Answer> {
  const { url, token, body, errorMessage, read, timeout } = request
  const controller = new AbortController()
  const timer = setTimeout(() => controller.abort(), timeout)
  try {
    const answer = await fetch(url, {
      method: body ? 'POST' : 'GET',
      headers: { Authorization: `Bearer ${token}`, Accept: 'application/json', 'Content-Type': 'application/json' },
      body: body && JSON.stringify(body),
      signal: controller.signal,
    })
    if (!answer.ok) throw new Error(errorMessage)
    return await read(answer)
  } finally {
    clearTimeout(timer)
  }
}
