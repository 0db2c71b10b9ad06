import { expo } from '../../../app.json'
import type { AppInfo } from './types'

export const APP_INFO: AppInfo = {
  name: expo.name,
  version: expo.version,
  // The names of a page's scripts hold a hash of their content.
  build: [...document.querySelectorAll<HTMLScriptElement>('script[defer]')].map(({ src }) => src).join(' '),
}
