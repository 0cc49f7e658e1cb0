import {canSave, toFields} from './communityForm'

const form = {name: 'Film', description: '', rules: ''}

it.each([
  [{name: '   '}, false],
  [{name: ` ${'🎞'.repeat(30)} `}, true],
  [{name: '🎞'.repeat(31)}, false],
  [{description: 'x'.repeat(501)}, false],
  [{rules: `\n${'x'.repeat(2000)}\n`}, true],
  [{rules: 'x'.repeat(2001)}, false],
])('%o can be saved: %s', (changes, isSound) => {
  expect(canSave({...form, ...changes})).toBe(isSound)
})

it('sends texts without the blanks around them, and none for an empty one', () => {
  expect(toFields({name: ' Film ', description: ' \n', rules: 'Be kind\n'})).toEqual({
    name: 'Film',
    description: null,
    rules: 'Be kind',
  })
})
