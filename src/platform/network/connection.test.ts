import { checkConnection, startConnectionCheck, watchConnection } from './connection'

it('believes its own check, not a single lost request, and asks until there is an answer', async () => {
  jest.useFakeTimers()
  const answers = [true, false, false, true]
  const sendRequest = jest.fn(async () => {
    const isAnswered = answers.shift()!
    if (!isAnswered) void checkConnection() // as for every lost request
    return isAnswered
  })
  startConnectionCheck(sendRequest)
  const told: boolean[] = []
  watchConnection(isConnected => told.push(isConnected))

  await checkConnection()
  expect(told).toEqual([true])

  void checkConnection()
  void checkConnection()
  await jest.advanceTimersByTimeAsync(60_000)
  expect(told).toEqual([true, false, true])
  expect(sendRequest).toHaveBeenCalledTimes(4)
})
