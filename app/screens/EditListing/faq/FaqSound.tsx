import { Divider } from 'app/components/layout/Divider'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { readAnswers } from 'app/screens/EditListing/spaceFields'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

export function FaqSound({ listing, space }: EditorProps) {
  const { value: answers, change } = useEditedField('faq_sound', readAnswers('faq_sound', space))
  return (
    <>
      <EditorHeading texts="about.production_faq.sound" useType={listing.use_type} />
      <ProductionSwitch
        name="sound.switcher.soundproofed"
        value={answers.has_soundproofing}
        onChange={(isTrue) => change({ has_soundproofing: isTrue })}
      />
      <Divider variant="medium" />
      <ProductionAnswer
        title="sound.section_title"
        subtitle="sound.section_subTitle"
        placeholder="sound.input_placeholder"
        answer={answers.ambient_noise_description}
        onChange={(text) => change({ ambient_noise_description: text })}
      />
    </>
  )
}
