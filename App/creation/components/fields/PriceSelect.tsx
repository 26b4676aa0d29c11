/*
 * Lets the user type a price and choose its currency. The currency code is worked out from the
 * form, the account and a default, then goes both to usePrice, which supplies the symbol and the
 * input's props, and to the button that opens the list. A choice is dispatched to the form's
 * currency field and read back by the selector, so that symbol, list and error text change
 * together.
 */
import {useRef} from 'react'
import {Pressable, StyleSheet, View} from 'react-native'
import {GBP, getCurrencies} from '@/core/format/money'
import {useTranslator} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {isAndroid, isIOS, isWeb} from '@/platform/checks'
import {Picker} from '@/platform/picker'
import {readAccount} from '@/profiles/state/account'
import {Label} from '@/ui/FormField'
import {FormInput} from '@/ui/FormInput'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {ModalPicker, type ModalPickerHandle} from '@/ui/ModalPicker'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {accessibilityRoles} from '@/ui/theme/names'
import {readForm} from '../../state/form'
import {setArticleField} from '../../state/setArticleField'
import {FieldFrame} from '../FieldFrame'
import {CurrencySymbol} from './CurrencySymbol'
import {usePrice} from './usePrice'

/** The price of something for sale, with its currency. */
export function PriceSelect() {
  const {t} = useTranslator()
  const preferred = useSelector((state) => readAccount(state, 'preferences', 'currency'))
  const chosen = useSelector((state) => readForm(state, 'currency', 'value'))
  // An empty choice falls through just as a missing one does: with nothing chosen and EUR
  // preferred the code is EUR, and GBP is left for when both are empty.
  const currencyCode = chosen || preferred || GBP
  const {symbol, input} = usePrice(currencyCode)
  const title = t('components.articleCreate.price.title')
  return (
    <FieldFrame>
      <Label>{title}</Label>
      <Text size="xsmall" color="grey">
        {t('components.articleCreate.price.subTitle')}
      </Text>
      <View style={styles.row}>
        <CurrencyButton code={currencyCode} symbol={symbol} />
        <View style={styles.input}>
          <FormInput
            {...input}
            placeholder="0"
            accessibilityLabel={`${title} ${accessibilityRoles.TEXTBOX}`}
            smallMarginBottom
          />
        </View>
      </View>
    </FieldFrame>
  )
}

/** In browsers it only shows the currency. */
function CurrencyButton({code, symbol}: {code: string; symbol: string}) {
  const {t} = useTranslator()
  const dispatch = useDispatch()
  // Stays null except on iOS, since the ModalPicker that fills it is drawn only there; elsewhere
  // the optional call in onPress does nothing.
  const sheet = useRef<ModalPickerHandle>(null)
  // Comes after the hooks, which React needs to run in the same order on each render.
  if (isWeb())
    return (
      <View style={styles.currency}>
        <CurrencySymbol>{symbol}</CurrencySymbol>
      </View>
    )
  // Shared by both native pickers, which differ in the name of their change callback:
  // onValueChanged for ModalPicker, onValueChange for Picker.
  const picker = {
    accessibilityLabel: t('components.articleCreate.price.currency'),
    items: Object.values(getCurrencies(t)).map((currency) => ({
      label: `${currency.name} (${currency.symbol})`,
      value: currency.code as string,
    })),
    selectedValue: code,
  }
  // An empty value from a picker is stored as GBP, so the form gets a code whatever is handed
  // over.
  const change = (value: string) => dispatch(setArticleField('currency', value || GBP))
  return (
    <View>
      <Pressable
        accessibilityRole="button"
        accessibilityLabel={picker.accessibilityLabel}
        onPress={() => sheet.current?.open()}
        style={styles.currency}
      >
        <CurrencySymbol>{symbol}</CurrencySymbol>
        <Image source={images.DOWN_ARROW} style={styles.arrow} />
      </Pressable>
      {isIOS() ? <ModalPicker ref={sheet} {...picker} onValueChanged={change} /> : null}
      {isAndroid() ? <Picker {...picker} onValueChange={change} style={styles.overButton} /> : null}
    </View>
  )
}

/**
 * The currency style serves both the plain symbol in browsers and the button elsewhere, which
 * gives them the same height beside the input.
 */
const styles = StyleSheet.create({
  row: {flexDirection: 'row', alignItems: 'flex-start'},
  currency: {
    flexDirection: 'row',
    alignItems: 'center',
    height: metrics.button.mediumHeight,
    paddingRight: metrics.halfSpacing,
  },
  arrow: {width: 10, height: 6, marginLeft: metrics.quarterSpacing},
  input: {flex: 1},
  // Android opens its list only from its own picker, so that lies over the button, unseen.
  overButton: {position: 'absolute', top: 0, bottom: 0, left: 0, width: 56, opacity: 0},
})
