import { Divider } from 'app/components/layout/Divider'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { readAnswers } from 'app/screens/EditListing/spaceFields'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

export function FaqLighting({ listing, space }: EditorProps) {
  const { value: answers, change } = useEditedField(
    'faq_lighting',
    readAnswers('faq_lighting', space),
  )
  return (
    <>
      <EditorHeading texts="about.production_faq.lighting" useType={listing.use_type} />
      <ProductionSwitch
        name="lighting.switcher.natural_light"
        value={answers.has_natural_light}
        onChange={(isTrue) => change({ has_natural_light: isTrue })}
      />
      {!!answers.has_natural_light && (
        <ProductionSwitch
          name="lighting.switcher.blocked_out"
          value={answers.can_block_out_light}
          onChange={(isTrue) => change({ can_block_out_light: isTrue })}
          hasHint
        />
      )}
      <Divider variant="medium" />
      <ProductionAnswer
        title="lighting.section_title"
        subtitle="lighting.section_subTitle"
        placeholder="lighting.input_placeholder"
        answer={answers.lighting_description}
        onChange={(text) => change({ lighting_description: text })}
      />
    </>
  )
}
