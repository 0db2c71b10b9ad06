type Props = {
  currentUserHabitId: number
  /** Only today invites to look back. */
  isToday?: boolean
}

// PROVISIONAL: leads from the sheet of a habit to the journal as soon as entries can be written.
export function ReflectionBadgeComponent(_props: Props) {
  return null
}
