export const TYPES_HABIT = { HABIT: 'habit', ROUTINE: 'routine' } as const

/** The id of the last item on Today, which adds a habit. */
export const ADD_HABIT_ID = 'ADD'

/** The key for items without a habit in records that are grouped by user habit. */
export const NO_HABIT = 'custom'

export const DAYS_BADGE_NEW_IS_VISIBLE = 3

/** The number of people who do a habit is only shown above this value. */
export const MIN_ON_TRACK_COUNT = 103

export const HABIT_PLACES = [
  'PLACES.IN_THE_LIVING_ROOM',
  'PLACES.ON_THE_BALCONY',
  'PLACES.AT_THE_GYM',
  'PLACES.OUTDOORS',
  'PLACES.IN_THE_BEDROOM',
  'PLACES.IN_THE_KITCHEN',
  'PLACES.AT_HOME',
  'PLACES.AT_WORK',
  'PLACES.IN_THE_BATHROOM',
  'PLACES.AT_THE_PARK',
  'PLACES.IN_THE_CAR',
  'PLACES.ON_PUBLIC_TRANSPORTATION',
  'PLACES.WHEREVER_I_AM',
]

export const HOOKS = [
  'HOOKS.WAKING_UP',
  'HOOKS.SHOWERING',
  'HOOKS.EXERCISE',
  'HOOKS.BREAKFAST',
  'HOOKS.LUNCH',
  'HOOKS.DINNER',
  'HOOKS.COFFEE',
  'HOOKS.GOING_TO_BED',
  'HOOKS.WALKING',
  'HOOKS.NAPPING',
  'HOOKS.BRUSHING_TEETH',
  'HOOKS.TAKING_MEDICINE',
]

export const REWARDS = [
  'REWARDS.A_CUP_OF_DELICIOUS_TEA',
  'REWARDS.A_GLASS_OF_JUICE',
  'REWARDS.A_GLASS_OF_SMOOTHIE',
  'REWARDS.A_FRUIT',
  'REWARDS.A_PROTEIN_BAR',
  'REWARDS.LISTENING_TO_A_SONG',
  'REWARDS.A_TV_SHOW_EPISODE',
  'REWARDS.30_MINUTES_OF_GAMING',
  'REWARDS.DANCING',
]
