import { reportAnswer, startConnectionCheck, watchConnection } from './connection'

it('tells a lost connection once and asks until an answer comes, even one that refuses', async () => {
  jest.useFakeTimers()
  const answers = [false, false, true]
  const sendRequest = jest.fn(async () => {
    reportAnswer(answers.shift()!)
    throw new Error('401')
  })
  startConnectionCheck(sendRequest)
  const told: boolean[] = []
  watchConnection(isConnected => told.push(isConnected))

  reportAnswer(true)
  reportAnswer(false)
  reportAnswer(false)
  await jest.advanceTimersByTimeAsync(60_000)
  expect(told).toEqual([true, false, true])
  expect(sendRequest).toHaveBeenCalledTimes(3)
})
