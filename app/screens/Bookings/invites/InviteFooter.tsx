import { StyleSheet } from 'react-native'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PrimaryButton, type PrimaryButtonProps } from 'app/components/buttons/PrimaryButton'
import { ScreenFooter } from 'app/components/layout/ScreenFooter'
import { useHasLargeFontScale } from 'app/components/layout/useHasLargeFontScale'
import { closeInvite } from './InviteBanner'

type Props = Omit<PrimaryButtonProps, 'containerStyle'> & { link: string; linkTestID?: string }

/** The step's button, and a link that closes the invitation. */
export function InviteFooter({ link, linkTestID, ...button }: Props) {
  // Side by side, their texts would break within words.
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
  // In a browser the link doesn't shrink below its longest word; the button shrinks instead.
  link: { flexShrink: 1, minWidth: 'auto', minHeight: 44, justifyContent: 'center' },
  button: { flexShrink: 1, minWidth: 150 },
})
