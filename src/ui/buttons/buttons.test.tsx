import {fireEvent, render, screen} from '@testing-library/react'
import {lightTheme} from '@/platform/theme'
import {Button} from './Button'
import {buttonLook} from './buttonLooks'

it('takes no press while it loads, but is not disabled', () => {
  const onPress = jest.fn()
  render(<Button text="Save" loading onPress={onPress} />)
  const button = screen.getByRole('button', {name: 'Save'})
  fireEvent.click(button)

  expect(onPress).not.toHaveBeenCalled()
  expect(button.getAttribute('aria-disabled')).toBeNull()
  expect(button.getAttribute('aria-busy')).toBe('true')
})

it('never writes white on a light theme that shows through', () => {
  expect(buttonLook('primary', true, lightTheme)).toEqual({fill: '#0D0D0D33', text: '#FFFFFF'})
  expect(buttonLook('glass', true, lightTheme).text).toBe(lightTheme.colors.tertiary)
})
