/*
 * Collects attribution data while mounted and shows it as rows. One effect starts four requests on
 * mount, and each answer is merged into the single state object through add, so the rows fill in
 * whatever order the answers arrive.
 */
import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { Adjust } from '@/core/analytics/trackers/adjust'
import { askAttributionFacts, getRawAttribution } from '@/platform/trackers/attribution'
import type { AttributionFacts } from '@/platform/trackers/types'
import { DashLineComponent } from '@/ui/pictures/DashLineComponent'
import { COLORS } from '@/ui/theme/colors'
import { dw } from '@/ui/theme/dimensions'
import { ItemComponent } from './ItemComponent'

/**
 * A key that is absent has not arrived yet, while link and raw can also arrive as null. The rows
 * treat both cases alike.
 */
type Known = Partial<AttributionFacts> & {
  link?: string | null
  /** The attribution as parsed by the app. */
  attribution?: object
  raw?: object | null
}

const RAW_WAIT = 8000

/** What the attribution service knows about this installation. The values arrive one by one, and some never. */
export function AdjustSectionComponent() {
  const [known, setKnown] = useState<Known>({})
  useEffect(() => {
    // Merges into the current state instead of a captured copy, so answers that arrive close
    // together don't erase each other: a link followed by an adid leaves both.
    const add = (more: Known) => setKnown(current => ({ ...current, ...more }))
    askAttributionFacts(add)
    void Adjust.getDeferredDeeplink().then(link => add({ link }))
    void Adjust.getAttribution().then(attribution => add({ attribution }))
    getRawAttribution(RAW_WAIT).then(
      raw => add({ raw }),
      () => undefined,
    )
  }, [])

  return (
    <View>
      <Row title="Deeplink" value={known.link} />
      <Row title="Ad ID" value={known.adid} />
      <Row title="Amazon ID" value={known.amazonId} />
      <Row title="Google ID" value={known.googleId} />
      <Row title="SDK Version" value={known.sdkVersion} />
      <Line />
      <Fields of={known.attribution} />
      <Line />
      <Fields of={known.raw} />
    </View>
  )
}

/**
 * Any falsy value gives '---', so 0 and false look the same as a missing value.
 */
const Row = ({ title, value }: { title: string; value: unknown }) => (
  <ItemComponent title={title} text={value ? String(value) : '---'} />
)

/**
 * Without an object there are no rows at all, not even a '---'.
 */
const Fields = ({ of }: { of?: object | null }) =>
  Object.entries(of ?? {}).map(([name, value]) => <Row key={name} title={name} value={value} />)

const Line = () => (
  <View style={{ height: dw(12) }}>
    <DashLineComponent
      isHorizontal
      color={COLORS.GREYISH}
      strokeWidth={dw(2)}
      strokeLength={dw(10)}
      strokeSpace={dw(10)}
    />
  </View>
)
