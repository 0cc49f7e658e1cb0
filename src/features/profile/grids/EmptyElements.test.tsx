import {render, screen} from '@testing-library/react'
import {i18n} from '@/platform/localisation'
import {EmptyElements, type ElementsKind} from './EmptyElements'

it.each<[kind: ElementsKind, ofOthers: string, own: string]>([
  ['works', 'No elements yet', 'Upload elements'],
  ['saved', 'Nothing saved yet', 'Explore Tavik'],
  ['all', 'No elements on profile', 'Explore Tavik'],
])(
  'says of %s what is missing, and to their owner how to get some',
  async (kind, ofOthers, own) => {
    await i18n.changeLanguage('en')
    const {rerender} = render(<EmptyElements kind={kind} loaded />)
    expect(screen.getByText(ofOthers)).toBeTruthy()

    rerender(<EmptyElements kind={kind} loaded onAddWork={() => {}} />)
    expect(screen.getByRole('button', {name: own})).toBeTruthy()
  },
)
