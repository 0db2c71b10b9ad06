/*
 * Lists the remote configuration as key and value pairs with a search field on top. parseConfig
 * turns the stored object into sorted entries of text with secrets already hidden, and the search
 * then filters those entries on each render.
 */
import { useMemo, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useAppSelector } from '@/core/store/hooks'
import { TextInput } from '@/ui/inputs/TextInput'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dh, dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { parseConfig, type ConfigEntry } from './parse-config'

/** All remote parameters with their current values. */
export function RemoteConfig() {
  const config = useAppSelector(state => state.remoteConfig)
  // Parsing depends on the config alone, so typing in the search field doesn't repeat it.
  const entries = useMemo(() => parseConfig(config), [config])
  const [search, setSearch] = useState('')
  const wanted = search.toLowerCase()
  // Ignores case and looks in the key and in the value as JSON text, so "TRUE" finds a parameter
  // whose value is true. An empty search matches every entry.
  const found = entries.filter(({ key, value }) => [key, value].some(text => text.toLowerCase().includes(wanted)))
  return (
    <View style={styles.frame}>
      <TextInput
        value={search}
        onChangeText={setSearch}
        placeholder="Search..."
        autoCorrect={false}
        autoCapitalize="none"
        style={styles.search}
      />
      {found.map((item, index) => (
        <ConfigItem key={item.key} item={item} index={index} />
      ))}
    </View>
  )
}

/**
 * The index is the position among the found entries, not in the whole config, so the stripes
 * alternate and the first row goes without a line above it during a search too.
 */
const ConfigItem = ({ item, index }: { item: ConfigEntry; index: number }) => (
  <View style={[styles.item, index === 0 ? styles.first : styles.line, index % 2 === 1 && styles.tinted]}>
    <TextComponent style={styles.key}>{item.key}</TextComponent>
    <TextComponent selectable style={styles.value}>
      {item.value}
    </TextComponent>
  </View>
)

const styles = StyleSheet.create({
  frame: {
    overflow: 'hidden',
    borderWidth: 1,
    borderRadius: dw(15),
    borderColor: COLORS.DUSTY_ORANGE,
    backgroundColor: COLORS.WHITE,
  },
  search: {
    ...FONT_STYLE.REGULAR,
    height: dw(45),
    paddingHorizontal: dw(12),
    fontSize: dw(16),
    letterSpacing: 0,
    textAlign: 'left',
  },
  item: { paddingVertical: dw(6), paddingHorizontal: dw(12) },
  first: { paddingTop: dh(10) },
  line: { borderTopWidth: StyleSheet.hairlineWidth, borderTopColor: COLORS.DUSTY_ORANGE },
  tinted: { backgroundColor: `${COLORS.DUSTY_ORANGE}44` },
  key: { ...FONT_STYLE.BOLD, color: COLORS.PROPER_BLACK },
  value: { fontSize: dw(12), lineHeight: dw(17) },
})
