/*
 * Renders the button that accepts a request, and the tray it opens. The tray asks first whether to
 * unlist or keep the listing; unlisting leads to a second page about the other requesters, while
 * keeping submits straight away. The answers live in local state until submit turns them into an
 * ordered list of handover steps, which is dispatched to handOver with the conversation id.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ANALYTICS_EVENTS} from '@/analytics/events'
import {readConversations} from '@/conversations/state/conversations'
import type {HandoverStep} from '@/conversations/state/records'
import {type PickupState, pickupStates} from '@/conversations/state/values'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isSell} from '@/listing/state/kinds'
import {ARTICLE_STATUS} from '@/listing/state/status'
import {KEEP, UNLIST} from '@/pickups/state/choices'
import {handOver} from '@/pickups/state/handOver'
import {
  confirmButtonText,
  overlayArchiveText,
  overlayConfirmText,
  overlayKeepListingText,
  overlayNotifyText,
  overlayUnlistText,
} from '@/pickups/state/panelTexts'
import {Button} from '@/ui/Button'
import {Checkbox, checkboxPosition} from '@/ui/Checkbox'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {Choices} from './Choices'

export interface DialogProps {
  articleId: number
  conversationId: number
  subcategory: string
  /** The requester's first name. */
  name?: string
}

/** What happens to everybody else who has asked. */
interface Others {
  notify: boolean
  archive: boolean
}

/**
 * Turns the answers into the steps to run, in order. KEEP accepts with the success modal, sets the
 * listing to ACTIVE and ignores others. With UNLIST and others {notify: true, archive: false}, the
 * result is accept without the modal, changeListing to PICKUP_ARRANGED, then settleOthers with
 * notify true and archive false.
 */
const stepsTo = (choice: typeof KEEP | typeof UNLIST, others: Others, offerId?: number): HandoverStep[] =>
  choice === KEEP
    ? [
        {name: 'accept', showSuccessModal: true, offerId},
        {name: 'changeListing', status: ARTICLE_STATUS.ACTIVE},
      ]
    : [
        {name: 'accept', showSuccessModal: false, offerId},
        {name: 'changeListing', status: ARTICLE_STATUS.PICKUP_ARRANGED},
        {name: 'settleOthers', ...others},
      ]

interface OptionsProps {
  subcategory: string
  others: Others
  onChange: (others: Others) => void
}

/**
 * Both checkboxes are controlled by the parent. Each press hands up a whole new object with one
 * flag flipped, so the other tick survives.
 */
function Options({subcategory, others, onChange}: OptionsProps) {
  const {t} = useTranslator()
  const {notify, archive} = others
  return (
    <View style={styles.options}>
      <Checkbox
        checkboxPosition={checkboxPosition.RIGHT}
        label={overlayNotifyText({subcategory, t})}
        isSelected={notify}
        onPress={() => onChange({...others, notify: !notify})}
      />
      <Checkbox
        checkboxPosition={checkboxPosition.RIGHT}
        label={overlayArchiveText({subcategory, t})}
        isSelected={archive}
        onPress={() => onChange({...others, archive: !archive})}
      />
    </View>
  )
}

interface ConfirmProps extends DialogProps {
  /**
   * Affects only how the button looks and reads: a rejected pickup makes it secondary, any other
   * value or none makes it primary.
   */
  pickupState?: PickupState
}

/** Says yes to the requester, and asks what becomes of the listing and of the others who want it. */
export function Confirm({articleId, conversationId, pickupState, ...about}: ConfirmProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const [isOpen, setOpen] = useState(false)
  const offerId = useSelector((state) => readConversations(state, 'items', conversationId, 'lastPendingOfferId'))
  // The offer the user saw on opening the tray. It is held apart from offerId, which follows the
  // store and can change while the tray is open.
  const [agreedTo, setAgreedTo] = useState<number>()
  const [areOptionsShown, setOptionsShown] = useState(false)
  const [choice, setChoice] = useState<typeof KEEP | typeof UNLIST>(UNLIST)
  const [others, setOthers] = useState({notify: true, archive: true})
  const {subcategory} = about
  const title = overlayConfirmText({...about, t})

  // Goes back to the first page for the next opening, but leaves choice and others as they were,
  // so earlier answers reappear.
  const close = () => {
    setOpen(false)
    setOptionsShown(false)
  }
  const open = () => {
    // An offer id counts only for sell listings. For other subcategories, or when no offer is
    // pending, undefined is stored and the accept step carries no offer.
    setAgreedTo((isSell(subcategory) && offerId) || undefined)
    setOpen(true)
  }
  // With KEEP the first page is already the last, since there is nobody else to settle. The tray
  // also reads this to decide whether a submit hides it.
  const isLastStep = areOptionsShown || choice === KEEP
  const submit = () => {
    // The first submit with UNLIST only turns the page; nothing is dispatched until the second.
    if (!isLastStep) return setOptionsShown(true)
    close()
    dispatch(handOver(conversationId, stepsTo(choice, others, agreedTo)))
  }
  return (
    <>
      <Button
        size="small"
        variant={pickupState === pickupStates.PICKUP_REJECTED ? 'secondary' : 'primary'}
        event={isSell(subcategory) ? ANALYTICS_EVENTS.PRESS_OFFER_ACCEPT : undefined}
        eventParams={{articleId, subcategory}}
        onPress={open}
      >
        {confirmButtonText({subcategory, pickupState, t})}
      </Button>
      <TrayOverlay
        visible={isOpen}
        toggle={close}
        submit={submit}
        hideOnSubmit={isLastStep}
        header={areOptionsShown ? undefined : title}
        showClose
        button={t(`components.arrangePickup.confirm.${areOptionsShown ? 'submit' : 'yesWithIcon'}`)}
      >
        {areOptionsShown ? (
          <Options subcategory={subcategory} others={others} onChange={setOthers} />
        ) : (
          <Choices
            title={title}
            options={[
              {value: UNLIST, label: overlayUnlistText({subcategory, t})},
              {value: KEEP, label: overlayKeepListingText({subcategory, t})},
            ]}
            selectedOption={choice}
            onChange={setChoice}
          />
        )}
      </TrayOverlay>
    </>
  )
}

const styles = StyleSheet.create({
  // The close button stands above the first row.
  options: {gap: metrics.oneAndAHalfSpacing, padding: metrics.spacing, paddingTop: metrics.quadrupleSpacing},
})
