/*
 * Lays out the detail page of a catalogue habit or routine: background, picture, label, name,
 * facts, expert, description and, for routines, the jobs. Most parts are wrapped in shared
 * elements whose ids combine a part name with keyShare. The store is asked only whether the entry
 * is new or top; everything else comes from the habit record. Parts whose data is missing are left
 * out.
 */
import { memo } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { APP_INVITE_LINK_ROUTINE } from '@/core/settings/invite-links'
import { useAppSelector } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { share, SHARE_TYPES } from '@/features/discover/components/share'
import { IS_ANDROID } from '@/platform/device/os'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { IMAGES } from '@/ui/pictures/images'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { HIT_SLOP_10 } from '@/ui/theme/hit-slops'
import { InfoBlockComponent } from '../../components/InfoBlockComponent'
import { getIsNewHabitRoutine, getIsTopHabitRoutine } from '../../state/getters'
import { TYPES_HABIT } from '../../state/habit-constants'
import type { CatalogueHabit } from '../../state/records'
import { HEIGHT_CONTAINER } from './BottomBtnComponent'
import { JobsListLargeComponent } from './JobsListLargeComponent'

/**
 * The keyShare ends the id of each shared element here, so it must differ between habits whose
 * elements should not be mixed up.
 */
type Props = { habit: CatalogueHabit; keyShare: string }

/** The details of a habit or routine, below its picture. */
export const BodyComponent = memo(function BodyComponent({ habit, keyShare }: Props) {
  const { id, type, name, jobs, icon_active } = habit
  // Only routines get the share button and the list of jobs.
  const isRoutine = type === TYPES_HABIT.ROUTINE
  // Both flags can be true together. There is room for one label, and the new one then wins over
  // the top one.
  const isTop = useAppSelector(state => getIsTopHabitRoutine(state, { habitId: id, habitType: type }))
  const isNew = useAppSelector(state => getIsNewHabitRoutine(state, { habitId: id, habitType: type }))
  // Null for a habit, in which case the head row holds just the name. On Android the button is
  // used directly, without the shared element around it that other platforms get.
  const shareButton = isRoutine ? (
    <TouchableComponent
      hitSlop={HIT_SLOP_10}
      accessibilityLabel={t('CONTROLS.SHARE')}
      onPress={() => share(SHARE_TYPES.ROUTINE, { url: icon_active, appLink: APP_INVITE_LINK_ROUTINE })}
    >
      <Image source={IMAGES.ICON_SHARE_BLACK} style={styles.share} />
    </TouchableComponent>
  ) : null

  // The order matters: background and watercolour come first, so the siblings after them are drawn
  // on top. The long description is preferred, with the short one as fallback when it is empty or
  // missing. The jobs condition ends in null because a bare length of 0 would be rendered as a
  // number outside a text component.
  return (
    <View style={styles.body}>
      <SharedElement id={`${ID.BG}/${keyShare}`} style={styles.background} />
      <SharedElement id={`${ID.AQUARELLE}/${keyShare}`} style={styles.aquarelle}>
        <Image source={IMAGES.BG_COMMENTS} style={styles.aquarellePicture} />
      </SharedElement>
      {(isTop || isNew) && (
        <SharedElement id={`${ID.LABEL_TO}/${keyShare}`} style={styles.label}>
          <Image source={isNew ? IMAGES.LABEL_NEW : IMAGES.LABEL_TOP} style={styles.labelPicture} />
        </SharedElement>
      )}
      <View style={styles.head}>
        <SharedElement id={`${ID.TITLE}/${keyShare}`} style={styles.name}>
          <TextComponent role="heading" style={styles.nameText}>
            {name}
          </TextComponent>
        </SharedElement>
        {!IS_ANDROID && shareButton ? (
          <SharedElement id={`${ID.SHARE}/${keyShare}`}>{shareButton}</SharedElement>
        ) : (
          shareButton
        )}
      </View>
      <SharedElement id={`${ID.INFO_BLOCK}/${keyShare}`} style={styles.info}>
        <InfoBlockComponent
          habit={habit}
          style={styles.infoLine}
          styleIcon={styles.infoIcon}
          styleText={styles.infoText}
        />
        <ExpertComponent habit={habit} />
        <TextComponent style={styles.description}>{habit.description_long || habit.description}</TextComponent>
        {isRoutine && jobs?.length ? (
          <>
            <TextComponent role="heading" style={styles.jobsTitle}>
              {t('HABIT_SELECT.YOUR_JOBS')}
            </TextComponent>
            <JobsListLargeComponent jobs={jobs} />
          </>
        ) : null}
        <SharedElement id={`${ID.EMPTY}/${keyShare}`} style={styles.empty} />
      </SharedElement>
    </View>
  )
})

