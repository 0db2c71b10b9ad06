import { isAvailableAsync, requestReview } from 'expo-store-review'

/** Asks the system for its rating dialog; whether it shows one, it keeps to itself. False where there is none. */
export async function askForReview(): Promise<boolean> {
  // Without a dialog the request would open the store instead.
  if (!(await isAvailableAsync())) return false
  return requestReview().then(
    () => true,
    () => false,
  )
}
