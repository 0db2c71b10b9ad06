/*
 * Puts created and plain styles on real elements and compares what the page computes, so the
 * merging, the written rules and their weight are tested together. A last test compares the class
 * names themselves.
 */
import StyleSheet from './style-sheet.web'

const styles = StyleSheet.create({
  base$raw: { margin: 0, color: 'black', display: 'flex' },
  red: { color: 'red', marginTop: 1 },
  blue: { color: 'blue', margin: 2 },
  wide: { marginHorizontal: 3, flex: 1 },
  still: { flexShrink: 0, opacity: 0.5 },
})

function wear(...style: unknown[]) {
  const [className, inline] = StyleSheet(style)
  const element = document.body.appendChild(document.createElement('p'))
  Object.assign(element, { className })
  // With created styles alone `inline` is undefined, and this adds nothing.
  Object.assign(element.style, inline)
  return getComputedStyle(element)
}

// Some rows turn on the kind of property, not on the order: `red` comes before `blue`, yet its
// `marginTop` of 1 holds against the later `margin` of 2, which is left with the other sides. A
// reset loses even when it comes last, but its `display` stays, as nobody else sets one.
it.each([
  ['later wins', [styles.red, styles.blue], { color: 'blue' }],
  ['in nested lists too', [[styles.blue, [false, null]], [[styles.red]]], { color: 'red' }],
  ['one side wins over all sides', [styles.red, styles.blue], { marginTop: '1px', marginBottom: '2px' }],
  ['and so do two', [styles.wide, styles.blue], { marginLeft: '3px', marginTop: '2px' }],
  ['a part of flex wins over all of it', [styles.still, styles.wide], { flexGrow: '1', flexShrink: '0' }],
  ['anything wins over a reset', [styles.red, styles.base$raw], { color: 'red', display: 'flex' }],
  ["an element's own style wins over what is before it", [styles.red, { color: 'green' }], { color: 'green' }],
  ['but not over what is after it', [{ color: 'green', opacity: 0 }, styles.red], { color: 'red' }],
  ['what is undefined says nothing', [styles.still, { opacity: undefined }], { opacity: '0.5' }],
])('%s', (_, style, expected) => {
  const look = wear(style)
  expect(Object.fromEntries(Object.keys(expected).map(name => [name, look[name as 'color']]))).toEqual(expected)
})

it('finds the class of the same styles again', () => {
  const [first] = StyleSheet([styles.base$raw, styles.red, styles.wide])
  // Nesting and undefined parts leave no trace: both calls put on the same three styles in the
  // same order, and so arrive at the same class.
  expect(
    StyleSheet([
      [styles.base$raw, undefined],
      [styles.red, styles.wide],
    ]),
  ).toEqual([first, undefined])
  expect(StyleSheet([styles.base$raw, styles.wide])).not.toEqual([first, undefined])
})
