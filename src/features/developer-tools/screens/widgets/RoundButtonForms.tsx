import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { AddButton } from '@/ui/buttons/AddButton'
import { BackButton } from '@/ui/buttons/BackButton'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { DoneButton } from '@/ui/buttons/DoneButton'
import { IconButton } from '@/ui/buttons/IconButton'
import { NextButton } from '@/ui/buttons/NextButton'
import { PrevButton } from '@/ui/buttons/PrevButton'
import { SkipButton } from '@/ui/buttons/SkipButton'
import { SwitcherButton } from '@/ui/buttons/SwitcherButton'
import { SHARE_BUTTON_COLORS, ShareButton } from '@/ui/headers/ShareButton'
import { IMAGES } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { ICON_COLOR_NAMES } from '@/ui/theme/icon-colors'
import { Form, Row, Stage } from './Forms'

const nothing = () => undefined
const icons = Object.values(ICON_COLOR_NAMES)

export function RoundButtonForms() {
  const [isOn, setIsOn] = useState(true)
  return (
    <>
      {[false, true].map(hasBg => (
        <View key={String(hasBg)} style={styles.background}>
          <Form name={`close, previous, back${hasBg ? ', on a disc' : ''}`}>
            <Row>
              {icons.map(color => (
                <CloseButton key={color} onPress={nothing} color={color} hasBg={hasBg} />
              ))}
              {icons.map(color => (
                <PrevButton key={color} onPress={nothing} color={color} hasBg={hasBg} />
              ))}
              {icons.map(iconColor => (
                <BackButton key={iconColor} onPress={nothing} iconColor={iconColor} hasBg={hasBg} />
              ))}
            </Row>
          </Form>
          <Form name="share">
            <Row>
              {Object.values(SHARE_BUTTON_COLORS).map(color => (
                <ShareButton key={color} color={color} hasBg={hasBg} />
              ))}
            </Row>
          </Form>
        </View>
      ))}
      <Form name="done, add, next, any picture; the last is disabled">
        <Row>
          <DoneButton style={styles.bare} />
          <AddButton />
          <NextButton onPress={nothing} style={styles.bare} />
          <IconButton icon={IMAGES.ICON_SHARE} iconStyle={styles.icon} accessibilityLabel="Share" />
          <IconButton />
          <AddButton disabled />
        </Row>
      </Form>
      <Form name="switch">
        <Row>
          <SwitcherButton isOn={isOn} onPress={setIsOn} accessibilityLabel="Sound" />
          <SwitcherButton isOn={!isOn} onPress={() => setIsOn(!isOn)} accessibilityLabel="Silence" />
          <SwitcherButton disabled accessibilityLabel="Nothing" />
        </Row>
      </Form>
      <Form name="skip">
        <Stage height={60}>
          <SkipButton />
        </Stage>
      </Form>
    </>
  )
}

const styles = StyleSheet.create({
  background: { marginBottom: dw(20), paddingTop: dw(12), backgroundColor: COLORS.BISON_HIDE },
  bare: { marginRight: 0, marginBottom: 0 },
  icon: { width: dw(22), height: dw(22) },
})
