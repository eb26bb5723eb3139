import { getRefundLabel } from './getRefundLabel'

test('the label of a refund shows its percentage', () => {
  expect(getRefundLabel({ amount: 5, refundType: 'refund' })).toBe('(100% refund)')
  expect(getRefundLabel({ amount: 5, refundPercent: '50%', refundType: 'refund' })).toBe(
    '(50% refund)',
  )
  expect(getRefundLabel({ amount: 0, refundType: 'credit' })).not.toContain('credit')
})
