import { createHash } from 'node:crypto'
import { md5 } from './md5'

it('gives the digest of texts of every length around a block, in UTF-8', () => {
  const texts = [
    '',
    'device-1',
    'Größe 😀 漢',
    ...[55, 56, 63, 64, 65, 119, 120, 1000].map(length => 'a'.repeat(length)),
  ]
  expect(texts.map(md5)).toEqual(texts.map(text => createHash('md5').update(text, 'utf8').digest('hex')))
})
