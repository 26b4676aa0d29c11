/*
 * Explains in a tray what the newbie badge means, naming the person concerned. Whether it shows,
 * and for whom, is kept in the store's 'newbieModal' preferences and not in the component. The
 * selector turns these into props, and closing the tray calls the bound store action.
 */
import {StyleSheet, View} from 'react-native'
import {type TranslateProps, translate} from '@/core/i18n/translate'
import {readPreferences} from '@/core/store/preferences'
import type {RootState} from '@/core/store/types'
import {Image} from '@/ui/Image'
import {NEWBIE} from '@/ui/images'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {closeNewbieModal} from '../state/newbieModal'
import {getUser} from '../state/users'

interface Props extends TranslateProps {
  visible: boolean
  firstName: string
  closeModal: () => void
}

function Explanation({visible, firstName, closeModal, t}: Props) {
  // The tray is mounted only while it should show, which is why its own visible prop can be
  // constant.
  if (!visible) return null
  return (
    <TrayOverlay visible toggle={closeModal}>
      <View style={styles.content}>
        <View style={styles.header}>
          <Image style={styles.chick} source={NEWBIE} />
          <Text weight="medium">{t('userStatus.newbie')}</Text>
        </View>
        <Text>{t('components.newbieDescriptionModal.body', {firstName})}</Text>
      </View>
    </TrayOverlay>
  )
}

/**
 * Visibility depends on the preference alone. For a user the store does not know, the name falls
 * back to an empty string and the tray still opens.
 */
function select(state: RootState) {
  const userId = readPreferences(state, 'newbieModal', 'userId')
  return {
    visible: readPreferences(state, 'newbieModal', 'visible'),
    firstName: getUser(state, userId)?.firstName ?? '',
  }
}

/** Explains the newbie badge of the person whose badge was pressed. */
export const NewbieDescriptionModal = translate(select, {closeModal: closeNewbieModal})(Explanation)

const styles = StyleSheet.create({
  content: {padding: metrics.spacing},
  header: {flexDirection: 'row', alignItems: 'center', marginBottom: metrics.halfSpacing},
  chick: {width: 28, height: 28, marginRight: metrics.halfSpacing},
})
