import { useIsFocused } from '@react-navigation/native'
import { useRef, useState } from 'react'
import { trackEventProfile } from '@/core/analytics/area-events'
import { AE } from '@/core/analytics/names'
import { showFailure } from '@/core/backend/show-failure'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TEXT_LIMITS } from '@/core/texts/limits'
import { updateProfileName } from '@/features/account/state/profile'
import { selectUserNameWithoutDefault } from '@/features/account/state/user-slice'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { DoneButton } from '@/ui/buttons/DoneButton'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { COLORS } from '@/ui/theme/colors'
import { TextContainer, type TextContainerHandle, type TextSubmission } from '@/ui/inputs/TextContainer'

export function EditNameScreen({ route: { params } }: { route: { params: RouteParams['EDIT_NAME'] } }) {
  const dispatch = useAppDispatch()
  const name = useAppSelector(selectUserNameWithoutDefault)

  const field = useRef<TextContainerHandle>(null)
  const [phase, setPhase] = useState<'typing' | 'saving' | 'failed'>('typing')

  const save = async ({ value }: TextSubmission) => {
    setPhase('saving')
    try {
      if (value !== name) await dispatch(updateProfileName(value))
    } catch (error) {
      showFailure(error)
      setPhase('failed')
      return field.current?.allowSubmission()
    }
    if (value !== name) trackEventProfile(AE.PROFILE.name_edit.success, { char_num: value.length })
    navigationService.navigate(params.from)
  }

  return (
    // The done button leads back. While it saves or after it has failed, the header offers a way out.
    <ScreenFrame
      title={t('EDIT_NAME.TITLE')}
      hasBack={phase !== 'typing'}
      right={phase === 'saving' && <DoubleBounceLoader color={COLORS.COCOA} />}
    >
      <TextContainer
        ref={field}
        accessibilityLabel={t('EDIT_NAME.TITLE')}
        value={name ?? ''}
        maxLength={TEXT_LIMITS.USER_NAME}
        ButtonType={DoneButton}
        isFocused={useIsFocused()}
        onNext={save}
      />
    </ScreenFrame>
  )
}
