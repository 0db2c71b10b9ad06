import { memo } from 'react'
import { FlatList, StyleSheet } from 'react-native'
import { AnimationOnbLine } from '@/features/onboarding/components/AnimationOnbLine'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import type { CatalogueHabit } from '../../state/records'

type Props = {
  data: readonly CatalogueHabit[]
  /** Id of the habit that is being added. No other one can be chosen meanwhile. */
  pickedId: number | null
  onItemPress: (habit: CatalogueHabit) => void
}

/** A list of habits to choose from. */
export const TopListContainer = memo(function TopListContainer({ data, pickedId, onItemPress }: Props) {
  return (
    <FlatList
      data={data}
      extraData={pickedId}
      keyExtractor={({ id }) => String(id)}
      renderItem={({ item }) => (
        <AnimationOnbLine
          id={item.id}
          title={item.name}
          subtitle={item.description}
          image={{ uri: item.icon_active }}
          selectedColor={COLORS.FADED_ORANGE}
          isActive={item.id === pickedId}
          disabled={pickedId !== null}
          onPress={() => onItemPress(item)}
          style={styles.row}
          imageStyle={styles.picture}
          textContentContainerStyle={styles.texts}
          titleStyle={styles.left}
          subtitleStyle={styles.left}
        />
      )}
      bounces={false}
      showsVerticalScrollIndicator={false}
      style={styles.list}
      contentContainerStyle={styles.content}
    />
  )
})

const styles = StyleSheet.create({
  list: { flex: 1 },
  content: { gap: dh(10), paddingTop: dh(25), paddingBottom: dh(15) },
  row: { height: dw(65), backgroundColor: COLORS.DUCK_EGG_BLUE },
  picture: { width: dw(38), height: dw(38), marginHorizontal: dw(15) },
  texts: { flex: 1, paddingRight: dw(15) },
  left: { textAlign: 'left' },
})
