import { fireEvent, render, screen } from '@testing-library/react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { recordError } from '@/platform/trackers/crash-reports'
import { ScreenBoundary } from './ScreenBoundary'

jest.mock('@/platform/trackers/crash-reports', () => ({ recordError: jest.fn() }))

it('reports a screen that cannot be drawn, and draws it again with fresh data', async () => {
  jest.spyOn(console, 'error').mockImplementation(() => undefined)
  let days: unknown = {}
  const Screen = () => <p>{(days as number[]).join(', ')}</p>
  const loadAgain = async () => {
    days = [3, 7]
  }
  render(
    <Provider store={createTestStore()}>
      <ScreenBoundary prepareRetry={loadAgain}>
        <Screen />
      </ScreenBoundary>
    </Provider>,
  )
  expect(recordError).toHaveBeenCalledTimes(1)
  fireEvent.click(screen.getByText('Try again'))
  await screen.findByText('3, 7')
})
