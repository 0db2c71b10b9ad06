import { useState } from 'react'
import { Animated } from 'react-native'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { Content } from '@/features/discover/components/content-layout/Content'
import { Controls } from '@/features/discover/components/content-layout/Controls'
import { FeedLayout } from '@/features/discover/components/content-layout/FeedLayout'
import { Controls as VideoControls } from '@/features/discover/components/video-controls/Controls'
import { VideoPlayerComponent } from '@/ui/players/VideoPlayerComponent'
import { QuizLayout } from '@/features/quiz/components/QuizLayout'
import type { Quiz } from '@/features/quiz/state/records'
import { HeaderComponent } from '@/ui/headers/HeaderComponent'
import { Form, Stage } from './Forms'
import { ARTICLE } from './samples'

const MEDIA = `${BUILD_SETTINGS.apiUrls.PROD}/media`
const ANSWER = {
  id: 1,
  type: 'article',
  title: 'How do I remember to drink?',
  file: `${MEDIA}/preview-1001.jpg`,
  featured_type: 'faqs_with_experts',
  expert_text: '<p>“I’m never thirsty when I’m busy, and in the evening I’ve got a headache.”</p>',
  expert_photo: `${MEDIA}/expert-1.jpg`,
  expert_name: 'Henry Callowell',
  expert_description: 'Hiking guide',
  quote_text: 'Only that day dawns to which we are awake.',
  quote_author: 'Henry David Thoreau',
  text: ARTICLE.repeat(2),
  is_liked: true,
  likes_count: 1000,
}
const SOUND = { id: 2, type: 'podcast', title: 'Without a picture', file: 'sound.mp3' }

const QUIZ: Quiz = {
  id: 'sample',
  type: 'quiz',
  title: 'What do you know about water?',
  description: 'Four questions between two sips',
  preview: `${MEDIA}/preview-1601.jpg`,
  time_to_pass: 2,
  questions: [
    {
      question: 'What makes a good hook for a habit?',
      description: 'Breakfast, the front door, your toothbrush: what happens anyway needs no reminder.',
      answers: [
        { answer: 'A very firm resolution', is_right: false },
        { answer: 'Something you do every day', is_right: true },
        { answer: 'A free afternoon, or two, or perhaps a whole week without anything to do', is_right: false },
      ],
    },
    { question: 'Short?', answers: [{ answer: 'Yes', is_right: true }] },
  ],
  results: [
    {
      title: 'You’re a tortoise',
      description: 'Neither early nor late, but steady.',
      preview: `${MEDIA}/result-2.jpg`,
      min_value: 0,
      max_value: 2,
    },
  ],
}

export function ContentForms() {
  return (
    <>
      <ArticleForms />
      <Form name="quiz; one without questions and results">
        {[QUIZ, { ...QUIZ, id: 'empty', questions: [], results: [] }].map(quiz => (
          <Stage key={quiz.id} height={667}>
            <QuizLayout visibleBtnOnLastStep quiz={quiz} onPressClose={nothing} />
          </Stage>
        ))}
      </Form>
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
