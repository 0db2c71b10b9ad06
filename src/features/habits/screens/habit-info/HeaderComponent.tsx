import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { dw, HEADER_OFFSET } from '@/ui/theme/dimensions'
import { BtnCloseComponent } from './BtnCloseComponent'

type Props = { keyShare: string; isCloseDisabled: boolean; onClose: () => void }

/** The close button on the picture. */
export const HeaderComponent = memo(function HeaderComponent({ keyShare, isCloseDisabled, onClose }: Props) {
  return (
    <SharedElement id={`${ID.HEADER}/${keyShare}`} style={styles.row}>
      <BtnCloseComponent disabled={isCloseDisabled} onPress={onClose} />
    </SharedElement>
  )
})

const styles = StyleSheet.create({
  row: {
    flexDirection: 'row',
    justifyContent: 'flex-end',
    height: dw(44),
    marginTop: HEADER_OFFSET,
    pointerEvents: 'box-none',
  },
})
