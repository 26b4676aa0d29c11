import styled from 'styled-components/native'
import {links} from '@/core/config/links'
import {useTexts} from '@/core/i18n/t'
import {useDispatch} from '@/core/store/hooks'
import {navigationService} from '@/navigation/navigationService'
import {redirectToExternalUrl} from '@/navigation/redirects/external'
import {useParams} from '@/navigation/routeParams'
import {Button} from '@/ui/Button'
import {CloseButton} from '@/ui/CloseButton'
import {Image} from '@/ui/Image'
import {Text} from '@/ui/Text'
import {colors} from '@/ui/theme/colors'
import {metrics} from '@/ui/theme/metrics'
import {CENTER} from '@/ui/theme/names'
import {useLockedBackButton} from '@/ui/useLockedBackButton'

export const UPGRADE_IMAGE = require('../../Assets/upgrade-now.png')

const Container = styled.View`
  flex: 1;
  justify-content: center;
  padding: ${metrics.oneAndAHalfSpacing}px;
`

const Content = styled.View`
  width: 100%;
  max-width: 480px;
  align-self: center;
  padding: ${metrics.doubleSpacing}px ${metrics.oneAndAHalfSpacing}px;
  border-radius: ${metrics.borderRadius.xsmall}px;
  background-color: ${metrics.colors.white};
`

const imageStyle = {maxWidth: '80%', height: 170, alignSelf: CENTER, marginBottom: metrics.spacing} as const
const headerStyle = {marginVertical: metrics.halfSpacing}
const bodyStyle = {marginBottom: metrics.doubleSpacing}

/** Answers the service's demand for a newer app. When it is forced the screen offers no way around it. */
export function ForcedUpgrade() {
  const t = useTexts('components.forcedUpgrade')
  const dispatch = useDispatch()
  const {force} = useParams('ForcedUpgradeModal')

  useLockedBackButton()

  return (
    <Container>
      {force === false && <CloseButton onPress={navigationService.back} />}
      <Content>
        <Image source={UPGRADE_IMAGE} resizeMode="contain" style={imageStyle} />
        <Text size="large" weight="medium" align={CENTER} hexColor={colors.core.primary} style={headerStyle}>
          {t('header')}
        </Text>
        <Text align={CENTER} hexColor={colors.base.black} style={bodyStyle}>
          {t('body')}
        </Text>
        <Button onPress={() => dispatch(redirectToExternalUrl(links.UPGRADE_LINK))}>{t('button')}</Button>
      </Content>
    </Container>
  )
}
