/** Text that is easily broken: markup, replacement patterns and combined emoji. */
export const TRICKY = 'Ann & Bo <b>jog</b> $& $1\n“slowly” 👩‍👧 🇫🇷 ß ğ'

export const LONG = 'A small step every morning is worth more than a great plan for some day. '.repeat(7).slice(0, 500)

export const TEXTS = { one: 'A', usual: 'Drink water', tricky: TRICKY, long: LONG }

export const ARTICLE = `<p>Daylight sets your <strong>inner <em>clock</em></strong>. <em>Even</em> a cloudy sky is many times
brighter than a <a href="https://example.com">well-lit</a> room.</p><h3>Ways to catch some light</h3><ul><li>Drink your coffee
on the balcony, on the doorstep or at the open window.</li><li>Walk.<ul><li>In the morning</li></ul></li></ul><ol><li>First</li>
<li>Second, which is so long that it needs another line to be told</li></ol><table><tr><td>Never shown</td></tr></table>
<p style="text-decoration-thickness: initial; font-family: Arial; text-align: center">The end</p>
<p><a href="javascript:alert(1)">Leads nowhere</a></p>`
