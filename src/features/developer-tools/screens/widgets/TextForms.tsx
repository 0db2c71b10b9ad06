import { StyleSheet, View } from 'react-native'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { Form, Row } from './Forms'
import { ARTICLE, TEXTS } from './samples'

export function TextForms() {
  return (
    <>
      <Form name="the five cuts" style={styles.side}>
        {Object.entries(FONT_STYLE).map(([name, font]) => (
          <TextComponent key={name} style={[font, styles.line]}>
            {name} – Quiet mornings, 0123
          </TextComponent>
        ))}
      </Form>
      {Object.entries(TEXTS).map(([name, text]) => (
        <Form key={name} name={`${name}, at most two lines`} style={styles.side}>
          <TextComponent numberOfLines={2}>{text}</TextComponent>
        </Form>
      ))}
      <Form name="to press">
        <Row>
          <TouchableTextComponent text="Forgot your password?" textStyle={styles.link} />
          <TouchableTextComponent text="Not now" textStyle={styles.link} disabled />
        </Row>
      </Form>
      <Form name="article text" style={styles.side}>
        <HtmlParser html={ARTICLE} />
      </Form>
      <Form name="all colours">
        <Row>
          {Object.entries(COLORS).map(([name, color]) => (
            <View key={name} style={styles.color}>
              <View style={[styles.dab, { backgroundColor: color }]} />
              <TextComponent numberOfLines={2} style={styles.colorName}>
                {name.replaceAll('_', ' ').toLowerCase()}
              </TextComponent>
            </View>
          ))}
        </Row>
      </Form>
    </>
  )
}

const styles = StyleSheet.create({
  side: { paddingHorizontal: dw(20) },
  line: { marginBottom: dw(4), fontSize: dw(15) },
  link: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN, fontSize: dw(16) },
  color: { alignItems: 'center', width: dw(52) },
  dab: { width: dw(40), height: dw(40), borderWidth: 1, borderColor: COLORS.DUST_STORM, borderRadius: dw(20) },
  colorName: { height: dw(26), marginTop: dw(3), fontSize: dw(9), textAlign: 'center' },
})
