import type { ComponentType } from 'react'
import { ButtonsSection } from './ButtonsSection'
import { HeaderSection } from './HeaderSection'
import { LayoutSection } from './LayoutSection'
import { LoadersSection } from './LoadersSection'
import { MessagesSection } from './MessagesSection'
import { PricesSection } from './PricesSection'
import { TextButtonsSection } from './TextButtonsSection'
import { TokensSection } from './TokensSection'

/** Each section shows a group of components in its states. "?gallery=Prices" opens one by its name. */
export const gallerySections: Record<string, ComponentType> = {
  Buttons: ButtonsSection,
  'Text buttons': TextButtonsSection,
  Loaders: LoadersSection,
  Header: HeaderSection,
  Layout: LayoutSection,
  Messages: MessagesSection,
  Prices: PricesSection,
  Tokens: TokensSection,
}
