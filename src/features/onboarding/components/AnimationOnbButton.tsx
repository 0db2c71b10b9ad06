/*
 * Draws an answer that can be pressed, with an optional picture and subtitle, and gives it a
 * tinted box and text while it is chosen. The chosen look follows `isActive` if the caller passes
 * it, and otherwise local state that flips on press. Layout is left to the style props, which the
 * card and line variants fill in. Props that the button does not use itself go on to
 * `TouchableComponent`.
 */
import { useState } from 'react'
import { Image, StyleSheet, View, type ImageStyle, type StyleProp, type TextStyle, type ViewStyle } from 'react-native'
import { TouchableComponent, type TouchableProps } from '@/ui/buttons/TouchableComponent'
import { CachedImage } from '@/ui/pictures/CachedImage'
import type { Picture } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { createShadow } from '@/ui/theme/shadow'

/**
 * `id`, `onPress` and `children` are taken out of the touchable's props because the button defines
 * the first two in its own way, with `Id` typed by the caller, and builds its content itself.
 */
export type OnbButtonProps<Id extends string | number> = Omit<TouchableProps, 'id' | 'onPress' | 'children'> & {
  id: Id
  title: string
  subtitle?: string | null
  image?: Picture | { uri: string }
  /** Without it the button keeps its own state. */
  isActive?: boolean
  onPress?: (id: Id, isActive: boolean) => unknown
  rootStyle?: StyleProp<ViewStyle>
  activeStyle?: StyleProp<ViewStyle>
  /** Border colour of a chosen answer. */
  selectedColor?: string
  contentStyle?: StyleProp<ViewStyle>
  textContentContainerStyle?: StyleProp<ViewStyle>
  imageStyle?: StyleProp<ImageStyle>
  titleStyle?: StyleProp<TextStyle>
  subtitleStyle?: StyleProp<TextStyle>
}

/**
 * An answer with a picture that is highlighted when chosen. `AnimationOnbLine` and `AnimationOnbCard` define its
 * layout.
 */
export function AnimationOnbButton<Id extends string | number>(props: OnbButtonProps<Id>) {
  // With the transparent default a chosen answer shows no border, only the changed background,
  // shadow and text colour.
  const { id, title, subtitle, image, isActive, onPress, selectedColor = COLORS.TRANSPARENT, ...looks } = props
  // The props are peeled off in steps until `touchable` holds just what the touchable should get.
  // A new prop of the button has to be taken out here too, or it is passed on with the rest.
  const { rootStyle, style, activeStyle, contentStyle, textContentContainerStyle, ...others } = looks
  const { imageStyle, titleStyle, subtitleStyle, ...touchable } = others
  const [wasChosen, setWasChosen] = useState(isActive === true)
  // `??` lets an explicit false win over the local state; only undefined falls back to it.
  const isChosen = isActive ?? wasChosen
  // Comes last in the style lists of both texts, so it overrides a colour from `titleStyle` or
  // `subtitleStyle`. When it is false, React Native ignores it.
  const color = isChosen && styles.chosen
  // A `{ uri }` object is drawn by `CachedImage`, while a bundled picture that is a plain number
  // goes to `Image`.
  const Picture = typeof image === 'object' ? CachedImage : Image
  return (
    <TouchableComponent
      {...touchable}
      aria-pressed={isChosen}
      onPress={() => {
        setWasChosen(!wasChosen)
        return onPress?.(id, !wasChosen)
      }}
      style={[
        styles.box,
        rootStyle,
        style,
        isChosen && [styles.chosenBox, { borderColor: selectedColor }, activeStyle],
      ]}
    >
      <View style={contentStyle}>
        {image ? <Picture source={image as Picture} resizeMode="contain" style={imageStyle} /> : null}
        <View style={textContentContainerStyle}>
          <TextComponent numberOfLines={2} style={[styles.title, titleStyle, color]}>
            {title}
          </TextComponent>
          {subtitle ? (
            <TextComponent
              numberOfLines={1}
              maxFontSizeMultiplier={1} // so that the line still holds it
              style={[styles.subtitle, subtitleStyle, color]}
            >
              {subtitle}
            </TextComponent>
          ) : null}
        </View>
      </View>
    </TouchableComponent>
  )
}

const styles = StyleSheet.create({
  box: {
    justifyContent: 'center',
    // Always has a width, so that nothing moves when the border becomes visible.
    borderWidth: dw(2),
    borderColor: COLORS.TRANSPARENT,
    borderRadius: dw(18),
    backgroundColor: COLORS.WHITE,
  },
  chosenBox: {
    backgroundColor: COLORS.VERY_LIGHT_PINK_FOUR,
    ...createShadow({ color: COLORS.SALOMIE, opacity: 0.42, radius: dw(13) }),
  },
  title: { ...FONT_STYLE.SEMI_BOLD, fontSize: dw(18), letterSpacing: dw(-0.46), textAlign: 'center' },
  subtitle: { fontSize: dw(14), letterSpacing: dw(-0.36), textAlign: 'center' },
  chosen: { color: COLORS.DUSTY_ORANGE },
})
