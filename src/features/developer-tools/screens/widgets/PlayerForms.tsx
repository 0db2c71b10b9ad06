import { useState } from 'react'
import { BUILD_SETTINGS } from '@/core/settings/build-settings'
import { AudioPlayerComponent } from '@/ui/players/AudioPlayerComponent'
import { Range } from '@/ui/players/Range'
import { VideoPlayerComponent } from '@/ui/players/VideoPlayerComponent'
import { TextComponent } from '@/ui/text/TextComponent'
import { dw } from '@/ui/theme/dimensions'
import { Form, Stage } from './Forms'

const MEDIA = `${BUILD_SETTINGS.apiUrls.PROD}/media`
const PODCAST = { id: 1, type: 'podcast', title: 'A minute by the sea', duration: 61 }
const LOST = { ...PODCAST, id: 2, file: `${MEDIA}/no-such-file.mp3` }

export function PlayerForms() {
  const [value, setValue] = useState(20)
  return (
    <>
      <Form name="podcast">
        <Stage height={460}>
          <AudioPlayerComponent podcast={{ ...PODCAST, file: `${MEDIA}/podcast-1101.mp3` }} title={PODCAST.title} />
        </Stage>
      </Form>
      <Form name="podcast that cannot be loaded; beside the open page">
        <Stage height={460}>
          <AudioPlayerComponent podcast={LOST} title="A long title that takes up to three lines, and then some more" />
        </Stage>
        <Stage height={460}>
          <AudioPlayerComponent isDummy podcast={LOST} title="Next one" />
        </Stage>
      </Form>
      <Form name="video: a tap switches the sound; one that cannot be loaded">
        {['film-1201.mp4', 'no-such-file.mp4'].map(file => (
          <VideoPlayerComponent
            key={file}
            muteOnTouch
            uri={`${MEDIA}/${file}`}
            resizeMode="cover"
            styleVideo={{ height: dw(300) }}
            renderControls={({ paused, muted, currentTime, duration }) => (
              <TextComponent>
                {paused ? 'paused' : 'plays'}, {muted ? 'muted' : 'heard'}, {currentTime.toFixed(1)} of {duration} s
              </TextComponent>
            )}
          />
        ))}
      </Form>
      <Form name={`line to drag: ${value.toFixed(1)}`} style={{ flexDirection: 'row', paddingHorizontal: dw(20) }}>
        <Range value={value} onChangeValue={setValue} onChangeValueFinish={setValue} />
      </Form>
    </>
  )
}
