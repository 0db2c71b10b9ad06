import { useRef } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { FACEBOOK_LINK } from '@/core/settings/invite-links'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { share } from '@/features/discover/components/share'
import { selectUserHabit } from '@/features/habits/state/selectors'
import { captureView } from '@/platform/capture/capture'
import { openLink } from '@/platform/links/links'
import { Button } from '@/ui/buttons/Button'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { FadeInVertical } from '../../../components/FadeInVertical'
import type { PageProps } from './page-props'
import { StatisticBlock } from './StatisticBlock'

const FROM_ABOVE = dh(-30)

/** A card to share the results of a finished course. */
export function CourseCompleteInvestmentPage(props: PageProps<'course_complete_investment'>) {
  const { animValue, userHabitId, disabledButtons } = props
  const habitName = useAppSelector(state => selectUserHabit(state, { userHabitId })?.name) ?? ''
  const card = useRef<View>(null)

  async function shareCard() {
    const title = t('CHAPTER.COURSE_INVESTMENT.SHARE_TEXT', { habitName })
    // Shares only the text if capturing the picture fails.
    const url = await captureView(card).catch(() => undefined)
    await share('HABIT_STATISTIC', { url, title })
  }

  return (
    <View style={styles.page}>
      <FadeInVertical progress={animValue} window={[0, 0.5]} offset={FROM_ABOVE} style={styles.frame}>
        <View ref={card} collapsable={false} style={styles.card}>
          <Image source={require('../course-complete-investment.webp')} style={styles.picture} />
          <TextComponent role="heading" numberOfLines={2} style={styles.name}>
            {habitName.toUpperCase()}
          </TextComponent>
          <View style={styles.panel}>
            <StatisticBlock userHabitId={userHabitId} showMaxStreak />
          </View>
        </View>
      </FadeInVertical>
      <FadeInVertical progress={animValue} style={styles.buttons}>
        <Button
          size={Button.SIZE.LARGE}
          title={t('CHAPTER.COURSE_INVESTMENT.SHARE')}
          disabled={disabledButtons}
          disableOnPromise
          onPress={shareCard}
          style={styles.button}
        />
        {FACEBOOK_LINK ? (
          <Button
            size={Button.SIZE.LARGE}
            title={t('CHAPTER.COURSE_INVESTMENT.VISIT')}
            disabled={disabledButtons}
            onPress={() => openLink(FACEBOOK_LINK)}
            style={[styles.button, styles.visit]}
            styleTitle={styles.visitTitle}
          />
        ) : null}
      </FadeInVertical>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1, justifyContent: 'space-between', paddingTop: dh(20) },
  frame: { alignSelf: 'center', borderRadius: dw(15), ...PAPER_SHADOW },
  card: { width: dw(345), height: dw(345), borderRadius: dw(15), overflow: 'hidden' },
  picture: { width: dw(345), height: dw(345) },
  name: {
    ...FONT_STYLE.BOLD,
    position: 'absolute',
    top: dw(25),
    left: dw(15),
    right: dw(15),
    color: COLORS.DARK_AQUA,
    fontSize: dw(24),
    letterSpacing: dw(-0.62),
    textAlign: 'center',
  },
  panel: {
    position: 'absolute',
    bottom: dw(15),
    alignSelf: 'center',
    width: dw(330),
    paddingVertical: dw(10),
    borderRadius: dw(15),
    backgroundColor: COLORS.WHITE,
  },
  buttons: { gap: dh(10), marginTop: dh(20), marginBottom: dh(35) },
  button: { minHeight: dh(55), borderRadius: dh(27.5) },
  visit: {
    borderWidth: dw(1),
    borderColor: COLORS.BLUE_GREEN,
    backgroundColor: COLORS.TRANSPARENT,
    boxShadow: 'none',
  },
  visitTitle: { color: COLORS.DARK_AQUA },
})
