import { useState } from 'react'
import { StyleSheet } from 'react-native'
import { Button } from '@/ui/buttons/Button'
import { TextInput } from '@/ui/inputs/TextInput'
import { LoadingList } from '@/ui/lists/LoadingList'
import { SettingsRow } from '@/ui/lists/SettingsRow'
import { IMAGES } from '@/ui/pictures/images'
import { ScreenFrame } from '@/ui/screens/ScreenFrame'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { Form, Stage } from './Forms'
import { LONG } from './samples'

const STATES = ['waiting', 'failed', 'empty', 'pages'] as const
const PAGE = 50

export function ScreenForms() {
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      <Form name="screen with a footer that stays above the keyboard">
        <Stage height={420}>
          <ScreenFrame title="Settings" footer={<Button title="Save" style={styles.button} />}>
            <TextInput placeholder="Your name" />
          </ScreenFrame>
        </Stage>
      </Form>
      <Form name="settings rows" style={styles.rows}>
        <SettingsRow title="Notifications" icon={IMAGES.ICON_TIMER} />
        <SettingsRow title="Sounds" icon={IMAGES.ICON_SPEAKER_BROWN} isOn={isOn} onSwitch={setIsOn} />
        <SettingsRow title="20:00" isOn={!isOn} onSwitch={() => setIsOn(!isOn)} />
        <SettingsRow title="Add habit time" value="1/2" style={styles.green} />
        <SettingsRow title="Not now" disabled />
        <SettingsRow title={LONG} value="12" />
      </Form>
      <ListForms />
    </>
  )
}

/** Loads slowly and fails on every third page until it is retried. */
function ListForms() {
  const [state, setState] = useState<(typeof STATES)[number]>('pages')
  const [count, setCount] = useState(PAGE)
  const [status, setStatus] = useState<'loading' | 'failed' | 'loaded'>('loaded')
  const load = (mayFail: boolean) => {
    setStatus('loading')
    setTimeout(() => {
      if (mayFail && count % (3 * PAGE) === 0) return setStatus('failed')
      setCount(count + PAGE)
      setStatus('loaded')
    }, 700)
  }
  const shown = { waiting: 'loading', failed: 'failed', empty: 'loaded', pages: status } as const
  return (
    <Form name={`list that loads: ${state}`}>
      <Button title="Next state" onPress={() => setState(STATES[(STATES.indexOf(state) + 1) % STATES.length])} />
      <Stage height={320}>
        <LoadingList
          items={state === 'pages' ? Array.from({ length: count }, (_, index) => index + 1) : []}
          keyExtractor={String}
          renderItem={({ item }) => <TextComponent style={styles.item}>{`Entry ${item}`}</TextComponent>}
          status={shown[state]}
          onTryAgain={() => (state === 'pages' ? load(false) : setState('pages'))}
          hasMore={count < 2000}
          onLoadMore={() => load(true)}
          empty={<TextComponent style={styles.item}>Nothing yet</TextComponent>}
        />
      </Stage>
    </Form>
  )
}

const styles = StyleSheet.create({
  button: { marginVertical: dw(10) },
  rows: { paddingHorizontal: dw(15), gap: dw(8) },
  green: { backgroundColor: COLORS.DUCK_EGG_BLUE },
  item: { padding: dw(15) },
})
