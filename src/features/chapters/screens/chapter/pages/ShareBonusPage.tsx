import { StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { dw } from '@/ui/theme/dimensions'
import { PAPER_SHADOW } from '@/ui/theme/shadow'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { PageTitle } from '../../../components/PageTitle'
import { WrapperContent } from '../../../components/WrapperContent'
import type { PageProps } from './page-props'

/** A page with a picture to share. */
export function ShareBonusPage({ data, button, animValue }: PageProps<'share_bonus'>) {
  const { title, file } = data.content
  return (
    <View style={styles.page}>
      <FadeInVertical progress={animValue} window={[0, 0.6]}>
        <PageTitle text={title} style={styles.title} />
      </FadeInVertical>
      <WrapperContent button={button} style={styles.container}>
        <FadeInVertical progress={animValue} window={[0.4, 1]} style={styles.frame}>
          <CachedImage source={{ uri: file }} style={styles.picture} />
        </FadeInVertical>
      </WrapperContent>
    </View>
  )
}

const styles = StyleSheet.create({
  page: { flexGrow: 1 },
  title: { width: dw(245), fontSize: dw(24), lineHeight: dw(32) },
  container: { alignItems: 'center', paddingBottom: dw(25) },
  frame: { borderRadius: dw(15), ...PAPER_SHADOW },
  picture: { width: dw(345), height: dw(345), borderRadius: dw(15) },
})
