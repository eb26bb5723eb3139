/*
 * Shows the text components in their states, one example after another: messages, tooltips,
 * labels, descriptions, hints and bullets. Nearly all of it is fixed content. The exception is one
 * visibility flag, which a button flips and the four tooltips read. Long and short texts stand
 * side by side, so that wrapping and cutting can be compared.
 */
import { useState } from 'react'
import { StyleSheet, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { BulletList } from 'app/components/text/BulletList'
import { DescriptionText } from 'app/components/text/DescriptionText'
import { HintText } from 'app/components/text/HintText'
import { ThemedMessage, ThemedMessageVariant } from 'app/components/text/ThemedMessage'
import { TitleLabelComponent } from 'app/components/text/TitleLabelComponent'
import { ToolTip } from 'app/components/text/ToolTip'
import { ToolTipLocation } from 'app/components/text/toolTipLocation'
import { Example } from './Example'

/**
 * Taken from ThemedMessageVariant itself, so a variant added there gets an example with no change
 * here. A value serves as the React key, the variant and the text shown, which is why the values
 * have to be distinct.
 */
const variants = Object.values(ThemedMessageVariant)
/**
 * Long on purpose: the one-line description and the long bullets need a text that doesn't fit on
 * one row of a phone.
 */
const sentence =
  'The space is on the second floor of a quiet house, and a lift takes you and all your gear up.'

export function MessagesSection() {
  // One flag drives the four tooltips and the label of the button. It starts as true, so the tips
  // are there when the section opens and the button reads "Hide"; a press makes it false, the tips
  // get visible={false} and the button reads "Show".
  const [isVisible, setIsVisible] = useState(true)
  return (
    <>
      <Example name="ThemedMessage: each variant plain, hidden from others, with a title">
        {variants.map((variant) => (
          <ThemedMessage key={variant} variant={variant}>
            {variant}
          </ThemedMessage>
        ))}
        <ThemedMessage hidden>Guests can’t see this address before they have booked.</ThemedMessage>
        <ThemedMessage variant="info" title="Good to know">
          {sentence}
        </ThemedMessage>
      </Example>

      <Example name="ToolTip at its four corners">
        <Button
          text={isVisible ? 'Hide' : 'Show'}
          onPress={() => setIsVisible(!isVisible)}
          variant="underline"
        />
        <View style={styles.tips}>
          <ToolTip text="Top Left" location="Top Left" visible={isVisible} style={styles.topLeft} />
          <ToolTip text="Top Right" visible={isVisible} style={styles.topRight} />
          <ToolTip
            text="Bottom Left"
            location={ToolTipLocation.BottomLeft}
            visible={isVisible}
            style={styles.bottomLeft}
          />
          <ToolTip
            text="Bottom Right"
            location={ToolTipLocation.BottomRight}
            visible={isVisible}
            style={styles.bottomRight}
          />
        </View>
      </Example>

      <Example name="TitleLabelComponent: plain, too long, highlighted, subtitle">
        <TitleLabelComponent>A quiet house</TitleLabelComponent>
        <TitleLabelComponent>A quiet house with a lift for all your gear</TitleLabelComponent>
        <TitleLabelComponent highlighted>A quiet house</TitleLabelComponent>
        <TitleLabelComponent subtitle>A quiet house</TitleLabelComponent>
      </Example>
      <Example name="DescriptionText: whole, on one line">
        <DescriptionText>{sentence}</DescriptionText>
        <DescriptionText numberOfLines={1}>{sentence}</DescriptionText>
      </Example>
      <Example name="HintText">
        <HintText>{sentence}</HintText>
      </Example>
      <Example name="BulletList: short, long">
        <View>
          <BulletList text="No smoking" />
          <BulletList text="No pets" />
        </View>
        <View>
          <BulletList isLongVariant text={sentence} />
          <BulletList isLongVariant text={sentence} />
        </View>
      </Example>
    </>
  )
}

/**
 * The corner styles give the edge offsets only, and each has to match the location of the tooltip
 * it is put on. The "Top Right" tip passes no location and so rests on the default of ToolTip. The
 * height of 150 keeps the upper pair apart from the lower one.
 */
const styles = StyleSheet.create({
  tips: { height: 150 },
  topLeft: { top: 0, left: 0 },
  topRight: { top: 0, right: 0 },
  bottomLeft: { bottom: 0, left: 0 },
  bottomRight: { bottom: 0, right: 0 },
})
