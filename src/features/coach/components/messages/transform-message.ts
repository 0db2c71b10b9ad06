import { t } from '@/core/texts'
import { ALIGN_SMALL_COACH_BTN } from '../../state/constants'
import type { CoachMessage } from '../../state/records'

/** Picks the fields that a large message shows. */
export function transformMessageToLarge(message: CoachMessage) {
  const { type, icon, title, message: text, btnText = t('COACH.CONTINUE'), canSkip = false } = message
  return { type, icon, title, message: text, btnText, canSkip, colorBtn: message.colorBtn, showSkip: message.showSkip }
}

/** Picks the fields that a small message shows. The colour of its button depends on `isCompact`. */
export function transformMessageToSmall(message: CoachMessage) {
  const { type, icon, subIcon, title, subTitle, message: text, btnText, showClose, useMinHeight } = message
  const { isCompact = false, disabledMessageTouchable = false } = message
  return {
    ...{ type, icon, subIcon, title, subTitle, message: text, btnText, showClose, useMinHeight },
    ...{ isCompact, disabledMessageTouchable, alignBtn: ALIGN_SMALL_COACH_BTN.BOTTOM },
  }
}
