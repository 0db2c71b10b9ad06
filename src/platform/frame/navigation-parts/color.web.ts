/** As much of the colour package as cards ask for: whether their ground is clear, and a black shadow. */
const readColor = (color: string) => ({
  alpha: (opacity?: number) => (opacity === undefined ? Number(color !== 'transparent') : `rgba(0, 0, 0, ${opacity})`),
})

export default readColor
