import { memo, type ComponentType } from 'react'
import type { ArticleElement } from '@/features/courses/state/page-records'
import type { ElementProps } from './element-props'
import { HighLightElement } from './HighLightElement'
import { ImageElement } from './ImageElement'
import { ListElement } from './ListElement'
import { TextElement } from './TextElement'
import { TitleElement } from './TitleElement'

const ELEMENT_COMPONENTS: { [Type in ArticleElement['type']]: ComponentType<ElementProps<Type>> } = {
  image: ImageElement,
  title: TitleElement,
  text: TextElement,
  highlight: HighLightElement,
  list: ListElement,
}

type Props = { element: ArticleElement; isFirst: boolean }

/** Omits types that this version of the app doesn't know. */
export const Element = memo(function Element({ element, isFirst }: Props) {
  const Shown = ELEMENT_COMPONENTS[element.type] as ComponentType<ElementProps> | undefined
  return Shown ? <Shown fields={element.content} isFirst={isFirst} /> : null
})
