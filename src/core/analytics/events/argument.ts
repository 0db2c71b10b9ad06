/** A number, or the name of a step, that becomes part of an event's name. */
export type Argument = number | string
