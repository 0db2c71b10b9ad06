import { dw } from '@/ui/theme/dimensions'

export const LINE_HEIGHT = dw(33, true)
/** The same padding in both states, so that nothing moves when a field is opened. */
export const ANSWER_PADDING = dw(4)
