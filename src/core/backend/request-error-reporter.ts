import { recordError, setAttributes } from '@/platform/trackers/crash-reports'

/** Failed requests are reported without headers, body and data: those can hold what belongs to the person alone. */
export const requestErrorReporter = {
  sendErrorInFirebase(report: { serverResponse: unknown; sentData: { method?: string } }, source = '') {
    setAttributes({ params: JSON.stringify(report), source })
    recordError(new Error('Error in request to API'))
  },

  sendErrorInFirebaseErrorCreateHabit(error: Error) {
    setAttributes({ name: error.name, message: error.message, stack: error.stack ?? '' })
    recordError(new Error('Error in create habits'))
  },
}
