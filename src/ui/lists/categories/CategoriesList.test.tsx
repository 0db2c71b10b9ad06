/*
 * Renders CategoriesList together with the strip from useDefaultCategories, clicks two category
 * names and checks which items a screen reader would find. Catalogue holds the chosen id in state,
 * so a click travels from the strip through setCurrent back into both components as a new index.
 */
import { fireEvent, render, screen, waitFor } from '@testing-library/react'
import { useState } from 'react'
import { Provider } from 'react-redux'
import { TextComponent } from '@/ui/text/TextComponent'
import { createTestStore } from '../../../../testing/store'
import { CategoriesList } from './CategoriesList'
import { useDefaultCategories } from './use-default-categories'

const CATEGORIES = ['sleep', 'food', 'sport', 'mind'].map(id => ({ id, name: id }))
/**
 * The last category has no list at all, which CategoriesList treats like an empty one and so shows
 * ListEmptyComponent.
 */
const ITEMS = CATEGORIES.map(({ id }) => (id === 'mind' ? undefined : [`${id} 1`, `${id} 2`]))

function Catalogue() {
  // The empty id matches no category, so the first one is shown.
  const [current, setCurrent] = useState('')
  const strip = useDefaultCategories({ list: CATEGORIES, currentItemId: current, onSelectItem: setCurrent })
  return (
    <CategoriesList
      listCategories={CATEGORIES}
      listsItems={ITEMS}
      currCategoryIndex={strip.currentIndex}
      refCategories={strip.refList}
      renderItemCategory={strip.renderItem}
      keyExtractorCategories={strip.keyExtractor}
      keyExtractorItem={item => item}
      renderItem={({ item, index, category, list: all }) => (
        <TextComponent>{`${item}: ${index + 1} of ${all.length} in ${category.id}`}</TextComponent>
      )}
      ListEmptyComponent={<TextComponent>Nothing yet</TextComponent>}
    />
  )
}

it('shows the list of the chosen category, and hides its neighbours from screen readers', async () => {
  const { container } = render(
    <Provider store={createTestStore()}>
      <Catalogue />
    </Provider>,
  )
  // Works on a copy, so that removing elements does not disturb the rendered tree. The strip is
  // removed as well, because its names would otherwise be part of the text.
  const shown = () => {
    const copy = container.cloneNode(true) as HTMLElement
    copy.querySelectorAll('[aria-hidden=true], [role=tablist]').forEach(element => element.remove())
    return copy.textContent
  }
  // Nothing is chosen yet.
  expect(shown()).toBe('sleep 1: 1 of 2 in sleepsleep 2: 2 of 2 in sleep')

  // Sport is two places from the start, so it slides in where the direct neighbour would be; Mind
  // is then the next one. The content is awaited, because the switch does not finish within the
  // click.
  for (const [name, content] of [
    ['Sport', 'sport 1: 1 of 2 in sportsport 2: 2 of 2 in sport'],
    ['Mind', 'Nothing yet'],
  ]) {
    fireEvent.click(screen.getByRole('tab', { name }))
    await waitFor(() => expect(shown()).toBe(content))
    expect(screen.getByRole('tab', { selected: true }).textContent).toBe(name)
  }
})
