import {navigate} from '@/platform/pages/navigation'
import {Routes} from '@/platform/pages/routes'
import {ContactsDataDisclosureDialog} from './ContactsDataDisclosureDialog'
import {ContactsSyncCard} from './ContactsSyncCard'
import {useContactsSyncCard} from './useContactsSyncCard'

/** Helps the user to find friends, until that is done or unwanted. */
export function ContactsSync() {
  const {cardState, isSyncing, syncContacts, hideCard, disclosure} = useContactsSyncCard()
  if (cardState === 'hidden') return null

  function openSuggestions() {
    hideCard()
    navigate(Routes.ACTIVITY, {initialTab: 'suggestions'})
  }

  return (
    <>
      <ContactsSyncCard
        state={cardState}
        loading={isSyncing}
        onPrimaryPress={cardState === 'synced' ? openSuggestions : syncContacts}
        onHidePress={hideCard}
      />
      <ContactsDataDisclosureDialog {...disclosure} />
    </>
  )
}
