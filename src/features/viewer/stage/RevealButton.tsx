import {useTranslation} from 'react-i18next'
import {StyleSheet, View} from 'react-native'
import {useContentFilterStore} from '@/data/repositories/contentFiltering'
import {isAdult} from '@/data/repositories/isAdult'
import type {ElementDetails} from '@/data/repositories/records/elements'
import {repositories} from '@/data/repositories/repositories'
import {Button} from '@/ui/buttons'
import {useToastStore} from '@/ui/feedback'

/** Uncovers an element until the app is closed; what is explicit only for adults. */
export function RevealButton({element: {id, nsfw}}: {element: ElementDetails}) {
  const {t} = useTranslation()

  async function reveal() {
    if (nsfw === 'EXPLICIT' && !(await isUserAdult()))
      return useToastStore.getState().showError({text: t('toast.explicitContentUnavailable')})
    useContentFilterStore.getState().reveal(id)
  }

  return (
    <View style={styles.cover}>
      <Button
        size="small"
        variant="secondary"
        fitContent
        text={t('element.viewExplicitContent')}
        onPress={() => void reveal()}
      />
    </View>
  )
}

async function isUserAdult() {
  try {
    const {birthday} = await repositories.account.getAccountDetails()
    return isAdult(birthday)
  } catch {
    return false
  }
}

const styles = StyleSheet.create({
  cover: {
    ...StyleSheet.absoluteFill,
    // As the page below, which the floating bar covers in part.
    paddingBottom: '20%',
    alignItems: 'center',
    justifyContent: 'center',
    pointerEvents: 'box-none',
  },
})
