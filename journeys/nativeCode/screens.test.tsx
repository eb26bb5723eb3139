// Loads the deferred screens and fails, with the export's name, if one is undefined.
test('phones can load every screen', async () => {
  const screens = await import('app/navigation/deferredScreens')
  for (const [name, screen] of Object.entries(screens))
    expect([name, screen]).not.toContain(undefined)
})
