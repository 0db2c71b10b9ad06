import { useRef, type ComponentType } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ButtonForms } from './ButtonForms'
import { CategoryForms } from './CategoryForms'
import { CheckboxForms } from './CheckboxForms'
import { ChoiceForms } from './ChoiceForms'
import { ContentForms } from './ContentForms'
import { DialogForms } from './DialogForms'
import { FieldForms } from './FieldForms'
import { HeaderForms } from './HeaderForms'
import { PickerForms } from './PickerForms'
import { PictureForms } from './PictureForms'
import { PlayerForms } from './PlayerForms'
import { RoundButtonForms } from './RoundButtonForms'
import { RowForms } from './RowForms'
import { ScreenForms } from './ScreenForms'
import { TextForms } from './TextForms'

const GROUPS: [name: string, Forms: ComponentType][] = [
  ['Texts', TextForms],
  ['Buttons', ButtonForms],
  ['Round buttons', RoundButtonForms],
  ['Headers', HeaderForms],
  ['Screens, settings, lists', ScreenForms],
  ['Dialogs', DialogForms],
  ['Fields', FieldForms],
  ['Checkbox', CheckboxForms],
  ['Wheels', PickerForms],
  ['Choices', ChoiceForms],
  ['Rows', RowForms],
  ['Categories', CategoryForms],
  ['Pictures', PictureForms],
  ['Players', PlayerForms],
  ['Content', ContentForms],
]

/** Shows every widget of `ui`, and the parts of content pages, in all variants. Check it after changing a widget. */
export function WidgetsScreen() {
  const page = useRef<ScrollView>(null)
  const tops = useRef<Record<string, number>>({})
  return (
    <View style={styles.screen}>
      <ScrollView horizontal style={styles.names} showsHorizontalScrollIndicator={false}>
        {GROUPS.map(([name]) => (
          <TouchableTextComponent
            key={name}
            text={name}
            textStyle={styles.name}
            onPress={() => page.current?.scrollTo({ y: tops.current[name], animated: false })}
          />
        ))}
      </ScrollView>
      <ScrollView ref={page} keyboardShouldPersistTaps="handled">
        {GROUPS.map(([name, Forms]) => (
          <View
            key={name}
            testID={name}
            onLayout={({ nativeEvent: { layout } }) => {
              tops.current[name] = layout.y
            }}
          >
            <TextComponent role="heading" style={styles.title}>
              {name}
            </TextComponent>
            <Forms />
          </View>
        ))}
      </ScrollView>
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1, paddingTop: HEADER_OFFSET, backgroundColor: COLORS.SEASHELL_PEACH },
  names: { flexGrow: 0, flexShrink: 0, backgroundColor: COLORS.WHITE },
  name: { ...FONT_STYLE.SEMI_BOLD, padding: dw(12), color: COLORS.BLUE_GREEN },
  title: { ...FONT_STYLE.BOLD, margin: dw(20), marginTop: dw(40), color: COLORS.SPRUCE, fontSize: dw(24) },
})
