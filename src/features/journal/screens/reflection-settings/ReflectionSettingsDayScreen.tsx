/*
 * Joins the wizard's state, the texts for a day and the brown theme into one screen, where a
 * chosen date goes straight into the draft without a question about a missed day.
 */
import type { StackScreenProps } from '@react-navigation/stack'
import type { RouteParams } from '@/core/navigation/route-params'
import { THEMES } from '@/features/journal/components/themes'
import { REFLECTION_TYPES } from '@/features/journal/state/constants'
import { ReflectionSettingsLayout } from './ReflectionSettingsLayout'
import { useCommonTexts } from './use-common-texts'
import { useReflectionWizard } from './use-reflection-wizard'

type Props = StackScreenProps<Pick<RouteParams, 'REFLECTION_SETTINGS_DAY'>>

const { DAILY } = REFLECTION_TYPES

/** The wizard for an entry about the day. */
export function ReflectionSettingsDayScreen({ route }: Props) {
  // The texts and the layout get this same object, so both follow one draft.
  const wizard = useReflectionWizard({ route, type: DAILY })
  const texts = useCommonTexts(wizard, 'DAY')
  return (
    <ReflectionSettingsLayout
      {...texts}
      wizard={wizard}
      color={THEMES.BROWN}
      type={DAILY}
      onDateChosen={date => wizard.changeDraft({ date })}
    />
  )
}
