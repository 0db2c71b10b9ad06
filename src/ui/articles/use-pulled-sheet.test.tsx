/*
 * Mounts `usePulledSheet` under a store and a navigation stub, then checks the tab bar flag and
 * the handling of a browser's back event.
 */
import { NavigationContext } from '@react-navigation/native'
import { renderHook } from '@testing-library/react'
import type { ComponentProps } from 'react'
import { Provider } from 'react-redux'
import { createTestStore } from '../../../testing/store'
import { startBack } from '@/platform/app-life/back'
import { usePulledSheet } from './use-pulled-sheet'

it('hides the tab bar and takes the back button also if its code arrives after the transition', () => {
  const leave = jest.fn()
  const store = createTestStore()
  // Focused from the start and silent afterwards: `addListener` never calls its listener, so the
  // hook has to rely on `isFocused` alone.
  const navigation = { isFocused: () => true, addListener: () => () => undefined }
  const { unmount } = renderHook(() => usePulledSheet(leave), {
    wrapper: ({ children }) => (
      <Provider store={store}>
        <NavigationContext value={navigation as unknown as ComponentProps<typeof NavigationContext>['value']}>
          {children}
        </NavigationContext>
      </Provider>
    ),
  })
  expect(store.getState().navigation.visibleTabBar).toBe(false)
  startBack(() => true)
  dispatchEvent(new PopStateEvent('popstate'))
  expect(leave).toHaveBeenCalledTimes(1)
  // Unmounting has to undo the hiding, or the next screen would be left without its tab bar.
  unmount()
  expect(store.getState().navigation.visibleTabBar).toBe(true)
})
