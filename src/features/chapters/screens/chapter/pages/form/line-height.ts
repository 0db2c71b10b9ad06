import { dw } from '@/ui/theme/dimensions'

/** Of labels and answers alike, so that nothing moves when a field opens. */
export const LINE_HEIGHT = dw(33, true)
