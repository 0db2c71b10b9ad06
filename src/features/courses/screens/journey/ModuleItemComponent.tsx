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
import { TYPES_COACH, type TypeCoach } from './tutorial'

type Bubble = Pick<
  ComponentProps<typeof CoachTutorialWithSmallMessageComponent>,
  'scrollTo' | 'getScrollValueY' | 'onModalWillShow'
>

type Props = Bubble & {
  module: JourneyModule
  isAvailable?: boolean
  /** The tip that is shown for this module. */
  coach?: TypeCoach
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
  coach = TYPES_COACH.NONE,
  userName,
  onTopKnown,
  onChapterPress,
  onLockedChapterPress,
  onNextCoach,
  ...bubble
}: Props) {
  const current = isAvailable ? module.chapters.find(({ is_completed }) => !is_completed) : undefined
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
  const texts = `COACH.TUTORIAL.${coach === TYPES_COACH.PROGRESS ? 'TRACK_PROGRESS' : 'NEXT_MODULE'}`

  return (
    <View onLayout={({ nativeEvent }: LayoutChangeEvent) => onTopKnown(module, nativeEvent.layout.y)}>
      <CoachTutorialWithSmallMessageComponent
        {...bubble}
        visible={coach !== TYPES_COACH.NONE}
        title={t(`${texts}.TITLE${coach === TYPES_COACH.NEXT && !userName ? '_WITHOUT_NAME' : ''}`, {
          user_name: userName,
        })}
        message={t(`${texts}.MESSAGE`, { module_number: toOrdinal(module.module_number) })}
        btnText={t(`${texts}.BTN`)}
        showClose={coach === TYPES_COACH.NEXT}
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
