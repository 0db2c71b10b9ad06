/** Makes the store migrate the state that was stored. Every reducer then returns a copy of its part. */
export const ROOT_ACTIONS_TYPES = { MIGRATION: 'ROOT/MIGRATION' } as const
