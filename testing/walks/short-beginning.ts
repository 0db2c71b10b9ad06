/**
 * Remote parameters that leave the greeting alone before Today, and of the guided first session the choice of a habit.
 * Walks about the beginning set their own.
 */
export const SHORT_BEGINNING = {
  onboardingHiddenScreens: [
    ...['ADD_NAME', 'GENDER', 'YEARS', 'SUPPORT', 'QUESTIONS'],
    ...['PROGRAM', 'MAGIC', 'LANDING', 'NOTIFICATION', 'MESSAGE'],
  ],
  firstSessionFlow: [],
}
