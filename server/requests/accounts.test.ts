/*
 * Signs devices in and out over HTTP and checks which account answers, with which status and error
 * code. Each test starts its own server, whose demo accounts, such as Ann's, exist from the
 * beginning. Within a test the steps build on each other: a device keeps its latest token and
 * account, and time passes for the limits when a test moves `server.clock.now`. Some tests leave
 * requests unawaited or send them together to check what happens when they overlap.
 */
import assert from 'node:assert/strict'
import { test } from 'node:test'
import { toLocalDatetime } from '../rules/days.ts'
import { SETTINGS, startTestServer, type Device } from '../testing.ts'

const PLACE = { country: 'US', device_language: 'en', time_zone: 0, first_launch: false }
const MINUTE = 60 * 1000

/**
 * The code is undefined on success and for errors that carry none, so `[400, undefined]` means a
 * refusal without a specific reason.
 */
const codeOf = ({ status, body }: Awaited<ReturnType<Device['send']>>) => [status, body.data?.code]
const login = (device: Device) => device.enter('login-by-device', PLACE)

test('which account a device opens', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  assert.deepEqual(codeOf(await login(phone)), [401, undefined])
  const guest = await phone.register('Max')
  assert.deepEqual([guest.name, guest.is_guest_user, guest.data], ['Max', true, ''])
  // Registering again on a device that has an account returns that account instead of making a
  // second one.
  assert.equal((await phone.register('Somebody')).id, guest.id)

  const credentials = { provider: 'email', email: ' Max@Example.com', password: 'correct horse' }
  const taken = await phone.enter('register-by-social', { ...credentials, email: 'ann@example.com', token: '' })
  assert.deepEqual(codeOf(taken), [400, 11])
  const foreign = await phone.enter('register-by-social', { ...credentials, token: 'made up' })
  assert.deepEqual(codeOf(foreign), [400, undefined])
  // With the guest's own token the credentials are added to the guest account, which keeps its id
  // and so its data.
  const signedUp = await phone.enter('register-by-social', { ...credentials, token: phone.token })
  assert.deepEqual([signedUp.body.id, signedUp.body.is_guest_user], [guest.id, false])
  // The account has credentials now, so the next ones make another account.
  const google = { provider: 'google', token: 'stub:google:max' }
  const second = (await phone.enter('register-by-social', google)).body
  assert.notEqual(second.id, guest.id)
  // The device now belongs to the account it entered last, because `openSession` overwrites the
  // owner in `devices`.
  assert.equal((await login(phone)).body.id, second.id)

  const tablet = server.newDevice('tablet-of-max')
  await tablet.register()
  assert.deepEqual(codeOf(await tablet.signIn('max@example.com', 'wrong')), [400, 12])
  assert.deepEqual(codeOf(await tablet.signIn('nobody@example.com')), [400, 13])
  // The provider has to match the token: one issued for Google finds no account when it is
  // presented as Apple's.
  assert.deepEqual(
    codeOf(await tablet.enter('login-by-social', { provider: 'apple', token: 'stub:google:max' })),
    [400, 14],
  )
  assert.equal((await tablet.signIn('MAX@example.com ', 'correct horse')).body.id, guest.id)
  assert.equal((await login(tablet)).body.id, guest.id)

  const { token } = tablet
  await tablet.post('auth/logout')
  assert.equal((await tablet.send('GET profile')).status, 401)
  // Logging out also unlinks the device. Otherwise its id alone would lead back into the account.
  assert.deepEqual(codeOf(await login(tablet)), [401, undefined])
  assert.notEqual((await tablet.register()).id, guest.id)
  assert.notEqual(tablet.token, token)

  // The phone is in the Google account here, so that one goes, together with its tokens and
  // credentials. Max's first account is not touched.
  await phone.delete('profile')
  assert.equal((await phone.send('GET profile')).status, 401)
  assert.deepEqual(codeOf(await phone.enter('login-by-social', google)), [400, 14])

  const web = { ...PLACE, web_uuid: '5f0c2a44-8a51-4d5e-9b0e-3a1d7c2e9f10', remote_config: {} }
  assert.equal((await phone.enter('login-by-web', web)).body.name, 'Webster')
  assert.deepEqual(codeOf(await phone.enter('login-by-web', { ...web, web_uuid: 'unknown' })), [400, 14])
})

