import { StyleSheet } from 'react-native'
import { Switcher } from 'app/components/selection/Switcher'
import { localizedValue, textsUnder } from 'app/i18n/localized'
import type { TextBetween, TextUnder } from 'app/i18n/textKeys'
import { DescriptionSection } from 'app/screens/EditListing/editor/DescriptionSection'

const text = textsUnder('screens.edit_listing.about.production_faq')
type Name = TextUnder<'screens.edit_listing.about.production_faq'>

type SwitchProps = {
  /** The prefix of its text keys, such as "lighting.switcher.natural_light". */
  name: TextBetween<'screens.edit_listing.about.production_faq', 'title'>
  /** Null if the server has stored null. */
  value?: boolean | null
  onChange: (value: boolean) => void
  hasHint?: boolean
}

export const ProductionSwitch = ({ name, value, onChange, hasHint = false }: SwitchProps) => (
  <Switcher
    label={text(`${name}.title`)}
    hintText={
      hasHint
        ? localizedValue('screens.edit_listing.about.production_faq', `${name}.hintText`)
        : undefined
    }
    value={value ?? false}
    onChange={onChange}
    containerStyle={styles.switch}
  />
)

type AnswerProps = {
  title: Name
  subtitle: Name
  placeholder: Name
  value?: string | null
  onChange: (text: string) => void
}

/** A question of production crews with a free-text answer. */
export const ProductionAnswer = ({
  title,
  subtitle,
  placeholder,
  value,
  onChange,
}: AnswerProps) => (
  <DescriptionSection
    title={text(title)}
    subtitle={text(subtitle)}
    placeholder={text(placeholder)}
    containerStyle={styles.answer}
    value={value ?? ''}
    onChange={onChange}
  />
)

const styles = StyleSheet.create({ switch: { marginVertical: 8 }, answer: { marginTop: 16 } })
