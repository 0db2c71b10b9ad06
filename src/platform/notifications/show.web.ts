import { showBanner } from './banner'
import type { LocalNotification } from './types'

/** As the system's own notification where the person allows it, else as a banner in the page, which also has buttons. */
export function showNotification(
  notification: LocalNotification,
  onTap: (button?: string) => void,
  buttons?: string[],
): void {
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
      // Browsers on Android have the class but let no page use it.
    }
  }
  showBanner(notification, onTap, buttons)
}
