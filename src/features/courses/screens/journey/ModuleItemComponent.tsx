/*
 * Draws a module's title and its chapters in rows, and wraps the upper part for the coach's
 * bubble. It works out which chapter is next, and passes presses on together with the module,
 * because a chapter doesn't know where it belongs. The same bubble serves two occasions, what was
 * completed and what comes next, told apart by whether the module is completed.
 */
import { memo, type ComponentProps } from 'react'
import { StyleSheet, View, type LayoutChangeEvent } from 'react-native'
import { t } from '@/core/texts'
import { toOrdinal } from '@/core/texts/text-helpers'
import { CoachTutorialWithSmallMessageComponent } from '@/features/coach/components/CoachTutorialWithSmallMessageComponent'
import { ALIGN_SMALL_COACH_BTN } from '@/features/coach/state/constants'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import type { JourneyChapter, JourneyModule } from '../../state/records'
import { ChapterItem } from './ChapterItem'
import { getRows } from './course-progress'
import { ModuleTitle } from './ModuleTitle'

/**
 * Handed on to the bubble unchanged.
 */
type Bubble = Pick<
  ComponentProps<typeof CoachTutorialWithSmallMessageComponent>,
  'scrollTo' | 'getScrollValueY' | 'onModalWillShow'
>

type Props = Bubble & {
  module: JourneyModule
  isAvailable?: boolean
  /** The coach explains this module: what has been done, or what is next. */
  isExplained: boolean
  userName: string | null
  onTopKnown: (module: JourneyModule, top: number) => void
  onChapterPress: (module: JourneyModule, chapter: JourneyChapter) => void
  onLockedChapterPress: (module: JourneyModule, chapter: JourneyChapter) => void
  onNextCoach: () => void
}

const ROWS_IN_TUTORIAL = 2

/** A module with its chapters. The coach can highlight its title and first rows. */
export const ModuleItemComponent = memo(function ModuleItemComponent({
  module,
  isAvailable = false,
  isExplained,
  userName,
  onTopKnown,
  onChapterPress,
  onLockedChapterPress,
  onNextCoach,
  ...bubble
}: Props) {
  // The first chapter not yet completed. With one of four done it is the second, and the last two
  // are locked. A module that isn't available has none, so nothing glows in it.
  const current = isAvailable ? module.chapters.find(({ is_completed }) => !is_completed) : undefined
  // The key is the first chapter's id, so a row must not be empty. Rows of one or two chapters are
  // inset, which keeps their items closer together.
  const rows = getRows(module.chapters).map(row => (
    <View key={row[0].id} style={[styles.row, row.length < 3 && styles.rowInset]}>
      {row.map(chapter => (
        <ChapterItem
          key={chapter.id}
          chapter={chapter}
          isCurrent={chapter === current}
          onPress={pressed => onChapterPress(module, pressed)}
          onLockedPress={pressed => onLockedChapterPress(module, pressed)}
        />
      ))}
    </View>
  ))
  // Just the text about the next module addresses the person, so only that title has a variant for
  // a missing name.
  const isNext = !module.is_completed
  const texts = `COACH.TUTORIAL.${isNext ? 'NEXT_MODULE' : 'TRACK_PROGRESS'}`

  // Rows are split at `ROWS_IN_TUTORIAL`: the first two lie inside the highlighted part, the
  // others follow it, and each is drawn once. Accepting and closing the bubble both call
  // `onNextCoach`, so the tutorial goes on either way.
  return (
    <View onLayout={({ nativeEvent }: LayoutChangeEvent) => onTopKnown(module, nativeEvent.layout.y)}>
      <CoachTutorialWithSmallMessageComponent
        {...bubble}
        visible={isExplained}
        title={t(`${texts}.TITLE${isNext && !userName ? '_WITHOUT_NAME' : ''}`, {
          user_name: userName,
        })}
        message={t(`${texts}.MESSAGE`, { module_number: toOrdinal(module.module_number) })}
        btnText={t(`${texts}.BTN`)}
        showClose={isNext}
        alignBtn={ALIGN_SMALL_COACH_BTN.BOTTOM}
        alignWithScroll
        pointerEvents="none"
        wrapperPadding={0}
        onPressResolve={onNextCoach}
        onPressReject={onNextCoach}
      >
        <View style={styles.top}>
          <ModuleTitle module={module} isAvailable={isAvailable} />
          {rows.slice(0, ROWS_IN_TUTORIAL)}
        </View>
      </CoachTutorialWithSmallMessageComponent>
      {rows.slice(ROWS_IN_TUTORIAL)}
    </View>
  )
})

const styles = StyleSheet.create({
  top: { paddingTop: dw(20), backgroundColor: COLORS.WHITE },
  row: { flexDirection: 'row', justifyContent: 'space-evenly', paddingBottom: dw(25) },
  rowInset: { marginHorizontal: dw(45) },
})
