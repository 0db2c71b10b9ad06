import type { ArticleElement } from '@/features/courses/state/page-records'
import { FadeInVertical } from '../../../components/FadeInVertical'
import { WrapperContent } from '../../../components/WrapperContent'
import { Element } from './ArticleElements'
import type { PageProps } from './page-props'

const isLead = (element?: ArticleElement) => element?.type === 'image' && element.content.type === 'lead'

/** An article of pictures, titles, texts, cards and lists. A lead picture at the top extends below the header. */
export function ArticlePage({ data: { content }, button, animValue }: PageProps<'course_article'>) {
  if (!content.length) return null
  const hasLead = isLead(content[0])
  const others = hasLead ? content.slice(1) : content
  return (
    <FadeInVertical progress={animValue} style={PAGE}>
      {hasLead && <Element element={content[0]} isFirst />}
      <WrapperContent button={button}>
        {others.map((element, index) => (
          <Element key={index} element={element} isFirst={!hasLead && index === 0} />
        ))}
      </WrapperContent>
    </FadeInVertical>
  )
}

const PAGE = { flexGrow: 1 } as const
