import { settings } from 'app/platform/settings/settings'
import { checkGate, getDynamicConfig, getExperiment } from './experimentsService'
import { localValues, readLocalValues } from './localValues'
import { getFlagBoolean, getFlagNumber, getFlagText, setFlagDefaults } from './remoteFlags'

test('the query of the page’s URL sets gates, experiments, configurations and flags', async () => {
  readLocalValues(
    '?gate_nux=1&gate_off=0&flag_minimumAppVersion=2.0.0&flag_coolDown=50&flag_on=true' +
      '&experiment_search-deboost.search variant=true&experiment_search-deboost.groupName=Test' +
      '&config_app_maintenance.isMaintenance=true&other=1',
  )
  expect([checkGate('nux'), checkGate('off'), checkGate('unknown')]).toEqual([true, false, false])
  const experiment = getExperiment('search-deboost')
  expect(experiment.get('search variant', false)).toBe(true)
  expect(experiment.get('unknown', 7)).toBe(7)
  expect(experiment).toMatchObject({ groupName: 'Test', isUserInExperiment: true })
  expect(getDynamicConfig('app_maintenance').get('isMaintenance', false)).toBe(true)

  expect(getFlagText('minimumAppVersion')).toBe('2.0.0')
  expect([getFlagNumber('coolDown'), getFlagBoolean('on')]).toEqual([50, true])
  expect([getFlagText('x'), getFlagNumber('x'), getFlagBoolean('x')]).toEqual(['', 0, false])
  await setFlagDefaults({ bufferTimeEnabled: true })
  expect(getFlagBoolean('bufferTimeEnabled')).toBe(true)
})

test('the values stay when the URL loses its query; a production build ignores the query', () => {
  readLocalValues('?flag_kept=1')
  localValues.flags = {}
  readLocalValues('')
  expect(localValues.flags).toEqual({ kept: 1 })

  jest.replaceProperty(settings, 'ENVIRONMENT', 'PRODUCTION')
  localValues.flags = {}
  readLocalValues('?flag_surveys=[]&config_app_maintenance.isMaintenance=true')
  expect(localValues.flags).toEqual({})
  jest.restoreAllMocks()
})
