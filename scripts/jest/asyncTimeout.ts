import { configure } from '@testing-library/react'

// The default of one second is too short for a busy machine. Shorter outside CI, so that a developer who runs a
// single file sees a failure soon.
configure({ asyncUtilTimeout: process.env.CI ? 60_000 : 10_000 })
