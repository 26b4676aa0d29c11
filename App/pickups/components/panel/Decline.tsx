/*
 * Renders the button that turns a request down and a tray that asks for confirmation, with a
 * checkbox for archiving the conversation. Confirming closes the tray and dispatches one handover
 * made of the chosen steps; dismissing the tray dispatches nothing.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {isSell} from '@/listing/state/kinds'
import {handOver} from '@/pickups/state/handOver'
import {declineButtonText, overlayDeclineText} from '@/pickups/state/panelTexts'
import {Button} from '@/ui/Button'
import {Checkbox, checkboxPosition} from '@/ui/Checkbox'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import type {DialogProps} from './Confirm'

/** Says no to the requester. */
export function Decline({articleId, conversationId, subcategory, name}: DialogProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const [isOpen, setOpen] = useState(false)
  // Ticked at first. The value outlives closing the tray, so a user who unticks it, dismisses the
  // tray and opens it again finds it still unticked.
  const [archive, setArchive] = useState(true)
  // The decline step comes first and archive follows only if ticked: ticked gives decline,
  // archive; unticked gives decline alone. The const assertion keeps the name a literal type, as a
  // plain string would not fit a step's name.
  const submit = () => {
    setOpen(false)
    dispatch(handOver(conversationId, [{name: 'decline'}, ...(archive ? [{name: 'archive'} as const] : [])]))
  }
  return (
    <>
      <Button
        size="small"
        variant="secondary"
        event={isSell(subcategory) ? ANALYTICS_EVENTS.PRESS_OFFER_REJECT : undefined}
        eventParams={{articleId, subcategory}}
        onPress={() => setOpen(true)}
      >
        {declineButtonText({subcategory, t})}
      </Button>
      <TrayOverlay
        visible={isOpen}
        toggle={() => setOpen(false)}
        submit={submit}
        header={overlayDeclineText({subcategory, name, t})}
        button={t('components.arrangePickup.reject.confirm')}
      >
        <View style={styles.content}>
          <Checkbox
            checkboxPosition={checkboxPosition.RIGHT}
            label={t('components.pickupModal.archive')}
            isSelected={archive}
            onPress={() => setArchive(!archive)}
          />
        </View>
      </TrayOverlay>
    </>
  )
}

const styles = StyleSheet.create({content: {padding: metrics.spacing, paddingVertical: metrics.oneAndAHalfSpacing}})
