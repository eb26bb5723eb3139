import { Divider } from 'app/components/layout/Divider'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

export function FaqSound({ listing, space }: EditorProps) {
  const { has_soundproofing = false, ambient_noise_description = '' } =
    space?.production_details ?? {}
  const { value: answers, change } = useEditedField('faq_sound', {
    has_soundproofing,
    ambient_noise_description,
  })
  return (
    <>
      <EditorHeading texts="about.production_faq.sound" useType={listing.use_type} />
      <ProductionSwitch
        name="sound.switcher.soundproofed"
        value={answers.has_soundproofing}
        onChange={(isTrue) => change({ ...answers, has_soundproofing: isTrue })}
      />
      <Divider variant="medium" />
      <ProductionAnswer
        title="sound.section_title"
        subtitle="sound.section_subTitle"
        placeholder="sound.input_placeholder"
        answer={answers.ambient_noise_description}
        onChange={(text) => change({ ...answers, ambient_noise_description: text })}
      />
    </>
  )
}
