import { useEffect, useRef, type CSSProperties } from 'react'
import { StyleSheet } from 'react-native'
import type { VideoViewProps } from './videoViewProps'

export function VideoView({ uri, paused, position, onProgress, onEnd, style }: VideoViewProps) {
  const video = useRef<HTMLVideoElement>(null)

  function reportProgress() {
    const { currentTime = 0, duration = 0 } = video.current ?? {}
    const isKnown = Number.isFinite(duration) && duration > 0
    onProgress({
      duration: isKnown ? duration * 1000 : 0,
      progress: isKnown ? currentTime / duration : 0,
    })
  }

  useEffect(() => {
    if (paused) video.current?.pause()
    // Browsers block autoplay; the user still has the play button.
    else video.current?.play().catch(() => {})
  }, [paused])
  useEffect(() => {
    const { current } = video
    if (current && Number.isFinite(current.duration))
      current.currentTime = position.progress * current.duration
  }, [position])

  return (
    <video
      ref={video}
      src={uri}
      playsInline
      onLoadedMetadata={reportProgress}
      onTimeUpdate={reportProgress}
      onEnded={onEnd}
      style={{ objectFit: 'contain', ...(StyleSheet.flatten(style) as CSSProperties) }}
    />
  )
}
