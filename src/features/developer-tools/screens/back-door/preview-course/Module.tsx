/*
 * Shows a course module with its picture, id and version, followed by its chapters. Tapping a
 * chapter opens it as a preview, and "Reload" loads the module's chapters again. The rows take
 * their progress from a shared object, so the result of the reload is not needed here.
 */
import { StyleSheet, View } from 'react-native'
import { useAppDispatch, useAppSelector } from '@/core/store/hooks'
import { cachingChapter } from '@/features/courses/state/cache-chapters'
import { TYPES_CHAPTER_LOADING } from '@/features/courses/state/constants'
import { toCourse } from '@/features/courses/state/open-chapter'
import type { CourseChapter, ModuleData } from '@/features/courses/state/records'
import { selectFirstHabitId } from '@/features/habits/state/selectors'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { TouchableTextComponent } from '@/ui/text/TouchableTextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { Chapter } from './Chapter'

/**
 * Stands in for a habit id when the user has no habit, so that a course can be previewed without
 * one.
 */
const NO_HABIT = -1

export function Module({ module }: { module: ModuleData }) {
  const { id, version, journey_title, journey_lighthouse_image, chapters } = module
  const dispatch = useAppDispatch()
  const firstHabitId = useAppSelector(selectFirstHabitId)

  // A failed reload is swallowed, as is a failed opening below, because nothing here handles the
  // rejection.
  const reloadModule = () =>
    dispatch(cachingChapter(id, TYPES_CHAPTER_LOADING.ALL, { withReload: true })).catch(() => undefined)
  // Chapter calls this with its own record, of which only the number is used. The module's id and
  // version go along, so the preview opens the version listed here. The ?? replaces just null and
  // undefined, so a habit id of 0 would be kept.
  const openCourse = ({ chapter_number }: CourseChapter) =>
    dispatch(
      toCourse(firstHabitId ?? NO_HABIT, chapter_number, id, { isPreview: true, baseCourseVersion: version }),
    ).catch(() => undefined)

  return (
    <View>
      <View style={styles.head}>
        <View style={styles.frame}>
          <CachedImage source={{ uri: journey_lighthouse_image }} resizeMode="contain" style={styles.picture} />
        </View>
        <TextComponent style={styles.title}>
          {`Module "${journey_title}"\nID: ${id}, Version: ${version}`}
        </TextComponent>
        <TouchableTextComponent text="Reload" textStyle={styles.link} hitSlop={HIT_SLOP_10} onPress={reloadModule} />
      </View>
      {chapters.map(chapter => (
        <Chapter key={chapter.id} chapter={chapter} onPress={openCourse} />
      ))}
    </View>
  )
}

const styles = StyleSheet.create({
  head: { flexDirection: 'row', alignItems: 'center', gap: dw(10) },
  frame: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(64),
    height: dw(64),
    overflow: 'hidden',
    borderRadius: dw(32),
    backgroundColor: COLORS.WHITE,
  },
  picture: { width: dw(52), height: dw(52) },
  title: { ...FONT_STYLE.SEMI_BOLD, flex: 1, lineHeight: dw(20) },
  link: { ...FONT_STYLE.SEMI_BOLD, color: COLORS.BLUE_GREEN },
})
