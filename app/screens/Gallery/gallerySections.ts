import type { ComponentType } from 'react'
import { ButtonsSection } from './ButtonsSection'
import { CalendarSection } from './CalendarSection'
import { FieldsSection } from './FieldsSection'
import { HeaderSection } from './HeaderSection'
import { LayoutSection } from './LayoutSection'
import { LoadersSection } from './LoadersSection'
import { MapSection } from './MapSection'
import { MessagesSection } from './MessagesSection'
import { PicturesSection } from './PicturesSection'
import { PricesSection } from './PricesSection'
import { SelectionSection } from './SelectionSection'
import { SheetsSection } from './SheetsSection'
import { TextButtonsSection } from './TextButtonsSection'
import { TokensSection } from './TokensSection'

/** Each section shows a group of components in its states. "?gallery=Prices" opens one by its name. */
export const gallerySections: Record<string, ComponentType> = {
  Buttons: ButtonsSection,
  'Text buttons': TextButtonsSection,
  Fields: FieldsSection,
  Selection: SelectionSection,
  Pictures: PicturesSection,
  Loaders: LoadersSection,
  Header: HeaderSection,
  Layout: LayoutSection,
  Map: MapSection,
  Messages: MessagesSection,
  Prices: PricesSection,
  Tokens: TokensSection,
}

/** Sections that fill the screen below the names: their components scroll themselves, or open as sheets. */
export const filledSections: Record<string, ComponentType> = {
  Sheets: SheetsSection,
  Calendar: CalendarSection,
}
