/*
 * Shows toasts, avatars and images. The toast buttons call NotifyUser with a plain string or with
 * a ToastMessage element, or run a preset, so the toast itself is not drawn in this tree. The
 * image examples differ in size and in whether they get an image id. One of them reports its
 * height back, and that height ends up in the title of its own example.
 */
import { useState } from 'react'
import { Image, StyleSheet, View } from 'react-native'
import { Button } from 'app/components/buttons/Button'
import { appImages } from 'app/components/images/appImages'
import { Avatar } from 'app/components/images/Avatar'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { hideToast, NotifyUser } from 'app/components/toasts/NotifyUser'
import type { ToastType } from 'app/components/toasts/toast'
import { ToastMessage } from 'app/components/toasts/ToastMessage'
import {
  showCalendarAvailabilityConfirmedToast,
  showReportedMessagesSuccessToast,
} from 'app/components/toasts/toastPresets'
import { colorTokens } from 'app/theme/colorTokens'
import { Example } from './Example'

/**
 * The order here is the order of the buttons. The annotation rejects a name that isn't a
 * ToastType, but it doesn't notice one that is left out, so a new type has to be added by hand.
 */
const types: ToastType[] = ['success', 'danger', 'warning', 'normal']

/**
 * Both ToastMessage examples pass hideToast as onPress, because the toast lives outside this
 * component and can't be closed through its state.
 */
export function PicturesSection() {
  // Handed to CloudinaryImage as handleScaledHeight and shown in the example's title. The title
  // reads "here 0 high" until the first report, and each new height renders the section again.
  const [height, setHeight] = useState(0)
  return (
    <>
      <Example name="Toasts" isRow>
        {types.map((type) => (
          <Button key={type} text={type} onPress={() => NotifyUser(`A toast: ${type}`, type)} />
        ))}
        <Button
          text="at the top"
          onPress={() => NotifyUser('Message copied', 'normal', 3000, undefined, 'top')}
        />
        <Button
          text="with a button"
          onPress={() =>
            NotifyUser(
              <ToastMessage
                title="Photo shoot in the hills above the city"
                subtitle="duplicated"
                onPress={hideToast}
              />,
              'warning',
            )
          }
        />
        <Button
          text="with a picture"
          onPress={() =>
            NotifyUser(
              <ToastMessage imageId="loft-1" subtitle="Saved to Photo shoot" onPress={hideToast} />,
              'warning',
            )
          }
        />
        <Button text="reported" onPress={showReportedMessagesSuccessToast} />
        <Button text="confirmed" onPress={showCalendarAvailabilityConfirmedToast} />
      </Example>
      <Example name="Avatar: a picture, none, none in a small size" isRow>
        <Avatar imageId="corvantia" width={64} height={64} />
        <Avatar width={64} height={64} />
        <Avatar width={32} height={32} />
      </Example>
      <Example name="CloudinaryImage: a picture, none">
        <View style={styles.picture}>
          <CloudinaryImage width={358} height={200} />
        </View>
        <View style={styles.picture}>
          <CloudinaryImage imageId="" width={358} height={200} />
        </View>
      </Example>
      <Example name={`CloudinaryImage in its own proportions, here ${height} high`}>
        <View>
          <CloudinaryImage
            width={358}
            useScaledHeight
            defaultPlaceholderHeight={250}
            handleScaledHeight={setHeight}
          />
        </View>
      </Example>
      <Example name="The app's own pictures" isRow>
        {Object.entries(appImages).map(([name, source]) => (
          <Image key={name} source={source} resizeMode="contain" style={styles.own} />
        ))}
      </Example>
    </>
  )
}

/**
 * The height of 200 equals the one passed to the images inside, so box and image agree; change
 * them together. The grey behind the app's own pictures shows the 170 by 110 box that "contain"
 * leaves partly empty when the proportions differ.
 */
const styles = StyleSheet.create({
  picture: { height: 200 },
  own: { width: 170, height: 110, backgroundColor: colorTokens.gray200 },
})
