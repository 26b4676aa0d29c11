import {type ComponentProps, useState} from 'react'
import {useTranslator} from '@/core/i18n/t'
import {useAwaitedCode} from '@/navigation/useAwaitedCode'
import {MapView, Marker} from '@/platform/map'
import {CLIENT_DEFAULTS} from '../state/constants'

type MapProps = Omit<ComponentProps<typeof MapView>, 'ref'> & {
  /** Receives the handle that moves the map. */
  childRef?: ComponentProps<typeof MapView>['ref']
}

function PlainMap({childRef, initialRegion = CLIENT_DEFAULTS.map.initialRegion, ...props}: MapProps) {
  const {t} = useTranslator()
  const [isThere, setIsThere] = useState(false)
  // The small ones only illustrate a page.
  useAwaitedCode(!isThere && props.scrollEnabled !== false)
  return (
    <MapView
      accessibilityLabel={t(`components.map.${props.scrollEnabled === false ? 'picture' : 'accessibilityLabel'}`)}
      {...props}
      ref={childRef}
      initialRegion={initialRegion}
      onMapReady={() => setIsThere(true)}
    />
  )
}

/** Every map of the app; markers are its children. */
const AppMap = Object.assign(PlainMap, {Marker})

// Under its short name it would hide the language's own `Map` in this file.
export {AppMap as Map}
