import {LinearGradient} from 'expo-linear-gradient'
import type {GradientProps} from './types'

export type {GradientProps} from './types'

/** A view on a gradient of colours. */
export const Gradient = ({colors, horizontal, ...props}: GradientProps) => (
  <LinearGradient {...props} colors={colors} start={{x: 0, y: 0}} end={horizontal ? {x: 1, y: 0} : {x: 0, y: 1}} />
)
