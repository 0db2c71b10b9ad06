/*
 * Shows one button whose icon, label and disabled state all follow from a single icon name. The
 * name is derived from the status, and null stands for loading, when bouncing dots replace the
 * icon and the round background. The press itself is left to the parent, which decides between
 * playing and pausing.
 */
import { memo } from 'react'
import { Image, StyleSheet } from 'react-native'
import { t } from '@/core/texts'
import type { PodcastStatus } from '@/platform/audio/podcast'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import type { Picture } from '@/ui/pictures/images'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { isFinished } from './use-podcast'

/**
 * The keys are also the names that `getControlIcon` returns and that `LABELS` is read with, so a
 * new icon needs an entry in both.
 */
const CONTROL_ICONS = {
  pause: { source: require('./icon-pause.png') as Picture, stylesForIcon: { width: dw(28), height: dw(41) } },
  // The margin centres the triangle by eye.
  play: {
    source: require('./icon-play.png') as Picture,
    stylesForIcon: { width: dw(40), height: dw(41), marginLeft: dw(8) },
  },
  done: { source: require('./icon-done.png') as Picture, stylesForIcon: { width: dw(58), height: dw(41) } },
}

const LABELS = { pause: 'CONTROLS.PAUSE', play: 'CONTROLS.PLAY', done: 'CONTROLS.DONE' }

/** The icon for a state; null while the podcast is loading. */
function getControlIcon(status: PodcastStatus): keyof typeof CONTROL_ICONS | null {
  // Has to come first: a podcast that is 'stopped' at its end would otherwise fall through to
  // 'play'. The states left over, such as 'none', 'paused' and 'failed', do show 'play'.
  if (isFinished(status)) return 'done'
  if (status.state === 'playing') return 'pause'
  return status.state === 'buffering' ? null : 'play'
}

type Props = { status: PodcastStatus; isDummy: boolean; onPress: () => void }

/** The round button in the centre of the podcast player. */
export const ControlButtonComponent = memo(function ControlButtonComponent({ status, isDummy, onPress }: Props) {
  // A dummy shows 'play' whatever the status says. While loading, the name is null and the label
  // falls back to 'pause', which fits the press: `AudioPlayerComponent` treats buffering as
  // playing. The button therefore stays enabled while the dots are shown.
  const name = isDummy ? 'play' : getControlIcon(status)
  const icon = name && CONTROL_ICONS[name]
  return (
    <TouchableComponent
      onPress={onPress}
      disabled={isDummy || name === 'done'}
      accessibilityLabel={t(LABELS[name ?? 'pause'])}
      aria-busy={!icon}
      style={[styles.button, !icon && styles.buttonLoading]}
    >
      {icon ? (
        <Image source={icon.source} resizeMode="contain" style={icon.stylesForIcon} />
      ) : (
        <DoubleBounceLoader size={dw(20)} color={COLORS.BLUE_GREEN} />
      )}
    </TouchableComponent>
  )
})

const styles = StyleSheet.create({
  button: {
    alignItems: 'center',
    justifyContent: 'center',
    width: dw(70),
    height: dw(70),
    borderRadius: dw(35),
    backgroundColor: COLORS.BLUE_GREEN,
  },
  // The dots have the same colour.
  buttonLoading: { backgroundColor: COLORS.TRANSPARENT },
})
