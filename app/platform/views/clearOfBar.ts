import { Platform, type ScrollViewProps } from 'react-native'

/**
 * Lets the end of a list scroll clear of a bar that lies over it. On iPhones that is an inset, because VoiceOver presses a
 * button by touching its middle: it scrolls what it reads out of an inset, but not out from under a bar.
 */
export const clearOfBar = (
  height: number,
  contentStyle?: ScrollViewProps['contentContainerStyle'],
): Pick<ScrollViewProps, 'contentInset' | 'contentContainerStyle'> =>
  Platform.OS === 'ios'
    ? { contentInset: { bottom: height }, contentContainerStyle: contentStyle }
    : { contentContainerStyle: [contentStyle, { paddingBottom: height }] }
