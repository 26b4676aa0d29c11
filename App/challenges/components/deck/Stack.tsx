/*
 * Chooses between the pile of cards and a centred message, with the limit warning mounted beside
 * either. All state comes from one hook, whose whole result is also spread into the message.
 */
import {useTexts} from '@/core/i18n/t'
import {Layout} from '@/ui/Layout'
import {LoadFailure} from '@/ui/LoadFailure'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {Deck} from './Deck'
import {LimitModal} from './LimitModal'
import {useStack} from './useStack'

function Empty({hasLoaded, hasFailed, reason, isTakingOn, refresh}: ReturnType<typeof useStack>) {
  const t = useTexts('components.challenges.stack')
  if (hasFailed) return <LoadFailure reason={reason} onRetry={refresh} />
  // Failure has been ruled out above. While a goal is being taken on, the pile may be empty
  // because its last card has just left, so no spinner appears then.
  if (!hasLoaded && !isTakingOn) return <LoadingSpinner />
  return (
    <Text size="medium" weight="medium" hexColor={colors.core.primary} align="center">
      {t('empty')}
    </Text>
  )
}

/** The goals on offer. */
export function Stack() {
  const stack = useStack()
  const {ids, top, swipe} = stack
  return (
    <>
      {ids.length > 0 ? (
        <Deck ids={ids} top={top} onSwipe={swipe} />
      ) : (
        <Layout.Center padded>
          <Empty {...stack} />
        </Layout.Center>
      )}
      <LimitModal />
    </>
  )
}
