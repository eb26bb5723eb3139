import { useSyncExternalStore } from 'react'
import type { DynamicConfig, Experiment, ExperimentOptions } from './experiment'
import {
  checkGate,
  getDynamicConfig,
  getExperiment,
  onExperimentsChange,
} from './experimentsService'

/**
 * Re-renders only if the value differs: each search makes the client reload all its values, and every result
 * on the screen reads some.
 */
function useValue<T>(read: () => T): T {
  // The values live outside of React, so the compiler must not memoise them.
  'use no memo'
  useSyncExternalStore(onExperimentsChange, () => JSON.stringify(read()))
  return read()
}

export const useGate = (name: string): boolean => useValue(() => checkGate(name))

export const useExperiment = (name: string, options?: ExperimentOptions): Experiment =>
  useValue(() => getExperiment(name, options))

export const useDynamicConfig = (name: string): DynamicConfig =>
  useValue(() => getDynamicConfig(name))
