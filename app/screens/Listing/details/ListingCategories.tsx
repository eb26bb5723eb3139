import { Fragment } from 'react'
import { Divider } from 'app/components/layout/Divider'
import type { ListingDetails } from 'app/screens/Listing/listingDetails'
import { createListingCategories } from './createListingCategories'
import { ListingCategory } from './ListingCategory'

export const ListingCategories = ({ listing }: { listing: ListingDetails }) =>
  createListingCategories(listing).map((category) => (
    <Fragment key={category.title}>
      <ListingCategory category={category} />
      <Divider variant="medium" />
    </Fragment>
  ))
