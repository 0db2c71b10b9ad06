/*
 * Renders the reinforcement settings from the habit draft in the store: hook, hook reminder,
 * reward, and an explaining footer. The reminder row appears only once a hook text is chosen, and
 * is told whether the habit has a time at all. Hook and reward share one local section component,
 * which sends a press through useOpenSetting to a course chapter or a selector screen. The page
 * itself writes nothing to the draft; it shows new values when the store changes.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { navigationService } from '@/core/navigation/navigation-service'
import type { NameTranslate } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { TYPES_CHAPTER, type TypeChapter } from '@/features/courses/state/constants'
import { LinearGradient } from '@/ui/pictures/LinearGradient'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS, getColorAlpha } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { VERTICAL_GRADIENT } from '@/ui/theme/gradients'
import { getUserHabitDraft } from '../../../state/getters'
import { countTimes } from '../../../state/time-slots'
import { Button } from '../Button'
import { Section } from '../Section'
import { useOpenSetting } from '../use-open-setting'
import { HabitHookReminderSectionComponent } from './HabitHookReminderSectionComponent'

type Props = { nameTranslate: NameTranslate }

const HOOK = 'HABIT_EDIT.SECTIONS.HABIT_HOOK'
const REWARD = 'HABIT_EDIT.SECTIONS.REWARD'

/** The second tab: habit hook (the daily action after which the habit is done), its reminder, and reward. */
export const ReinforcementPageComponent = memo(function ReinforcementPageComponent({ nameTranslate }: Props) {
  // Without a draft all of these are undefined, so the page still renders: both sections show
  // their add rows and the reminder is left out.
  const { id, times, habit_hook_text, habit_hook_remind_before_seconds, reward_key } =
    useAppSelector(getUserHabitDraft) ?? {}
  // Goes into both selector titles as a word, for example "habit" for HABIT.
  const type = nameTranslate.toLowerCase()
  return (
    <>
      <ChosenTextSection
        title={t(`${HOOK}.${nameTranslate}.TITLE`)}
        text={habit_hook_text}
        addTitle={t(`${HOOK}.${nameTranslate}.BUTTON_TITLE`)}
        userHabitId={id}
        chapterType={TYPES_CHAPTER.HABIT_HOOK}
        selector={ROUTES.SETTINGS_HABIT_HOOK_SELECTOR}
        selectorTitle={t(`${HOOK}.TITLE_SCREEN`, { type })}
      />
      {habit_hook_text ? (
        <HabitHookReminderSectionComponent
          nameTranslate={nameTranslate}
          remindSeconds={habit_hook_remind_before_seconds}
          hasTime={countTimes(times ?? []) > 0}
        />
      ) : null}
      <ChosenTextSection
        title={t(`${REWARD}.TITLE`)}
        text={reward_key}
        addTitle={t(`${REWARD}.BUTTON_TITLE`)}
        userHabitId={id}
        chapterType={TYPES_CHAPTER.REWARD}
        selector={ROUTES.SETTINGS_REWARD_SELECTOR}
        selectorTitle={t(`${REWARD}.TITLE_SCREEN`, { type })}
      />
      <FooterSectionComponent nameTranslate={nameTranslate} />
    </>
  )
})

type ChosenTextProps = {
  title: string
  text?: string | null
  /** The row's text while nothing is chosen. */
  addTitle: string
  /**
   * May be missing; useOpenSetting then looks for the chapter with the id -1.
   */
  userHabitId?: number
  /**
   * Has to belong to the same setting as selector, because a press leads to one or the other
   * depending on the person's progress in the course.
   */
  chapterType: TypeChapter
  selector: 'SETTINGS_HABIT_HOOK_SELECTOR' | 'SETTINGS_REWARD_SELECTOR'
  selectorTitle: string
}

/** A setting whose text is chosen in a chapter or on a selector screen. */
function ChosenTextSection(props: ChosenTextProps) {
  // An empty text counts as nothing chosen, just like null: the row becomes an add row with
  // addTitle.
  const { title, text, addTitle, userHabitId, chapterType, selector, selectorTitle } = props
  // The callback runs at once if there is no chapter or one of this type is completed. After a
  // failed load it runs only if the person is still on this screen, so nobody is pulled to a
  // selector after leaving.
  const { isOpening, open } = useOpenSetting(userHabitId, chapterType, () =>
    navigationService.navigate(selector, { title: selectorTitle }),
  )
  return (
    <Section title={title}>
      <Button type={text ? 'next' : 'add'} title={text || addTitle} isBusy={isOpening} onPress={open} />
    </Section>
  )
}

/** Explains these settings at the bottom of the page. */
function FooterSectionComponent({ nameTranslate }: Props) {
  // Added below the picture only, so the picture clears the system's bottom bar while the gradient
  // behind it extends to the footer's lower edge.
  const { bottom } = useSafeAreaInsets()
  return (
    <View style={styles.footer}>
      <LinearGradient {...VERTICAL_GRADIENT} colors={PEACH} style={styles.background} />
      <TextComponent style={styles.text}>{t(`HABIT_EDIT.SECTIONS.FOOTER.${nameTranslate}`)}</TextComponent>
      <Image source={require('../bg-bottom.webp')} style={[styles.picture, { marginBottom: bottom }]} />
    </View>
  )
}

/**
 * Both stops are the same colour, the first with alpha 0, so the gradient blends into whatever
 * lies behind it. The constant may stand below the components because they read it only when they
 * render.
 */
const PEACH = [getColorAlpha(COLORS.LIGHT_PEACH, 0), COLORS.LIGHT_PEACH] as const

/**
 * The footer grows into spare height and aligns its content to the end, which keeps text and
 * picture at the bottom of a short page. Its negative margin extends it dw(15) past the parent's
 * content area on both sides.
 */
const styles = StyleSheet.create({
  footer: {
    flexGrow: 1,
    justifyContent: 'flex-end',
    alignItems: 'center',
    marginHorizontal: -dw(15),
    paddingTop: dw(20),
  },
  background: { position: 'absolute', left: 0, right: 0, bottom: 0, height: dw(152) },
  text: {
    color: COLORS.COCOA,
    fontSize: dw(12),
    lineHeight: dw(16),
    letterSpacing: -dw(0.31),
    textAlign: 'center',
  },
  picture: { width: dw(227), height: dw(90), marginTop: dw(8), resizeMode: 'contain' },
})
