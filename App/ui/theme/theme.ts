/*
 * Gives palette colours to the roles that components play, so a changed palette value reaches the
 * roles built on it. Roles can share a value: `core.primary` is the ground of a primary button and
 * also the text and border of a secondary one.
 */
import {colors} from './colors'
import {frozen} from './frozen'

const {base, core, tonal} = colors

/** The colour of each role that a component plays. */
export const theme = frozen({
  linkColor: core.primary,
  emphasisedColor: core.primary,
  buttonPrimaryBackground: core.primary,
  buttonPrimaryText: base.white,
  buttonPrimarySpecialBackground: base.white,
  buttonPrimarySpecialText: core.primary,
  buttonSecondaryBackground: base.white,
  buttonSecondaryText: core.primary,
  buttonSecondaryBorder: core.primary,
  buttonTertiaryBackground: base.white,
  buttonTertiaryText: core.primary,
  buttonTertiaryUnderline: core.primary,
  buttonDisabledBackground: base.greySoft,
  buttonDisabledText: base.greyDark,
  chipBackground: tonal.paleLilac_50,
  chipText: base.black,
  chipActiveBackground: core.primary,
  chipActiveText: base.white,
  radioButtonLabelColor: base.black,
  checkboxLabelColor: base.black,
  modalBaseBackgroundColor: base.white,
})
