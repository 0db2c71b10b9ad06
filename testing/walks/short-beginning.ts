/**
 * Remote parameters for a short onboarding: only the greeting before Today, and only the choice of a habit in the
 * guided first session. Tests of the onboarding set their own parameters.
 */
export const SHORT_BEGINNING = {
  onboardingHiddenScreens: [
    ...['ADD_NAME', 'GENDER', 'YEARS', 'SUPPORT', 'QUESTIONS'],
    ...['PROGRAM', 'MAGIC', 'LANDING', 'NOTIFICATION', 'MESSAGE'],
  ],
  firstSessionFlow: [],
}
