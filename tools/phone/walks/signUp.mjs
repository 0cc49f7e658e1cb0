/** A sign-up that was interrupted at the phone number. */
export const stored = {
  preferences: {preferredLanguage: 'en'},
  'vellix-session': {
    pendingSignup: JSON.stringify({userId: 'u-new', lastRoute: 'PhoneNumber'}),
  },
}

export default async ({see, tap, type}) => {
  await see('Enter your phone number')
  await tap('Skip')
  await see("What's your full name")
  await type('Robin Gale')
  await tap('Continue')
  await see('How old are you?')
  await type('31')
  await tap('Continue')
  await see('Select your gender')
  await tap('Woman')
  await see('Choose a username')
  await type('robin.gale')
  await see('robin.gale is available')
  await tap('Continue')
  await see('What would you like to see?')
  await tap('Painting')
  await tap('Film')
  await tap('Travel')
  await tap('Continue')
  await see('TAVIK')
}
