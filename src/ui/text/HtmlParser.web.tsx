import { useEffect, useState } from 'react'
import { View } from 'react-native'
import { GROWING_IN_BROWSERS } from '@/ui/theme/fonts'
import type { HtmlProps, HtmlRenderer } from './HtmlRenderer'

let Renderer: typeof HtmlRenderer | undefined

/**
 * The HTML renderer would be a quarter of the code for the first page. Screens with articles load it before they open.
 */
export async function loadHtmlParser() {
  Renderer = (await import('./HtmlRenderer')).HtmlRenderer
}

export function HtmlParser(props: HtmlProps) {
  const [isLoaded, setIsLoaded] = useState(Boolean(Renderer))
  useEffect(() => {
    if (!isLoaded) void loadHtmlParser().then(() => setIsLoaded(true))
  }, [isLoaded])
  if (!Renderer) return null
  return (
    <View style={GROWING_IN_BROWSERS}>
      <Renderer {...props} />
    </View>
  )
}
