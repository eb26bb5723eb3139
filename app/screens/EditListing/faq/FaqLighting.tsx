/*
 * Shows the lighting questions of the production FAQ, all of them fields of the space's
 * `faq_lighting` value.
 */
import { Divider } from 'app/components/layout/Divider'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

export function FaqLighting({ listing, space }: EditorProps) {
  // `answers` is read next to the field props because one question depends on another: blocking
  // out light is asked only while `has_natural_light` is truthy. False, null and a missing answer
  // all hide it, but hiding it doesn't change `can_block_out_light` here.
  const { value: answers, getFieldProps } = useEditedField('faq_lighting', space)
  return (
    <>
      <EditorHeading texts="about.production_faq.lighting" useType={listing.use_type} />
      <ProductionSwitch
        name="lighting.switcher.natural_light"
        {...getFieldProps('has_natural_light')}
      />
      {!!answers.has_natural_light && (
        <ProductionSwitch
          name="lighting.switcher.blocked_out"
          {...getFieldProps('can_block_out_light')}
          hasHint
        />
      )}
      <Divider variant="medium" />
      <ProductionAnswer
        title="lighting.section_title"
        subtitle="lighting.section_subTitle"
        placeholder="lighting.input_placeholder"
        {...getFieldProps('lighting_description')}
      />
    </>
  )
}
