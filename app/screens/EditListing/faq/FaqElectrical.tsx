/*
 * Shows the electrical questions of the production FAQ: a switch for access to the circuit breaker
 * and a free-text description.
 */
import { Divider } from 'app/components/layout/Divider'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

export function FaqElectrical({ listing, space }: EditorProps) {
  // Both controls edit fields of the one `faq_electrical` value of the space. `getFieldProps` is
  // spread into them, so the field name alone decides what a control shows and changes.
  const { getFieldProps } = useEditedField('faq_electrical', space)
  return (
    <>
      <EditorHeading texts="about.production_faq.electrical" useType={listing.use_type} />
      <ProductionSwitch
        name="electrical.switcher.circuit_breaker"
        {...getFieldProps('can_access_circuit_breaker')}
      />
      <Divider variant="medium" />
      <ProductionAnswer
        title="electrical.section_title"
        subtitle="electrical.section_subTitle"
        placeholder="electrical.input_placeholder"
        {...getFieldProps('electrical_system_description')}
      />
    </>
  )
}
