import { useRef, useState } from 'react'
import { Button } from '@/ui/buttons/Button'
import { ActionSheet, type ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { BannerHost } from '@/ui/dialogs/BannerHost'
import { showNotificationError } from '@/ui/dialogs/banner'
import { ExitModal } from '@/ui/dialogs/ExitModal'
import { Modal } from '@/ui/dialogs/Modal'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { Form } from './Forms'
import { LONG, TRICKY } from './samples'

type Open = 'sheet' | 'brown' | 'green' | 'two' | null

const ACTIONS = ['Edit', 'Delete', 'Cancel']

export function DialogForms() {
  const [open, setOpen] = useState<Open>(null)
  const [chosen, setChosen] = useState('')
  const sheet = useRef<ActionSheetHandle>(null)
  const close = () => setOpen(null)
  return (
    <>
      <Form name="sheet with a long text">
        <Button title="Open" onPress={() => setOpen('sheet')} />
      </Form>
      <Form name="question, brown and green; two at once come one after the other">
        <Button title="Brown" onPress={() => setOpen('brown')} />
        <Button title="Green" onPress={() => setOpen('green')} />
        <Button title="Two" onPress={() => setOpen('two')} />
      </Form>
      <Form name={`choice of what to do ${chosen}`}>
        <Button title="Menu" onPress={() => sheet.current?.show()} />
      </Form>
      <Form name="banner: with title, without, strange text">
        <Button title="Title" onPress={() => showNotificationError({ title: 'No connection', text: 'Try again.' })} />
        <Button title="Text" onPress={() => showNotificationError({ text: 'This address is not known.' })} />
        <Button title="Long" onPress={() => showNotificationError({ title: TRICKY, text: LONG })} />
      </Form>
      <Modal visible={open === 'sheet'} onClose={close}>
        <TextComponent style={{ padding: dw(30), fontSize: dw(16) }}>{LONG}</TextComponent>
      </Modal>
      <ActionSheet
        ref={sheet}
        title={`Morning walk. ${LONG.slice(0, 90)}`}
        options={ACTIONS}
        destructiveButtonIndex={1}
        cancelButtonIndex={2}
        onPress={index => setChosen(ACTIONS[index])}
      />
      <ExitModal visible={open === 'brown' || open === 'two'} onAccept={close} onCancel={close} />
      <ExitModal color="GREEN" visible={open === 'green' || open === 'two'} onAccept={close} onCancel={close} />
      <BannerHost />
    </>
  )
}
