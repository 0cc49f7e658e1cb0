import {describeVariables} from './timingExchange'

it('never writes down what signs a user in', () => {
  expect(describeVariables({input: {email: 'ann@example.com', password: 'x'}})).toBe('')
  expect(describeVariables({input: {refreshToken: 'x'}})).toBe('')
  expect(describeVariables({meta: {pageSize: 24}})).toBe(' 变量 {"meta":{"pageSize":24}}')
})
