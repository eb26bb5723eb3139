import { StyleSheet } from 'react-native'
import { Switcher } from 'app/components/selection/Switcher'
import { localized } from 'app/i18n/localized'
import { DescriptionSection } from 'app/screens/EditListing/editor/DescriptionSection'

const key = (name: string) => `screens.edit_listing.about.production_faq.${name}`

type SwitchProps = {
  /** Its texts, such as "lighting.switcher.natural_light". */
  name: string
  /** Null when the space holds null. */
  value?: boolean | null
  onChange: (value: boolean) => void
  hasHint?: boolean
}

export const ProductionSwitch = ({ name, value, onChange, hasHint = false }: SwitchProps) => (
  <Switcher
    label={localized(key(`${name}.title`))}
    hintText={hasHint ? localized(key(`${name}.hintText`)) : undefined}
    value={value ?? false}
    onChange={onChange}
    containerStyle={styles.switch}
  />
)

type AnswerProps = {
  title: string
  subtitle: string
  placeholder: string
  answer?: string | null
  onChange: (text: string) => void
}

/** A question that crews ask, answered in the host's words. */
export const ProductionAnswer = ({
  title,
  subtitle,
  placeholder,
  answer,
  onChange,
}: AnswerProps) => (
  <DescriptionSection
    title={localized(key(title))}
    subtitle={localized(key(subtitle))}
    placeholder={localized(key(placeholder))}
    containerStyle={styles.answer}
    value={answer ?? ''}
    onChange={onChange}
  />
)

const styles = StyleSheet.create({ switch: { marginVertical: 8 }, answer: { marginTop: 16 } })
