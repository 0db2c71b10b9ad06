import { t } from '@/core/texts'
import { connected } from './connection'
import { getTextByErrorCode } from './error-texts'
import { RemoteError } from './remote-error'

/** For forms whose request has failed. `fetchApi` has already shown the message for errors with a known code. */
export function showFailure(error: unknown) {
  if (error instanceof RemoteError && !getTextByErrorCode(error.code)) connected().showError(t('SERVER_ERRORS.OTHER'))
}
