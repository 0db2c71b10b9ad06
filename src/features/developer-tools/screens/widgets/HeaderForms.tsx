import { useState } from 'react'
import { Animated, View } from 'react-native'
import { ControlHeaderIconComponent, RIGHT_SIDE_TYPE } from '@/ui/headers/ControlHeaderIconComponent'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { HeaderScrollableComponent } from '@/ui/headers/HeaderScrollableComponent'
import { HeaderScrollableSmallComponent } from '@/ui/headers/HeaderScrollableSmallComponent'
import { Progress } from '@/ui/headers/Progress'
import { ShadowComponent } from '@/ui/headers/ShadowComponent'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { Form, Stage } from './Forms'
import { LONG } from './samples'

const nothing = () => undefined

export function HeaderForms() {
  const [scroll] = useState(() => new Animated.Value(0))
  const onScroll = Animated.event([{ nativeEvent: { contentOffset: { y: scroll } } }], { useNativeDriver: false })
  return (
    <>
      <Form name="control header: cross, done, done disabled, long title">
        <ControlHeaderIconComponent title="Name" onPressBack={nothing} />
        <ControlHeaderIconComponent title="Name" onPressBack={nothing} rightSideType={RIGHT_SIDE_TYPE.DONE} />
        <ControlHeaderIconComponent isShowBack={false} disabledClose rightSideType={RIGHT_SIDE_TYPE.DONE} />
        <ControlHeaderIconComponent title={LONG.slice(0, 60)} onPressBack={nothing} />
      </Form>
      <Form name="progress 0, 2 and 9 of 5">
        {[0, 2, 9].map(current => (
          <View key={current} style={{ marginBottom: dw(14) }}>
            <Progress count={5} current={current} />
          </View>
        ))}
      </Form>
      <Form name="content header">
        <HeaderComponent title="Journey" onBackPress={nothing} onSharePress={nothing} onClosePress={nothing} />
        <HeaderComponent title={LONG} onBackPress={nothing} />
        <HeaderComponent title="Statistics" onClosePress={nothing} />
      </Form>
      <Form name="shadow of a header over scrolled content">
        <View style={{ height: dw(50), backgroundColor: COLORS.WHITE }}>
          <ShadowComponent scrollYAnimatedValue={new Animated.Value(100)} />
        </View>
      </Form>
      <Form name="collapsing header (scroll it)">
        <Stage height={420}>
          <Animated.ScrollView
            onScroll={onScroll}
            scrollEventThrottle={16}
            contentContainerStyle={{ paddingTop: dw(100) }}
          >
            <TextComponent style={{ padding: dw(20), fontSize: dw(20) }}>{LONG}</TextComponent>
          </Animated.ScrollView>
          <HeaderScrollableComponent
            title="Journal"
            bg={IMAGES.BG_REFLECTION_BROWN}
            scrollValue={scroll}
            onBackPress={nothing}
          />
        </Stage>
      </Form>
      <Form name="small header over scrolled content">
        <Stage height={90}>
          <HeaderScrollableSmallComponent
            title="Submit a request"
            bg={IMAGES.BG_TODAY}
            scrollValue={new Animated.Value(100)}
            onBackPress={nothing}
          />
        </Stage>
      </Form>
    </>
  )
}
