import {ImageManipulator, SaveFormat} from 'expo-image-manipulator'
import {type ImagePickerAsset, launchCameraAsync, launchImageLibraryAsync} from 'expo-image-picker'
import {t} from '@/core/i18n/t'
import {logger} from '@/core/log'
import {alert} from '../alert'
import type {ImagePickerOptions, PickedImage, ShowImagePicker} from './types'

const log = logger('app:platform:image-picker')

const MAX_WIDTH = 1280
const MAX_HEIGHT = 960
const JPEG = 'image/jpeg'

/** Phones call their own format by its name, also once the picture has become a JPEG. */
export const filenameFormatter = (filename: string | null | undefined, path: string) =>
  filename?.replace(/HEIC$/i, 'jpg') || path.slice(path.lastIndexOf('/') + 1)

async function makeSmall({uri, width, height, fileName}: ImagePickerAsset): Promise<PickedImage> {
  const scale = Math.min(MAX_WIDTH / width, MAX_HEIGHT / height)
  const picture = ImageManipulator.manipulate(uri)
  if (scale < 1) picture.resize({width: Math.round(width * scale), height: Math.round(height * scale)})
  const small = await (await picture.renderAsync()).saveAsync({format: SaveFormat.JPEG, compress: 1})
  const {uri: path, ...size} = small
  return {path, width: size.width, height: size.height, mime: JPEG, filename: filenameFormatter(fileName, uri)}
}

/** Pictures that cannot be read are left out, and the user is told. */
async function makeAllSmall(assets: readonly ImagePickerAsset[]) {
  const results = await Promise.allSettled(assets.map(makeSmall))
  const failures = results.filter(({status}) => status === 'rejected')
  if (failures.length > 0) {
    log('Failed to read pictures', failures)
    alert('', t('helpers.imagePicker.unreadable'))
  }
  return results.flatMap((result) => (result.status === 'fulfilled' ? [result.value] : []))
}

export async function launchCamera() {
  const {assets} = await launchCameraAsync({mediaTypes: ['images']})
  return makeAllSmall(assets ?? [])
}

export const launchImageLibrary: ShowImagePicker = async ({limit = 1}: ImagePickerOptions = {}) => {
  const {assets} = await launchImageLibraryAsync({
    mediaTypes: ['images'],
    allowsMultipleSelection: limit > 1,
    selectionLimit: limit,
    orderedSelection: true,
  })
  return makeAllSmall(assets ?? [])
}
