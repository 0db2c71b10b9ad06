// The app's font for browsers: the letters of western languages, without the hints for screens of twenty years ago,
// packed as WOFF2. That is a fourth of the file that phones get; for other letters a browser fetches that one too.
import fs from 'node:fs'
import zlib from 'node:zlib'

/**
 * The dot resolves to the folder of package.json with a slash at its end. Without that slash, new
 * URL(name, FOLDER) would replace the folder's name.
 */
const FOLDER = new URL('.', import.meta.resolve('@expo-google-fonts/open-sans/package.json'))

/** First and last of each run. */
const LETTERS = [
  [0x20, 0x7e],
  [0xa0, 0xff],
  [0x131, 0x131],
  [0x152, 0x153],
  [0x2c6, 0x2c6],
  [0x2da, 0x2da],
  [0x2dc, 0x2dc],
  [0x2000, 0x206f],
  [0x20ac, 0x20ac],
  [0x2122, 0x2122],
  [0x2212, 0x2212],
]
const isWanted = letter => LETTERS.some(([first, last]) => letter >= first && letter <= last)

/** Tables in the order in which WOFF2 numbers them. What is not named here is left out. */
const NUMBERS = { cmap: 0, head: 1, hhea: 2, hmtx: 3, maxp: 4, name: 5, 'OS/2': 6, post: 7, glyf: 10, loca: 11 }

/**
 * The directory starts at byte 12 and has 16 bytes for each table: its name, a checksum, where it
 * starts and how long it is. The tables are views into the font's own memory, so code that changes
 * one has to copy it first.
 */
function readTables(font) {
  const entries = Array.from({ length: font.readUInt16BE(4) }, (_, i) => 12 + 16 * i)
  return Object.fromEntries(
    entries.map(at => {
      const start = font.readUInt32BE(at + 8)
      return [font.toString('latin1', at, at + 4), font.subarray(start, start + font.readUInt32BE(at + 12))]
    }),
  )
}

/** The glyph of every letter, from the table's format 4. */
function readLetters(cmap) {
  const tables = Array.from({ length: cmap.readUInt16BE(2) }, (_, i) => cmap.readUInt32BE(8 + 8 * i))
  // The font must have such a table; without one, at is undefined and the next read throws.
  const at = tables.find(start => cmap.readUInt16BE(start) === 4)
  // Twice the number of runs, and so also the length in bytes of each of the four lists that
  // follow: last letters, first letters, shifts and offsets. Two unused bytes after the first list
  // turn 14 into 16.
  const size = cmap.readUInt16BE(at + 6)
  const glyphs = new Map()
  for (let i = 0; i < size; i += 2) {
    const last = cmap.readUInt16BE(at + 14 + i)
    const first = cmap.readUInt16BE(at + 16 + size + i)
    const shift = cmap.readUInt16BE(at + 16 + 2 * size + i)
    const offsetAt = at + 16 + 3 * size + i
    const offset = cmap.readUInt16BE(offsetAt)
    // 0xffff is the mark that ends the table, not a letter.
    for (let letter = first; letter <= last && letter < 0xffff; letter++) {
      // An offset counts from the place where it is itself stored. With an offset of 0 the glyph
      // follows from the letter alone.
      const listed = offset ? cmap.readUInt16BE(offsetAt + offset + 2 * (letter - first)) : letter
      // A listed 0 means that the letter has no glyph. Shifts wrap around at 65536: letter 65 with
      // a shift of 65507 gives 65572, which is glyph 36.
      if (listed) glyphs.set(letter, (listed + shift) & 0xffff)
    }
  }
  return glyphs
}

