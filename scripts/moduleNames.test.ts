import { readdirSync } from 'node:fs'
import path from 'node:path'

// On macOS, an import of `NumberInput.tsx` would find `numberInput.ts`.
test('no two modules or folders have names that differ only in case', () => {
  const files = ['app', 'journeys', 'scripts', 'server'].flatMap((folder) =>
    readdirSync(folder, { recursive: true, encoding: 'utf8' }).map((file) =>
      path.join(folder, file),
    ),
  )
  // A module keeps its dot, since it may have the name of a folder.
  const names = files.map((file) => file.replace(/(\.web)?\.[jt]sx?$/, '.'))
  const spellings = new Map(names.map((name) => [name.toLowerCase(), name]))
  expect(names.filter((name) => spellings.get(name.toLowerCase()) !== name)).toEqual([])
})
