/*
 * Shows a box of tips on listings for sale and nothing on other kinds.
 */
import {useTexts} from '@/core/i18n/t'
import {MessageTip} from '@/ui/MessageTip'
import {Text} from '@/ui/Text'
import {TextWithLink} from '@/ui/TextWithLink'
import {isSell} from '../../state/kinds'

/** Advice for whoever is about to buy something from a neighbour. */
export function BuyingTips({subcategory}: {subcategory: string}) {
  const t = useTexts('scenes.articleDetail.buyingTips')
  // This return has to stay below the hook, because React expects the same hooks in the same order
  // on each render.
  if (!isSell(subcategory)) return null
  return (
    <MessageTip>
      <Text size="small" weight="medium" color="darkGrey">
        {t('header')}
      </Text>
      <Text size="small" color="darkGrey">
        {t('tips')}
      </Text>
      <Text size="small" color="darkGrey">
        <TextWithLink size="small">{t('footer')}</TextWithLink>
      </Text>
    </MessageTip>
  )
}
