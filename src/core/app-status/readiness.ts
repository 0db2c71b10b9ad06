let resolveReady: (value: true) => void
const readiness = new Promise<true>(resolve => (resolveReady = resolve))

/** Resolves once the loading screen has handed over to the app. Taps on notifications and the survey wait for it. */
export const isReadyApplication = () => readiness

export const ready = () => resolveReady(true)
