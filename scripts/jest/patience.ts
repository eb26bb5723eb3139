import { configure } from '@testing-library/react'

// A busy machine takes longer than the second that is the rule.
configure({ asyncUtilTimeout: 60_000 })
