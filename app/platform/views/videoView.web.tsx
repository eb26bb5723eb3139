import { useEffect, useRef, type CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import type { VideoViewProps } from './videoViewProps'

export function VideoView({ uri, paused, position, onProgress, onEnd, style }: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null)

  function tell() {
    const { currentTime = 0, duration = 0 } = video.current ?? {}
    const isKnown = Number.isFinite(duration) && duration > 0
    onProgress({
      duration: isKnown ? duration * 1000 : 0,
      progress: isKnown ? currentTime / duration : 0,
    })
  }

  useEffect(() => {
    if (paused) video.current?.pause()
    // A browser refuses a video that nobody has asked for; the button is still there.
    else video.current?.play().catch(() => {})
  }, [paused])
  useEffect(() => {
    const { current } = video
    if (current?.duration) current.currentTime = position * current.duration
  }, [position])

  return (
    <video
      ref={video}
      src={uri}
      playsInline
      onLoadedMetadata={tell}
      onTimeUpdate={tell}
      onEnded={onEnd}
      style={{ objectFit: 'contain', ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  )
}
