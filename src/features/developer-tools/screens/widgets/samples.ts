/** Letters that are easily lost on their way: markup, replacement patterns, pictures made of several characters. */
export const TRICKY = 'Ann & Bo <b>jog</b> $& $1\n“slowly” 👩‍👧 🇫🇷 ß ğ'

export const LONG = 'A small step every morning is worth more than a great plan for some day. '.repeat(7).slice(0, 500)

export const TEXTS = { one: 'A', usual: 'Drink water', tricky: TRICKY, long: LONG }
