/*
 * Small schema builders and the paging that list routes share. The paging members are spread into
 * a route's query schema, and pageOf then cuts the page from the finished list.
 */
import {Type} from '@fastify/type-provider-typebox'

export const oneOf = <const Values extends readonly string[]>(values: Values) =>
  Type.Unsafe<Values[number]>(Type.Union(values.map((value) => Type.Literal(value))))

/** A list written as text, such as "food,product". */
export const commaList = (item: string) => Type.String({pattern: `^(${item})(,(${item}))*$`})

export const idParams = Type.Object({id: Type.Integer({minimum: 1})})

export const idListParams = Type.Object({ids: commaList('\\d{1,12}')})

export const paging = {
  page: Type.Optional(Type.Integer({minimum: 1})),
  per_page: Type.Optional(Type.Integer({minimum: 1, maximum: 100})),
}

/**
 * Page 2 at the default size holds items 25 to 49, counted from 0; a page past the end is empty.
 */
export const pageOf = <Item>(items: readonly Item[], {page = 1, per_page = 25}: {page?: number; per_page?: number}) =>
  items.slice((page - 1) * per_page, page * per_page)
