import { useRef, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import type { RouteName } from '@/core/navigation/routes'
import { SwitcherButton } from '@/ui/buttons/SwitcherButton'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { IdField } from '../IdField'
import { ContentPreview } from './ContentPreview'
import { Languages } from './Languages'
import { getTestInsightAPI, type Content, type Language } from './request'

/** Shows one piece of content as Discover draws it. Viewers lead back to the given route. */
export function PreviewFeed({ routeName }: { routeName: RouteName }) {
  const [id, setId] = useState('')
  const [lang, setLang] = useState<Language>('en')
  const [item, setItem] = useState<Content | null>(null)
  const [fromSmall, setFromSmall] = useState(false)

  // Return and leaving the field both ask; only the latest answer counts.
  const latest = useRef(0)
  const getItem = async (language: Language) => {
    if (!id) return
    const request = ++latest.current
    const found = await getTestInsightAPI(Number(id), language).catch(() => null)
    if (request === latest.current) setItem(found && prepare(found))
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

/** Their cards only know whether they are saved from the feed. */
const prepare = (item: Content): Content =>
  item.type === 'infographic' || item.type === 'quote' ? { ...item, in_bookmarks: false } : item

const styles = StyleSheet.create({ list: { gap: dw(12) }, row: { flexDirection: 'row', alignItems: 'center' } })
