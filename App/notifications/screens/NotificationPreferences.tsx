import {addTexts} from '@/core/i18n/i18n'
import {Layout} from '@/ui/Layout'
import {EmailNotifications} from '../components/preferences/EmailNotifications'
import {PushNotifications} from '../components/preferences/PushNotifications'
import preferenceTexts from '../preferenceTexts'

addTexts(preferenceTexts)

/** Which news reach the user, and how. Each change is saved at once. */
export const NotificationPreferences = () => (
  <Layout.Scroll showsVerticalScrollIndicator={false}>
    <Layout.Padded>
      <PushNotifications />
      <EmailNotifications />
    </Layout.Padded>
  </Layout.Scroll>
)
