/*
 * Shows the buttons that are mostly text, with their variants side by side. Most of them do
 * nothing when pressed. Two pairs are live, the "show all" buttons and the yes/no controls, and
 * each pair shares one state, so its two looks can be compared at the same value.
 */
import { useState } from 'react'
import { headerActionStyles } from 'app/components/buttons/headerActionStyles'
import { LinkButton } from 'app/components/buttons/LinkButton'
import { PillHeaderButton } from 'app/components/buttons/PillHeaderButton'
import { SaveAddButton } from 'app/components/buttons/SaveAddButton'
import { ShowAllButton } from 'app/components/buttons/ShowAllButton'
import { SubmitButton } from 'app/components/buttons/SubmitButton'
import { YesNoControl } from 'app/components/buttons/YesNoControl'
import { Example } from './Example'

/**
 * Stands in for an action where an example is about looks. The first LinkButton needs none, as it
 * gets a link instead of onPress.
 */
const noop = () => {}

/**
 * The pills vary one thing at a time: an icon on either side, a count, a badge, the highlight, the
 * ghost look. One has an icon and a count but no title, and the last has a title long enough to be
 * cut with an ellipsis at its tail.
 */
export function TextButtonsSection() {
  // Starts as undefined, which is neither yes nor no, so the controls can be seen before an answer
  // is given. A check for falsy values would mix up "not answered" and "no". Both controls read
  // and write it, so an answer in one shows in the other.
  const [isAlcoholServed, setIsAlcoholServed] = useState<boolean>()
  // Both buttons negate the same flag. A press on the large one turns false into true for the
  // small one too, and a press on either then turns it back.
  const [isAllShown, setIsAllShown] = useState(false)
  return (
    <>
      <Example name="PillHeaderButton" isRow>
        <PillHeaderButton title="Any date" leftIconName="Calendar16" />
        <PillHeaderButton title="Filters" notifications={3} />
        <PillHeaderButton title="Catering" highlighted iconName="Close16" />
        <PillHeaderButton title="Price" iconName="ChevronDown16" />
        <PillHeaderButton title="Map view" badge="new" />
        <PillHeaderButton title="Placeholder" isGhost />
        <PillHeaderButton iconName="Filter16" notifications={12} />
        <PillHeaderButton
          title="A very long name that is cut at the end of the row"
          ellipsizeMode="tail"
        />
      </Example>

      <Example name="LinkButton: highlighted, plain" isRow>
        <LinkButton link="https://example.com">Learn more</LinkButton>
        <LinkButton highlighted={false} onPress={noop}>
          Contact us
        </LinkButton>
      </Example>
      <Example name="SaveAddButton: save, add, disabled" isRow>
        <SaveAddButton onPress={noop} />
        <SaveAddButton onPress={noop} isAddLabel />
        <SaveAddButton
          onPress={noop}
          disabled
          actionTextStyle={headerActionStyles.saveActionTextEditSpaceSettings(true)}
        />
      </Example>
      <Example name="SubmitButton: plain, highlighted, disabled" isRow>
        <SubmitButton title="Submit" />
        <SubmitButton title="Submit" highlighted />
        <SubmitButton title="Submit" disabled />
      </Example>
      <Example name="ShowAllButton: large, small" isRow>
        <ShowAllButton allShown={isAllShown} onShowPress={() => setIsAllShown(!isAllShown)} />
        <ShowAllButton small allShown={isAllShown} onShowPress={() => setIsAllShown(!isAllShown)} />
      </Example>

      <Example name="YesNoControl: with title and label, with the drink">
        <YesNoControl
          value={isAlcoholServed}
          onChange={setIsAlcoholServed}
          title="Alcohol"
          label="Will alcohol be served?"
        />
        <YesNoControl
          value={isAlcoholServed}
          onChange={setIsAlcoholServed}
          label="Will alcohol be served?"
          showIcon
        />
      </Example>
    </>
  )
}
