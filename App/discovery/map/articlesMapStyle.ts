import type {MapStyleRule} from '@/platform/map/types'

/** Leaves room for the listings: no shops, no road signs, but the stations that people find their way by. */
export const articlesMapStyle: readonly MapStyleRule[] = [
  {featureType: 'poi', elementType: 'labels.text', stylers: [{visibility: 'off'}]},
  {featureType: 'poi.business', stylers: [{visibility: 'off'}]},
  {featureType: 'road', elementType: 'labels.icon', stylers: [{visibility: 'off'}]},
  {featureType: 'transit', stylers: [{visibility: 'on'}]},
]
