/*
 * Sends a click straight through `segmentClient`, without dropping undefined properties;
 * `extraProps` is spread last, so it overrides both named fields.
 */
import type { Properties } from 'app/platform/reports/analyticsClient'
import { segmentClient } from './segmentClient'

type ButtonClick = { buttonName: string; buttonLocation: string; extraProps?: Properties }

export const trackButtonClicked = ({ buttonName, buttonLocation, extraProps }: ButtonClick) =>
  segmentClient.track('button clicked', {
    button_name: buttonName,
    button_location: buttonLocation,
    ...extraProps,
  })
