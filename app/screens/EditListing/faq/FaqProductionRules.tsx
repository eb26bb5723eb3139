/*
 * Shows the production rules of a space: moving furniture, smoke machines and nudity, each with a
 * switch that edits one field of `faq_production_rules`.
 */
import { Divider } from 'app/components/layout/Divider'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

/**
 * The common start of three text keys; with `.title` it gives
 * `production_rules.section.furniture_decorations.title`.
 */
const furniture = 'production_rules.section.furniture_decorations'

export function FaqProductionRules({ listing, space }: EditorProps) {
  // The description of how furniture may be moved shows only while `can_move_furniture` is truthy.
  // Switching that off removes the text field from the screen, and nothing here clears
  // `furniture_move_description`.
  const { value: answers, getFieldProps } = useEditedField('faq_production_rules', space)
  return (
    <>
      <EditorHeading texts="about.production_faq.production_rules" useType={listing.use_type} />
      <ProductionSwitch
        name="production_rules.switcher.furniture_decorations"
        {...getFieldProps('can_move_furniture')}
      />
      {!!answers.can_move_furniture && (
        <ProductionAnswer
          title={`${furniture}.title`}
          subtitle={`${furniture}.subTitle`}
          placeholder={`${furniture}.input_placeholder`}
          {...getFieldProps('furniture_move_description')}
        />
      )}
      <Divider variant="extraSmall" />
      <ProductionSwitch
        name="production_rules.switcher.smoke_machines"
        {...getFieldProps('can_use_smoke_machines')}
      />
      <Divider variant="extraSmall" />
      <ProductionSwitch
        name="production_rules.switcher.allow_nudity"
        {...getFieldProps('nudity_allowed')}
      />
    </>
  )
}
