/*
 * Checks how files leave the server: the built app, the media folder and the headers that browsers
 * need. Most requests use fetch, but it tidies paths and unpacks bodies, so the tests that depend
 * on the raw path or the raw bytes use `get` of node:http. The app test writes its own folder,
 * while the media tests rely on files that belong to the server.
 */
import assert from 'node:assert/strict'
import { createHash } from 'node:crypto'
import { mkdirSync, readFileSync, writeFileSync } from 'node:fs'
import { get } from 'node:http'
import { join } from 'node:path'
import { test } from 'node:test'
import { brotliCompressSync } from 'node:zlib'
import { createFolder, startTestServer } from '../testing.ts'

test('the built app and its caching', async () => {
  const { folder, remove } = createFolder()
  mkdirSync(join(folder, 'js'))
  // 13,000 repeated characters, which Brotli shrinks to a fraction.
  const script = 'let tide = 1;'.repeat(1000)
  writeFileSync(join(folder, 'index.html'), '<h1>Tarvo</h1>')
  writeFileSync(join(folder, 'js/index-0123456789abcdef0123456789abcdef.js'), script)
  writeFileSync(join(folder, 'js/index-0123456789abcdef0123456789abcdef.js.br'), brotliCompressSync(script))
  // The file really exists, so its 404 below shows that it is withheld and not just absent.
  writeFileSync(join(folder, '.env'), 'SECRET=1')
  {
    // The block ends the life of the server before `remove` deletes the folder it serves.
    await using server = await startTestServer({ appFolder: folder })
    const page = await fetch(`${server.url}/?uuid=1`)
    assert.deepEqual([await page.text(), page.headers.get('cache-control')], ['<h1>Tarvo</h1>', 'no-cache'])
    const headers = { 'If-None-Match': page.headers.get('etag')! }
    // The page may be stored but has to be checked each time. With the same ETag the answer is
    // 304, without a body.
    assert.equal((await fetch(server.url, { headers })).status, 304)
    const file = await fetch(`${server.url}/js/index-0123456789abcdef0123456789abcdef.js`, {
      headers: { 'Accept-Encoding': 'gzip, br' },
    })
    assert.equal(file.headers.get('content-encoding'), 'br')
    // Not `assert.equal`, which would print the long texts if they differ.
    assert.ok((await file.text()) === script)
    assert.match(file.headers.get('cache-control')!, /immutable/)
    for (const path of ['.env', '..env', 'js/..env']) assert.equal((await fetch(`${server.url}/${path}`)).status, 404)
  }
  remove()
})

test('only media leave the media folder, and players can ask for parts', async () => {
  await using server = await startTestServer()
  const film = `${server.url}/media/film-1201.mp4`
  const part = await fetch(film, { headers: { Range: 'bytes=4-7' } })
  // Both ends of a range are included, so 4-7 is four bytes. An MP4 file begins with a length of
  // four bytes, followed by 'ftyp'.
  assert.deepEqual([part.status, await part.text(), part.headers.get('content-type')], [206, 'ftyp', 'video/mp4'])
  assert.equal(part.headers.get('access-control-allow-origin'), '*')

  // fetch would tidy these paths up before it sends them.
  for (const path of [
    '/media/../start.ts',
    '/media/%2e%2e/start.ts',
    '/media/..%2fstart.ts',
    '/media//etc/passwd',
    '/media/',
  ]) {
    // `path` is sent as it is written. `resume` discards the body, so that the connection does not
    // stay busy with it.
    const status = await new Promise(resolve =>
      get(server.url, { path }, answer => resolve(answer.resume().statusCode)),
    )
    assert.ok(status === 404 || status === 400, `${path} gave ${status}`)
  }
})

test('a picture has a new address when it is drawn anew, and the old ones still lead to it', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  await phone.register()
  const [{ icon_active: address }] = await phone.get('habits/custom-icons')
  // The address contains the first 16 hex digits of the SHA-256 of the file, so it changes with
  // the content.
  const [, hash] = address.match(/\/media\/own-1\.([0-9a-f]{16})\.png$/)
  const content = readFileSync(join(import.meta.dirname, '../media/own-1.png'))
  assert.equal(hash, createHash('sha256').update(content).digest('hex').slice(0, 16))
  // The current address, one with another hash and one without a hash all give the same picture.
  // The one without may be cached for just a day, as it stays the same when the picture changes.
  for (const [old, caching] of [
    [address, /immutable/],
    [address.replace(hash, '0123456789abcdef'), /immutable/],
    [address.replace(`.${hash}`, ''), /max-age=86400$/],
  ] as const) {
    const picture = await fetch(old)
    assert.deepEqual(Buffer.from(await picture.arrayBuffer()), content, old)
    assert.match(picture.headers.get('cache-control')!, caching, old)
  }
  const painting = await fetch(`${server.url}/media/slide-1.png`)
  // The type sent is image/jpeg although the name ends in .png, so it cannot come from the name
  // alone.
  assert.deepEqual([painting.status, painting.headers.get('content-type')], [200, 'image/jpeg'])
})

test('a packed file tells its packed length, or callers would wait for the rest', async () => {
  await using server = await startTestServer()
  const headers = { 'Accept-Encoding': 'br' }
  const [length, received] = await new Promise<unknown[]>(resolve =>
    get(`${server.url}/media/lighthouse.json`, { headers }, answer => {
      // Counts the bytes as they arrive, still packed. Headers are texts, hence the conversion in
      // the comparison.
      let size = 0
      answer
        .on('data', part => (size += part.length))
        .on('end', () => resolve([answer.headers['content-length'], size]))
    }),
  )
  assert.equal(length, String(received))
})

test('browsers may ask from any page, but not the testers’ one', async () => {
  await using server = await startTestServer()
  const ask = (path: string) => fetch(server.url + path, { method: 'OPTIONS' })
  const answer = await ask('/app/api/v1/profile')
  assert.deepEqual([answer.status, answer.headers.get('access-control-max-age')], [204, '86400'])
  assert.match(answer.headers.get('access-control-allow-headers')!, /Authorization/)
  // Errors need the header too, or a page on another origin could not read them.
  assert.equal((await fetch(`${server.url}/app/api/v1/unknown`)).headers.get('access-control-allow-origin'), '*')
  for (const path of ['/dev/', '/dev/outbox', '/dev/unknown']) {
    const { headers } = await fetch(server.url + path)
    // Null means that the header is missing, so other origins cannot read these answers. DENY also
    // keeps them out of frames, even for an unknown path.
    assert.deepEqual([headers.get('access-control-allow-origin'), headers.get('x-frame-options')], [null, 'DENY'])
  }
})