test('only the app can speak for a device', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('device-1')
  const fields = {
    idfv: 'device-1',
    timestamp: 1767225600000,
    auth_string: '76a26e0e155369c6d773e03f383ff7dc',
    ...PLACE,
  }
  // Sends the fixed `auth_string` along with whatever is changed, so a different `idfv` no longer
  // fits its signature.
  const enter = (change: object) => phone.send('POST auth/login-by-device', { body: { ...fields, ...change } })
  server.clock.now = fields.timestamp + 23 * 60 * MINUTE
  assert.equal((await enter({})).status, 401, 'the signature is right, the device has no account')
  assert.equal((await enter({ idfv: 'device-2' })).status, 400)
  assert.equal((await enter({ auth_string: '' })).status, 400)
  // 23 hours after the timestamp the signature was still accepted; now it is 25 hours old and
  // refused. The 400 tells this apart from the 401 of a valid request without an account.
  server.clock.now += 2 * 60 * MINUTE
  assert.equal((await enter({})).status, 400)
  assert.equal((await server.newDevice('unknown').enter('login-by-device', PLACE)).status, 400, 'a short id')
})

test('guessing passwords comes to an end', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-eve')
  // The tries are sent together, so they have to be counted before their passwords are checked. If
  // they were counted afterwards, all 12 could pass the limit of 10.
  const tries = await Promise.all(Array.from({ length: 12 }, () => phone.signIn('ann@example.com', 'guess')))
  assert.equal(tries.filter(({ body }) => body.data.code === 12).length, 10)
  // Even the right password is refused while the limit holds, so the answer tells a guesser
  // nothing.
  assert.deepEqual(codeOf(await phone.signIn('ann@example.com')), [429, 18])
  server.clock.now += 15 * MINUTE
  assert.equal((await phone.signIn('ann@example.com')).status, 200)
})

test('a forgotten password', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-ann')
  // This session exists so that the test can see it end when the password changes.
  await phone.signIn('ann@example.com')
  const send = (step: string, fields = {}) =>
    phone.send(`POST reset-password/${step}`, { body: phone.signed({ email: 'Ann@example.com', ...fields }) })
  const newestCode = async () =>
    ((await (await fetch(`${server.url}/dev/outbox`)).json()) as { code: string }[])[0]!.code
  // Differs from the real code for each value and keeps six digits: 000041 becomes 000042, and
  // 999999 wraps around to 000000.
  const wrongCode = async () => String((Number(await newestCode()) + 1) % 1_000_000).padStart(6, '0')

  assert.deepEqual(codeOf(await send('send-code', { email: 'nobody@example.com' })), [400, 13])
  assert.deepEqual(codeOf(await send('verify-code', { code: '123456' })), [400, 16])

  assert.equal((await send('send-code')).body, true)
  for (let index = 0; index < 5; index++) {
    assert.deepEqual(codeOf(await send('verify-code', { code: await wrongCode() })), [400, 15])
  }
  // After five wrong tries the right code is refused too, with 17. A new code starts the count
  // afresh.
  assert.deepEqual(codeOf(await send('verify-code', { code: await newestCode() })), [400, 17])

  await send('send-code')
  // A code is already invalid at exactly 10 minutes, and is then answered like one that was never
  // sent.
  server.clock.now += 10 * MINUTE
  assert.deepEqual(codeOf(await send('verify-code', { code: await newestCode() })), [400, 16])

  await send('send-code')
  const change = { code: await newestCode(), password: 'a new password' }
  assert.equal((await send('verify-code', change)).body, true)
  // Neither verifying the code nor a password that is too short uses it up; the next line still
  // succeeds with it. The successful change does, so repeating it gives 16.
  assert.equal((await send('change-password', { ...change, password: 'short' })).status, 400)
  assert.equal((await send('change-password', change)).body, true)
  assert.deepEqual(codeOf(await send('change-password', change)), [400, 16])
  assert.equal((await phone.send('GET profile')).status, 401)
  assert.deepEqual(codeOf(await phone.signIn('ann@example.com')), [400, 12])
  assert.equal((await phone.signIn('ann@example.com', 'a new password')).status, 200)

  await send('send-code')
  await send('send-code')
  assert.deepEqual(codeOf(await send('send-code')), [429, 18])
})

