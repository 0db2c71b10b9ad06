/*
 * Connects the failed requests in the store with a queue that decides which one is visible and for
 * how long. Each change of the error list goes to the queue, which calls back with the request to
 * show or with null. Pressing the toast hides it and opens the backdoor screen.
 */
import { useEffect, useState } from 'react'
import { Animated, StyleSheet } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { getErrorRequests } from '@/core/app-status/selectors'
import type { RequestLogEntry } from '@/core/app-status/slice'
import { navigationService } from '@/core/navigation/navigation-service'
import { ROUTES } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { timing } from '@/ui/animations/combinators'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'
import { createToastQueue, describeFailure } from './toast-queue'

/** Shows developers a toast for every failed request. */
export function ToastsComponent() {
  const errors = useAppSelector(getErrorRequests)
  const [failed, setFailed] = useState<RequestLogEntry | null>(null)
  // The initialiser runs once per mount, so the queue keeps its waiting list and timer across
  // renders. Errors present at that moment count as known and get no toast.
  const [queue] = useState(() => createToastQueue(errors, setFailed))
  // The first run passes the same errors the queue was created with, so it adds nothing.
  useEffect(() => queue.update(errors), [queue, errors])
  // Returns `stop` as the cleanup: on unmount the pending timer is cancelled and can't set state
  // afterwards.
  useEffect(() => queue.stop, [queue])

  const openLog = () => {
    // Goes through the queue instead of clearing `failed` directly, so that the running timer is
    // replaced and the next failure still follows after the pause.
    queue.hide()
    navigationService.navigate(ROUTES.BACK_DOOR)
  }
  // The key gives each request its own `Toast`, so its fade-in starts from zero.
  return failed && <Toast key={failed.id} {...describeFailure(failed)} onPress={openLog} />
}

function Toast({ title, text, onPress }: { title: string; text: string; onPress: () => void }) {
  const { top } = useSafeAreaInsets()
  // Kept in state so that renders reuse one animated value instead of resetting the opacity.
  const [opacity] = useState(() => new Animated.Value(0))
  // Only the appearance is animated; on hiding, the toast is unmounted at once.
  useEffect(() => timing(opacity, { toValue: 1, duration: 200 }).start(), [opacity])
  return (
    <Animated.View role="alert" style={[styles.place, { top: top + dw(15), opacity }]}>
      <TouchableComponent onPress={onPress} style={styles.card}>
        <TextComponent numberOfLines={1} style={styles.title}>
          {title}
        </TextComponent>
        <TextComponent numberOfLines={3} style={styles.text}>
          {text}
        </TextComponent>
      </TouchableComponent>
    </Animated.View>
  )
}

const styles = StyleSheet.create({
  // Above the app's own error banner, which may appear for the same failure.
  place: { position: 'absolute', left: dw(15), right: dw(15), zIndex: 1 },
  card: {
    padding: dw(12),
    borderLeftWidth: dw(5),
    borderLeftColor: COLORS.RED,
    borderRadius: dw(8),
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.PROPER_BLACK, opacity: 0.2, radius: 6, offset: 3 }),
  },
  title: { ...FONT_STYLE.BOLD, color: COLORS.RED },
  text: { marginTop: dw(3), fontSize: dw(12), lineHeight: dw(17) },
})
