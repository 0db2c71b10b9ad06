import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { CustomDropDown } from '@/ui/inputs/CustomDropDown'
import { FeedbackForm } from '@/ui/inputs/feedback-form/FeedbackForm'
import { TextContainer } from '@/ui/inputs/TextContainer'
import { TextInput } from '@/ui/inputs/TextInput'
import { TextInputAdvancedComponent } from '@/ui/inputs/TextInputAdvancedComponent'
import { TextInputScreen } from '@/ui/inputs/text-input-screen/TextInputScreen'
import { Modal } from '@/ui/dialogs/Modal'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { Form, Stage } from './Forms'
import { TEXTS } from './samples'

export function FieldForms() {
  const [text, setText] = useState('')
  const [isStepOpen, setIsStepOpen] = useState(false)
  const [isScreenOpen, setIsScreenOpen] = useState(false)
  const [answer, setAnswer] = useState('')
  const params = {
    title: 'What made you smile today?',
    hint: 'Start typing to express your thoughts...',
    callback({ finished, value = '' }: { finished: boolean; value?: string }) {
      setAnswer(finished ? `“${value}”` : 'closed')
      setIsScreenOpen(false)
      return true
    },
  }
  return (
    <>
      <Form name="field: empty, filled, strange, long, locked" style={styles.fields}>
        <TextInput value={text} onChangeText={setText} placeholder="Your name" />
        {Object.entries(TEXTS).map(([name, sample]) => (
          <TextInput key={name} multiline defaultValue={sample} />
        ))}
        <TextInput value="Cannot be changed" editable={false} />
      </Form>
      <Form name="field of a form: leave it wrong; several lines; a choice" style={styles.fields}>
        <TextInputAdvancedComponent
          title="At least three letters"
          placeholder="Abc"
          value={text}
          onChangeValue={setText}
          isError={text.length < 3}
          textError="Too short"
        />
        <CustomDropDown
          title="Choice"
          placeholder="Choose one"
          items={['One', 'Two', 'Three'].map(value => ({ value, label: value }))}
          onChangeValue={setAnswer}
        />
        <TextInputAdvancedComponent multiline numberOfLines={3} value={text} onChangeValue={setText} title="Lines" />
      </Form>
      <Form name="feedback by mail">
        <FeedbackForm email="help@example.com" appName="Tarvo" otherInfo="Pixel 9" />
      </Form>
      <Form name="text step; with a prefix">
        <Button title={isStepOpen ? 'Leave' : 'Enter'} onPress={() => setIsStepOpen(!isStepOpen)} />
        <Stage height={380}>
          <TextContainer
            title="What shall we call you?"
            placeholder="Your name"
            prefix="I am"
            isFocused={isStepOpen}
            onNext={({ value }) => setAnswer(`“${value}”`)}
          />
        </Stage>
      </Form>
      <Form name={`text screen ${answer}`}>
        <Button title="Open" onPress={() => setIsScreenOpen(true)} />
        <Modal visible={isScreenOpen} childrenWithoutWrapper canHiddenOnSwipe={false}>
          <View style={styles.screen}>
            <TextInputScreen route={{ name: 'TEXT_INPUT', params }} />
          </View>
        </Modal>
      </Form>
    </>
  )
}

const styles = StyleSheet.create({
  fields: { paddingHorizontal: dw(20) },
  screen: { flex: 1, backgroundColor: COLORS.WHITE },
})