function writeLetters(glyphs) {
  const runs = []
  // Runs must be in ascending order. Neighbors join as long as the distance from letter to glyph
  // stays the same: 65, 66, 67 with glyphs 36, 37, 38 become one run with shift -29.
  for (const [letter, glyph] of [...glyphs].sort(([a], [b]) => a - b)) {
    const run = runs.at(-1)
    if (run && letter === run.last + 1 && glyph - letter === run.shift) run.last = letter
    else runs.push({ first: letter, last: letter, shift: glyph - letter })
  }
  // The format demands a last run at 0xffff. Its shift of 1 wraps around to glyph 0.
  runs.push({ first: 0xffff, last: 0xffff, shift: 1 })
  // The largest power of two within the number of runs, for the search fields of the header.
  // Twelve runs give 8, and with it the fields 16, 3 and 8.
  const power = 2 ** Math.floor(Math.log2(runs.length))
  const words = [
    ...[0, 1, 3, 1, 0, 12], // one table, for Unicode, right behind this
    ...[4, 16 + 8 * runs.length, 0, 2 * runs.length, 2 * power, Math.log2(power), 2 * (runs.length - power)],
    ...runs.map(run => run.last),
    0,
    ...runs.map(run => run.first),
    ...runs.map(run => run.shift & 0xffff),
    ...runs.map(() => 0),
  ]
  return toBuffer(words)
}

/**
 * Writing throws for a number below 0 or above 65535, which is why writeLetters masks its negative
 * shifts.
 */
function toBuffer(words) {
  const buffer = Buffer.alloc(2 * words.length)
  words.forEach((word, i) => buffer.writeUInt16BE(word, 2 * i))
  return buffer
}

const COMPOSITE = { wordArguments: 1, scale: 8, more: 32, twoScales: 64, matrix: 128, hints: 256 }

/** Without its hints. For a letter that is put together, also which glyphs it needs. */
function trimGlyph(glyph) {
  // A space, for example, has no outline and no header to read.
  if (!glyph.length) return { data: glyph, parts: [] }
  const contours = glyph.readInt16BE(0)
  if (contours >= 0) {
    // The header has 10 bytes and each contour 2 more, followed by the length of the hints. With
    // two contours and 30 bytes of hints, at is 14 and the outline goes on at 46. The length is
    // replaced by 0.
    const at = 10 + 2 * contours
    const hints = glyph.readUInt16BE(at)
    return { data: Buffer.concat([glyph.subarray(0, at), toBuffer([0]), glyph.subarray(at + 2 + hints)]), parts: [] }
  }
  // A copy, because the flags are changed below and the original belongs to the font.
  const data = Buffer.from(glyph)
  const parts = []
  let at = 10
  // Begins with the flag set so that the first part is read, and ends after the first part that
  // does not announce another.
  for (let flags = COMPOSITE.more; flags & COMPOSITE.more;) {
    flags = data.readUInt16BE(at)
    data.writeUInt16BE(flags & ~COMPOSITE.hints, at)
    parts.push(data.readUInt16BE(at + 2))
    // Flags and glyph number take 4 bytes, the two arguments 2 or 4. A scale adds 2, 4 or 8 more.
    at += flags & COMPOSITE.wordArguments ? 8 : 6
    at += flags & COMPOSITE.scale ? 2 : flags & COMPOSITE.twoScales ? 4 : flags & COMPOSITE.matrix ? 8 : 0
  }
  // Hints would follow the last part, so cutting here drops them.
  return { data: data.subarray(0, at), parts }
}

/** Glyphs keep their numbers; those that are not needed are left empty. */
function pickGlyphs({ head, loca, glyf, maxp, hmtx, hhea }, wanted) {
  const isLong = head.readUInt16BE(50) === 1
  // The short form of loca stores half of each offset.
  const offsetOf = glyph => (isLong ? loca.readUInt32BE(4 * glyph) : 2 * loca.readUInt16BE(2 * glyph))
  const count = maxp.readUInt16BE(4)
  const picked = new Map()
  const pick = glyph => {
    // Parts may be shared between letters or already be wanted themselves; each glyph is taken
    // once.
    if (picked.has(glyph)) return
    const { data, parts } = trimGlyph(glyf.subarray(offsetOf(glyph), offsetOf(glyph + 1)))
    picked.set(glyph, data)
    parts.forEach(pick)
  }
  ;[0, ...wanted].forEach(pick)

  const outlines = []
  const offsets = []
  const widths = Buffer.from(hmtx)
  const widthCount = hhea.readUInt16BE(34)
  let offset = 0
  for (let glyph = 0; glyph < count; glyph++) {
    // Written in the short form, whatever the font had. Offsets therefore have to be even and stay
    // below 131072, or toBuffer throws.
    offsets.push(offset / 2)
    const data = picked.get(glyph)
    // An empty buffer counts as true, so a wanted space keeps its width. Only glyphs that were not
    // picked lose theirs.
    if (data) {
      const padded = Buffer.concat([data, Buffer.alloc(data.length % 2)])
      outlines.push(padded)
      offset += padded.length
    } else if (glyph < widthCount) widths.writeUInt32BE(0, 4 * glyph)
  }
  const shortHead = Buffer.from(head)
  // Tells readers that loca is now in the short form; it has to agree with the offsets written
  // above.
  shortHead.writeUInt16BE(0, 50)
  return { glyf: Buffer.concat(outlines), loca: toBuffer([...offsets, offset / 2]), hmtx: widths, head: shortHead }
}

