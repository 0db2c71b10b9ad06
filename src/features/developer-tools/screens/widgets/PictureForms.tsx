import { StyleSheet, View } from 'react-native'
import { DoubleBounceLoader } from '@/ui/animations/DoubleBounceLoader'
import { FullScreenLoaderComponent } from '@/ui/animations/FullScreenLoaderComponent'
import { SHIMMER_THEMES, ShimmerComponent } from '@/ui/animations/ShimmerComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { Card } from '@/ui/pictures/Card'
import { CircularProgress } from '@/ui/pictures/CircularProgress'
import { DashLineComponent } from '@/ui/pictures/DashLineComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { Form, Row, Stage } from './Forms'
import { LONG } from './samples'

/** No server listens there. */
const MISSING = { uri: 'http://127.0.0.1:9/missing.png' }

const RING = { size: dw(60), width: dw(5), tintColor: COLORS.FADED_ORANGE, backgroundColor: COLORS.LIGHT_PEACH }

export function PictureForms() {
  return (
    <>
      <Form name="card, with and without a shadow">
        <Card>
          <TextComponent numberOfLines={3}>{LONG}</TextComponent>
        </Card>
        <Card isShadowVisible={false} style={styles.second}>
          <TextComponent>A</TextComponent>
        </Card>
      </Form>
      <Form name="picture: of the app, with round corners, unreachable, unreachable with a preview, none">
        <Row>
          <CachedImage source={IMAGES.BG_GRADIENT_GREEN} style={styles.picture} />
          <CachedImage source={IMAGES.BG_TODAY} style={[styles.picture, styles.round]} />
          <CachedImage source={MISSING} style={styles.picture} />
          <CachedImage source={MISSING} style={styles.picture} preview={<ShimmerComponent />} />
          <CachedImage source={null} style={styles.picture} />
        </Row>
      </Form>
      <Form name="shimmer in its three colours, and its content">
        <Row>
          {Object.entries(SHIMMER_THEMES).map(([name, colors]) => (
            <ShimmerComponent key={name} shimmerColors={colors} />
          ))}
          <ShimmerComponent isContentVisible>
            <TextComponent>Loaded</TextComponent>
          </ShimmerComponent>
        </Row>
      </Form>
      <Form name="ring: empty, a little, more than half, full">
        <Row>
          {[0, 5, 60, 100].map(fill => (
            <CircularProgress key={fill} fill={fill} {...RING}>
              <TextComponent>{fill}</TextComponent>
            </CircularProgress>
          ))}
        </Row>
      </Form>
      <Form name="loaders">
        <Stage height={90} color={COLORS.GREYISH_TEAL}>
          <FullScreenLoaderComponent isLoading />
        </Stage>
        <Stage height={90} color={COLORS.GREYISH_TEAL}>
          <FullScreenLoaderComponent isLoading customLoader={<DoubleBounceLoader />} />
        </Stage>
      </Form>
      <Form name="dashed lines">
        <View style={styles.lines}>
          <DashLineComponent color={COLORS.SEA} isHorizontal strokeLength={8} />
          <DashLineComponent color={COLORS.TERRACOTTA} />
        </View>
      </Form>
    </>
  )
}

const styles = StyleSheet.create({
  second: { marginTop: dw(14) },
  picture: { width: dw(70), height: dw(70) },
  round: { borderRadius: dw(35) },
  lines: { height: dw(50), marginHorizontal: dw(20) },
})
