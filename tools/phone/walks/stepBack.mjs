/** A sign-up that was interrupted at the name. The steps before lie beneath. */
export const stored = {
  preferences: {preferredLanguage: 'en'},
  'vellix-session': {
    pendingSignup: JSON.stringify({userId: 'u-new', lastRoute: 'FullName'}),
  },
}

export default async ({see, tap, type}) => {
  await see("What's your full name")
  await tap('Back')
  await see('Enter your phone number')
  await type('4155550100')
  await tap('Continue')
  await see('Enter the code we sent to +1\u00A04155550100')
  await tap('Back')
  await see('Enter your phone number')
  await type('4155550123')
  await tap('Continue')
  await see('Enter the code we sent to +1\u00A04155550123')
  await type('908172')
  await tap('Continue')
  await see("What's your full name")
}
