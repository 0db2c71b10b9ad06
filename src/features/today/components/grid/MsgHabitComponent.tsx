/*
 * Fills the small card of a habit with a message instead of its picture: an optional icon, a
 * one-line title and something that looks like a button. The whole face is one touch target, so a
 * tap on the icon or the title answers the message just as a tap on the caption does. The answer
 * itself is left to the dispatched action; nothing is kept here.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppDispatch } from '@/core/store/hooks'
import { answerMessage } from '@/features/coach/components/answer-message'
import { getMessageIcon, toPicture } from '@/features/coach/components/message-picture'
import type { CoachMessage } from '@/features/coach/state/records'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

/** The coach's message about a habit, shown in place of the habit on its small card. */
export const MsgHabitComponent = memo(function MsgHabitComponent({ messageData }: { messageData: CoachMessage }) {
  // The title stands in only when shortTitle is undefined. A null or an empty string would be kept
  // and leave the line blank.
  const { title, shortTitle = title, btnText } = messageData
  const dispatch = useAppDispatch()
  const icon = getMessageIcon(messageData)
  return (
    <TouchableComponent
      style={styles.face}
      hasOpacity={false}
      disableOnPromise
      onPress={() => dispatch(answerMessage(messageData))}
    >
      {icon ? <CachedImage source={toPicture(icon)} resizeMode="contain" style={styles.icon} /> : null}
      <TextComponent numberOfLines={1} style={styles.title}>
        {shortTitle}
      </TextComponent>
      <View style={styles.button}>
        <TextComponent style={styles.caption}>{btnText}</TextComponent>
      </View>
    </TouchableComponent>
  )
})

/**
 * The face is dw(24) narrower than its parent because of its margin, and the title's negative side
 * margins give it dw(18) of that back. The button's radius is half its height, which makes its
 * ends round.
 */
const styles = StyleSheet.create({
  // Smaller than the card's disc, so that a finger can hit the ring around it, which opens the habit.
  face: { flex: 1, margin: dw(12), borderRadius: 9999, alignItems: 'center', justifyContent: 'center' },
  icon: { width: dw(31), height: dw(31) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    // As wide as the disc.
    maxWidth: dw(105),
    marginVertical: dw(5),
    marginHorizontal: dw(-9),
    fontSize: dw(16),
    letterSpacing: dw(-0.41),
  },
  button: {
    height: dw(24),
    minWidth: dw(60),
    borderRadius: dw(12),
    paddingHorizontal: dw(9),
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: COLORS.DUSTY_ORANGE,
  },
  caption: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(10), letterSpacing: dw(-0.26), color: COLORS.WHITE },
})
