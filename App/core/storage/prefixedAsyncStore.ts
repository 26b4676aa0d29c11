import {asyncStore} from '@/platform/asyncStore'

export const STORAGE_KEY = '@Tavo/'

export const prefixedAsyncStore = {
  set: (key: string, value: string) => asyncStore.setItem(STORAGE_KEY + key, value),
  get: async (key: string) => (await asyncStore.getItem(STORAGE_KEY + key)) ?? undefined,
}