/** The expert who recommends the habit. */
function ExpertComponent({ habit }: { habit: CatalogueHabit }) {
  // Renamed to short local names, since the record keeps the expert's data in three flat fields.
  const { expert_name: name, expert_description: description, expert_photo: photo } = habit
  // All three are needed: with only a name and a photo, for instance, the whole block is left out
  // instead of showing a gap or a dangling comma.
  if (!name || !description || !photo) return null
  return (
    <View style={styles.expert}>
      <CachedImage source={{ uri: photo }} resizeMode="cover" style={styles.expertPhoto} />
      <TextComponent style={styles.expertText}>
        <TextComponent style={FONT_STYLE.SEMI_BOLD}>{name}</TextComponent>, {description}
      </TextComponent>
    </View>
  )
}

/**
 * The bottom padding adds the height of the container from BottomBtnComponent to the usual dw(25),
 * which keeps that much space free below the details. Background, watercolour, label and the empty
 * overlay are positioned absolutely, take no part in the layout and ignore touches; without that
 * the overlay would cover the info block. The label starts dw(16) above the body's top edge. The
 * expert's photo is round because its radius, dw(15), is half its side of dw(30).
 */
const styles = StyleSheet.create({
  body: { flexGrow: 1, paddingHorizontal: dw(25), paddingBottom: HEIGHT_CONTAINER + dw(25) },
  background: {
    ...StyleSheet.absoluteFill,
    borderTopLeftRadius: dw(15),
    borderTopRightRadius: dw(15),
    backgroundColor: COLORS.WHITE,
    pointerEvents: 'none',
  },
  aquarelle: {
    position: 'absolute',
    right: 0,
    bottom: -dw(135),
    left: 0,
    aspectRatio: 125 / 149,
    pointerEvents: 'none',
  },
  aquarellePicture: { width: '100%', height: '100%', resizeMode: 'stretch' },
  // The picture has transparent margins above and below the ribbon.
  label: { position: 'absolute', top: -dw(16), right: dw(22), width: dw(48), height: dw(51), pointerEvents: 'none' },
  labelPicture: { width: '100%', height: '100%', resizeMode: 'contain' },
  head: { flexDirection: 'row', alignItems: 'center', marginTop: dw(25) },
  name: { flex: 1, marginRight: dw(10) },
  nameText: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24) },
  share: { width: dw(18), height: dw(22), resizeMode: 'contain' },
  info: { flexGrow: 1, paddingBottom: dw(25) },
  infoLine: { marginTop: dw(17) },
  infoIcon: { marginRight: dw(5) },
  infoText: { fontSize: dw(12), letterSpacing: -dw(0.31) },
  expert: { flexDirection: 'row', marginTop: dw(16) },
  expertPhoto: { width: dw(30), height: dw(30), marginVertical: dw(6), marginRight: dw(8), borderRadius: dw(15) },
  // One line is as high as the middle of the photo.
  expertText: { flex: 1, alignSelf: 'center', fontSize: dw(14), lineHeight: dw(21.98) },
  description: { marginTop: dw(20), fontSize: dw(14), lineHeight: dw(23.94) },
  jobsTitle: {
    ...FONT_STYLE.SEMI_BOLD,
    marginTop: dw(25),
    marginBottom: dw(10),
    fontSize: dw(18),
    lineHeight: dw(25.02),
  },
  empty: { ...StyleSheet.absoluteFill, pointerEvents: 'none' },
})
