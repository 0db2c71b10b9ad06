/*
 * Provides the two headers of a habit's page: a transparent row that lies on the picture, and a
 * white bar with the title. Both draw the same close button and take the same two props for it, so
 * closing and its disabled state work alike in both. Neither holds state; the parent passes the
 * handlers and decides when the white bar is visible.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { SafeAreaView } from 'react-native-safe-area-context'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { CloseButton } from '@/ui/buttons/CloseButton'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { EDGES_TOP } from '@/ui/theme/safe-area-edges'
import { createShadow } from '@/ui/theme/shadow'

type CloseProps = { isCloseDisabled: boolean; onClose: () => void }

/**
 * `styles` is declared further down, which works because it is read only when the component
 * renders, after the module has been evaluated.
 */
const BtnCloseComponent = ({ isCloseDisabled, onClose }: CloseProps) => (
  <CloseButton color="BLACK" hasBg disabled={isCloseDisabled} onPress={onClose} style={styles.button} />
)

/** The close button on the picture. */
export const HeaderComponent = memo(function HeaderComponent({
  keyShare,
  ...close
}: CloseProps & { keyShare: string }) {
  // The rest props hold just the close button's props, as `keyShare` is taken out for the id. With
  // `box-none` the row itself takes no touches, so those beside the button reach what lies
  // beneath.
  return (
    <SharedElement id={`${ID.HEADER}/${keyShare}`} style={styles.onPicture}>
      <BtnCloseComponent {...close} />
    </SharedElement>
  )
})

/** A header with the name and the close button, which appears when both have scrolled away. */
export const DroppingHeaderComponent = memo(function DroppingHeaderComponent(props: CloseProps & { title: string }) {
  const { title, ...close } = props
  return (
    <SafeAreaView edges={EDGES_TOP} style={styles.bar}>
      <View style={styles.row}>
        <TextComponent numberOfLines={1} style={styles.title}>
          {title}
        </TextComponent>
        <View style={styles.close}>
          <BtnCloseComponent {...close} />
        </View>
      </View>
    </SafeAreaView>
  )
})

/**
 * The absolute `close` box spans the full height of the row and centres the button in it, without
 * shifting the title. The title's padding of dw(40) on both sides leaves room for the button.
 */
const styles = StyleSheet.create({
  button: { alignSelf: 'center', marginRight: dw(10) },
  onPicture: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    height: dw(44),
    marginTop: HEADER_OFFSET,
    pointerEvents: 'box-none',
  },
  bar: {
    backgroundColor: COLORS.WHITE,
    ...createShadow({ color: COLORS.GREYISH, opacity: 0.3, radius: 4, offset: 2 }),
  },
  row: { justifyContent: 'center', height: dw(44) },
  title: {
    ...FONT_STYLE.SEMI_BOLD,
    paddingHorizontal: dw(40),
    fontSize: dw(18),
    letterSpacing: -dw(0.46),
    textAlign: 'center',
  },
  close: { position: 'absolute', top: 0, right: 0, bottom: 0, justifyContent: 'center' },
})
