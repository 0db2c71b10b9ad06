/** A number or a stage's name that goes into an event's name. */
export type Argument = number | string
