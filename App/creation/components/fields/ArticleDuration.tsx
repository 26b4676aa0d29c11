/*
 * Lets people choose how long a listing stays visible, or states a fixed duration when the listing
 * is for sale. The duration comes from a selector and is written to the form once on mount, then
 * again whenever another option is picked.
 */
import {StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {getOptions, getSelectedOption} from '@/listing/state/durationOptions'
import {isSell} from '@/listing/state/kinds'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {TextSelect} from '@/ui/TextSelect'
import {metrics} from '@/ui/theme/metrics'
import {useEffectOnce} from '@/ui/useEffectOnce'
import {readForm} from '../../state/form'
import {getListDuration, setListDuration} from '../../state/listDuration'

/** For how long the neighbours will see the listing. */
export function ArticleDuration() {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  const isSelling = useSelector((state) => isSell(readForm(state, 'category')))
  const listDuration = useSelector(getListDuration)
  // A missing id counts as not stored: null becomes 0 and undefined becomes NaN, and neither is
  // above 0. Clones count as stored, and both get the hidden options.
  const isStored = useSelector((state) => Number(readForm(state, 'id')) > 0 || readForm(state, 'isCloning'))
  // What is shown is also what is saved.
  useEffectOnce(() => {
    // Without `isDurationChosen`, unlike the dispatch in the select below, so the two writes can
    // be told apart. It also runs for listings that are for sale, as it precedes that branch.
    dispatch(setListDuration(listDuration))
  })
  if (isSelling)
    return (
      <Layout.MaxWidth style={styles.fixed}>
        <Text>{t('components.articleCreate.articleDuration.fixed')}</Text>
      </Layout.MaxWidth>
    )
  // The select works with strings, so the number is turned into text here and parsed back in base
  // 10 on change.
  return (
    <TextSelect
      noBorder
      label={t('components.articleCreate.articleDuration.label')}
      selected={getSelectedOption({delay: listDuration, t})}
      items={getOptions({showHiddenOptions: isStored, includeMidnightExpiry: true, t})}
      value={String(listDuration)}
      changeValue={(value) => dispatch(setListDuration(Number.parseInt(value, 10), {isDurationChosen: true}))}
    />
  )
}

const styles = StyleSheet.create({fixed: {padding: metrics.spacing}})
