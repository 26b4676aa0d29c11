/*
 * Offers three limits on who may borrow, each a checkbox backed by a tag in the form. The
 * component reads the form's tags to tick the boxes and dispatches the wanted state of a tag when
 * its box is pressed, so it holds no state of its own.
 */
import {StyleSheet} from 'react-native'
import {type Translate, useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {BORROW_LIMIT_2_KM, BORROW_LIMIT_OVER_4_STARS, BORROW_LIMIT_OVER_5_SHARES} from '@/listing/state/listingTags'
import {Checkbox} from '@/ui/Checkbox'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {readForm} from '../../state/form'
import {setArticleTag} from '../../state/setArticleTag'

/**
 * A function, because the labels need a translator. The name is the tag that is stored and also
 * the React key, so names must differ.
 */
export const getBorrowRestrictions = (t: Translate) => [
  {name: BORROW_LIMIT_OVER_4_STARS, label: t('components.articleCreate.restrictions.labels.stars')},
  {name: BORROW_LIMIT_OVER_5_SHARES, label: t('components.articleCreate.restrictions.labels.numberUsers')},
  {name: BORROW_LIMIT_2_KM, label: t('components.articleCreate.restrictions.labels.distance')},
]

/** To whom a thing is lent. */
export function Restrictions() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // Missing tags count as none. The fallback stands outside the selector, where a fresh array
  // would look like a change at each run.
  const tags = useSelector((state) => readForm(state, 'tags', 'value')) ?? []
  return (
    <Layout.MaxWidth style={styles.field}>
      <Text weight="medium">{t('components.articleCreate.restrictions.title')}</Text>
      {getBorrowRestrictions(t).map(({name, label}) => (
        <Checkbox
          key={name}
          label={label}
          accessibilityLabel={label}
          isSelected={tags.includes(name)}
          onPress={() => dispatch(setArticleTag(name, !tags.includes(name)))}
        />
      ))}
    </Layout.MaxWidth>
  )
}

// Far enough apart for a thumb.
const styles = StyleSheet.create({field: {padding: metrics.spacing, gap: metrics.oneAndAHalfSpacing}})
