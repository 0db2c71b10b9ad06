/** A migration has changed the state. Every slice answers with a copy of its own. */
export const ROOT_ACTIONS_TYPES = { MIGRATION: 'ROOT/MIGRATION' } as const
