/*
 * Draws the jobs of a routine as a column of cards, each with an icon, a title and an optional
 * description. The order comes from a shared hook, and the cards hold no state.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { CARD_SHADOW } from '@/ui/theme/shadow'
import { useSortedJobs } from '../../components/use-sorted-jobs'
import type { RoutineJob } from '../../state/records'

/** All jobs of a routine in their order. */
export const JobsListLargeComponent = memo(function JobsListLargeComponent({ jobs }: { jobs: readonly RoutineJob[] }) {
  // Returns a plain array without a wrapping view, so the parent lays out the cards directly and
  // an empty list adds nothing. The job's id is the key, so a card keeps its identity when the
  // order changes.
  return useSortedJobs(jobs).map(job => <JobItemComponent key={job.id} job={job} />)
})

function JobItemComponent({ job }: { job: RoutineJob }) {
  // The ternary gives null for an empty description. With `&&` the empty string itself would
  // become a child of the View, and React Native allows strings only inside a text. The line
  // limits keep long texts within the card's fixed height.
  return (
    <View style={styles.item}>
      <View style={styles.iconBox}>
        <CachedImage source={{ uri: job.icon_active }} resizeMode="contain" style={styles.icon} />
      </View>
      <View style={styles.texts}>
        <TextComponent numberOfLines={1} style={styles.title}>
          {job.title}
        </TextComponent>
        {job.description ? (
          <TextComponent numberOfLines={2} style={styles.description}>
            {job.description}
          </TextComponent>
        ) : null}
      </View>
    </View>
  )
}

/**
 * The icon box is as high as the card, and its radius of dw(35) is half its side, so it is round
 * except at the bottom left. That corner uses dw(15) and the card's top left dw(35), so the two
 * outlines match.
 */
const styles = StyleSheet.create({
  item: {
    flexDirection: 'row',
    alignItems: 'center',
    width: '100%',
    height: dw(70),
    marginTop: dw(10),
    borderWidth: dw(1),
    borderRadius: dw(15),
    borderTopLeftRadius: dw(35),
    borderColor: COLORS.ICE,
    backgroundColor: COLORS.WHITE,
    ...CARD_SHADOW,
  },
  iconBox: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(70),
    height: dw(70),
    borderRadius: dw(35),
    borderBottomLeftRadius: dw(15),
    backgroundColor: COLORS.ICE,
  },
  icon: { width: dw(40), height: dw(40) },
  texts: { flex: 1, paddingHorizontal: dw(10) },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(16), letterSpacing: -dw(0.41) },
  description: { marginTop: dw(1), fontSize: dw(12), lineHeight: dw(16), letterSpacing: -dw(0.31) },
})
