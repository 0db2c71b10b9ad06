/*
 * Shows one chapter with its load progress, which it polls from a shared object outside the store,
 * and passes the chapter to onPress when tapped.
 */
import { useEffect, useState } from 'react'
import { StyleSheet } from 'react-native'
import { PROGRESS_CHAPTERS } from '@/features/courses/state/chapter-media'
import type { CourseChapter } from '@/features/courses/state/records'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'

const REFRESH = 250

/** A chapter with the download progress of its files. */
export function Chapter({ chapter, onPress }: { chapter: CourseChapter; onPress: (chapter: CourseChapter) => void }) {
  const { id, title } = chapter
  const [progress, setProgress] = useState(PROGRESS_CHAPTERS[id] ?? 0)
  const isLoaded = progress === 1
  useEffect(() => {
    if (isLoaded) return
    // Changes to PROGRESS_CHAPTERS cause no render, hence the timer. It depends on isLoaded and
    // not on progress, so it isn't rebuilt at every step, and it ends at exactly 1.
    const timer = setInterval(() => setProgress(PROGRESS_CHAPTERS[id] ?? 0), REFRESH)
    return () => clearInterval(timer)
  }, [id, isLoaded])

  // Rounds to two decimals: a third gives 3333 and then 33.33%.
  return (
    <TouchableTextComponent
      text={`Chapter "${title}" - ${Math.round(progress * 10_000) / 100}%\nID: ${id}`}
      textStyle={styles.text}
      style={styles.row}
      onPress={() => onPress(chapter)}
    />
  )
}

const styles = StyleSheet.create({
  row: { paddingVertical: dw(8) },
  text: { color: COLORS.BLUE_GREEN, fontSize: dw(13), lineHeight: dw(18) },
})
