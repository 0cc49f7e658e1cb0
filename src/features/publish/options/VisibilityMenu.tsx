import {useTranslation} from 'react-i18next'
import type {PostVisibility} from '@/data/repositories/records/elements'
import {SheetMenuModal} from '@/ui/sheets'
import type {PostOptionsValue} from './postOptionsValue'

const TEXTS = {
  PUBLIC: 'publish.visibility.public',
  PRIVATE: 'publish.visibility.private',
  MUTUAL: 'publish.visibility.mutual',
  CUSTOM: 'publish.visibility.custom',
} as const

const VISIBILITIES = Object.keys(TEXTS) as PostVisibility[]

type VisibilityMenuProps = Pick<PostOptionsValue, 'visibility'> & {
  visible: boolean
  onChange: (changes: Partial<PostOptionsValue>) => void
  onChoosePeople: () => void
  onClose: () => void
}

export function VisibilityMenu({
  visible,
  visibility: current,
  onChange,
  onChoosePeople,
  onClose,
}: VisibilityMenuProps) {
  const {t} = useTranslation()
  const rows = VISIBILITIES.map(visibility => ({
    key: visibility,
    label: t(TEXTS[visibility]),
    isChosen: visibility === current,
    onPress() {
      // Until people are chosen, the post keeps the visibility that it has.
      if (visibility === 'CUSTOM') onChoosePeople()
      else onChange({visibility, audience: []})
    },
  }))
  return (
    <SheetMenuModal
      awaitDismiss
      visible={visible}
      onClose={onClose}
      label={t('publish.compose.visibility')}
      groups={[rows]}
    />
  )
}

export function useVisibilityText({community, visibility, audience}: PostOptionsValue): string {
  const {t} = useTranslation()
  if (community) return t(TEXTS.PUBLIC)
  if (visibility !== 'CUSTOM') return t(TEXTS[visibility])
  return t('publish.visibility.customCount', {count: audience.length})
}
