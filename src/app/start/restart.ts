import { persistor } from '@/app/store/store'
import { reloadApp } from '@/platform/app-life/reload'

/** Starts the scripts anew. What has just changed is still being written, so it waits for that. */
export const restart = () => persistor.flush().then(reloadApp, reloadApp)
