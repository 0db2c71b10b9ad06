/*
 * Arranges the spheres, followed by the button for adding one, in a grid that fills from top to
 * bottom and then sideways. It keeps no state: the active spheres come from the caller, and
 * presses go back to it. Each cell finds out whether it is active by comparing its sphere with the
 * active ones through `isSameSphere`, not by object identity.
 */
import { ScrollView, StyleSheet, View } from 'react-native'
import { t } from '@/core/texts'
import { ICONS_NAMES } from '@/features/journal/state/constants'
import type { LifeSphere } from '@/features/journal/state/records'
import { dw } from '@/ui/theme/dimensions'
import { isSameSphere } from './sphere-choice'
import { COLUMN, SphereItem } from './SphereItem'

type Props = {
  spheres: readonly LifeSphere[]
  activeSpheres: readonly LifeSphere[]
  activeSphereHandler: (sphere: LifeSphere) => void
  openAddModal: () => void
}

const ROWS = 3

/**
 * The life spheres in columns of three, with a button to add custom ones. More than three columns scroll horizontally.
 */
export function SpherePicker(props: Props) {
  const { spheres, activeSpheres, activeSphereHandler, openAddModal } = props
  // The key joins id and title, so spheres with the same id but different titles stay distinct. A
  // sphere without a title gets a translated one by its id, such as SPHERES.SPHERE_4 for 4.
  const items = [
    ...spheres.map(sphere => (
      <SphereItem
        key={`${sphere.id}/${sphere.title}`}
        iconName={sphere.name}
        title={sphere.title ?? t(`SPHERES.SPHERE_${sphere.id}`)}
        isActive={activeSpheres.some(active => isSameSphere(active, sphere))}
        onPress={() => activeSphereHandler(sphere)}
      />
    )),
    <SphereItem
      key="add"
      isAdding
      iconName={ICONS_NAMES.PLUS}
      title={t('SPHERES.SPHERE_ADD')}
      onPress={openAddModal}
    />,
  ]
  // Ten spheres and the button make 11 items, so there are ceil(11 / 3) = 4 columns, the last with
  // two items. The button is always there, so there is at least one column.
  const columns = Array.from({ length: Math.ceil(items.length / ROWS) }, (_, i) =>
    items.slice(i * ROWS, (i + 1) * ROWS),
  )
  return (
    <ScrollView
      horizontal
      showsHorizontalScrollIndicator={false}
      snapToInterval={COLUMN}
      disableIntervalMomentum
      decelerationRate="fast"
      style={styles.grid}
      contentContainerStyle={styles.content}
    >
      {columns.map((column, index) => (
        <View key={index}>{column}</View>
      ))}
    </ScrollView>
  )
}

/**
 * The content grows to the full width, so that a few columns are centred. More columns make it
 * wider, and it scrolls.
 */
const styles = StyleSheet.create({
  grid: { flexGrow: 0 },
  content: { flexGrow: 1, justifyContent: 'center', paddingHorizontal: dw(43) },
})
