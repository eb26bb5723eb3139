import { useEffect, useRef, type ReactNode, type RefObject } from 'react'
import {
  Keyboard,
  Platform,
  ScrollView,
  TextInput,
  type ScrollViewProps,
  type ViewProps,
} from 'react-native'
import { windowHeight } from 'app/theme/window'
import { KeyboardAvoidingContainer } from './KeyboardAvoidingContainer'

type KeyboardAvoidingScrollViewProps = ScrollViewProps & {
  containerProps?: ViewProps
  scrollRef?: RefObject<ScrollView | null>
  /** Stands above the scrolling content. */
  renderHeader?: () => ReactNode
  /** Stands below the scrolling content. */
  renderFooter?: () => ReactNode
}

/** Scrolls a form, and keeps the field that is being edited above the keyboard. */
export function KeyboardAvoidingScrollView({
  containerProps,
  scrollRef: givenRef,
  renderHeader,
  renderFooter,
  children,
  onScroll,
  ...scrollView
}: KeyboardAvoidingScrollViewProps) {
  const ownRef = useRef<ScrollView>(null)
  const scrollRef = givenRef ?? ownRef
  const offset = useRef(0)

  useEffect(() => {
    // Android scrolls to the focused field by itself.
    if (Platform.OS !== 'ios') return
    const listener = Keyboard.addListener('keyboardDidShow', ({ endCoordinates }) => {
      const field = TextInput.State.currentlyFocusedInput()
      const keyboardTop = windowHeight - endCoordinates.height
      scrollRef.current?.getNativeScrollRef()?.measureInWindow((_x, top, _width, height) => {
        // More room may be free than the keyboard takes, and a footer stands above it.
        const end = Math.min(keyboardTop, top + height)
        field?.measureInWindow((_x, top, _width, height) => {
          const overlap = top + height - end
          if (overlap > 0)
            scrollRef.current?.scrollTo({ y: offset.current + overlap, animated: true })
        })
      })
    })
    return () => listener.remove()
  }, [scrollRef])

  return (
    <KeyboardAvoidingContainer {...containerProps}>
      {renderHeader?.()}
      <ScrollView
        ref={scrollRef}
        scrollEventThrottle={240}
        bounces={false}
        {...scrollView}
        onScroll={(event) => {
          offset.current = event.nativeEvent.contentOffset.y
          onScroll?.(event)
        }}
      >
        {children}
      </ScrollView>
      {renderFooter?.()}
    </KeyboardAvoidingContainer>
  )
}
