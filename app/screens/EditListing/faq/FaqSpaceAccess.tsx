/*
 * Shows the access questions of the production FAQ: checkboxes for the ways into the space, three
 * free-text answers and a switch for filming the exterior. All of them edit fields of the space's
 * `faq_space_access` value.
 */
import { Fragment } from 'react'
import { toggle } from 'app/basics/toggle'
import { Divider } from 'app/components/layout/Divider'
import { CheckboxList } from 'app/components/selection/CheckboxList'
import { localized } from 'app/i18n/localized'
import { EditorHeading } from 'app/screens/EditListing/editor/EditorHeading'
import type { EditorProps } from 'app/screens/EditListing/editor/editorProps'
import { SettingsScreenSection } from 'app/screens/EditListing/editor/SettingsScreenSection'
import { useEditedField } from 'app/screens/EditListing/editor/useEditedField'
import { ProductionAnswer, ProductionSwitch } from './productionControls'

/**
 * The full key, for texts that are localized here. The production controls get shorter keys that
 * start at `space_access`.
 */
const texts = 'screens.edit_listing.about.production_faq.space_access'

/**
 * A function rather than a constant, so that the labels are localized at each render and not once
 * when the module loads. Each value is both the stored access type and a part of its text key, so
 * renaming one affects both.
 */
const getItems = () =>
  (['stairs', 'ground_floor', 'elevator', 'freight_elevator'] as const).map((value) => ({
    key: value,
    value,
    placeholder: localized(`${texts}.checkbox.space_accessed.${value}.title`),
  }))

/** Questions with a free-text answer. */
const questions = [
  { name: 'equipment', field: 'equipment_loading_description' },
  { name: 'crew_talent', field: 'separate_crew_area_description' },
  { name: 'off_limit_areas', field: 'off_limit_areas_description' },
] as const

export function FaqSpaceAccess({ listing, space }: EditorProps) {
  const { getFieldProps } = useEditedField('faq_space_access', space)
  // This field is taken apart instead of spread, as the checkbox list reports a single toggled
  // item while `onChange` takes the whole list.
  const { value, onChange } = getFieldProps('space_access_types')
  // A space without an answer yet has no list; an empty one shows every box unchecked and gives
  // the first toggle something to work on.
  const types = value ?? []
  return (
    <>
      <EditorHeading texts="about.production_faq.space_access" useType={listing.use_type} />
      <SettingsScreenSection
        title={localized(`${texts}.checkbox_list.space_accessed.title`)}
        subtitle={localized(`${texts}.checkbox_list.space_accessed.subtitle`)}
      >
        <CheckboxList
          items={getItems()}
          values={types}
          onToggle={(_wasChecked, type) => onChange(toggle(types, type))}
        />
      </SettingsScreenSection>
      <Divider variant="medium" />
      {questions.map(({ name, field }) => (
        <Fragment key={name}>
          <ProductionAnswer
            title={`space_access.input.${name}.title`}
            subtitle={`space_access.input.${name}.subtitle`}
            placeholder={`space_access.input.${name}.input_placeholder`}
            {...getFieldProps(field)}
          />
          <Divider variant="medium" />
        </Fragment>
      ))}
      <ProductionSwitch
        name="space_access.switcher.exterior_usage"
        {...getFieldProps('can_film_exterior')}
        hasHint
      />
    </>
  )
}
