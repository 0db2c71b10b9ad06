/** Every slice handles this action by copying its state, so that after a migration all slices are stored again. */
export const ROOT_ACTIONS_TYPES = { MIGRATION: 'ROOT/MIGRATION' } as const
