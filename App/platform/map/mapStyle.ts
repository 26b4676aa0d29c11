import {colors} from '@/ui/theme/colors'
import type {MapStyleRule} from './types'

const fill = (featureType: string, color: string): MapStyleRule => ({
  featureType,
  elementType: 'geometry.fill',
  stylers: [{color}],
})

/** The theme's colours for phones' maps. Browsers get theirs with the tiles, which look alike. */
export const mapStyle: readonly MapStyleRule[] = [
  fill('landscape', '#f5f2ed'),
  fill('poi.park', '#d3e7cf'),
  fill('water', '#bfdcec'),
  fill('road.local', colors.base.white),
  fill('road.arterial', colors.tonal.palePeach),
  fill('road.highway', '#fbcfb4'),
  {elementType: 'labels.text.fill', stylers: [{color: colors.core.primaryDark}]},
]
