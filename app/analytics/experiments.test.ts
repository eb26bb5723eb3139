/*
 * Checks which variant a list of search experiment descriptors leads to, and how the configured
 * list of descriptors is parsed. Values are planted with `setLocalValues`, and the functions under
 * test then read them through the experiment service and the remote config. Each case plants its
 * own values before it reads.
 */
import { startExperiments } from 'app/platform/experiments/experimentsService'
import { setLocalValues } from 'app/platform/experiments/localValues'
import { getSearchExperimentVariant, SEARCH_VARIANTS } from './experiments'
import { getSearchExperiments } from './remoteConfig'

const { BASELINE, VARIANT_A, VARIANT_B } = SEARCH_VARIANTS
/**
 * A complete descriptor; the cases below spoil one property at a time to show that it is then
 * passed over.
 */
const descriptor = { name: 'rank', type: 'bool', variantName: 'on', variantIdName: 'id' }
const second = { ...descriptor, name: 'second' }

// Each row holds the case's name, the descriptors, the planted values, and the expected name,
// variant, variant id and override flag.
test.each([
  ['false selects A', [descriptor], { rank: { on: false, id: 7 } }, ['rank', VARIANT_A, 7, false]],
  ['true selects B', [descriptor], { rank: { on: true } }, ['rank', VARIANT_B, null, false]],
  [
    'overridden for this user',
    [descriptor],
    { rank: { on: true, ruleID: 'x:id_override' } },
    ['rank', VARIANT_B, null, true],
  ],
  [
    'no value: the next decides',
    [descriptor, second],
    { second: { on: true } },
    ['second', VARIANT_B, null, false],
  ],
  [
    'another type',
    [{ ...descriptor, type: 'string' }],
    { rank: { on: true } },
    [null, BASELINE, null, false],
  ],
  [
    'incomplete',
    [{ ...descriptor, variantIdName: '' }],
    { rank: { on: true } },
    [null, BASELINE, null, false],
  ],
  ['no experiment', [], {}, [null, BASELINE, null, false]],
])('the search variant: %s', async (_case, descriptors, experiments, expected) => {
  // The lookup returns the baseline as long as the service has no user, so the service is started
  // with one first.
  await startExperiments('', { userID: '' }, 'staging')
  setLocalValues({ experiments })
  const { name, variant, variantId, isOverridden } = await getSearchExperimentVariant(
    '',
    descriptors,
  )
  expect([name, variant, variantId, isOverridden]).toEqual(expected)
})

// Invalid JSON and JSON that isn't an array both give an empty list. Incomplete entries are kept
// here; it is the variant lookup that skips them.
test.each([
  ['not JSON', []],
  ['{}', []],
  ['[{"name":"rank"}]', [{ name: 'rank' }]],
])('the search experiments of %s', (searchExperiments, expected) => {
  setLocalValues({ flags: { searchExperiments } })
  expect(getSearchExperiments()).toEqual(expected)
})
