import { t } from '@/core/texts'

/** The app's own words for the server's codes 11 to 18; nothing for any other. */
export function getTextByErrorCode(code: unknown) {
  return Number.isInteger(code) && Number(code) >= 11 && Number(code) <= 18 ? t(`SERVER_ERRORS.${code}`) : ''
}
