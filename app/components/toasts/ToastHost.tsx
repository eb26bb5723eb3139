import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { useSubject } from 'app/basics/useSubject'
import { KeyboardAvoidingView } from 'app/platform/views/keyboard'
import { CloseToastsSubject$, ToastSubject$, type ToastPlacement } from './toast'
import { ToastBox, type ShownToast } from './ToastBox'

/** Enough to leave a tab bar or the buttons at the bottom of a screen uncovered. */
const ABOVE_FOOTER = 72

/** Renders the app's toasts, the latest one nearest to its edge of the screen. */
export function ToastHost() {
  const { top, bottom } = useSafeAreaInsets()
  const [toasts, setToasts] = useState<ShownToast[]>([])

  // A toast with the same content replaces the previous one. Null closes all of them.
  useSubject(ToastSubject$, (toast) =>
    setToasts((shown) =>
      toast
        ? [...shown.filter(({ content }) => content !== toast.content), toast]
        : shown.map((old) => ({ ...old, isLeaving: true })),
    ),
  )

  useSubject(CloseToastsSubject$, (kind) => {
    const isOutdated = ({ type }: ShownToast) => (type === 'danger') === (kind === 'failures')
    setToasts((shown) =>
      shown.some(isOutdated)
        ? shown.map((old) => (isOutdated(old) ? { ...old, isLeaving: true } : old))
        : shown,
    )
  })

  const renderToasts = (placement: ToastPlacement) =>
    toasts
      .filter((toast) => (toast.placement ?? 'bottom') === placement)
      .map((toast) => (
        <ToastBox
          key={toast.id}
          toast={toast}
          onDismiss={() =>
            setToasts((shown) =>
              shown.map((old) => (old.id === toast.id ? { ...old, isLeaving: true } : old)),
            )
          }
          onHidden={() => setToasts((shown) => shown.filter(({ id }) => id !== toast.id))}
        />
      ))

  return (
    // The view ends above the bottom inset: as padding, the inset would be added to the height of the keyboard.
    <KeyboardAvoidingView id="toasts" style={[styles.layer, { bottom }]}>
      <View style={[styles.top, { paddingTop: top + 8 }]}>{renderToasts('top')}</View>
      <View style={styles.bottom}>{renderToasts('bottom')}</View>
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
