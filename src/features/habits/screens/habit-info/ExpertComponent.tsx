/*
 * Draws one row with a round photo and a text, in which the semi-bold name and the description are
 * joined by a comma.
 */
import { memo } from 'react'
import { StyleSheet, View } from 'react-native'
import { CachedImage } from '@/ui/pictures/CachedImage'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'

type Props = { name?: string; description?: string; /** URL. */ photo?: string }

/** The expert who recommends the habit. */
export const ExpertComponent = memo(function ExpertComponent({ name, description, photo }: Props) {
  // The row needs all three values: without a description, for example, the text would end in a
  // comma. An empty string counts as missing too. Returning null also drops the row's top margin,
  // so no gap is left.
  if (!name || !description || !photo) return null
  return (
    <View style={styles.row}>
      <CachedImage source={{ uri: photo }} resizeMode="cover" style={styles.photo} />
      <TextComponent style={styles.text}>
        <TextComponent style={styles.name}>{name}</TextComponent>, {description}
      </TextComponent>
    </View>
  )
})

const styles = StyleSheet.create({
  row: { flexDirection: 'row', marginTop: dw(16) },
  photo: { width: dw(30), height: dw(30), marginVertical: dw(6), marginRight: dw(8), borderRadius: dw(15) },
  // One line is as high as the middle of the photo.
  text: { flex: 1, alignSelf: 'center', fontSize: dw(14), lineHeight: dw(21.98) },
  name: FONT_STYLE.SEMI_BOLD,
})
