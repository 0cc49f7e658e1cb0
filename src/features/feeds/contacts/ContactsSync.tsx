import {StyleSheet} from 'react-native'
import Animated from 'react-native-reanimated'
import {outOfReach} from '@/platform/accessibility'
import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {DOUBLE_TAP_MS} from '@/platform/touch-and-keys/doubleTap'
import {useLastPresent} from '@/platform/useLastPresent'
import {useDebounce} from '@/ui/lists'
import {ContactsDataDisclosureDialog} from './ContactsDataDisclosureDialog'
import {ContactsSyncCard} from './ContactsSyncCard'
import {useContactsSyncCard} from './useContactsSyncCard'

/** Helps the user to find friends, until that is done or unwanted. */
export function ContactsSync() {
  const {cardState, isSyncing, syncContacts, hideCard, disclosure} = useContactsSyncCard()
  const isHidden = cardState === null
  // It fades in its place, where a second tap would otherwise open the picture that moves up.
  const {debouncedValue: hasFaded} = useDebounce(isHidden, DOUBLE_TAP_MS)
  const shownState = useLastPresent(cardState)
  if (!shownState || (isHidden && hasFaded)) return null

  function openSuggestions() {
    hideCard()
    navigate(Routes.ACTIVITY, {initialTab: 'suggestions'})
  }

  return (
    <>
      <Animated.View {...outOfReach(isHidden)} style={[styles.card, isHidden && styles.fading]}>
        <ContactsSyncCard
          state={shownState}
          loading={isSyncing}
          onPrimaryPress={shownState === 'synced' ? openSuggestions : syncContacts}
          onHidePress={hideCard}
        />
      </Animated.View>
      <ContactsDataDisclosureDialog {...disclosure} />
    </>
  )
}

const styles = StyleSheet.create({
  card: {opacity: 1, transitionProperty: 'opacity', transitionDuration: DOUBLE_TAP_MS},
  fading: {opacity: 0},
})
