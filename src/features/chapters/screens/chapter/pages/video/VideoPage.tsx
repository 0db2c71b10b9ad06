import { useEffect, useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { CACHED_LOCATIONS, getPlayableUri } from '@/core/files/cache-manager'
import { Player } from '../../../../components/course-video/Player'
import { PlayerFull } from '../../../../components/course-video/PlayerFull'
import type { PageProps } from '../page-props'
import { useVideoEvents } from './use-video-events'

/** A video page. The next page follows when it ends. */
export function VideoPage(props: PageProps<'video'>) {
  const { data, animValue, setVisibleHeader } = props
  const { file, preview, duration, full_screen } = data.content
  const uri = useStableUrl(file)
  const events = useVideoEvents(props)
  const video = { ...events, animValue, duration, poster: preview }
  return (
    <View style={styles.page}>
      {uri && full_screen ? <PlayerFull {...video} uri={uri} setVisibleHeader={setVisibleHeader} /> : null}
      {uri && !full_screen ? <Player {...video} uri={uri} /> : null}
    </View>
  )
}

/** The local file if it is stored already. Doesn't change later, because a new URL would restart the video. */
function useStableUrl(file: string) {
  const [uri, setUri] = useState<string | null>(null)
  useEffect(() => void getPlayableUri(file, CACHED_LOCATIONS.VIDEO).then(setUri), [file])
  return uri
}

const styles = StyleSheet.create({ page: { flexGrow: 1 } })
