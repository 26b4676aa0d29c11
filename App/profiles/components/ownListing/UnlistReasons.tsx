/*
 * Puts a choice of reasons in a tray and lets the submission through once one is chosen. Choosing
 * stores the reason and clears the warning. Submitting without a reason raises the warning and
 * stops there; with one, the reason is tracked first and onSubmit is called after it, without
 * being told the reason.
 */
import {useState} from 'react'
import {useTranslator} from '@/core/i18n/t'
import type {Subcategory} from '@/listing/state/kinds'
import {Reasons} from '@/pickups/components/Reasons'
import {trackReason, UNLIST_TYPE} from '@/pickups/state/reasons'
import {TrayOverlay} from '@/ui/TrayOverlay'

interface UnlistReasonsProps {
  articleId: number
  kind: Subcategory
  visible: boolean
  toggle: () => void
  onSubmit: () => void
}

/** Asks a seller why they take a listing down. The answer stays in analytics. */
export function UnlistReasons({articleId, kind, visible, toggle, onSubmit}: UnlistReasonsProps) {
  const {t} = useTranslator()
  // Held here and not in the tray, so a reason chosen earlier is still selected when the tray
  // opens again while this component stays mounted.
  const [reason, setReason] = useState<string>()
  const [isMissing, setIsMissing] = useState(false)
  const header = t('scenes.settingsUserArticles.unlistReasons.reasonHeader')
  const choose = (value: string) => {
    setReason(value)
    setIsMissing(false)
  }
  const submit = () => {
    if (!reason) return setIsMissing(true)
    trackReason(reason, UNLIST_TYPE, articleId, kind)
    onSubmit()
  }
  return (
    <TrayOverlay
      visible={visible}
      toggle={toggle}
      header={header}
      button={t('components.pickupModal.cancel.reason.submit')}
      hideOnSubmit={false}
      showWarning={isMissing}
      warningText={t('components.pickupModal.cancel.warning')}
      submit={submit}
    >
      <Reasons title={header} reasonType={UNLIST_TYPE} selectedOption={reason} onChange={choose} />
    </TrayOverlay>
  )
}
