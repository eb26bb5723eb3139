/*
 * Lets the guest tick reasons why the recommendations don't fit and sends them to analytics. The
 * outer component owns only the modal, and the inner one holds the shuffled options and the
 * selection, so that both start afresh with each opening. Whether the sheet is visible is up to
 * the parent: closing and submitting are reported through callbacks, and the sheet can't close
 * itself.
 */
import { useState } from 'react'
import { ScrollView, StyleSheet, Text, View } from 'react-native'
import { useSafeAreaInsets } from 'react-native-safe-area-context'
import { TrackRecommendedListingsFeedback } from 'app/analytics/listingEvents'
import { shuffle } from 'app/basics/shuffle'
import { toggle } from 'app/basics/toggle'
import { CloseButton } from 'app/components/buttons/CloseButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { Divider } from 'app/components/layout/Divider'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { NotifyUser } from 'app/components/toasts/NotifyUser'
import { textsUnder } from 'app/i18n/localized'
import { Backdrop, Modal } from 'app/platform/views/modal'
import { TouchableOpacity } from 'app/platform/views/touchable'
import { recommendedFeedbackOptions } from 'app/screens/Listing/recommendedFeedbackOptions'
import { colorTokens } from 'app/theme/colorTokens'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'
import { typography } from 'app/theme/typography'

const ids = testIDs.screens.listing
const text = textsUnder('screens.listing.recommended_listing_feedback')

/**
 * `close` has to make the parent set `isVisible` to false. `onSubmit` runs only after feedback was
 * sent, and `close` runs in both cases.
 */
type Props = { isVisible: boolean; close: () => void; onSubmit: () => void }

/** Asks why the similar spaces don't fit. */
export function RecommendationsFeedbackSheet({ isVisible, close, onSubmit }: Props) {
  // A close request from the system takes the same path as the backdrop and the close button, and
  // none of them sends the selection.
  return (
    <Modal
      transparent
      animationType="fade"
      visible={isVisible}
      aria-label={text('title')}
      onRequestClose={close}
    >
      <Feedback close={close} onSubmit={onSubmit} />
    </Modal>
  )
}

/** Mounts each time the sheet opens, with nothing selected and the options shuffled. */
function Feedback({ close, onSubmit }: Omit<Props, 'isVisible'>) {
  const { top, bottom } = useSafeAreaInsets()
  // The shuffle runs in the state initializer, once per mount. Done during each render, it would
  // make the options jump around with every tick.
  const [options] = useState(() => shuffle(Object.values(recommendedFeedbackOptions)))
  // Holds the `value` of the ticked options, not their `id`. The values go to analytics, while the
  // ids serve as React keys and pick the translated labels.
  const [selected, setSelected] = useState<string[]>([])

  // The button is disabled while nothing is ticked, so the selection has at least one entry here.
  // It is tracked before `close`, which ends the life of this component's state. The parent hears
  // of the submission next, and the thank-you toast comes last, when the sheet has been asked to
  // close.
  const submit = () => {
    TrackRecommendedListingsFeedback(selected)
    close()
    onSubmit()
    NotifyUser(text('success_message'), 'warning')
  }

  // The backdrop fills the whole area and is rendered before the panel, so it lies behind it: a
  // press beside the panel closes the sheet, a press on the panel doesn't. The bottom padding is
  // the safe-area inset, or 24 on devices without one: an inset of 34 stays 34, and 0 becomes 24.
  return (
    <View
      style={[styles.backdrop, { paddingTop: top }]}
      testID={resolveTestID(ids.recommendedListingsFeedbackBottomSheet)}
    >
      <Backdrop onPress={close} style={StyleSheet.absoluteFill} />
      <View style={[styles.panel, { paddingBottom: bottom || 24 }]}>
        <View style={styles.header}>
          <Text role="heading" aria-level={2} style={styles.title}>
            {text('title')}
          </Text>
          <CloseButton onPress={close} />
        </View>
        <Text style={styles.subtitle}>{text('subtitle')}</Text>
        <Divider variant="extraSmall" />
        <ScrollView contentContainerStyle={styles.options}>
          {options.map(({ id, value }) => {
            const isTicked = selected.includes(value)
            // Several options can be ticked at once, hence the checkbox role. A press adds the
            // value or takes it out again.
            return (
              <TouchableOpacity
                key={id}
                role="checkbox"
                aria-checked={isTicked}
                activeOpacity={opacityTokens.active}
                onPress={() => setSelected(toggle(selected, value))}
                style={[styles.option, isTicked && styles.ticked]}
              >
                <Text style={[typography.body2, isTicked && styles.tickedText]}>
                  {text(`option_${id}`)}
                </Text>
              </TouchableOpacity>
            )
          })}
        </ScrollView>
        <PrimaryButton
          disabled={!selected.length}
          onPress={submit}
          testID={resolveTestID(ids.recommendedListingsFeedbackBottomSheetButton)}
        >
          {text('submit_button')}
        </PrimaryButton>
      </View>
    </View>
  )
}

/**
 * `flex-end` pushes the panel to the bottom of the screen, and its height is limited so that a
 * long list of options scrolls inside it.
 */
const styles = StyleSheet.create({
  backdrop: {
    flex: 1,
    justifyContent: 'flex-end',
    backgroundColor: colorTokens.gray900At60,
  },
  panel: {
    maxHeight: '100%',
    padding: 16,
    borderTopLeftRadius: radiusTokens.rounded12,
    borderTopRightRadius: radiusTokens.rounded12,
    backgroundColor: colorTokens.baseWhite,
  },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: typography.headline2M,
  subtitle: { ...typography.body2, color: colorTokens.gray600, marginTop: 4 },
  options: { alignItems: 'flex-start', gap: 16, paddingBottom: 24 },
  option: {
    paddingVertical: 8,
    paddingHorizontal: 16,
    borderWidth: 1,
    borderColor: colorTokens.gray300,
    borderRadius: radiusTokens.roundedCircular,
  },
  ticked: { borderColor: colorTokens.gray900, backgroundColor: colorTokens.gray900 },
  tickedText: { color: colorTokens.baseWhite },
})
