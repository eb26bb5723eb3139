/** The help desk's own package draws its button over the app. */
export const HelpDeskLauncher = (_props: { onPress: () => void }) => null
