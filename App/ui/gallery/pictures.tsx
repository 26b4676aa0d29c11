/*
 * Draws the app's pictures, illustrations, animations, colours and type as tiles and samples. It
 * walks over the exports of whole modules and the entries of the theme objects, so something added
 * there appears here under its own name. This also means that whatever the illustrations and
 * animations modules export has to be drawable. The names decide the ground as well: those that
 * match a pattern get a dark one, on which light pictures can be seen.
 */
import {type ReactNode, useState} from 'react'
import {type ImageSourcePropType, StyleSheet, View} from 'react-native'
import {Animation} from '@/platform/animation'
import {Gradient} from '@/platform/gradient'
import * as animations from '../animations'
import {Chip} from '../Chip'
import {ChipGroup} from '../ChipGroup'
import {CircleIcon} from '../CircleIcon'
import {Image} from '../Image'
import * as illustrations from '../illustrations'
import * as pictures from '../images'
import {LoadingSpinner} from '../LoadingSpinner'
import {Pill} from '../Pill'
import {Text} from '../Text'
import {TextWithLink} from '../TextWithLink'
import {colors} from '../theme/colors'
import {metrics} from '../theme/metrics'
import {fontWeights, textSizes} from '../theme/names'

/**
 * The module exports a record of pictures beside single constants. The record is taken out so that
 * it is not drawn as if it were a picture itself. Where both are spread together again, a name
 * found in both gives one tile, with the constant's picture.
 */
const {images, ...constants} = pictures

/** Pictures made for dark or coloured grounds. */
const isLight = (name: string) => /WHITE|LIGHT$|^CLOSE$|^ARCHIVE$|^REMOVE$|^ARROW_RIGHT$|LOGO|I_LOVE/.test(name)

const Part = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.part}>
    <Text size="medium" weight="medium">
      {title}
    </Text>
    <View style={styles.tiles}>{children}</View>
  </View>
)

/**
 * Without dark the style list holds undefined or false, which React Native skips, so the ground
 * stays white.
 */
const Tile = ({name, dark, children}: {name: string; dark?: boolean; children: ReactNode}) => (
  <View style={styles.tile}>
    <View style={[styles.ground, dark && styles.dark]}>{children}</View>
    <Text size="tiny" color="grey" align="center">
      {name}
    </Text>
  </View>
)

/**
 * The registry's key is caption, React key and the text that decides about the dark ground, so
 * renaming an export may change how its tile looks.
 */
const Pictures = ({registry}: {registry: Record<string, ImageSourcePropType>}) =>
  Object.entries(registry).map(([name, source]) => (
    <Tile key={name} name={name} dark={isLight(name)}>
      <Image source={source} resizeMode="contain" style={styles.picture} />
    </Tile>
  ))

/**
 * Goes through two levels, groups and then their colours, and flattens them into one run of tiles.
 * The key joins both names, because a colour's name alone need not be unique across groups.
 */
const Palette = () =>
  Object.entries(colors).flatMap(([group, members]) =>
    Object.entries(members).map(([name, value]) => (
      <Tile key={group + name} name={`${group} ${name}`}>
        <View style={[styles.swatch, {backgroundColor: value}]} />
      </Tile>
    )),
  )

/**
 * Each size is written in itself, while each weight gets a whole sentence. In the last line double
 * bars enclose the link, and a single bar parts its address from its words.
 */
const Typeface = () => (
  <View style={styles.wide}>
    {Object.values(textSizes).map((size) => (
      <Text key={size} size={size}>
        {size}
      </Text>
    ))}
    {Object.values(fontWeights).map((weight) => (
      <Text key={weight} weight={weight}>
        Share what you have with the people who live near you.
      </Text>
    ))}
    <Text>
      <TextWithLink>Read ||https://example.org|the rules|| first.</TextWithLink>
    </Text>
  </View>
)

/**
 * The state only moves the highlight from chip to chip; the pills, icon and gradient below do not
 * depend on it. The second pill's close handler is empty, so pressing it removes nothing.
 */
function Labels() {
  const [section, setSection] = useState('Free')
  return (
    <View style={styles.labels}>
      <ChipGroup scroll>
        {['Free', 'Buy', 'Borrow', 'Wanted'].map((label) => (
          <Chip key={label} isActive={label === section} onPress={() => setSection(label)}>
            {label}
          </Chip>
        ))}
      </ChipGroup>
      <Pill label="Level 4" background={metrics.colors.levelBackgrounds.green} rounded />
      <Pill label="Nearby" icon={pictures.LOCATION_PINK} background={colors.tonal.palePeach} onClosePress={() => {}} />
      <CircleIcon icon={pictures.SHOPPING_BASKET_ICON} size={40} backgroundColor={colors.tonal.darkLilac} />
      <LoadingSpinner />
      <Gradient horizontal colors={[colors.tonal.darkLilac, colors.tonal.palePeach]} style={styles.gradient} />
    </View>
  )
}

export const PicturesGallery = () => (
  <>
    <Part title="Icons">
      <Pictures registry={{...images, ...constants}} />
    </Part>
    <Part title="Illustrations">
      <Pictures registry={illustrations} />
    </Part>
    <Part title="Animations">
      {Object.entries(animations).map(([name, source]) => (
        <Tile key={name} name={name} dark={/WORLD|HELPER/.test(name)}>
          <Animation source={source} autoPlay loop style={styles.picture} />
        </Tile>
      ))}
    </Part>
    <Part title="Colours">
      <Palette />
    </Part>
    <Part title="Typeface">
      <Typeface />
    </Part>
    <Part title="Labels">
      <Labels />
    </Part>
  </>
)

/**
 * A picture of at most 104 by 92 keeps a margin of 4 on each side within the ground, which is 112
 * wide and 100 high.
 */
const styles = StyleSheet.create({
  part: {marginBottom: metrics.doubleSpacing},
  tiles: {flexDirection: 'row', flexWrap: 'wrap', gap: metrics.halfSpacing, marginTop: metrics.halfSpacing},
  wide: {width: '100%'},
  tile: {width: 112},
  ground: {
    height: 100,
    alignItems: 'center',
    justifyContent: 'center',
    borderRadius: metrics.borderRadius.normal,
    backgroundColor: colors.base.white,
  },
  dark: {backgroundColor: metrics.colors.blue},
  picture: {maxWidth: 104, maxHeight: 92},
  swatch: {width: 88, height: 64, borderRadius: metrics.borderRadius.medium},
  labels: {gap: metrics.spacing, alignItems: 'flex-start'},
  gradient: {width: 200, height: 40, borderRadius: metrics.borderRadius.small},
})
