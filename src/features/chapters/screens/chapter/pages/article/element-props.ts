import type { ArticleElement } from '@/features/courses/state/page-records'

type Elements = { [Type in ArticleElement['type']]: Extract<ArticleElement, { type: Type }> }

export type ElementProps<Type extends ArticleElement['type'] = ArticleElement['type']> = {
  fields: Elements[Type]['content']
  /** The first element of the page has no top margin. */
  isFirst: boolean
}
