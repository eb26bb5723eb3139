import { useEvent, useEventListener } from 'expo'
import { useVideoPlayer, VideoView as PlayerView } from 'expo-video'
import { useEffect, useEffectEvent } from 'react'
import type { VideoViewProps } from './videoViewProps'

/** In seconds: a player may stop just before the end. */
const AT_END = 0.25

/** A video without controls of its own. */
export function VideoView({ uri, paused, position, onProgress, onEnd, style }: VideoViewProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.25
  })
  const { status } = useEvent(player, 'statusChange', { status: player.status })
  useEventListener(player, 'playToEnd', onEnd)

  const tell = (seconds: number) =>
    onProgress({
      duration: player.duration * 1000,
      progress: player.duration ? seconds / player.duration : 0,
    })
  useEventListener(player, 'timeUpdate', ({ currentTime }) => tell(currentTime))
  const tellLength = useEffectEvent(() => tell(player.currentTime))
  useEffect(() => {
    if (status === 'readyToPlay') tellLength()
  }, [status])

  useEffect(() => {
    if (paused) player.pause()
    // A browser's player begins anew by itself, a phone's stays at the end.
    else if (player.duration && player.duration - player.currentTime < AT_END) player.replay()
    else player.play()
  }, [player, paused])
  useEffect(() => {
    // The player is moved by its property.
    // oxlint-disable-next-line react-hooks/immutability
    if (player.duration) player.currentTime = position * player.duration
  }, [player, position])

  // The check of the browser's files reads the package's types for browsers.
  return <PlayerView player={player as never} nativeControls={false} style={style} />
}
