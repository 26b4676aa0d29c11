import type {ReactNode} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {ArticleDistance} from '@/core/format/Distance'
import {useTexts} from '@/core/i18n/t'
import {Tag, type TagIcon} from '@/ui/Tag'
import {Text} from '@/ui/Text'
import {Time} from '@/ui/Time'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {isBorrow, isMade, isWanted} from '../../state/kinds'

export const DOT = '·'

interface PageHeaderProps {
  id: number
  subcategory: string
  media?: ReactNode
  /** Who does what, such as "Ana" and "is giving away". */
  action?: {key?: string; text: string}
  heading?: string
  tag?: {icon: TagIcon; text: string; time?: string}
  /** Who added the listing: a volunteer from a business's surplus, or a neighbour. A press explains it. */
  articleType?: {hasCollectionId: boolean; toggle: () => void}
}

/** What matters besides the title: how far for things to borrow or made at home, else since when and by whom. */
function Info({id, subcategory, tag, articleType}: PageHeaderProps) {
  const t = useTexts('global.article.collectionType')
  if (isMade(subcategory) || isBorrow(subcategory)) return <ArticleDistance id={id} icon="locationGrey" />
  const isComplete = articleType && !isWanted(subcategory)
  return (
    <View style={styles.info}>
      {tag && (
        <Tag flush icon={tag.icon}>
          {tag.text} {tag.time && <Time>{tag.time}</Time>}
        </Tag>
      )}
      {tag && isComplete && (
        <Text size="xsmall" color="grey" style={styles.dot}>
          {DOT}
        </Text>
      )}
      {isComplete && (
        <Pressable accessibilityRole="button" hitSlop={metrics.halfSpacing} onPress={articleType.toggle}>
          <Tag flush hexColor={colors.core.primary} weight="bold" underline>
            {t(articleType.hasCollectionId ? 'withCollection.label' : 'withoutCollection.label')}
          </Tag>
        </Pressable>
      )}
    </View>
  )
}

/** Begins the text of a listing's page: who does what with it, its title, and a line of details. */
export function PageHeader(props: PageHeaderProps) {
  const {media, action, heading} = props
  return (
    <View style={styles.row}>
      {media}
      <View style={styles.column}>
        {action && (
          <Text size="small" color="darkGrey" aria-label={[action.key, action.text].filter(Boolean).join(' ')}>
            <Text size="small" weight="bold" hexColor={colors.core.primary}>
              {action.key}
            </Text>{' '}
            {action.text}
          </Text>
        )}
        {heading && (
          <Text accessibilityRole="header" weight="bold" style={styles.heading}>
            {heading}
          </Text>
        )}
        <Info {...props} />
      </View>
    </View>
  )
}

const {spacing, fontSizes} = metrics

const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start', gap: spacing},
  column: {flex: 1},
  heading: {fontSize: fontSizes.xlarge, lineHeight: 1.2 * fontSizes.xlarge},
  dot: {marginHorizontal: metrics.quarterSpacing},
  info: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', marginTop: metrics.quarterSpacing},
})
