import { t } from '@/core/texts'

/** The message for the server's error codes 11 to 18; empty for any other. */
export function getTextByErrorCode(code: unknown) {
  return Number.isInteger(code) && Number(code) >= 11 && Number(code) <= 18 ? t(`SERVER_ERRORS.${code}`) : ''
}
