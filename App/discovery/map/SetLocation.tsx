import {useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import type {Coordinate, MapRegion} from '@/platform/map/types'
import {Button} from '@/ui/Button'
import {Image} from '@/ui/Image'
import {images} from '@/ui/images'
import {LoadingSpinner} from '@/ui/LoadingSpinner'
import {useInsets} from '@/ui/SafeArea'
import {metrics} from '@/ui/theme/metrics'
import {GooglePlacesInput} from './GooglePlacesInput'
import {LocateMe} from './LocateMe'
import {Map as AppMap} from './Map'
import {useLocationPicker} from './useLocationPicker'

const PIN_SIZE = 48
/** In a lower picker, as on a phone on its side, controls above each other would reach the pin. */
const LOW = 400

/** Its point marks the middle of the map. */
const Pin = () => <Image source={images.MAPMARKER_PINK} style={styles.pin} />

interface SetLocationProps {
  /** Where the picker starts; later changes do not move it. */
  initialRegion?: Coordinate
  /** `address` is that of the place last chosen in the search box. */
  onSetLocation?: (region: MapRegion, address?: string) => void
  /** The text of the button. */
  label?: string
  hideOnLocate?: boolean
  scrollEnabled?: boolean
  /** Only a place from the search box will do. */
  addressSelectionOnly?: boolean
}

/** Lets the user choose a place: by moving the map under the pin, by searching, or by locating the device. */
export function SetLocation(props: SetLocationProps) {
  const {initialRegion, onSetLocation, label, hideOnLocate, scrollEnabled, addressSelectionOnly} = props
  const {t} = useTranslator()
  const {map, region, address, isLocating, isFinding, isDefault, ...picker} = useLocationPicker(initialRegion)
  const [isLow, setIsLow] = useState(false)
  const {bottom} = useInsets()
  return (
    <View style={styles.picker} onLayout={({nativeEvent}) => setIsLow(nativeEvent.layout.height < LOW)}>
      <AppMap
        childRef={map}
        initialRegion={region}
        onRegionChange={picker.regionChanged}
        scrollEnabled={scrollEnabled}
      />
      <View style={styles.overlay}>{isLocating || isFinding ? <LoadingSpinner size="large" /> : <Pin />}</View>
      <View style={styles.header}>
        <GooglePlacesInput onChoose={picker.choosePlace} />
      </View>
      <View style={[styles.footer, {bottom: metrics.doubleSpacing + bottom}, isLow && styles.row]}>
        {!hideOnLocate && <LocateMe onLocate={picker.locate} />}
        <Button
          disabled={isDefault || isFinding || (addressSelectionOnly && !address)}
          onPress={() => onSetLocation?.(region, address)}
        >
          {label ?? t('components.setLocation.button')}
        </Button>
      </View>
    </View>
  )
}

const styles = StyleSheet.create({
  picker: {flex: 1, alignSelf: 'stretch', overflow: 'hidden'},
  header: {width: '100%', maxWidth: metrics.widescreen.minWidth, alignSelf: 'center'},
  footer: {
    position: 'absolute',
    width: '100%',
    maxWidth: metrics.widescreen.minWidth,
    alignSelf: 'center',
    padding: metrics.spacing,
    gap: metrics.spacing,
    pointerEvents: 'box-none',
  },
  row: {flexDirection: 'row', alignItems: 'center', justifyContent: 'center'},
  overlay: {...StyleSheet.absoluteFill, alignItems: 'center', justifyContent: 'center', pointerEvents: 'none'},
  pin: {width: PIN_SIZE, height: PIN_SIZE, marginBottom: PIN_SIZE},
})