/** Glyphs without names. */
function trimNames(post) {
  // Version 3 of this table consists of these 32 bytes alone.
  const trimmed = Buffer.from(post.subarray(0, 32))
  trimmed.writeUInt32BE(0x30000, 0)
  return trimmed
}

/** A number in groups of seven bits, the highest first. */
function toBase128(number) {
  // All bytes but the last have their top bit set: 300 is 2 * 128 + 44 and becomes 130, 44.
  const bytes = [number & 127]
  for (let rest = number >> 7; rest; rest >>= 7) bytes.unshift((rest & 127) | 128)
  return Buffer.from(bytes)
}

function pack(tables) {
  // One order for directory and data, since the directory stores lengths but no positions.
  const names = Object.keys(NUMBERS).filter(name => tables[name])
  const directory = names.map(name => {
    // For these two tables the value 3 says that they are stored unchanged; for the others 0 says
    // so.
    const isPlain = name === 'glyf' || name === 'loca' ? 3 << 6 : 0
    return Buffer.concat([Buffer.from([NUMBERS[name] | isPlain]), toBase128(tables[name].length)])
  })
  const packed = zlib.brotliCompressSync(Buffer.concat(names.map(name => tables[name])), {
    params: { [zlib.constants.BROTLI_PARAM_MODE]: zlib.constants.BROTLI_MODE_FONT },
  })
  const header = Buffer.alloc(48)
  const body = Buffer.concat([header, ...directory, packed])
  // The size as an ordinary font: 12 bytes, 16 for each table, and each table rounded up to a
  // multiple of 4.
  const unpacked = names.reduce((sum, name) => sum + 4 * Math.ceil(tables[name].length / 4), 12 + 16 * names.length)
  header.write('wOF2')
  header.writeUInt32BE(0x10000, 4)
  header.writeUInt16BE(names.length, 12)
  header.writeUInt32BE(unpacked, 16)
  header.writeUInt32BE(packed.length, 20)
  // concat has copied the empty header, so the filled one has to be put in its place.
  header.copy(body)
  const file = Buffer.concat([body, Buffer.alloc((4 - (body.length % 4)) % 4)])
  // Written last, because the total includes the padding.
  file.writeUInt32BE(file.length, 8)
  return file
}

function makeFont(name) {
  const tables = readTables(fs.readFileSync(new URL(name, FOLDER)))
  const letters = new Map([...readLetters(tables.cmap)].filter(([letter]) => isWanted(letter)))
  const glyphs = pickGlyphs(tables, letters.values())
  // The new tables come after the old ones in the object and replace them. maxp can stay as it is,
  // because pickGlyphs keeps the number of glyphs.
  return pack({ ...tables, ...glyphs, cmap: writeLetters(letters), post: trimNames(tables.post) })
}

/**
 * Maps the path of each file to a function, so a font is read and packed only when its function is
 * called.
 */
export const fonts = Object.fromEntries(
  [
    '400Regular/OpenSans_400Regular',
    '400Regular_Italic/OpenSans_400Regular_Italic',
    '600SemiBold/OpenSans_600SemiBold',
    '600SemiBold_Italic/OpenSans_600SemiBold_Italic',
    '700Bold/OpenSans_700Bold',
  ].map(file => [`assets/fonts/${file.replace(/^.*\//, '')}.woff2`, () => makeFont(`${file}.ttf`)]),
)
