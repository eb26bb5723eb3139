import { useEffect, useReducer } from 'react'
import type { DynamicConfig, Experiment, ExperimentOptions } from './experiment'
import {
  checkGate,
  getDynamicConfig,
  getExperiment,
  onExperimentsChange,
} from './experimentsService'

/** Reads anew whenever the experiments client takes new values. */
function useValue<T>(read: () => T): T {
  // The values live outside of React, so the compiler must not keep an earlier reading.
  'use no memo'
  const [, redraw] = useReducer((count: number) => count + 1, 0)
  useEffect(() => onExperimentsChange(redraw), [])
  return read()
}

export const useGate = (name: string): boolean => useValue(() => checkGate(name))

export const useExperiment = (name: string, options?: ExperimentOptions): Experiment =>
  useValue(() => getExperiment(name, options))

export const useDynamicConfig = (name: string): DynamicConfig =>
  useValue(() => getDynamicConfig(name))
