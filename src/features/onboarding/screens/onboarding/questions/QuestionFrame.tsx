import type { ReactNode } from 'react'
import { ScrollView, StyleSheet, View } from 'react-native'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = {
  title: string
  children: ReactNode
  /** Lies above the end of the answers, which scroll if the window is low. */
  button?: ReactNode
}

/** The layout of a question. The title has room for three lines, so that the answers do not jump between questions. */
export function QuestionFrame({ title, children, button }: Props) {
  return (
    <View style={styles.screen}>
      {/* A new page for each question: it begins at its top, and screen readers begin with its heading. */}
      <ScrollView
        key={title}
        bounces={false}
        showsVerticalScrollIndicator={false}
        style={styles.page}
        contentContainerStyle={{ paddingBottom: BOTTOM_OFFSET + dw(button ? 115 : 15) }}
      >
        <View style={styles.head}>
          <TitleComponent style={styles.title}>{title}</TitleComponent>
        </View>
        {children}
      </ScrollView>
      {button}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  page: { marginTop: dw(8) },
  head: {
    justifyContent: 'center',
    minHeight: dw(96),
    marginBottom: dw(4),
    paddingHorizontal: dw(30),
  },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    color: COLORS.WHITE,
    fontSize: dw(24),
    lineHeight: dw(32),
    letterSpacing: dw(-0.62),
  },
})
