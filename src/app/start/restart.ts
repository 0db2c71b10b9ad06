import { persistor } from '@/app/store/store'
import { reloadApp } from '@/platform/app-life/reload'

/** Reloads the app's JavaScript once the latest changes of the store have been written to the device. */
export const restart = () => persistor.flush().then(reloadApp, reloadApp)
