/*
 * Gives the steps of the flow one common layout. The close button stays above the scroll view,
 * while the title, the optional overview and the children scroll. The footer is drawn only when a
 * step passes a `button`, and the link to the guide comes with it. A step without a button
 * therefore has to offer that link itself, as `SyncedCalScreen` does.
 */
import { useNavigation } from '@react-navigation/native'
import type { ReactNode } from 'react'
import { StyleSheet, Text, View } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { KeyboardAvoidingScrollView } from 'app/components/layout/KeyboardAvoidingScrollView'
import { ScreenContainer } from 'app/components/layout/ScreenContainer'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { localized } from 'app/i18n/localized'
import { Icon } from 'app/icons/Icon'
import { useLinking } from 'app/services/links/useLinking'
import { colorTokens } from 'app/theme/colorTokens'
import { typography } from 'app/theme/typography'

/**
 * Taken from `connectCal` for all steps, so the close and guide buttons have the same test IDs on
 * each of them.
 */
const ids = testIDs.screens.hostCalendar.connectCal

/**
 * Goes back a single screen, unlike `useLeaveSync`, which closes all the steps at once.
 */
function SyncBackButton() {
  const navigation = useNavigation()
  return (
    <View style={styles.back}>
      <IconButton
        aria-label={localized('common.actions.close')}
        onPress={() => navigation.goBack()}
        testID={resolveTestID(ids.backBtn)}
      >
        <Icon name="Close24" />
      </IconButton>
    </View>
  )
}

/**
 * A `PrimaryButton` made to look like a link by a transparent background and a link style for its
 * title, so that it ranks below the step's own button.
 */
function SyncLearnMoreButton() {
  const { openCalSyncGuide } = useLinking()
  return (
    <PrimaryButton
      containerStyle={styles.learnMore}
      titleStyle={styles.learnMoreTitle}
      onPress={openCalSyncGuide}
      testID={resolveTestID(ids.learnMoreBtn)}
    >
      {localized('common.learn_more')}
    </PrimaryButton>
  )
}

type Props = {
  title: string
  /** Under the title. */
  overview?: string
  /**
   * Placed inside the scroll view, below the title and overview.
   */
  children: ReactNode
  /** Leads to the next step. */
  button?: ReactNode
}

/** The layout of each step of connecting an external calendar. */
export const SyncFrame = ({ title, overview, children, button }: Props) => (
  <ScreenContainer edges={['bottom']} style={styles.screen}>
    <SyncBackButton />
    <KeyboardAvoidingScrollView
      // Focusable, so that the keyboard can scroll a step that has only text.
      tabIndex={0}
      contentContainerStyle={styles.content}
      keyboardShouldPersistTaps="handled"
      renderFooter={() =>
        button && (
          <View style={styles.bottom}>
            {button}
            <SyncLearnMoreButton />
          </View>
        )
      }
    >
      <Text role="heading" aria-level={1} style={styles.title}>
        {title}
      </Text>
      {!!overview && <Text style={styles.overview}>{overview}</Text>}
      {children}
    </KeyboardAvoidingScrollView>
  </ScreenContainer>
)

/**
 * `flexGrow: 1` stretches short content to the full height of the scroll view but still lets long
 * content scroll. Without it a child with `flex: 1`, such as the spinner of `SyncCalScreen`, would
 * have no height to share.
 */
const styles = StyleSheet.create({
  screen: { paddingHorizontal: 16 },
  back: { paddingVertical: 16, alignItems: 'flex-start' },
  content: { flexGrow: 1, paddingBottom: 24 },
  title: { ...typography.headline3M, marginTop: 40, marginBottom: 16 },
  overview: { ...typography.body2Long, marginBottom: 24, color: colorTokens.gray600 },
  bottom: { paddingTop: 16, paddingBottom: 32 },
  learnMore: { marginTop: 16, backgroundColor: 'transparent' },
  learnMoreTitle: typography.body2MLink,
})
