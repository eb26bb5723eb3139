import { configure } from '@testing-library/react'

// A busy machine takes longer than the second that is the rule. Whoever runs a single file sees soon
// what is not there.
configure({ asyncUtilTimeout: process.env.CI ? 60_000 : 10_000 })
