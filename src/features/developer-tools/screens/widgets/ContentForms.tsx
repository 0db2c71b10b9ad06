import { useState } from 'react'
import { Animated } from 'react-native'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { Content } from '@/features/discover/components/content-layout/Content'
import { Controls } from '@/features/discover/components/content-layout/Controls'
import { FeedLayout } from '@/features/discover/components/content-layout/FeedLayout'
import { Controls as VideoControls } from '@/features/discover/components/video-controls/Controls'
import { VideoPlayerComponent } from '@/ui/players/VideoPlayerComponent'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { Form, Stage } from './Forms'
import { ARTICLE } from './samples'

const MEDIA = `${BUILD_SETTINGS.apiUrls.PROD}/media`
const ANSWER = {
  id: 1,
  type: 'article',
  title: 'How do I remember to drink?',
  file: `${MEDIA}/article-1001.png`,
  featured_type: 'faqs_with_experts',
  expert_text: '<p>“I’m never thirsty when I’m busy, and in the evening I’ve got a headache.”</p>',
  expert_photo: `${MEDIA}/expert-1.png`,
  expert_name: 'Henry Callowell',
  expert_description: 'Hiking guide',
  quote_text: 'Only that day dawns to which we are awake.',
  quote_author: 'Henry David Thoreau',
  text: ARTICLE.repeat(2),
  is_liked: true,
  likes_count: 1000,
}
const SOUND = { id: 2, type: 'podcast', title: 'Without a picture', file: 'sound.mp3' }

export function ContentForms() {
  return (
    <>
      <ArticleForms />
      <Form name="video of the feed">
        <Stage height={667}>
          <VideoPlayerComponent
            uri={`${MEDIA}/film-1202.mp4`}
            resizeMode="cover"
            styleContainer={{ height: '100%' }}
            styleWrapper={{ height: '100%' }}
            styleVideo={{ height: '100%' }}
            renderControls={params => (
              <VideoControls
                {...params}
                isLiked={false}
                inBookmarks={false}
                likesCount={530}
                onPressLike={nothing}
                onPressShare={nothing}
                onPressBookmark={nothing}
                onPressClose={nothing}
              />
            )}
          />
        </Stage>
      </Form>
    </>
  )
}

const nothing = () => {}

function ArticleForms() {
  return (
    <Form name="article with all that it may have; podcast without a picture">
      {[ANSWER, SOUND].map(item => (
        <Stage key={item.id} height={667}>
          <Page item={item} />
        </Stage>
      ))}
    </Form>
  )
}

function Page({ item }: { item: typeof ANSWER | typeof SOUND }) {
  const [scrollValue] = useState(() => new Animated.Value(0))
  return (
    <>
      <FeedLayout
        item={item}
        scrollValue={scrollValue}
        canControlledColorStatusBar={false}
        header={<HeaderComponent title={item.title} onClosePress={nothing} />}
        content={<Content article={item} />}
      />
      <Controls scrollValue={scrollValue} isProgressVisible count={6} current={1} onClosePress={nothing} />
    </>
  )
}
