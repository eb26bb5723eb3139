import { existsSync, readdirSync } from 'node:fs'
import path from 'node:path'

// The bundler looks for every name with .ts first: beside x.ts it never finds x.web.tsx.
test('the `.web` file of a module has the same extension as the file for phones', () => {
  const folder = path.join(__dirname, '..')
  const files = readdirSync(folder, { recursive: true, encoding: 'utf8' })
  const unpaired = files
    .filter((file) => /\.web\.tsx?$/.test(file))
    .filter((file) => !existsSync(path.join(folder, file.replace('.web.', '.'))))
  expect(unpaired).toEqual([])
})
