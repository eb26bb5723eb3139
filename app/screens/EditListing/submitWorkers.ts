import {
  changeBrandNameWorker,
  changeDescriptionWorker,
  changeInstantBookWorker,
  changeSecurityDevicesWorker,
  changeSizeWorker,
  changeTitleWorker,
} from './about/aboutWorkers'
import { addEditCustomAmenityWorker, changeAmenitiesWorker } from './about/amenitiesWorkers'
import {
  MainAboutContentTypesVariant as About,
  MainInfoForGuestsContentTypesVariant as InfoForGuests,
  MainPricingContentTypesVariant as Pricing,
  MainRulesContentTypesVariant as Rules,
  SecondaryAboutContentTypesVariant as SecondaryAbout,
  SecondaryPricingContentTypesVariant as SecondaryPricing,
  type ContentKey,
} from './contentKeys'
import {
  changeFaqElectricalWorker,
  changeFaqLightingWorker,
  changeFaqProductionRulesWorker,
  changeFaqSoundWorker,
  changeFaqSpaceAccessWorker,
} from './faq/productionFaqWorkers'
import {
  changeArrivalWorker,
  changeParkingWorker,
  changeWifiWorker,
} from './infoForGuests/infoForGuestsWorkers'
import {
  changeAttendeeMaxGuestsWorker,
  changeAttendeePricingWorker,
} from './pricing/attendeePricingWorkers'
import { changeCalendarRateWorker } from './pricing/calendarRateWorkers'
import {
  changeCleaningFeeWorker,
  changeHourlyDiscountWorker,
  changeHourlyRateWorker,
} from './pricing/pricingWorkers'
import {
  changeAgeRequirementWorker,
  changeCancellationPolicyWorker,
  changeHouseRulesWorker,
  changeMaximumGuestsWorker,
  changeMinimumHoursWorker,
} from './rules/rulesWorkers'

/** What saves each editor. It fails with a text for the host. */
export const submitWorkers: Partial<Record<ContentKey, () => Generator>> = {
  [About.Title]: changeTitleWorker,
  [About.Brand]: changeBrandNameWorker,
  [About.Description]: changeDescriptionWorker,
  [About.Size]: changeSizeWorker,
  [About.SecurityDevices]: changeSecurityDevicesWorker,
  [About.InstantBook]: changeInstantBookWorker,
  [About.Amenities]: changeAmenitiesWorker,
  [SecondaryAbout.Amenities]: addEditCustomAmenityWorker,

  [InfoForGuests.Parking]: changeParkingWorker,
  [InfoForGuests.ArrivalInstructions]: changeArrivalWorker,
  [InfoForGuests.Wifi]: changeWifiWorker,

  [Rules.HouseRules]: changeHouseRulesWorker,
  [Rules.AgeRequirements]: changeAgeRequirementWorker,
  [Rules.MinimumHours]: changeMinimumHoursWorker,
  [Rules.MaximumGuests]: changeMaximumGuestsWorker,
  [Rules.CancellationPolicy]: changeCancellationPolicyWorker,

  [Pricing.HourlyRate]: changeHourlyRateWorker,
  [Pricing.CleaningFee]: changeCleaningFeeWorker,
  [Pricing.Discounts]: changeHourlyDiscountWorker,
  [Pricing.AttendeePricing]: changeAttendeePricingWorker,
  [SecondaryPricing.AttendeeMaximumGuests]: changeAttendeeMaxGuestsWorker,
  [SecondaryPricing.CalendarPricing]: changeCalendarRateWorker,

  [SecondaryAbout.FaqElectrical]: changeFaqElectricalWorker,
  [SecondaryAbout.FaqSound]: changeFaqSoundWorker,
  [SecondaryAbout.FaqLighting]: changeFaqLightingWorker,
  [SecondaryAbout.FaqProductionRules]: changeFaqProductionRulesWorker,
  [SecondaryAbout.FaqSpaceAccess]: changeFaqSpaceAccessWorker,
}
