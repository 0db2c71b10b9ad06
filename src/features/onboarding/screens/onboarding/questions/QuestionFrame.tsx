import type { ReactNode } from 'react'
import { StyleSheet, View } from 'react-native'
import { TitleComponent } from '@/ui/text/TitleComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { title: string; children: ReactNode }

/** The layout of a question. The title has room for three lines, so that the answers do not jump between questions. */
export function QuestionFrame({ title, children }: Props) {
  return (
    <View style={styles.screen}>
      <View style={styles.head}>
        {/* A new heading for each question, for screen readers to begin with. */}
        <TitleComponent key={title} style={styles.title}>
          {title}
        </TitleComponent>
      </View>
      {children}
    </View>
  )
}

const styles = StyleSheet.create({
  screen: { flex: 1 },
  head: {
    justifyContent: 'center',
    minHeight: dw(96),
    marginTop: dw(8),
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
