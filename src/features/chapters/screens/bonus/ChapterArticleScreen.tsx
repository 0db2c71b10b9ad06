import type { StackScreenProps } from '@react-navigation/stack'
import { useState } from 'react'
import { Easing, StyleSheet, View } from 'react-native'
import { AE } from '@/core/analytics/names'
import { navigationService } from '@/core/navigation/navigation-service'
import type { RouteParams } from '@/core/navigation/route-params'
import { ROUTES } from '@/core/navigation/routes'
import { SHARED_ELEMENTS_ID as ID } from '@/core/navigation/shared-elements'
import type { PageButton } from '@/features/courses/state/page-records'
import { Content } from '@/features/discover/components/content-layout/Content'
import { Controls } from '@/features/discover/components/content-layout/Controls'
import { FeedLayout } from '@/features/discover/components/content-layout/FeedLayout'
import { share, SHARE_TYPES } from '@/features/discover/components/share'
import { useFollowingValue } from '@/ui/animations/use-following-value'
import { PulledSheet } from '@/ui/articles/PulledSheet'
import { usePulledSheet } from '@/ui/articles/use-pulled-sheet'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { SharedElement } from '@/ui/shared-elements/SharedElement'
import { dh } from '@/ui/theme/dimensions'
import { useScrollEnd } from '../../components/layout/scroll-end'
import { Buttons } from '../../components/page-buttons/Buttons'
import { getHeightButton } from '../../components/page-buttons/page-button-styles'
import { trackCourseEventWithCheck } from '../../state/course-events'
import { returnToChapter } from './return-to-chapter'

const { CHAPTER_ARTICLE, INSIGHT_STORY } = ROUTES

/** An article that is linked from a chapter or a story. The chapter continues after it was read. */
export function ChapterArticleScreen({ route }: StackScreenProps<Pick<RouteParams, 'CHAPTER_ARTICLE'>>) {
  const { article, userHabit, visibleButton = true } = route.params
  const button = useFadeInButton()
  const measure = useScrollEnd(visibleButton ? button.show : null)
  const sheet = usePulledSheet(() => {
    if (route.params.route === INSIGHT_STORY) navigationService.navigate(INSIGHT_STORY, { feed: { item: article } })
    else returnToChapter(CHAPTER_ARTICLE, false)
    button.hide()
  })
  const finish = () => {
    const params = { habit_id: userHabit?.habit_id, custom: userHabit?.is_custom, article_id: article.id }
    trackCourseEventWithCheck(AE.COURSE.bonus_article.success, params)
    returnToChapter(CHAPTER_ARTICLE, true)
  }
  const { title = '', file, preview, carousel_preview } = article
  const sharePicture = () => share(SHARE_TYPES.ARTICLE, { url: file || preview || carousel_preview || '', title })

  return (
    <PulledSheet sheet={sheet}>
      <FeedLayout
        item={article}
        header={<HeaderComponent title={title} onClosePress={sheet.close} />}
        content={<Content article={article} footer={visibleButton && <View style={styles.container} />} />}
        isVisibleLike={false}
        isVisibleBookmark={false}
        panValue={sheet.panValue}
        scrollValue={sheet.scrollValue}
        onPressShare={() => void sharePicture()}
        onScroll={({ nativeEvent: { contentOffset } }) => {
          sheet.follow(contentOffset.y)
          measure({ offset: contentOffset.y })
        }}
        onLayout={({ nativeEvent }) => measure({ viewport: nativeEvent.layout.height })}
        onContentSizeChange={(_, content) => measure({ content })}
      />
      <Controls scrollValue={sheet.scrollValue} onClosePress={sheet.close} />
      {visibleButton && (
        <SharedElement id={ID.BUTTON} style={styles.button}>
          <Buttons
            button={button.isShown ? BUTTON : null}
            animValue={button.value}
            disabled={!button.isReady}
            onNext={finish}
          />
        </SharedElement>
      )}
    </PulledSheet>
  )
}

const BUTTON: PageButton = { type: 'small' }
const BUTTON_SPACE = getHeightButton(BUTTON) + dh(15)

const styles = StyleSheet.create({
  container: { height: BUTTON_SPACE },
  button: { position: 'absolute', left: 0, right: 0, bottom: 0, height: BUTTON_SPACE, pointerEvents: 'box-none' },
})

/** A button that fades in once and is enabled after that. */
function useFadeInButton() {
  const [target, setTarget] = useState(0)
  const [isReady, setIsReady] = useState(false)
  const value = useFollowingValue(target, { duration: 300, easing: Easing.linear, onReached: () => setIsReady(true) })
  return {
    value,
    isShown: target > 0,
    isReady,
    show: () => setTarget(now => now || 1),
    hide() {
      if (isReady) setTarget(2)
    },
  }
}
