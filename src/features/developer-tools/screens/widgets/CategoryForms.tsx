/*
 * Shows lists by category under a header, on a stage of fixed height. The chosen category is kept
 * here: the strip and the lists both report changes to the same setter, so a choice in either
 * reaches the other. One animated value is passed to the lists and the header, which ties the
 * header to the scrolling.
 */
import { useState } from 'react'
import { Animated, Image } from 'react-native'
import { HeaderScrollableComponent } from '@/ui/headers/HeaderScrollableComponent'
import { HEADER_FULL_HEIGHT } from '@/ui/headers/header-heights'
import { CategoriesList } from '@/ui/lists/categories/CategoriesList'
import { useDefaultCategories } from '@/ui/lists/categories/use-default-categories'
import { Card } from '@/ui/pictures/Card'
import { IMAGES } from '@/ui/pictures/images'
import { TextComponent } from '@/ui/text/TextComponent'
import { dh, dw } from '@/ui/theme/dimensions'
import { Form, Stage } from './Forms'
import { LONG } from './samples'

/**
 * Each id equals the index in the array, from 0 for 'all' to 6 for 'mind'. Keep it so, because the
 * same state is given to the strip as an id and set by the lists on a change of category.
 */
const CATEGORIES = ['all', 'sleep', 'food', 'movement', 'nothing here', LONG.slice(0, 60), 'mind'].map((name, id) => ({
  id,
  name,
}))
/**
 * Category 4, 'nothing here', has no list, which brings up the empty state. The others get 14
 * texts, such as 'sleep 1' to 'sleep 14', that differ within a list because they also serve as
 * keys.
 */
const ITEMS = CATEGORIES.map(({ name, id }) =>
  id === 4 ? undefined : Array.from({ length: 14 }, (_, index) => `${name} ${index + 1}`),
)

export function CategoryForms() {
  const [current, setCurrent] = useState(0)
  // The function runs on the first render only; passing the value directly would build a new one
  // on each render and discard it.
  const [scroll] = useState(() => new Animated.Value(0))
  const strip = useDefaultCategories({ list: CATEGORIES, currentItemId: current, onSelectItem: setCurrent })
  return (
    <Form name="lists by category under a collapsing header">
      <Stage height={560}>
        <Image source={IMAGES.BG_REFLECTION_BROWN} style={{ position: 'absolute', width: '100%', height: dh(667) }} />
        <CategoriesList
          listCategories={CATEGORIES}
          listsItems={ITEMS}
          currCategoryIndex={strip.currentIndex}
          refCategories={strip.refList}
          renderItemCategory={strip.renderItem}
          keyExtractorCategories={strip.keyExtractor}
          keyExtractorItem={item => item}
          renderItem={({ item }) => (
            <Card style={{ marginVertical: dw(6), paddingVertical: dw(20) }}>
              <TextComponent numberOfLines={1}>{item}</TextComponent>
            </Card>
          )}
          ListEmptyComponent={
            <TextComponent style={{ padding: dw(40), textAlign: 'center' }}>Nothing yet</TextComponent>
          }
          scrollValue={scroll}
          bg={IMAGES.BG_REFLECTION_BROWN}
          offsetTop={HEADER_FULL_HEIGHT + dw(10)}
          onChangeCategory={setCurrent}
        />
        <HeaderScrollableComponent title="Habits" bg={IMAGES.BG_REFLECTION_BROWN} scrollValue={scroll} />
      </Stage>
    </Form>
  )
}
