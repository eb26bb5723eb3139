/*
 * Shows the button components in their states. The `Button` examples are mostly generated: for
 * each appearance the sizes are crossed with the variants, and `isOffered` drops the combinations
 * that the exclusion lists rule out. A size or variant added to `buttonPropValueOptions` therefore
 * turns up here without an edit. Each appearance also gets a disabled and a loading button, and
 * the examples around the generated ones are written by hand.
 */
import { useState } from 'react'
import { Button } from 'app/components/buttons/Button'
import {
  BlackExcludedVariantOptions,
  buttonPropValueOptions,
  DestructiveExcludedSizeOptions,
  DestructiveExcludedVariantOptions,
  GrayExcludedSizeOptions,
  GrayExcludedVariantOptions,
  LargeExcludedVariantOptions,
  PurpleExcludedVariantOptions,
  type ButtonAppearance,
  type ButtonSize,
  type ButtonVariant,
} from 'app/components/buttons/buttonOptions'
import { PrimaryButton } from 'app/components/buttons/PrimaryButton'
import { ToggleButton } from 'app/components/buttons/ToggleButton'
import { MapIcon } from 'app/icons/namedIcons'
import { Example } from './Example'

/**
 * A full `Record`, so that a new appearance does not compile until it has an entry. Without one,
 * `isOffered` would call `includes` on `undefined` and throw. An empty list, as for white,
 * excludes nothing.
 */
const excludedVariants: Record<ButtonAppearance, ButtonVariant[]> = {
  black: BlackExcludedVariantOptions,
  white: [],
  purple: PurpleExcludedVariantOptions,
  gray: GrayExcludedVariantOptions,
  destructive: DestructiveExcludedVariantOptions,
}
/**
 * Partial, unlike the table above: an appearance that is left out has no size excluded.
 */
const excludedSizes: Partial<Record<ButtonAppearance, ButtonSize[]>> = {
  gray: GrayExcludedSizeOptions,
  destructive: DestructiveExcludedSizeOptions,
}

/**
 * All three checks must pass. For white, the variant list is empty and the size lookup gives
 * `undefined`, which `!` turns into true, so only the last check can drop a button: a large one
 * whose variant is excluded at that size, whatever the appearance.
 */
const isOffered = (appearance: ButtonAppearance, variant: ButtonVariant, size: ButtonSize) =>
  !excludedVariants[appearance].includes(variant) &&
  !excludedSizes[appearance]?.includes(size) &&
  !(size === 'large' && LargeExcludedVariantOptions.includes(variant))

export function ButtonsSection() {
  // Belongs to the "Press me" button alone; the generated loading buttons are fixed.
  const [isLoading, setIsLoading] = useState(false)
  // A button of the `default` variant is labelled with its size and the others with their variant,
  // so a large default one reads "large" and the labels after it name the variants in that size.
  const { appearance: appearances, variant: variants, size: sizes } = buttonPropValueOptions
  return (
    <>
      <Example name="PrimaryButton: enabled, disabled, loading">
        <PrimaryButton>Request to book</PrimaryButton>
        <PrimaryButton disabled>Request to book</PrimaryButton>
        <PrimaryButton loading>Request to book</PrimaryButton>
      </Example>

      {appearances.map((appearance) => (
        <Example
          key={appearance}
          name={`Button: ${appearance}`}
          isRow
          isDark={appearance === 'white'}
        >
          {sizes.flatMap((size) =>
            variants
              .filter((variant) => isOffered(appearance, variant, size))
              .map((variant) => (
                <Button
                  key={size + variant}
                  appearance={appearance}
                  variant={variant}
                  size={size}
                  text={variant === 'default' ? size : variant}
                />
              )),
          )}
          <Button appearance={appearance} disabled text="disabled" />
          <Button appearance={appearance} loading text="loading" />
        </Example>
      ))}
      <Example name="Button: full width; a press switches loading and keeps the width">
        <Button fullWidth size="large" text="Apply" />
        <Button loading={isLoading} text="Press me" onPress={() => setIsLoading(!isLoading)} />
      </Example>

      <Example name="ToggleButton" isRow>
        <ToggleButton label="Map" LeftIcon={MapIcon} />
        <ToggleButton label="Map" LeftIcon={MapIcon} variant="dark" />
        <ToggleButton label="Search this area" showIndicator />
        <ToggleButton label="Map" LeftIcon={MapIcon} variant="dark" showIndicator />
      </Example>
    </>
  )
}
