import {
  Extrapolation,
  interpolate,
  useAnimatedStyle,
  useDerivedValue,
  type SharedValue,
} from 'react-native-reanimated'
import { selectIsListingCardShowing } from 'app/records/search/searchSelectors'
import { useAppSelector } from 'app/session/useAppSelector'

const CLOSED = -1
const { CLAMP } = Extrapolation

/** Animations that follow the results sheet: its index between the snap points, and the position of its top. */
export function useSearchListAnimations(
  animatedIndex: SharedValue<number>,
  animatedPosition: SharedValue<number>,
) {
  const isListingCardShowing = useAppSelector(selectIsListingCardShowing)

  const mapButtonStyle = useAnimatedStyle(() => {
    const position = animatedPosition.get()
    return {
      opacity: interpolate(position, [0, 150], [1, 0], CLAMP),
      transform: [{ translateY: interpolate(position, [150, 200], [0, 200], CLAMP) }],
    }
  })

  // The collapsed sheet shows its upper band alone, without the edge of the list below it.
  const firstListingStyle = useAnimatedStyle(() => ({
    opacity: interpolate(animatedIndex.get(), [1, 1.05], [0, 1], CLAMP),
  }))

  const shouldHideTabBar = useDerivedValue(() => {
    const isClosedWithoutCard = animatedIndex.get() === CLOSED && !isListingCardShowing
    return !isClosedWithoutCard && animatedPosition.get() > 50
  })

  return { mapButtonStyle, firstListingStyle, shouldHideTabBar }
}
