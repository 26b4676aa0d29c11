import {t} from '@/core/i18n/t'
import {showActionSheet} from '../actionSheet'
import {alert} from '../alert'
import {permissions} from '../permissions'
import {allAuthorized, isAuthorized} from '../permissions/authorized'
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

/** Asks for what can still be asked for. What is blocked only changes in the system's settings. */
async function allow() {
  const [camera, photoLibrary] = await Promise.all([permissions.check('camera'), permissions.check('photoLibrary')])
  if (allAuthorized({camera, photoLibrary})) return true
  if (camera === 'blocked' || photoLibrary === 'blocked') {
    explainBlocked()
    return false
  }
  if (!isAuthorized(camera) && !isAuthorized(await permissions.request('camera'))) return false
  return isAuthorized(photoLibrary) || isAuthorized(await permissions.request('photoLibrary'))
}

/** Lets the user take a photo, or choose from those on the device. */
export const showImagePicker: ShowImagePicker = async (options) => {
  if (!(await allow())) return []
  return new Promise<PickedImage[]>((resolve, reject) => {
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
