/** The `fetch` of Node.js, or a test's replacement for it. */
export type Network = (url: string, options?: RequestInit) => Promise<Response>

/** The native side of Expo's `fetch`. */
export function createFetch(network: Network) {
  class NativeResponse {
    private answer!: Response
    private content!: Uint8Array

    async receive(answer: Response) {
      this.answer = answer
      this.content = new Uint8Array(await answer.arrayBuffer())
    }
    get _rawHeaders() {
      return [...this.answer.headers]
    }
    get status() {
      return this.answer.status
    }
    get statusText() {
      return this.answer.statusText
    }
    get url() {
      return this.answer.url
    }
    get redirected() {
      return this.answer.redirected
    }
    async text() {
      return new TextDecoder().decode(this.content)
    }
    async arrayBuffer() {
      return this.content
    }
    async startStreaming() {
      return this.content
    }
    cancelStreaming() {}
  }

  class NativeRequest {
    private response: InstanceType<typeof NativeResponse>

    constructor(response: InstanceType<typeof NativeResponse>) {
      this.response = response
    }
    async start(url: string, { method, headers }: { method: string; headers: [string, string][] }, body?: BodyInit) {
      await this.response.receive(
        await network(url, {
          method,
          headers: Array.from(headers, pair => [...pair] as [string, string]),
          body: body ?? null,
        }),
      )
      return this.response
    }
    cancel() {}
  }

  return { NativeRequest, NativeResponse }
}
