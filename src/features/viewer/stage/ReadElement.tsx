import {use, useEffect, useRef} from 'react'
import {useTranslation} from 'react-i18next'
import {View, type ViewInstance, type ViewProps} from 'react-native'
import {readFirst} from '@/ui/top-layer'
import {CarouselTapNavigationContext} from './CarouselTapNavigationContext'

type ReadElementProps = ViewProps & {isActive: boolean}

/**
 * The element itself, which phones' screen readers take for one thing. They begin there, and go on
 * from it to the elements beside.
 */
export function ReadElement({isActive, ...view}: ReadElementProps) {
  const {t} = useTranslation()
  const navigation = use(CarouselTapNavigationContext)
  const place = useRef<ViewInstance>(null)
  useEffect(() => {
    if (isActive) return readFirst(place.current)
  }, [isActive])

  return (
    <View
      {...view}
      ref={place}
      accessible
      accessibilityActions={[
        {name: 'next', label: t('a11y.next')},
        {name: 'previous', label: t('a11y.previous')},
      ]}
      onAccessibilityAction={({nativeEvent}) =>
        navigation?.navigateByTapRatio(nativeEvent.actionName === 'next' ? 1 : 0)
      }
    />
  )
}
