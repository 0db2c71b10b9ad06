import { isAvailableAsync, requestReview } from 'expo-store-review'

/**
 * Requests the system's rating dialog. Resolves to false if it is not available; whether it was shown is not reported.
 */
export async function askForReview(): Promise<boolean> {
  // Without the dialog `requestReview` would open the app store instead.
  if (!(await isAvailableAsync())) return false
  return requestReview().then(
    () => true,
    () => false,
  )
}
