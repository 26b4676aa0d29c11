/*
 * Shows a tray with one titled paragraph for each topic. It keeps no state: the parent owns
 * `visible` and hands over the `toggle` that changes it.
 */
import {useTexts} from '@/core/i18n/t'
import {Layout} from '@/ui/Layout'
import {Text} from '@/ui/Text'
import {TrayOverlay} from '@/ui/TrayOverlay'

/**
 * Each name is both the React key and the prefix of two texts, such as `waterSaved.title` and
 * `waterSaved.body`, so a new topic needs both texts. The order here is the order on screen.
 */
const TOPICS = ['community', 'waterSaved'] as const

/** Tells who counts as the neighbourhood, and where its figures come from. */
export function InformationModal({visible, toggle}: {visible: boolean; toggle: () => void}) {
  const t = useTexts('components.communityImpact.informationModal')
  return (
    <TrayOverlay visible={visible} toggle={toggle} header={t('header')}>
      <Layout.Padded>
        {TOPICS.map((topic) => (
          <Layout key={topic}>
            <Text weight="medium">{t(`${topic}.title`)}</Text>
            <Text paragraph>{t(`${topic}.body`)}</Text>
          </Layout>
        ))}
      </Layout.Padded>
    </TrayOverlay>
  )
}
