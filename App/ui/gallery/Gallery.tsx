/*
 * Shows one of three galleries at a time, picked by the chips at the top. The page brings its own
 * platform root and store, so that sections can dispatch actions and open dialogs. The banner,
 * toast, alert and action sheet stand beside the scrolling page, not in a section, so they stay
 * mounted when the section changes and do not scroll away.
 */
import {Suspense, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {Provider} from 'react-redux'
import {store} from '@/core/store/store'
import {ActionSheetHost} from '@/platform/actionSheet'
import {AlertHost} from '@/platform/alert'
import {PlatformRoot} from '@/platform/runtime'
import {Chip} from '../Chip'
import {ChipGroup} from '../ChipGroup'
import {GenericBanner} from '../GenericBanner'
import {Layout} from '../Layout'
import {Toast} from '../Toast'
import {colors} from '../theme/colors'
import {metrics} from '../theme/metrics'
import {ControlsGallery} from './controls'
import {PicturesGallery} from './pictures'
import {SharedGallery} from './shared'

/**
 * The keys are chip labels and state values at once, so a new entry gets its chip without further
 * change.
 */
const sections = {Pictures: PicturesGallery, Controls: ControlsGallery, Shared: SharedGallery}
type Section = keyof typeof sections

/** Everything the app draws with, on one page for its developers: "/gallery" on the development server. */
export function Gallery() {
  const [section, setSection] = useState<Section>('Pictures')
  // The capital letter matters: JSX takes a lower-case name for a built-in element. Each section
  // is a different component, so switching discards the state of the one that was open.
  const Content = sections[section]
  return (
    <Suspense fallback={null}>
      <PlatformRoot>
        <Provider store={store as never}>
          <Layout.Scroll style={styles.page}>
            <Layout.MaxWidth padded>
              <ChipGroup>
                {(Object.keys(sections) as Section[]).map((name) => (
                  <Chip key={name} isActive={name === section} onPress={() => setSection(name)}>
                    {name}
                  </Chip>
                ))}
              </ChipGroup>
              <View style={styles.section}>
                <Content />
              </View>
            </Layout.MaxWidth>
          </Layout.Scroll>
          <GenericBanner />
          <Toast />
          <AlertHost />
          <ActionSheetHost />
        </Provider>
      </PlatformRoot>
    </Suspense>
  )
}

const styles = StyleSheet.create({
  page: {backgroundColor: colors.tonal.paleLilac_50},
  section: {marginTop: metrics.oneAndAHalfSpacing},
})
