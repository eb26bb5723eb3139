import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSubject } from 'app/basics/useSubject'
import { KeyboardAvoidingView } from 'app/platform/views/keyboard'
import { ToastsOverSubject$, ToastSubject$, type ToastPlacement } from './toast'
import { ToastBox, type ShownToast } from './ToastBox'

/** High enough to leave a tab bar or the buttons at the foot of a screen in reach. */
const ABOVE_FOOTER = 72

/** Draws the app's toasts, the latest one nearest to its edge of the screen. */
export function ToastHost() {
  const { top, bottom } = useSafeAreaInsets()
  const [toasts, setToasts] = useState<ShownToast[]>([])

  // What is told once more comes anew, and doesn't stand there twice.
  useSubject(ToastSubject$, (toast) =>
    setToasts((shown) =>
      toast
        ? [...shown.filter(({ content }) => content !== toast.content), toast]
        : shown.map((old) => ({ ...old, isLeaving: true })),
    ),
  )

  useSubject(ToastsOverSubject$, (kind) => {
    const isOver = ({ type }: ShownToast) => (type === 'danger') === (kind === 'failures')
    setToasts((shown) =>
      shown.some(isOver)
        ? shown.map((old) => (isOver(old) ? { ...old, isLeaving: true } : old))
        : shown,
    )
  })

  const draw = (placement: ToastPlacement) =>
    toasts
      .filter((toast) => (toast.placement ?? 'bottom') === placement)
      .map((toast) => (
        <ToastBox
          key={toast.id}
          toast={toast}
          onLeave={() =>
            setToasts((shown) =>
              shown.map((old) => (old.id === toast.id ? { ...old, isLeaving: true } : old)),
            )
          }
          onGone={() => setToasts((shown) => shown.filter(({ id }) => id !== toast.id))}
        />
      ))

  return (
    // The keyboard covers the edge that has to stay clear: it is no part of the room that ends there.
    <KeyboardAvoidingView id="toasts" style={[styles.layer, { bottom }]}>
      <View style={[styles.top, { paddingTop: top + 8 }]}>{draw('top')}</View>
      <View style={styles.bottom}>{draw('bottom')}</View>
    </KeyboardAvoidingView>
  )
}

const styles = StyleSheet.create({
  layer: {
    ...StyleSheet.absoluteFill,
    justifyContent: 'space-between',
    pointerEvents: 'box-none',
  },
  top: {
    flexDirection: 'column-reverse',
    gap: 8,
    paddingHorizontal: 16,
    pointerEvents: 'box-none',
  },
  bottom: {
    gap: 8,
    paddingHorizontal: 16,
    paddingBottom: ABOVE_FOOTER,
    pointerEvents: 'box-none',
  },
})
