/*
 * Opens three stores in a row against a mocked key store and records which of them are emptied.
 */
import {getItem} from 'expo-secure-store'
import {createMMKV} from 'react-native-mmkv'
import {openKeyValueStore} from '.'

jest.mock('expo-secure-store', () => ({getItem: jest.fn(), setItem: jest.fn()}))
jest.mock('expo-crypto', () => ({getRandomBytes: (length: number) => new Uint8Array(length)}))
jest.mock('react-native-mmkv', () => ({createMMKV: jest.fn()}))

test('a store that has come without its key from a backup is emptied, others are kept', () => {
  // The first store finds its key and is kept. The single null must empty both later stores, since
  // a key made in this run is new to each of them.
  jest.mocked(getItem).mockReturnValueOnce('known').mockReturnValueOnce(null).mockReturnValueOnce('made')
  const emptied: unknown[] = []
  jest.mocked(createMMKV).mockImplementation((options) => ({clearAll: () => emptied.push(options?.id)}) as never)
  for (const id of ['kept', 'restored', 'restored too']) openKeyValueStore(id)
  expect(emptied).toEqual(['restored', 'restored too'])
  expect(createMMKV).toHaveBeenLastCalledWith({id: 'restored too', encryptionKey: 'made', encryptionType: 'AES-256'})
})
