import { fork } from 'node:child_process'
import { once } from 'node:events'
import { request } from 'node:http'
import { join } from 'node:path'

type Told = { url: string; token: string; faults: string[] }

/** The state of the network: working, offline, or losing the responses after the server has handled the requests. */
export type Network = 'good' | 'none' | 'losing answers'

/** A real back end for one test account. Its clock follows the test's. */
export async function startOwnServer() {
  const child = fork(join(__dirname, 'server.mjs'))
  await once(child, 'message')
  const tell = async (message: object): Promise<Told> => {
    child.send({ now: Date.now(), ...message })
    return (await once(child, 'message'))[0] as Told
  }
  const { url, token } = await tell({ timeZone: Math.floor(-new Date().getTimezoneOffset() / 60) })
  let count = 0

  const address = (path: string) => `${url}/app/api/v1/${path}`

  const server = {
    token,
    network: 'good' as Network,
    /** Sets the server's clock. Throws when a response had a server error (5xx). */
    async syncClock() {
      const { faults } = await tell({})
      if (faults.length) throw new Error(faults.join('\n'))
    },
    /** Sends a request directly, without the app and the simulated network. */
    async read(path: string) {
      const answer = await send(address(path), { headers: { Authorization: `Bearer ${token}` } })
      return JSON.parse(await answer.text())
    },
    stop: () => child.disconnect(),
  }
  global.fetch = (async (asked: string, options: RequestInit) => {
    if (server.network === 'none') throw new Error('No network')
    const answer = await send(address(String(asked).split('/app/api/v1/')[1]), options)
    if (server.network === 'losing answers' && ++count % 3 === 0) throw new Error('The answer was lost')
    return answer
  }) as typeof fetch
  return server
}

const send = (address: string, { method, headers, body }: RequestInit) =>
  new Promise<{ ok: boolean; status: number; text: () => Promise<string> }>((resolve, reject) => {
    const plain = { ...(headers as Record<string, string>), 'Accept-Encoding': 'identity' }
    const sent = request(address, { method, headers: plain }, answer => {
      const status = answer.statusCode ?? 0
      let text = ''
      answer.setEncoding('utf8')
      answer.on('data', part => (text += part))
      answer.on('end', () => resolve({ ok: status >= 200 && status < 300, status, text: async () => text }))
    })
    sent.on('error', reject)
    sent.end(body ?? undefined)
  })
