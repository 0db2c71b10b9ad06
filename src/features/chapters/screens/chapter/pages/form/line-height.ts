import { dw } from '@/ui/theme/dimensions'

export const LINE_HEIGHT = dw(33, true)
/** Above and below every answer, open or not, so that nothing moves when a field opens. */
export const ANSWER_PADDING = dw(4)
