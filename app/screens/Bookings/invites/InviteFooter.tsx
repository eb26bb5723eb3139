import { StyleSheet } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton, type PrimaryButtonProps } from 'app/components/buttons/PrimaryButton'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { useHasLargeFontScale } from 'app/components/layout/useHasLargeFontScale'
import { closeInvite } from './InviteBanner'

type Props = Omit<PrimaryButtonProps, 'containerStyle'> & { link: string; linkTestID?: string }

/** The step's button, and beside it the way out. */
export function InviteFooter({ link, linkTestID, ...button }: Props) {
  // Side by side they would break their words.
  const isStacked = useHasLargeFontScale()
  return (
    <ScreenFooter style={isStacked ? styles.stack : styles.footer}>
      <LinkButton
        highlighted={false}
        numberOfLines={2}
        onPress={closeInvite}
        containerStyle={styles.link}
        testID={linkTestID}
      >
        {link}
      </LinkButton>
      <PrimaryButton {...button} containerStyle={styles.button} />
    </ScreenFooter>
  )
}

const styles = StyleSheet.create({
  footer: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 16 },
  stack: { flexDirection: 'column-reverse', gap: 8 },
  // In a browser a long word keeps its width, and the button gives way.
  link: { flexShrink: 1, minWidth: 'auto', minHeight: 44, justifyContent: 'center' },
  button: { flexShrink: 1, minWidth: 150 },
})
