/** Dispatched after a migration of the stored state. Every reducer returns a copy of its state. */
export const ROOT_ACTIONS_TYPES = { MIGRATION: 'ROOT/MIGRATION' } as const
