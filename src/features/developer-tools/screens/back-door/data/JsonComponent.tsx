/*
 * Renders any object as a tree whose branches open on a tap. Entries turns a list into nodes, or
 * into groups if it is long, and an open node passes its own entries back to Entries, so the tree
 * descends one level at a time. Children are only rendered while their parent is open, which keeps
 * a large store cheap to show.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { HIDDEN, hideSecrets, isSecretKey } from '@/core/backend/hide-secrets'
import { copyText } from '@/platform/sharing/copy-text'
import { TouchableComponent } from '@/ui/buttons/TouchableComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { FONT_STYLE } from '@/ui/theme/fonts'
import { getKeyColor } from './key-colors'

/** More entries would take long to render, so they are split into expandable groups. */
const GROUP_SIZE = 500

type Entry = [key: string, value: unknown]

/** Shows data as a tree. A long press on a key copies it with its value. Secrets are hidden in both. */
export const JsonComponent = ({ data }: { data: object }) => <Entries entries={Object.entries(data)} />

function Entries({ entries }: { entries: Entry[] }) {
  if (entries.length <= GROUP_SIZE) return entries.map(([key, value]) => <Node key={key} name={key} value={value} />)
  // For 1200 entries the starts are 0, 500 and 1000, and the last group is labelled "1000 … 1199".
  // A group holds at most GROUP_SIZE entries, so the Entries inside it renders nodes and doesn't
  // split again.
  const starts = Array.from({ length: Math.ceil(entries.length / GROUP_SIZE) }, (_, i) => i * GROUP_SIZE)
  return starts.map(start => <Group key={start} start={start} entries={entries.slice(start, start + GROUP_SIZE)} />)
}

function Group({ start, entries }: { start: number; entries: Entry[] }) {
  const [isOpen, setIsOpen] = useState(false)
  return (
    <View>
      <TouchableComponent onPress={() => setIsOpen(!isOpen)}>
        <TextComponent style={styles.line}>{`${start} … ${start + entries.length - 1}`}</TextComponent>
      </TouchableComponent>
      {isOpen && <Entries entries={entries} />}
    </View>
  )
}

function Node({ name, value: given }: { name: string; value: unknown }) {
  const [isOpen, setIsOpen] = useState(false)
  // A secret is replaced before the nesting check, so a secret object becomes a plain text that
  // cannot be opened. Falsy values stay visible, which shows that a secret is missing.
  const value = given && isSecretKey(name) ? HIDDEN : given
  // Copies the given value, not the displayed one, and hideSecrets covers the key itself as well
  // as the levels below. Undefined becomes null, because JSON.stringify would drop the key.
  const copy = () => void copyText(JSON.stringify(hideSecrets({ [name]: given ?? null }), null, 1))
  // Null needs its own check, since typeof null is 'object' and Object.keys would throw on it.
  const isNested = typeof value === 'object' && value !== null
  const label = (
    <TouchableComponent
      onPress={isNested ? () => setIsOpen(!isOpen) : undefined}
      onLongPress={copy}
      aria-expanded={isNested ? isOpen : undefined}
    >
      <TextComponent style={[styles.line, styles.key, !isNested && { color: getKeyColor(name) }]}>
        {isNested ? `${isOpen ? '▾' : '▸'} ${name}:` : `${name}:`}
      </TextComponent>
    </TouchableComponent>
  )
  if (!isNested) {
    return (
      <View style={styles.row}>
        {label}
        <TextComponent
          selectable
          style={[styles.line, styles.value, /^(number|boolean)$/.test(typeof value) && styles.number]}
        >
          {typeof value === 'string' ? `"${value}"` : String(value)}
        </TextComponent>
      </View>
    )
  }
  // Works for arrays too, whose keys are their indexes: three items show as [3], an object with
  // two fields as {2}.
  const count = Object.keys(value).length
  return (
    <View>
      <View style={styles.row}>
        {label}
        <TextComponent style={[styles.line, styles.count]}>
          {Array.isArray(value) ? `[${count}]` : `{${count}}`}
        </TextComponent>
      </View>
      {isOpen && (
        <View style={styles.inner}>
          <Entries entries={Object.entries(value)} />
        </View>
      )}
    </View>
  )
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'flex-start' },
  line: { paddingVertical: dw(3), fontSize: dw(12), lineHeight: dw(17) },
  key: { ...FONT_STYLE.SEMI_BOLD, marginRight: dw(6), color: COLORS.BLUE_GREEN },
  // In browsers a text is otherwise at least as wide as its longest word.
  value: { flex: 1, minWidth: 0, color: COLORS.COCOA },
  number: { color: '#cc6633' },
  count: { color: `${COLORS.COCOA}90` },
  inner: { paddingLeft: dw(12) },
})
