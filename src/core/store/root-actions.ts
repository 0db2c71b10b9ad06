/** What every slice answers: after an upgrade each gives a fresh copy of its record, so that it is written back. */
export const ROOT_ACTIONS_TYPES = { MIGRATION: 'ROOT/MIGRATION' } as const
