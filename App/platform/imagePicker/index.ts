import {t} from '@/core/i18n/t'
import {showActionSheet} from '../actionSheet'
import {alert} from '../alert'
import {permissions} from '../permissions'
import {isAuthorized} from '../permissions/authorized'
import type {PermissionName} from '../permissions/types'
import {launchCamera, launchImageLibrary} from './choose'
import type {PickedImage, ShowImagePicker} from './types'

export {makeSmall} from './choose'
export type {PickedImage} from './types'

function explainBlocked() {
  alert(t('helpers.imagePicker.options.blocked.title'), t('helpers.imagePicker.options.blocked.text'), [
    {text: t('helpers.imagePicker.options.blocked.ok'), style: 'cancel'},
    {text: t('helpers.imagePicker.options.blocked.reTry'), onPress: permissions.openSettings},
  ])
}

/**
 * Asks for what can still be asked for. What is blocked only changes in the system's settings, and Android tells so only
 * when asked.
 */
async function allow(name: PermissionName) {
  let status = await permissions.check(name)
  if (!isAuthorized(status) && status !== 'blocked') status = await permissions.request(name)
  if (status === 'blocked') explainBlocked()
  return isAuthorized(status)
}

/** Lets the user take a photo, or choose from those on the device. */
export const showImagePicker: ShowImagePicker = async (options) => {
  if (!(await allow('camera')) || !(await allow('photoLibrary'))) return []
  return new Promise<PickedImage[] | undefined>((resolve, reject) => {
    showActionSheet({
      title: t('helpers.imagePicker.options.method.title'),
      options: [
        {
          label: t('helpers.imagePicker.options.method.photo'),
          onPress: () => launchCamera(options).then(resolve, reject),
        },
        {
          label: t('helpers.imagePicker.options.method.library'),
          onPress: () => launchImageLibrary(options).then(resolve, reject),
        },
        {label: t('helpers.imagePicker.options.method.cancel'), cancel: true, onPress: () => resolve([])},
      ],
    })
  })
}