test('a sign-in under way opens nothing when the password or the account goes meanwhile', async () => {
  await using server = await startTestServer()
  const [phone, tablet] = [server.newDevice('phone-of-ann'), server.newDevice('tablet-of-ann')]
  const email = 'ann@example.com'
  await phone.send('POST reset-password/send-code', { body: phone.signed({ email }) })
  const [{ code }] = (await (await fetch(`${server.url}/dev/outbox`)).json()) as [{ code: string }]
  // Nine wrong tries stay one below the limit of ten, so the next sign-in is still checked.
  for (let index = 0; index < 9; index++) await tablet.signIn(email, 'wrong')

  const password = 'a new password'
  // Not awaited, so that the tablet signs in with the old password while the change is under way.
  // How that sign-in is answered is left open; what counts is that the tablet has no valid session
  // afterwards.
  const changing = phone.send('POST reset-password/change-password', { body: phone.signed({ email, code, password }) })
  await tablet.signIn(email)
  assert.equal((await changing).body, true)
  assert.equal((await tablet.send('GET profile')).status, 401)
  assert.equal((await tablet.signIn(email, password)).status, 200, 'the wrong tries of before no longer count')

  const entering = phone.signIn(email, password)
  await tablet.delete('profile')
  // The account disappears while the password is being checked, and the answer is the same as for
  // an unknown address.
  assert.deepEqual(codeOf(await entering), [400, 13])
  assert.deepEqual(server.faults, [])
})

test('each way in tells the time zone, and so does the profile after a journey', async () => {
  await using server = await startTestServer()
  const loaded = server.clock.now
  const phone = server.newDevice('phone-of-ann')
  const password = SETTINGS.demoPassword
  const email = { provider: 'email', email: 'ann@example.com', password }
  // The order matters: `login-by-device` comes last and opens the account that the registration
  // before it has just made for this phone.
  const ways: [string, object][] = [
    ['login-by-social', email],
    ['login-by-social', { provider: 'google', token: 'stub:google:ann' }],
    ['register-by-social', { ...email, email: 'new@example.com', token: '' }],
    ['login-by-device', { ...PLACE, first_launch: false }],
  ]
  const seen = async () => (await phone.get('feed/last-update')).last_update
  for (const [index, [request, fields]] of ways.entries()) {
    // Gives -8, -7, -6 and -5. As each differs from the one before, a way in that ignored the
    // field would show the previous time.
    const time_zone = -8 + index
    await phone.enter(request, { ...fields, time_zone })
    assert.equal(await seen(), toLocalDatetime(loaded, time_zone), `${request} ${JSON.stringify(fields)}`)
  }
  await phone.put('profile', { time_zone: 13 })
  assert.equal(await seen(), toLocalDatetime(loaded, 13))
  // Earlier versions of the app sign in without it.
  await phone.enter('register-by-social', { ...email, email: 'other@example.com', token: phone.token })
  // The account before had credentials, so this is another one. Its zone has to be taken over, as
  // the column's default is 0.
  assert.equal(await seen(), toLocalDatetime(loaded, 13))
})

test('two quick changes of the profile both stay', async () => {
  await using server = await startTestServer()
  const phone = server.newDevice('phone-of-max')
  const account = await phone.register()
  // Each request sends a different part of `userProperty`. They have to be merged at depth and one
  // after the other, or the later would wipe out the gender or the birth year.
  await Promise.all([
    phone.put('profile', { data: JSON.stringify({ userProperty: { user_gender: 'male' } }), name: 'Moritz' }),
    phone.put('profile', { data: JSON.stringify({ userProperty: { user_birth_year: 1990 }, more: 1 }) }),
  ])
  // Sends the whole account back with altered fields. The name and the finished onboarding are
  // accepted, while `id` and `is_guest_user` stay as they were.
  await phone.put('profile', {
    ...account,
    id: 1,
    is_guest_user: false,
    is_onboarding_finished: true,
    data: '',
    name: 'Mo',
  })
  const { body } = await login(phone)
  assert.deepEqual(JSON.parse(body.data), { userProperty: { user_gender: 'male', user_birth_year: 1990 }, more: 1 })
  assert.deepEqual(
    [body.id, body.is_guest_user, body.is_onboarding_finished, body.name],
    [account.id, true, true, 'Mo'],
  )
  // `data` has to hold a JSON object; an array is valid JSON but could not be merged by key.
  assert.equal((await phone.send('PUT profile', { body: { data: '[1]' } })).status, 400)
})
