import { copyOnMigration, createStoreFlowManager } from '@/core/store/flow-state'
import { FIRST_SESSION_STORE_NAME } from './first-session-steps'

/** The progress of the guided first session. */
export const firstSessionFlowStore = createStoreFlowManager()(FIRST_SESSION_STORE_NAME, copyOnMigration)
