/*
 * Prepares the app while the module is being imported, before anything is drawn, and then supplies
 * the providers. The stored state and the fonts are loaded by one task that `Root` waits for; its
 * children, by default `App`, are drawn only afterwards.
 */
import type { ReactNode } from 'react'
import { Provider } from 'react-redux'
import { persistor, store } from '@/app/store/store'
import { Localization, t } from '@/core/texts'
import { CHANNEL_ID } from '@/features/reminders/state/constants'
import { prepareImports } from '@/platform/app-life/import-code'
import { keepSplash } from '@/platform/app-life/splash'
import { loadFonts } from '@/platform/device/fonts'
import { GestureRoot } from '@/platform/frame/GestureRoot'
import { startNotifications } from '@/platform/notifications/notifications'
import { KeyboardHost } from '@/ui/inputs/keyboard'
import { StatusBar } from '@/ui/StatusBar'
import { FONT_FACES } from '@/ui/theme/font-faces'
import { App } from './App'
import { connectRooms } from './connect'
import { createStartTask } from './start-task'
import { handleNotificationTap } from './notification-taps'

// These calls stand outside the component so that they run once, however often `Root` is drawn.
keepSplash()
prepareImports()
connectRooms()
Localization.init()
// Comes after `Localization.init`, because the button's text is looked up at once.
startNotifications({
  channel: CHANNEL_ID,
  categories: { userAction: [t('NOTIFICATIONS.ACTION_BUTTONS.MARK_COMPLETE')] },
  onTap: (payload, button) => void store.dispatch(handleNotificationTap(payload, button)),
})
/**
 * `allSettled` waits for both and never rejects: a font that fails to load does not keep the app
 * closed.
 */
const loading = createStartTask(() => Promise.allSettled([persistor.restored, loadFonts(FONT_FACES)]))
void loading.run()

/** The providers around the whole app. They render their children once the stored state and the fonts are loaded. */
export function Root({ children = <App /> }: { children?: ReactNode }) {
  const isLoaded = loading.useIsDone()
  return (
    <Provider store={store as never}>
      <GestureRoot>
        <KeyboardHost>
          {isLoaded && (
            <>
              <StatusBar />
              {children}
            </>
          )}
        </KeyboardHost>
      </GestureRoot>
    </Provider>
  )
}
