/*
 * Shows the sound questions of the production FAQ: a switch for soundproofing and a free-text
 * description of ambient noise.
 */
import { Divider } from 'app/components/layout/Divider'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

export function FaqSound({ listing, space }: EditorProps) {
  // The two answers are independent, so the component needs only `getFieldProps`, not the current
  // value: the description stays visible whatever the switch says.
  const { getFieldProps } = useEditedField('faq_sound', space)
  return (
    <>
      <EditorHeading texts="about.production_faq.sound" useType={listing.use_type} />
      <ProductionSwitch
        name="sound.switcher.soundproofed"
        {...getFieldProps('has_soundproofing')}
      />
      <Divider variant="medium" />
      <ProductionAnswer
        title="sound.section_title"
        subtitle="sound.section_subTitle"
        placeholder="sound.input_placeholder"
        {...getFieldProps('ambient_noise_description')}
      />
    </>
  )
}
