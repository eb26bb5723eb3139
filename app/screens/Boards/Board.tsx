import {
  Pressable,
  StyleSheet,
  Text,
  View,
  type StyleProp,
  type TextStyle,
  type ViewStyle,
} from 'react-native'
import { referrerSources } from 'app/analytics/referrerSources'
import { useTapSource } from 'app/analytics/useTapSource'
import { CloudinaryImage } from 'app/components/images/CloudinaryImage'
import { resolveTestID } from 'app/components/testIDs/resolveTestID'
import { testIDs } from 'app/components/testIDs/testIDs'
import { FittedText } from 'app/components/text/FittedText'
import { LocalesFormatting } from 'app/i18n/datePatterns'
import { formatDateByType } from 'app/i18n/timeUtils'
import { Navigate } from 'app/navigation/navigationService'
import type { ActivityDay } from 'app/records/boards/boardRecord'
import { selectActivityTranslator } from 'app/session/envSelectors'
import { useAppSelector } from 'app/session/useAppSelector'
import { colorTokens } from 'app/theme/colorTokens'
import { legacyTheme } from 'app/theme/legacyTheme'
import { opacityTokens } from 'app/theme/opacityTokens'
import { radiusTokens } from 'app/theme/radiusTokens'

const ids = testIDs.components.board

type Props = {
  externalId: string
  name: string
  coverImageId?: string | null
  location?: string
  activity?: string | null
  activityDate?: ActivityDay | null
  titleNumberOfLines?: number
  disabled?: boolean
  /** The route that shows the board. */
  route?: 'BoardScreen' | 'DeepLinkBoardScreen'
  hideImage?: boolean
  titleStyle?: StyleProp<TextStyle>
  contentContainerStyle?: StyleProp<ViewStyle>
}

const dayText = ({ month, day }: ActivityDay) =>
  // A leap year, so that February 29 is valid.
  formatDateByType(new Date(2024, month - 1, day), LocalesFormatting.MonthDay)

/** A board in a list. A tap opens it. */
export function Board({
  externalId,
  name,
  coverImageId = null,
  location = '',
  activity = '',
  activityDate = null,
  titleNumberOfLines = 1,
  disabled = false,
  route = 'BoardScreen',
  hideImage = false,
  titleStyle,
  contentContainerStyle,
}: Props) {
  const setTapSource = useTapSource()
  const nameActivity = useAppSelector(selectActivityTranslator)

  // On the board's own screen the name is a large heading, which shrinks so that no word is broken.
  const isHeading = titleNumberOfLines > 1
  const Title = isHeading ? FittedText : Text

  const open = () => {
    setTapSource(referrerSources.BoardsBoardItem)
    Navigate(route, { externalId })
  }

  return (
    <Pressable
      accessible={!disabled}
      role={disabled ? undefined : 'link'}
      disabled={disabled}
      onPress={open}
      testID={resolveTestID(ids.boardContainer)}
      style={({ pressed }) => [styles.row, pressed && styles.pressed]}
    >
      {!hideImage && (
        <View style={styles.cover}>
          <CloudinaryImage imageId={coverImageId} width={48} height={48} />
        </View>
      )}
      <View
        style={[styles.texts, contentContainerStyle]}
        testID={resolveTestID(ids.boardInfoContainer)}
      >
        <Title
          {...(isHeading && { role: 'heading', 'aria-level': 1 })}
          numberOfLines={titleNumberOfLines}
          style={[styles.title, titleStyle]}
          testID={resolveTestID(ids.boardTitle)}
        >
          {name}
        </Title>
        <Text
          numberOfLines={1}
          style={styles.details}
          testID={resolveTestID(ids.activityDateLocationLabel)}
        >
          {activityDate && (
            <Text testID={resolveTestID(ids.boardActivityDate)}>
              {`${dayText(activityDate)}${activity || location ? ' | ' : ''}`}
            </Text>
          )}
          {!!activity && (
            <Text testID={resolveTestID(ids.boardActivity)}>{nameActivity(activity)}</Text>
          )}
          {!!location && (
            <Text testID={resolveTestID(ids.boardLocation)}>
              {`${activity ? ' | ' : ''}${location}`}
            </Text>
          )}
        </Text>
      </View>
    </Pressable>
  )
}

const { corvantiaTypography } = legacyTheme

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  pressed: { opacity: opacityTokens.active },
  cover: { width: 48, height: 48, borderRadius: radiusTokens.rounded6, overflow: 'hidden' },
  texts: { flex: 1, marginLeft: 12 },
  title: corvantiaTypography.Medium,
  details: { ...corvantiaTypography.Small, color: colorTokens.gray600 },
})
