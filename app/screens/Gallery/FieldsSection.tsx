/*
 * Lays out the shared text fields in their states: plain, counted, decorated, read-only and wrong.
 * The editable ones are controlled by three pieces of state, and the fields that show a state
 * without being typed in have a fixed value and no `onChange`.
 */
import { useState } from 'react'
import { ErrorMessage } from 'app/components/fields/ErrorMessage'
import { Input } from 'app/components/fields/Input'
import { TextArea } from 'app/components/fields/TextArea'
import { ChevronDownIcon, SearchIcon } from 'app/icons/namedIcons'
import { Example } from './Example'

export function FieldsSection() {
  // Shared by all the editable inputs that do not show the price, so a text typed in one appears
  // in the others. A name of 30 letters set by the first field also reaches the two with a limit
  // of 24, which shows them with a value over their limit.
  const [name, setName] = useState('')
  // Held as text, as the field edits it. It starts filled, so that `selectTextOnFocus` has
  // something to select.
  const [price, setPrice] = useState('120')
  // Feeds the first text area only.
  const [message, setMessage] = useState('')
  // `hasError` and `errorMessage` are separate props. The fields that are both read-only and wrong
  // set the first alone, to show the error state without a message.
  return (
    <>
      <Example name="Input: plain, with a counter, with a counter for the last letters">
        <Input value={name} onChange={setName} title="First name" placeholder="Your first name" />
        <Input
          value={name}
          onChange={setName}
          title="Nickname"
          lettersLimit={24}
          description="Only you see it."
        />
        <Input value={name} onChange={setName} lettersLimit={24} remainingShowLimit={10} />
      </Example>
      <Example name="Input: with a prefix, with icons, with lines beside them">
        <Input
          value={price}
          onChange={setPrice}
          title="Hourly price"
          LeftIcon="$"
          keyboardType="number-pad"
          selectTextOnFocus
        />
        <Input value={price} onChange={setPrice} LeftIcon="$" leftIconBorder />
        <Input value={name} onChange={setName} LeftIcon={SearchIcon} placeholder="Search" />
        <Input value={name} onChange={setName} RightIcon={ChevronDownIcon} rightIconBorder />
      </Example>
      <Example name="Input: read-only, wrong, both">
        <Input value="Los Angeles" editable={false} title="City" />
        <Input
          value="anna@"
          title="E-mail"
          hasError
          errorMessage="Please enter a whole e-mail address."
        />
        <Input value="Los Angeles" editable={false} hasError />
      </Example>
      <Example name="TextArea: plain, read-only, wrong, both">
        <TextArea
          value={message}
          onChange={setMessage}
          title="Message"
          placeholder="Tell the host what you are planning"
        />
        <TextArea value="We are ten people." editable={false} />
        <TextArea value="Call me" hasError errorMessage="Please keep phone numbers out of it." />
        <TextArea value="We are ten people." hasError editable={false} />
      </Example>
      <Example name="ErrorMessage">
        <ErrorMessage>Something is missing.</ErrorMessage>
      </Example>
    </>
  )
}
