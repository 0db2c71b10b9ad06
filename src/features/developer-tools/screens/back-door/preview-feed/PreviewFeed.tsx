import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RouteName } from '@/core/navigation/routes'
import { useAppSelector } from '@/core/store/hooks'
import { findLoadedItem } from '@/features/discover/state/likes-and-bookmarks'
import { SwitcherButton } from '@/ui/buttons/SwitcherButton'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { IdField } from '../IdField'
import { ContentPreview } from './ContentPreview'
import { Languages } from './Languages'
import { getTestInsightAPI, type Content, type Language } from './request'

/** Shows a piece of content as in Discover. Viewers return to the given route. */
export function PreviewFeed({ routeName }: { routeName: RouteName }) {
  const [id, setId] = useState('')
  const [lang, setLang] = useState<Language>('en')
  const [found, setFound] = useState<Content | null>(null)
  const item = useWithMarks(found)
  const [fromSmall, setFromSmall] = useState(false)

  // Submitting and leaving the field both send a request; only the latest response counts.
  const latest = useRef(0)
  const getItem = async (language: Language) => {
    if (!id) return
    const request = ++latest.current
    const answer = await getTestInsightAPI(Number(id), language).catch(() => null)
    if (request === latest.current) setFound(answer && prepare(answer))
  }
  const onSelectLang = (chosen: Language) => {
    setLang(chosen)
    void getItem(chosen)
  }
  return (
    <View style={styles.list}>
      <Languages lang={lang} onPress={onSelectLang} />
      <IdField
        placeholder="ID"
        value={id}
        onChangeText={setId}
        onBlur={() => void getItem(lang)}
        onSubmitEditing={() => void getItem(lang)}
      />
      {item?.type === 'article' && (
        <View style={styles.row}>
          <TextComponent>{'Small card: '}</TextComponent>
          <SwitcherButton isOn={fromSmall} onPress={setFromSmall} accessibilityLabel="Small card" />
        </View>
      )}
      {item && <ContentPreview item={item} fromSmall={fromSmall} routeName={routeName} />}
    </View>
  )
}

/** Likes and bookmarks are saved in the feed's copy of the item, so the card takes them from there. */
function useWithMarks(item: Content | null): Content | null {
  const loaded = useAppSelector(state => item && findLoadedItem(state, item.id, item.type))
  if (!item || !loaded) return item
  const { is_liked, likes_count, in_bookmarks } = loaded
  return { ...item, is_liked, likes_count, in_bookmarks } as Content
}

/** Infographics and quotes are shown as not bookmarked, because that is only known in the feed. */
const prepare = (item: Content): Content =>
  item.type === 'infographic' || item.type === 'quote' ? { ...item, in_bookmarks: false } : item

const styles = StyleSheet.create({ list: { gap: dw(12) }, row: { flexDirection: 'row', alignItems: 'center' } })
