export type Properties = Record<string, unknown>

export type AnalyticsClient = {
  track(name: string, properties?: Properties): void
  screen(name: string, properties?: Properties): void
  identify(userId: string, traits: Properties): Promise<void>
  /** Forgets the user and takes a new anonymous id. */
  reset(): Promise<void>
  userInfo: { get(): { anonymousId: string } }
}
