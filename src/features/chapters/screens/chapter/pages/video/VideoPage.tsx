import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CACHED_LOCATIONS, getPlayableUri } from '@/core/files/cache-manager'
import { Player } from '../../../../components/course-video/Player'
import { PlayerFull } from '../../../../components/course-video/PlayerFull'
import type { PageProps } from '../page-props'
import { useVideoEvents } from './use-video-events'

/** A video of the course. Its end leads on. */
export function VideoPage(props: PageProps<'video'>) {
  const { data, animValue, setVisibleHeader } = props
  const { file, preview, duration, full_screen } = data.content
  const uri = useFixedAddress(file)
  const events = useVideoEvents(props)
  const video = { ...events, animValue, duration, poster: preview }
  return (
    <View style={styles.page}>
      {uri && full_screen ? <PlayerFull {...video} uri={uri} setVisibleHeader={setVisibleHeader} /> : null}
      {uri && !full_screen ? <Player {...video} uri={uri} muteOnTouch /> : null}
    </View>
  )
}

/** The copy on the device, if there is one now. It stays so: another address would start the video anew. */
function useFixedAddress(file: string) {
  const [uri, setUri] = useState<string | null>(null)
  useEffect(() => void getPlayableUri(file, CACHED_LOCATIONS.VIDEO).then(setUri), [file])
  return uri
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } })
