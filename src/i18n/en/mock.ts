export const mock = {
  smsSent: 'Simulated SMS (mock): no real message was sent. Use code {{code}}',
  loginSimulated: 'Mock sign-in',
  signupSimulated: 'Mock sign-up',
  contactsSyncSimulated: 'Mock sync: contacts were not actually uploaded',
}
