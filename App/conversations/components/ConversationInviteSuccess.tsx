import {View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {redirectToMessages} from '@/navigation/redirects/conversations'
import {closeSuccessModal} from '@/navigation/screens/closeSuccessModal'
import {Button} from '@/ui/Button'
import {metrics} from '@/ui/theme/metrics'

/** Leads on to the group conversation that the user has just joined. */
export function ConversationInviteSuccess({id}: {id: number}) {
  const {t} = useTranslator()
  const openChat = () => {
    // First, as the way back from the chat must not lead here.
    closeSuccessModal()
    redirectToMessages(id)
  }
  return (
    <View style={{marginVertical: metrics.spacing}}>
      <Button alignSelf="stretch" onPress={openChat}>
        {t('components.successModal.conversationInvite.button')}
      </Button>
    </View>
  )
}
