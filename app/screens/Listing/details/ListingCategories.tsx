/*
 * Renders the categories from createListingCategories in the order they come, with a divider after
 * each, the last one included. Titles serve as keys, so they must differ within a listing.
 */
import { Fragment } from 'react'
import { Divider } from 'app/components/layout/Divider'
import type { ListingDetails } from 'app/records/listings/listingDetails'
import { ListingCategory } from 'app/screens/Listing/ListingCategory'
import { createListingCategories } from './createListingCategories'

export const ListingCategories = ({ listing }: { listing: ListingDetails }) =>
  createListingCategories(listing).map((category) => (
    <Fragment key={category.title}>
      <ListingCategory listingId={listing._id} category={category} />
      <Divider variant="medium" />
    </Fragment>
  ))
