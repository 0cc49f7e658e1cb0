import {useState} from 'react'
import {useTranslation} from 'react-i18next'
import {useTheme} from '@/platform/theme'
import {
  Button,
  type ButtonVariant,
  IconButton,
  type IconButtonVariant,
  LogoSpinner,
} from '@/ui/buttons'
import {PlusIcon} from '@/ui/icons'
import {Shelf} from '../Shelf'

const looks: ButtonVariant[] = [
  'primary',
  'invertedPrimary',
  'secondary',
  'glass',
  'sheetFilled',
  'transparent',
  'outline',
  'destructive',
]
const sizes = ['extraSmall', 'small', 'regular', 'large', 'extraLarge'] as const
const iconLooks: IconButtonVariant[] = [
  'transparent',
  'primary',
  'secondary',
  'inverted',
  'glass',
  'outline',
]

export function ButtonsRoom() {
  const {t} = useTranslation()
  const {colors} = useTheme()
  const [follows, setFollows] = useState(false)
  const [isLoading, setLoading] = useState(false)

  function load() {
    setLoading(true)
    setTimeout(() => setLoading(false), 1000)
  }

  const plus = <PlusIcon size={20} color={colors.primary} />

  return (
    <>
      {looks.map(look => (
        <Shelf key={look} label={`${look}, disabled, loading`}>
          <Button size="regular" variant={look} text={t('common.save')} />
          <Button size="regular" variant={look} text={t('common.save')} disabled />
          <Button size="regular" variant={look} accessibilityLabel={t('common.save')} loading />
        </Shelf>
      ))}
      <Shelf label="sizes">
        {sizes.map(size => (
          <Button key={size} size={size} text={t('common.save')} />
        ))}
      </Shelf>
      <Shelf label="with an icon, an icon alone, fading from look to look">
        <Button size="regular" variant="secondary" leftIcon={plus} text={t('common.save')} />
        <Button size="small" variant="secondary" icon leftIcon={plus} accessibilityLabel="plus" />
        <Button
          size="regular"
          variant={follows ? 'secondary' : 'primary'}
          text={follows ? t('common.cancel') : t('common.save')}
          onPress={() => setFollows(!follows)}
        />
        <Button size="regular" text="Load for a second" loading={isLoading} onPress={load} />
      </Shelf>
      <Shelf label="full width">
        <Button fullWidth text={t('common.save')} />
      </Shelf>
      <Shelf label="icon buttons">
        {iconLooks.map(look => (
          <IconButton
            key={look}
            variant={look}
            accessibilityLabel={look}
            Icon={
              <PlusIcon size={24} color={look === 'primary' ? colors.inverted : colors.primary} />
            }
          />
        ))}
      </Shelf>
      <Shelf label="icon buttons, loading">
        {iconLooks.map(look => (
          <IconButton key={look} variant={look} accessibilityLabel={look} loading />
        ))}
        <IconButton size="extraSmall" accessibilityLabel="extraSmall" loading />
        <IconButton size="small" accessibilityLabel="small" loading />
        <IconButton size="large" accessibilityLabel="large" loading />
      </Shelf>
      <Shelf label="spinner">
        <LogoSpinner />
        <LogoSpinner size={28} />
        <LogoSpinner size={48} durationMs={3000} tintColor={colors.alert} />
      </Shelf>
    </>
  )
}
