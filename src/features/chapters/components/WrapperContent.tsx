import type { ReactNode } from 'react'
import { StyleSheet, View, type StyleProp, type ViewStyle } from 'react-native'
import type { PageButton } from '@/features/courses/state/page-records'
import { dh } from '@/ui/theme/dimensions'
import { getHeightButton } from './page-buttons/page-button-styles'

type Props = {
  button?: PageButton | null
  /** `paddingBottom` is the space between the content and the button. */
  style?: StyleProp<ViewStyle>
  children?: ReactNode
}

/** The content of a page, with space for the page's button. */
export function WrapperContent({ button, style, children }: Props) {
  const { paddingBottom = dh(20) } = StyleSheet.flatten(style) ?? {}
  const foot = { paddingBottom: getHeightButton(button) + Number(paddingBottom) }
  return <View style={[styles.content, style, foot]}>{children}</View>
}

const styles = StyleSheet.create({ content: { flexGrow: 1, justifyContent: 'center' } })
