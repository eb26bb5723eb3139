import { useEvent, useEventListener } from 'expo'
import { useVideoPlayer, VideoView as PlayerView } from 'expo-video'
import { useEffect, useEffectEvent } from 'react'
import type { VideoViewProps } from './videoViewProps'

/** In seconds: a player may stop just before the end. */
const AT_END = 0.25

/** A video without native controls. */
export function VideoView({ uri, paused, position, onProgress, onEnd, style }: VideoViewProps) {
  const player = useVideoPlayer(uri, (created) => {
    created.timeUpdateEventInterval = 0.25
  })
  const { status } = useEvent(player, 'statusChange', { status: player.status })
  useEventListener(player, 'playToEnd', onEnd)

  const reportProgress = (seconds: number) =>
    onProgress({
      duration: player.duration * 1000,
      progress: player.duration ? seconds / player.duration : 0,
    })
  useEventListener(player, 'timeUpdate', ({ currentTime }) => reportProgress(currentTime))
  const reportDuration = useEffectEvent(() => reportProgress(player.currentTime))
  useEffect(() => {
    if (status === 'readyToPlay') reportDuration()
  }, [status])

  useEffect(() => {
    if (paused) player.pause()
    // After its end, `play` starts a video again in browsers, but does nothing on phones.
    else if (player.duration && player.duration - player.currentTime < AT_END) player.replay()
    else player.play()
  }, [player, paused])
  useEffect(() => {
    // Setting this property seeks.
    // oxlint-disable-next-line react-hooks/immutability
    if (player.duration) player.currentTime = position.progress * player.duration
  }, [player, position])

  // `tsconfig.web.json` reads the package's types for browsers, which differ.
  return <PlayerView player={player as never} nativeControls={false} style={style} />
}
