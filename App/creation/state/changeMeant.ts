import type {Slice} from '@/core/store/types'

/**
 * Changes the one listing that is meant, be it in the form or a draft behind a stored one. Another may have taken its
 * place by the time an answer comes, and must not change.
 */
export function changeMeant(form: Slice, isMeant: (one: Slice) => boolean, change: (one: Slice) => Slice): Slice {
  if (isMeant(form)) return change(form)
  const draft = form.get('draft') as Slice | undefined
  return draft ? form.set('draft', changeMeant(draft, isMeant, change)) : form
}

export const hasKey = (key?: string) => (form: Slice) => form.get('key') === key
