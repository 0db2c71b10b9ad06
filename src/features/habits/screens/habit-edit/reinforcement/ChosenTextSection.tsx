import { navigationService } from '@/core/navigation/navigation-service'
import type { TypeChapter } from '@/features/courses/state/constants'
import { Button } from '../Button'
import { Section } from '../Section'
import { useOpenSetting } from '../use-open-setting'

type Props = {
  title: string
  text?: string | null
  /** The row's text while nothing is chosen. */
  addTitle: string
  userHabitId?: number
  chapterType: TypeChapter
  selector: 'SETTINGS_HABIT_HOOK_SELECTOR' | 'SETTINGS_REWARD_SELECTOR'
  selectorTitle: string
}

/** A setting whose text is chosen in a chapter or on a selector screen. */
export function ChosenTextSection(props: Props) {
  const { title, text, addTitle, userHabitId, chapterType, selector, selectorTitle } = props
  const { isOpening, open } = useOpenSetting(userHabitId, chapterType, () =>
    navigationService.navigate(selector, { title: selectorTitle }),
  )
  return (
    <Section title={title}>
      <Button type={text ? 'next' : 'add'} title={text || addTitle} isBusy={isOpening} onPress={open} />
    </Section>
  )
}
