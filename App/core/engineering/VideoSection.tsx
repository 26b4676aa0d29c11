/*
 * Downloads one of two test adverts into the video cache, looks it up again and plays the cached
 * file. The selected index gives the address, which is the key for both download and lookup. A
 * successful lookup puts the file's path into state, and that is what makes the player appear.
 */
import {useVideoPlayer, VideoView} from 'expo-video'
import {useState} from 'react'
import {cleanCache, downloadVideo, getVideoCache} from '@/adverts/state/videoCache'
import {Button} from '@/ui/Button'
import {FormField} from '@/ui/FormField'
import {MenuItem} from '@/ui/MenuItem'
import {Text} from '@/ui/Text'
import {Divider, Panel} from './parts'

/** Two adverts to test with. */
const MockAdsData = [
  {url: 'https://content.staging.tavo.example/adverts/test-1.mp4'},
  {url: 'https://content.staging.tavo.example/adverts/test-2.mp4'},
]

/**
 * The values are indexes into MockAdsData, so both lists must keep the same order and length.
 */
const VIDEO_LISTS = [
  {value: 0, label: 'VIDEO 1'},
  {value: 1, label: 'VIDEO 2'},
]

const playerStyle = {width: 300, height: 100, alignSelf: 'center'} as const

/**
 * Playback starts as soon as the player is created. The parent uses the path as key, so another
 * file mounts a new player.
 */
function Player({path}: {path: string}) {
  const player = useVideoPlayer(path, (created) => created.play())
  return <VideoView testID="videoPlayer" player={player} contentFit="contain" style={playerStyle} />
}

/** Tries out the cache that keeps advert videos on the phone. */
export function VideoSection() {
  const [selected, setSelected] = useState(0)
  // Unset until a lookup succeeds, and no player is rendered until then.
  const [path, setPath] = useState<string>()
  const url = MockAdsData[selected]?.url ?? ''
  const showCached = () => {
    // A miss leaves the path alone, so a video already showing stays on screen.
    const cached = getVideoCache(url)
    if (cached) setPath(cached)
  }
  return (
    <Panel>
      <Text weight="medium">Video download/caching Service</Text>
      <Text paragraph align="center">
        This section is for testing video download and caching
      </Text>
      <FormField label="Selected Video" smallMarginBottom>
        <MenuItem.Select
          alignLeft
          value={selected}
          items={VIDEO_LISTS}
          onChange={(value) => setSelected(Number(value))}
        />
      </FormField>
      <Button size="small" variant="secondary" onPress={() => downloadVideo(url)}>
        Download Video
      </Button>
      <Divider />
      <Button size="small" variant="secondary" onPress={showCached}>
        Get Video Cache
      </Button>
      <Divider />
      <Button size="small" onPress={cleanCache}>
        Clean All Video Cache
      </Button>
      {path ? (
        <>
          <Divider />
          <Player key={path} path={path} />
          <Divider />
        </>
      ) : null}
    </Panel>
  )
}
