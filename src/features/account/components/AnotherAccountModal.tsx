import type { ComponentProps } from 'react'
import { ExitModal } from '@/ui/dialogs/ExitModal'

type Props = Pick<ComponentProps<typeof ExitModal>, 'visible' | 'onAccept' | 'onCancel' | 'onModalHide'>

/** Asks before another account takes the place of the present one. */
export const AnotherAccountModal = (props: Props) => (
  <ExitModal
    title="MODALS.WEB_ACCOUNT.TITLE"
    message="MODALS.WEB_ACCOUNT.MESSAGE"
    btnConfirmText="MODALS.WEB_ACCOUNT.OK"
    btnCancelText="MODALS.WEB_ACCOUNT.CANCEL"
    {...props}
  />
)
