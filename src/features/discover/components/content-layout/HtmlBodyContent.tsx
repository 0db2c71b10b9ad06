import { memo } from 'react'
import { StyleSheet } from 'react-native'
import { HtmlParser } from '@/ui/text/HtmlParser'
import { dh } from '@/ui/theme/dimensions'
import type { ContentItem } from './content-item'
import { Quote } from './Quote'

/** The quote and the text of an article, if it has them. */
export const HtmlBodyContent = memo(function HtmlBodyContent({ article }: { article: ContentItem }) {
  const { quote_text, quote_author, text } = article
  return (
    <>
      {quote_text || quote_author ? (
        <Quote text={quote_text} author={quote_author} styleContainer={styles.quote} />
      ) : null}
      <HtmlParser html={text} />
    </>
  )
})

const styles = StyleSheet.create({ quote: { marginBottom: dh(25) } })
