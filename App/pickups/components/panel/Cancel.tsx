/*
 * Lets the owner call off an arranged pickup and decide whether the listing is shown afterwards.
 * The choice becomes a list of handover steps, which is dispatched as a whole when the tray is
 * submitted. For sales the same tray is used twice: the first submit records a reason and the
 * second one cancels. Closing the tray returns it to the first stage.
 */
import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import type {HandoverStep} from '@/conversations/state/records'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {readArticles} from '@/listing/state/article'
import {isSell} from '@/listing/state/kinds'
import {isActive} from '@/listing/state/subcategory'
import {
  CANCEL_KEEP_LISTED,
  CANCEL_KEEP_UNLISTED,
  CANCEL_RELIST,
  CANCEL_UNLIST,
  type CancelChoice,
} from '@/pickups/state/choices'
import {getNewArticleStatus} from '@/pickups/state/getNewArticleStatus'
import {handOver} from '@/pickups/state/handOver'
import {
  cancelButtonText,
  overlayCancelKeepListedText,
  overlayCancelKeepUnlistedText,
  overlayCancelRelistedText,
  overlayCancelUnistedText,
} from '@/pickups/state/panelTexts'
import {CANCEL_TYPE, trackReason} from '@/pickups/state/reasons'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {TextWithEmphasis} from '@/ui/TextWithEmphasis'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {Reasons} from '../Reasons'
import {Choices} from './Choices'
import type {DialogProps} from './Confirm'

/** What comes after a pickup has been arranged. */
function WhatHappensNext() {
  const {t} = useTranslator()
  // Separate from the state of the cancel tray, so the two open and close independently.
  const [isOpen, setOpen] = useState(false)
  const close = () => setOpen(false)
  return (
    <>
      <Text
        size="small"
        weight="medium"
        align="center"
        hexColor={colors.core.primary}
        accessibilityRole="button"
        onPress={() => setOpen(true)}
      >
        {t('components.arrangePickup.next.text')}
      </Text>
      <TrayOverlay visible={isOpen} toggle={close} showClose hideBorders>
        <View style={styles.information}>
          <Text color="darkGrey">
            <TextWithEmphasis color={metrics.colors.dark}>{t('components.arrangePickup.next.body')}</TextWithEmphasis>
          </Text>
        </View>
      </TrayOverlay>
    </>
  )
}

/** What the listing's owner chooses from, by whether it is listed. */
function useListingChoice(articleId: number, subcategory: string) {
  const {t} = useTranslator()
  // Read live from the store, so the options follow when the listing is changed while the tray is
  // open.
  const status = useSelector((state) => readArticles(state, 'items', articleId, 'status'))
  const about = {subcategory, t}
  // In both cases the first option leaves the listing as it is, which makes it the default below.
  const options: {value: CancelChoice; label: string}[] = isActive(status)
    ? [
        {value: CANCEL_KEEP_LISTED, label: overlayCancelKeepListedText(about)},
        {value: CANCEL_UNLIST, label: overlayCancelUnistedText(about)},
      ]
    : [
        {value: CANCEL_KEEP_UNLISTED, label: overlayCancelKeepUnlistedText(about)},
        {value: CANCEL_RELIST, label: overlayCancelRelistedText(about)},
      ]
  // Undefined until the user picks something. The effective choice is worked out on each render
  // instead of being stored, so it cannot point to an option that has gone.
  const [chosen, setChoice] = useState<CancelChoice>()
  // When the listing changes meanwhile, what was chosen may no longer be there to choose.
  const {value: choice} = options.find(({value}) => value === chosen) ?? options[0] ?? {value: CANCEL_KEEP_LISTED}
  const newStatus = getNewArticleStatus(status, choice)
  // Cancelling comes first in the list, ahead of any change to the listing.
  const steps: HandoverStep[] = [{name: 'cancel'}]
  // A missing or unchanged status adds no step. If the new status equals the current one, the list
  // stays at cancel alone; if it differs, changeListing follows with the new status.
  if (newStatus && newStatus !== status) steps.push({name: 'changeListing', status: newStatus})
  return {options, choice, setChoice, steps}
}

/** Calls off an arranged pickup, and asks what becomes of the listing. Sellers first say why. */
export function Cancel({articleId, conversationId, subcategory}: DialogProps) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const [isOpen, setOpen] = useState(false)
  // Kept apart from the reason itself: selecting one is not enough, it has to be submitted before
  // the next stage appears.
  const [isReasonGiven, setReasonGiven] = useState(false)
  const [reason, setReason] = useState('')
  const [showWarning, setShowWarning] = useState(false)
  const {options, choice, setChoice, steps} = useListingChoice(articleId, subcategory)
  // True for sales until a reason has been submitted. Other kinds start directly with the choice
  // about the listing.
  const isReasonStep = isSell(subcategory) && !isReasonGiven

  // The reason is not cleared here, so it is still selected when the tray is opened again, but
  // sellers pass through that stage once more.
  const close = () => {
    setOpen(false)
    setReasonGiven(false)
    setShowWarning(false)
  }
  // Serves both stages. For a sale, the first press with a reason moves on and the second
  // dispatches; for other kinds the first press dispatches. The tray hides on submit just in the
  // last stage, since the reason stage has to stay open.
  const submit = () => {
    if (!isReasonStep) {
      close()
      return dispatch(handOver(conversationId, steps))
    }
    // Without a reason the warning appears and the stage does not advance.
    if (!reason) return setShowWarning(true)
    // Recorded when the reason is submitted, so it is tracked even if the seller then closes the
    // tray without cancelling.
    trackReason(reason, CANCEL_TYPE, articleId, subcategory)
    setReasonGiven(true)
  }
  // Also passed to the choices as their title, so the header and the question change together with
  // the stage.
  const title = t(
    isReasonStep ? 'components.pickupModal.cancel.reason.modalHeader' : 'components.arrangePickup.cancel.header',
  )
  return (
    <View style={styles.column}>
      <WhatHappensNext />
      <Button size="small" variant="secondary" onPress={() => setOpen(true)}>
        {cancelButtonText({subcategory, t})}
      </Button>
      <TrayOverlay
        visible={isOpen}
        toggle={close}
        submit={submit}
        hideOnSubmit={!isReasonStep}
        header={title}
        button={t('components.arrangePickup.cancel.confirm')}
        showWarning={showWarning}
        warningText={t('components.pickupModal.cancel.warning')}
      >
        {isReasonStep ? (
          <Reasons
            title={title}
            reasonType={CANCEL_TYPE}
            selectedOption={reason}
            onChange={(value) => {
              // Picking a reason answers the warning, so both are updated together.
              setReason(value)
              setShowWarning(false)
            }}
          />
        ) : (
          <Choices title={title} options={options} selectedOption={choice} onChange={setChoice} />
        )}
      </TrayOverlay>
    </View>
  )
}

const styles = StyleSheet.create({
  column: {alignItems: 'center', gap: metrics.spacing},
  information: {padding: metrics.oneAndAHalfSpacing, paddingTop: metrics.tripleSpacing},
})
