export const APP_STATES = { ACTIVE: 'active', BACKGROUND: 'background', INACTIVE: 'inactive' } as const
export type AppForegroundState = (typeof APP_STATES)[keyof typeof APP_STATES]

/** The three back ends that the developer screen can switch between. */
export const API_PATHS = { DEV: 'DEV', STAGE: 'STAGE', PROD: 'PROD' } as const
export type ApiPath = (typeof API_PATHS)[keyof typeof API_PATHS]
