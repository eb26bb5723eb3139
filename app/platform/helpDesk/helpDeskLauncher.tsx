/** On phones the help desk's SDK shows its own button over the app. */
export const HelpDeskLauncher = (_props: { onPress: () => void }) => null
