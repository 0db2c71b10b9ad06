interface Node {
  type: string
  value: number
  offset: number
  input: number[]
  inputRange: number[]
  outputRange: unknown[]
  extrapolateLeft: string
  extrapolateRight: string
  style: Record<string, number>
  props: Record<string, number>
}
type End = (result: { finished: boolean; value: number }) => void

/** Layout properties, which the native driver cannot animate: on a phone such a view would not move. */
const LAYOUT = /^(width|height|min|max|top|left|right|bottom|start|end|inset|margin|padding|flex|fontSize|lineHeight)/
const SPRING_MS = 300

/**
 * Animations with the native driver. Nothing is drawn, but each one takes its real duration, and the opacity of every
 * view can be read.
 */
export function createAnimations(reportError: (error: Error) => void) {
  const nodes = new Map<number, Node>()
  const parents = new Map<number, number>()
  const views = new Map<number, number>()
  const running = new Map<number, { stop: (finished: boolean) => void }>()

  const readNode = (tag?: number) => (tag === undefined ? undefined : nodes.get(tag))

  function valueOf(tag?: number): number | undefined {
    const node = readNode(tag)
    if (!node) return undefined
    if (node.type === 'value') return node.value + node.offset
    if (node.type === 'interpolation') return interpolate(node, valueOf(parents.get(tag!)))
    const [first, ...others] = (node.input ?? []).map(valueOf) as number[]
    return OPERATIONS[node.type]?.(first!, others)
  }

  function startAnimatingNode(id: number, tag: number, config: any, onEnd: End) {
    const node = nodes.get(tag)!
    const from = node.value
    const frames: number[] = config.frames ?? [0, 1]
    const duration = config.type === 'frames' ? (frames.length / 60) * 1000 : SPRING_MS
    const startedAt = performance.now()
    const stop = (finished: boolean) => {
      running.delete(id)
      clearTimeout(timer)
      const frame = Math.floor(((performance.now() - startedAt) / duration) * frames.length)
      const part = finished ? 1 : (frames[Math.min(frame, frames.length - 1)] ?? 1)
      if (typeof config.toValue === 'number') node.value = from + (config.toValue - from) * part
      onEnd({ finished, value: node.value })
    }
    const isEndless = config.iterations === -1
    const timer = isEndless ? undefined : setTimeout(() => stop(true), duration * (config.iterations || 1))
    running.set(id, { stop })
  }

  const module = {
    createAnimatedNode(tag: number, config: Node) {
      nodes.set(tag, { ...config })
      const layout = config.type === 'style' && Object.keys(config.style).find(name => LAYOUT.test(name))
      if (layout) reportError(new Error(`Phones cannot animate "${layout}" by themselves`))
    },
    dropAnimatedNode: (tag: number) => void nodes.delete(tag),
    connectAnimatedNodes: (parent: number, child: number) => void parents.set(child, parent),
    connectAnimatedNodeToView: (tag: number, view: number) => void views.set(view, tag),
    disconnectAnimatedNodeFromView: (_tag: number, view: number) => void views.delete(view),
    setAnimatedNodeValue: (tag: number, value: number) => void Object.assign(nodes.get(tag) ?? {}, { value }),
    setAnimatedNodeOffset: (tag: number, offset: number) => void Object.assign(nodes.get(tag) ?? {}, { offset }),
    getValue: (tag: number, tell: (value: number) => void) => tell(valueOf(tag) ?? 0),
    startAnimatingNode,
    stopAnimation: (id: number) => void setTimeout(() => running.get(id)?.stop(false)),
  }

  return {
    modules: { NativeAnimatedModule: module, NativeAnimatedTurboModule: module },
    /** The current opacity of a view whose opacity is animated by the native driver. */
    opacityOf: (view: number) => valueOf(readNode(readNode(views.get(view))?.props.style)?.style.opacity),
  }
}

const OPERATIONS: Record<string, (first: number, others: number[]) => number> = {
  addition: (first, others) => others.reduce((sum, value) => sum + value, first),
  subtraction: (first, others) => others.reduce((rest, value) => rest - value, first),
  multiplication: (first, others) => others.reduce((product, value) => product * value, first),
  division: (first, others) => others.reduce((part, value) => part / value, first),
}

/** Supports numbers only, no colours. */
function interpolate({ inputRange, outputRange, ...node }: Node, input?: number) {
  if (input === undefined || typeof outputRange[0] !== 'number') return undefined
  const last = inputRange.length - 1
  if (input <= inputRange[0]! && node.extrapolateLeft === 'clamp') return outputRange[0]
  if (input >= inputRange[last]! && node.extrapolateRight === 'clamp') return outputRange[last] as number
  const next = Math.max(
    1,
    inputRange.findIndex((end, index) => index === last || input <= end),
  )
  const [start, end] = [inputRange[next - 1]!, inputRange[next]!]
  const [from, to] = [outputRange[next - 1] as number, outputRange[next] as number]
  return start === end ? to : from + ((input - start) / (end - start)) * (to - from)
}
