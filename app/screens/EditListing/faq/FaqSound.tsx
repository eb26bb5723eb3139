import { useDispatch } from 'react-redux'
import { Divider } from 'app/components/layout/Divider'
import { selectEditListingFaqSound } from 'app/screens/EditListing/editListingSelectors'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import { useFilledField } from 'app/screens/EditListing/editor/useFilledField'
import { useAppSelector } from 'app/session/useAppSelector'
import { ProductionAnswer, ProductionSwitch, useStoredAnswers } from './productionControls'
import { changeDescription, initFaqSound, toggleSpaceSoundproofed } from './soundSlice'

export function FaqSound() {
  const dispatch = useDispatch()
  const {
    has_soundproofing: initIsSpaceSoundproofed = false,
    ambient_noise_description: initSoundDescription = '',
  } = useStoredAnswers()
  const { isSpaceSoundproofed, description } = useAppSelector(selectEditListingFaqSound)
  useFilledField(initFaqSound({ initIsSpaceSoundproofed, initSoundDescription }))
  return (
    <>
      <EditorHeading texts="about.production_faq.sound" />
      <ProductionSwitch
        name="sound.switcher.soundproofed"
        value={isSpaceSoundproofed}
        onChange={(value) => dispatch(toggleSpaceSoundproofed(value))}
      />
      <Divider variant="medium" />
      <ProductionAnswer
        title="sound.section_title"
        subtitle="sound.section_subTitle"
        placeholder="sound.input_placeholder"
        answer={description}
        onChange={(text) => dispatch(changeDescription(text))}
      />
    </>
  )
}
