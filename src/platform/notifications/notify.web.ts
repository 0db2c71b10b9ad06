import { showBanner } from './banner'
import type { LocalNotification } from './types'

/**
 * Shows a notification of the system if the person allows it, else a banner in the page. Only the banner has buttons.
 */
export function notify(notification: LocalNotification, onTap: (button?: string) => void, buttons?: string[]): void {
  const { id, title, text, image } = notification
  if (typeof Notification !== 'undefined' && Notification.permission === 'granted') {
    try {
      const shown = new Notification(title, { body: text, tag: id, icon: image })
      shown.onclick = () => {
        window.focus()
        shown.close()
        onTap()
      }
      return
    } catch {
      // Browsers on Android have the class, but its constructor throws.
    }
  }
  showBanner(notification, onTap, buttons)
}
