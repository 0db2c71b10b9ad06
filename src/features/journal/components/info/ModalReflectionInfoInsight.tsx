/*
 * Shows a question, its picture and the person's answer in the common entry sheet. Both menu
 * actions go through the store: editing passes the whole item and the route to return to, and
 * deletion needs just the id. The wrapper decides when to run the deletion, but the delay before
 * editing is arranged here with the callback of `onClose`.
 */
import { StyleSheet, View } from 'react-native'
import type { RouteName } from '@/core/navigation/routes'
import { useAppDispatch } from '@/core/store/hooks'
import { t } from '@/core/texts'
import { changeAnswer } from '@/features/journal/state/answer-question'
import type { ReflectionInsightView } from '@/features/journal/state/insight-answers'
import { deleteReflectionInsight } from '@/features/journal/state/saving'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { ReadingText } from '@/ui/text/ReadingText'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { ModalReflectionInfoWrapper } from './ModalReflectionInfoWrapper'

type Props = {
  visible: boolean
  data: ReflectionInsightView
  /** The route that shows it and to which editing returns. */
  routeName: RouteName
  canEditInfo?: boolean
  onClose: (then?: () => void) => void
  onHidden?: () => void
}

/** Shows the answer to a question from Discover. */
export function ModalReflectionInfoInsight(props: Props) {
  const { visible, data, routeName, canEditInfo, onClose, onHidden } = props
  const { id, date, question, preview, answer } = data
  // The promise from `changeAnswer` is discarded, so its result isn't handled here. The one from
  // the deletion is returned, because the wrapper waits for it and shows an error if it is falsy
  // or rejected.
  const dispatch = useAppDispatch()

  // Once the sheet has gone, which would take the focus from the text.
  const edit = () => onClose(() => void dispatch(changeAnswer(data, routeName)))
  // No colour is passed, so the wrapper doesn't set a fogging colour either.
  return (
    <ModalReflectionInfoWrapper
      visible={visible}
      canEditInfo={canEditInfo}
      date={date}
      onClose={onClose}
      onHidden={onHidden}
      onEdit={edit}
      onDelete={() => dispatch(deleteReflectionInsight(id))}
    >
      <ReflectionInfoInsight question={question} preview={preview} answer={answer} />
    </ModalReflectionInfoWrapper>
  )
}

/** The answer to a question from Discover. */
function ReflectionInfoInsight({
  question,
  preview,
  answer,
}: Pick<ReflectionInsightView, 'question' | 'preview' | 'answer'>) {
  // Without a preview the picture is left out entirely and the texts move up. Of the three texts,
  // the answer is the one that can be selected and copied.
  return (
    <>
      {preview ? <CachedImage source={{ uri: preview }} resizeMode="cover" style={styles.picture} /> : null}
      <View style={styles.texts}>
        <ReadingText role="heading" style={styles.question}>
          {question}
        </ReadingText>
        <ReadingText style={styles.category}>{t('REFLECTION.MODALS.INSIGHT.CATEGORY')}</ReadingText>
        <ReadingText selectable style={styles.answer}>
          {answer}
        </ReadingText>
      </View>
    </>
  )
}

/**
 * The side padding belongs to `texts` and not to a common container, so the picture can span the
 * full width of the sheet.
 */
const styles = StyleSheet.create({
  picture: { width: '100%', height: dw(160) },
  texts: { paddingHorizontal: dw(25), paddingTop: dh(22) },
  question: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(24), lineHeight: dw(32), letterSpacing: dw(-0.62) },
  category: { marginTop: dh(4), color: COLORS.COCOA, fontSize: dw(15), lineHeight: dw(20) },
  answer: { marginTop: dh(20), fontSize: dw(17), lineHeight: dw(26) },
})
