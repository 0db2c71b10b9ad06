import { useRef } from 'react'
import type { View } from 'react-native'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { APP_INVITE_LINK_HABIT_STATISTIC } from '@/core/settings/invite-links'
import { share, SHARE_TYPES } from '@/features/discover/components/share'
import { captureView } from '@/platform/capture/capture'
import type { useOneAtATime } from '@/ui/buttons/use-one-at-a-time'
import { useIsHere } from '@/ui/screens/use-is-here'

const events = AE.STATS.share
const LONGEST_WAIT = 3000
const PAUSE = 100

/** Shares the statistics as a picture. */
export function useShare(run: ReturnType<typeof useOneAtATime>['run']) {
  const picture = useRef<View>(null)
  const isHere = useIsHere()
  const sharePicture = () => {
    trackEvent(AC.STATS, events.open)
    return run(async () => {
      // The picture is rendered after the transition.
      for (let waited = 0; !picture.current && waited < LONGEST_WAIT; waited += PAUSE)
        await new Promise(resolve => setTimeout(resolve, PAUSE))
      // Shares only the text if capturing the picture fails.
      const url = await captureView(picture).catch(() => undefined)
      if (!isHere()) return
      // Not awaited, because the system's dialog stays open until the person closes it.
      void share(SHARE_TYPES.HABIT_STATISTICS, { url, appLink: APP_INVITE_LINK_HABIT_STATISTIC }, result => {
        if ('result' in result) trackEvent(AC.STATS, events.success)
      })
    })
  }
  return { picture, sharePicture }
}
