export const stored = {preferences: {preferredLanguage: 'en'}}

export default async ({see, tap}) => {
  await see('A place where everything you love comes together.')
  await tap('Start')
  await tap('Start')
  await tap('Start')
  await see('Get started')
}
