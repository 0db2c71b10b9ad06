/*
 * Connects a page with the store: it selects the draft for the page and hands it, with the other
 * props, to the component registered for the page's type. Being memoized, it renders again when
 * its props or the draft change.
 */
import { memo, type ComponentType } from 'react'
import { useAppSelector } from '@/core/store/hooks'
import { selectPageDraft } from '@/features/courses/state/text-selectors'
import { PAGE_COMPONENTS } from './pages/page-components'
import type { PageProps } from './pages/page-props'

/** Renders a page by its type, with the stored answer. */
export const PageComponent = memo(function PageComponent(props: Omit<PageProps, 'draft'>) {
  const { data, userHabitId, chapterType } = props
  const draft = useAppSelector(state =>
    selectPageDraft(state, { userHabitId, page: data, pageId: data.id, chapterType }),
  )
  const Page = PAGE_COMPONENTS[data.type] as ComponentType<PageProps>
  return <Page {...props} draft={draft} />
})
