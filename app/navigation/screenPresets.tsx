import { type ParamListBase, type RouteProp } from '@react-navigation/native'
import { type StackNavigationOptions, TransitionPresets } from '@react-navigation/stack'
import { createElement, type ComponentType } from 'react'
import { Platform, type TextStyle, type ViewStyle } from 'react-native'
import { IconButton } from 'app/components/buttons/IconButton'
import { localized } from 'app/i18n/localized'
import type { TextKey } from 'app/i18n/textKeys'
import { ChevronLeftIcon, CloseIcon } from 'app/icons/namedIcons'
import { colorTokens } from 'app/theme/colorTokens'
import { headlines } from 'app/theme/typography'
import { ScreenTitle } from './ScreenTitle'

type Screen = { route: RouteProp<ParamListBase> }

/** A named part of a screen's options. Some depend on the params, or on the current language. */
export type ScreenPreset = StackNavigationOptions | ((screen: Screen) => StackNavigationOptions)

/** Merges the presets. Later ones override earlier ones. */
export const mergePresets =
  (presets: ScreenPreset[]) =>
  (screen: Screen): StackNavigationOptions =>
    Object.assign(
      {
        cardStyle: fixedCard,
        // Otherwise the button's label would contain the name of the route that it leads to.
        headerBackAccessibilityLabel: localized('components.screen_loader.button.go_back'),
      },
      ...presets.map((preset) => (typeof preset === 'function' ? preset(screen) : preset)),
    )

export const noShadowHeaderStyle = { elevation: 0, shadowOpacity: 0 }

// In a browser a card would otherwise grow with its content, and the whole page scroll.
const fixedCard = { flex: 1, overflow: 'hidden' } as const

/** For the tabs: their bar slides out below the window, where a browser would scroll to show a focused field. */
export const clippedCard = {
  cardStyle: {
    ...fixedCard,
    overflow: Platform.select<ViewStyle['overflow']>({
      web: 'clip' as 'hidden',
      default: 'hidden',
    }),
  },
}

/** The button that screens with their own header use. On Android, the navigator's default one is beside its icon. */
const backButton: StackNavigationOptions['headerLeft'] = ({ canGoBack, onPress, ...button }) =>
  canGoBack && (
    <IconButton aria-label={button.accessibilityLabel ?? ''} onPress={onPress}>
      {button.backImage?.({ tintColor: colorTokens.gray900 })}
    </IconButton>
  )

const shownTitle: StackNavigationOptions['headerTitle'] = ({ children, style }) => (
  <ScreenTitle style={style as TextStyle}>{children}</ScreenTitle>
)

/** On phones a long title would leave the buttons beside it no width. They keep at least that of an icon. */
const minSideWidth = Platform.select<ViewStyle['minWidth']>({ web: 'auto', default: 40 })

/** The default options of nearly every screen. */
export const defaultScreenOptions: StackNavigationOptions = {
  headerShown: false,
  headerTitleAlign: 'center',
  headerBackButtonDisplayMode: 'minimal',
  headerShadowVisible: true,
  headerStyle: { elevation: 3, shadowOpacity: 1, shadowColor: colorTokens.gray300 },
  headerTitle: shownTitle,
  // In narrow windows a long word in a button pushes the title aside and truncates it.
  headerLeftContainerStyle: { minWidth: minSideWidth, paddingLeft: 16 },
  headerRightContainerStyle: { minWidth: minSideWidth, paddingRight: 16 },
  headerTitleContainerStyle: { flexShrink: 1, marginHorizontal: 8 },
  headerLeft: backButton,
  headerBackImage: () => <ChevronLeftIcon />,
  presentation: 'card',
}

export const header = { headerShown: true }
export const headerHidden = { headerShown: false }
export const flatHeader = { headerShadowVisible: false, headerStyle: noShadowHeaderStyle }
/** For a header button with a tooltip, whose pointer an opaque header would cover. */
export const transparentHeader = {
  headerStyle: { ...noShadowHeaderStyle, backgroundColor: 'transparent' },
}
export const headerShadow = { headerShadowVisible: true }
export const largeTitle = { headerTitleStyle: headlines.headline2M }
export const emptyTitle = { title: '', headerTitle: () => null }
/** Also overrides `emptyTitle`. */
export const title = (key: TextKey) => () => titled(localized(key))
/** For a title that only its screen knows. */
export const titled = (text: string) => ({ title: text, headerTitle: shownTitle })

export const minimalBack = { headerBackButtonDisplayMode: 'minimal' } as const
export const darkTint = { headerTintColor: colorTokens.gray900 }
export const closeBack = { headerBackImage: () => <CloseIcon /> }
export const noBackImage = { headerBackImage: () => null }
export const noLeftButton = { headerLeft: () => null }
export const noSwipe = { gestureEnabled: false }

/** The card rises from the bottom, on every platform as it does on iOS. */
export const modalSlide = TransitionPresets.ModalPresentationIOS
export const slideFromRight = TransitionPresets.SlideFromRightIOS
/** Dims the screen below. */
export const overlay = { cardOverlayEnabled: true }
/** The screen below stays visible. */
export const transparent = { presentation: 'transparentModal' } as const
/** The default transition of transparent screens on phones. In browsers it has to be set to dim the screen below. */
export const fade = TransitionPresets.ModalFadeTransition
export const modal = { presentation: 'modal', ...TransitionPresets.ModalTransition } as const
export const whiteCard = { cardStyle: { ...fixedCard, backgroundColor: colorTokens.baseWhite } }

/** For a text button on the right, which would otherwise shrink on phones to make room for a long title. */
export const wordOnRight = {
  headerRightContainerStyle: {
    minWidth: Platform.select<ViewStyle['minWidth']>({ web: 'auto', default: 96 }),
    paddingRight: 16,
  },
}

/** Header buttons load with their screen; they read its params with `useRoute`. */
export const leftButton = <Props extends object>(
  getButton: () => ComponentType<Props>,
  props?: Props,
) => ({ headerLeft: () => createElement(getButton(), props) })

export const rightButton = <Props extends object>(
  getButton: () => ComponentType<Props>,
  props?: Props,
) => ({ headerRight: () => createElement(getButton(), props) })
