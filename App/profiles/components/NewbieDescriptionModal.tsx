import styled from 'styled-components/native'
import {type TranslateProps, translate} from '@/core/i18n/translate'
import type {RootState} from '@/core/store/types'
import {Image} from '@/ui/Image'
import {NEWBIE} from '@/ui/images'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {metrics} from '@/ui/theme/metrics'
import {closeNewbieModal} from '../state/newbieModal'
import {getUser} from '../state/users'

const Content = styled.View`
  padding: ${metrics.spacing}px;
`
const Header = styled.View`
  flex-direction: row;
  align-items: center;
  margin-bottom: ${metrics.halfSpacing}px;
`
const Chick = styled(Image)`
  width: 28px;
  height: 28px;
  margin-right: ${metrics.halfSpacing}px;
`

interface Props extends TranslateProps {
  visible: boolean
  firstName: string
  closeModal: () => void
}

function View({visible, firstName, closeModal, t}: Props) {
  if (!visible) return null
  return (
    <TrayOverlay visible toggle={closeModal}>
      <Content>
        <Header>
          <Chick source={NEWBIE} />
          <Text weight="medium">{t('userStatus.newbie')}</Text>
        </Header>
        <Text>{t('components.newbieDescriptionModal.body', {firstName})}</Text>
      </Content>
    </TrayOverlay>
  )
}

function select(state: RootState) {
  const userId = state.preferences.getIn(['newbieModal', 'userId']) as number | undefined
  return {
    visible: state.preferences.getIn(['newbieModal', 'visible']) === true,
    firstName: getUser(state, userId)?.firstName ?? '',
  }
}

/** Explains the newbie badge of the person whose badge was pressed. */
export const NewbieDescriptionModal = translate(select, {closeModal: closeNewbieModal})(View)
