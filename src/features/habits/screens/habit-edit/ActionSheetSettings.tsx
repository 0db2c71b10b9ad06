import { memo, useState, type Ref } from 'react'
import { t } from '@/core/texts'
import { ActionSheet, type ActionSheetHandle } from '@/ui/dialogs/ActionSheet'

type Props = {
  ref?: Ref<ActionSheetHandle>
  onEdit: () => void
  onDelete: () => void
}

const OPTIONS = ['EDIT', 'DELETE', 'CANCEL'] as const

/** The menu to edit or delete a time. */
export const ActionSheetSettings = memo(function ActionSheetSettings({ ref, onEdit, onDelete }: Props) {
  const [options] = useState(() => OPTIONS.map(option => t(`ACTION_SHEET.HABIT_EDIT.${option}`)))
  return (
    <ActionSheet
      ref={ref}
      options={options}
      destructiveButtonIndex={OPTIONS.indexOf('DELETE')}
      cancelButtonIndex={OPTIONS.indexOf('CANCEL')}
      onPress={index => {
        if (OPTIONS[index] === 'EDIT') onEdit()
        if (OPTIONS[index] === 'DELETE') onDelete()
      }}
    />
  )
})
