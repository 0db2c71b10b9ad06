/*
 * Provides the frame that entry sheets share: a header, scrolling content and a menu with edit and
 * delete. The scroll offset goes from the scroller into one animated value, which the header reads
 * for its shadow. A menu choice comes back as an index and is turned into the caller's action.
 * Closing is left to the caller's `onClose`, whose callback lets an action wait until the sheet
 * has gone.
 */
import { useRef, useState, type ReactNode } from 'react'
import { Animated, StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { AC, AE } from '@/core/analytics/names'
import { trackEvent } from '@/core/analytics/track-event'
import { DATE_FORMAT_TEXT } from '@/core/dates/constants'
import { formatDate } from '@/core/dates/date'
import { t } from '@/core/texts'
import { IS_ANDROID } from '@/platform/device/os'
import { ActionSheet, type ActionSheetHandle } from '@/ui/dialogs/ActionSheet'
import { showNotificationError } from '@/ui/dialogs/banner'
import { Modal } from '@/ui/dialogs/Modal'
import { useScrollEvent } from '@/ui/lists/use-scroll-event'
import { COLORS } from '@/ui/theme/colors'
import { BOTTOM_OFFSET, dh } from '@/ui/theme/dimensions'
import { THEMES_NAMES, type ThemeName } from '../themes'
import { Header } from './Header'

type Props = {
  visible: boolean
  /** Shows the menu to edit and delete the entry. */
  canEditInfo?: boolean
  color?: ThemeName
  date: Date
  /** `then` is called once the sheet has gone. */
  onClose: (then?: () => void) => void
  onHidden?: () => void
  onEdit: () => void
  /** Deletes the entry. Resolves to a falsy value if that has failed. */
  onDelete: () => Promise<unknown>
  children: ReactNode
}

/**
 * These are positions in the `options` of the action sheet below. Both must be reordered together,
 * or a press would run the wrong action.
 */
const [EDIT, DELETE, CANCEL] = [0, 1, 2]

/** The sheet that shows an entry. */
export function ModalReflectionInfoWrapper(props: Props) {
  const { visible, canEditInfo = true, color, date, onClose, onHidden, onEdit, onDelete, children } = props
  const insets = useSafeAreaInsets()
  // Stays null if `canEditInfo` is false, since no action sheet is rendered then.
  const menu = useRef<ActionSheetHandle>(null)
  // The state initializer creates the value once, so it survives later renders.
  const [scrollValue] = useState(() => new Animated.Value(0))
  const onScroll = useScrollEvent(scrollValue)
  const openMenu = () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.view.menu_open)
    menu.current?.show()
  }
  // Used by the close button and by the modal itself. Edit and delete call `onClose` directly and
  // so don't send this event.
  const close = () => {
    trackEvent(AC.REFLECTION, AE.REFLECTION.view.close)
    onClose()
  }
  // A rejection is turned into false, so that it leads to the same message as a falsy result.
  // Success shows nothing.
  const remove = async () => {
    const isDeleted = await onDelete().catch(() => false)
    if (!isDeleted) showNotificationError({ text: t('REFLECTION.LIST.NOT_DELETED') })
  }
  // Deletion waits until the sheet has gone, so its error message isn't raised while the sheet is
  // open. Editing leaves the closing to `onEdit`, because the diary and insight sheets time it
  // differently.
  const choose = (index: number) => {
    if (index === EDIT) onEdit()
    if (index === DELETE) onClose(() => void remove())
    if (index === CANCEL) trackEvent(AC.REFLECTION, AE.REFLECTION.view.menu_close)
  }
  const texts = 'MODALS.REFLECTION_INFO.ACTION_SHEET'
  // The green theme sets its own fogging colour; other themes, or none, leave the choice to the
  // modal.
  return (
    <Modal
      visible={visible}
      onClose={close}
      onModalHide={onHidden}
      foggingColor={color === THEMES_NAMES.GREEN ? COLORS.SLATE : undefined}
    >
      <View style={styles.sheet}>
        <Header date={date} canEditInfo={canEditInfo} onClose={close} onMenu={openMenu} scrollValue={scrollValue} />
        <Animated.ScrollView
          onScroll={onScroll}
          scrollEventThrottle={16}
          alwaysBounceVertical={false}
          style={styles.scroller}
          contentContainerStyle={{ paddingBottom: insets.bottom + dh(24) }}
        >
          {children}
        </Animated.ScrollView>
      </View>
      {canEditInfo ? (
        <ActionSheet
          ref={menu}
          title={t(`${texts}.TITLE`, { date: formatDate(date, DATE_FORMAT_TEXT) })}
          options={[t(`${texts}.EDIT`), t(`${texts}.DELETE`), t(`${texts}.CANCEL`)]}
          destructiveButtonIndex={DELETE}
          cancelButtonIndex={CANCEL}
          onPress={choose}
        />
      ) : null}
    </Modal>
  )
}

/**
 * `scroller` fills what the header leaves of the sheet's height. `flexShrink` lets the sheet get
 * lower if there is less room.
 */
const styles = StyleSheet.create({
  sheet: { flexShrink: 1, height: dh(627) - (IS_ANDROID ? BOTTOM_OFFSET : 0) },
  scroller: { flex: 1 },
})
