/*
 * Builds the report menus for listings, in one table for each family of kinds. A table maps a
 * route key to a function that makes the menu in a given language, and nothing is sent until an
 * entry's action runs. An entry either reports the listing or leads to another menu by key, so a
 * key given to opens or helps needs a menu of its own. Entries get the listing's id only when
 * pressed, which is why menus can share them.
 */
import {Subcategory} from '@/listing/state/kinds'
import {ReportRoute} from '../state/reportTypes'
import {helps, menu, opens, type RouteTable, reports} from './menu'

const {FREE_FOOD, FREE_PRODUCT, MADE_FOOD, MADE_PRODUCT, BORROW, WANTED_PRODUCT, WANTED_FOOD, SELL_PRODUCT} =
  Subcategory

/** The menu for a listing of a kind. */
export const articleRoute = (kind: Subcategory) => `${ReportRoute.ARTICLE}-${kind}`
/**
 * A separate key, so that the wrong-category menu of a kind can stand in the same table as its
 * main menu.
 */
const sectionRoute = (kind: Subcategory) => `${ReportRoute.ARTICLE_SECTION}-${kind}`

const TITLE = 'reporting.article.article.title'
/**
 * The reason and description given to it are keys into reportTypes, checked by the compiler. What
 * is sent is looked up there and can differ: 'forbiddenItem' goes out as 'forbidden-item'.
 */
const report = reports('article')

/**
 * A kind passed here needs a sectionRoute menu below, as the free and made kinds have.
 */
const wrongCategory = (kind: Subcategory) => opens('reporting.article.article.section', sectionRoute(kind))
const scam = report('reporting.article.article.scam', 'money', 'scam')
const other = report('reporting.article.article.other', 'other', 'other')

/**
 * Shared by free food and free products. The order here is the order in the menu, after the
 * wrong-category entry that comes first.
 */
const articleFreeConfig = [
  scam,
  report('reporting.article.article.money', 'money', 'selling'),
  opens('reporting.article.article.foodSafety', ReportRoute.ARTICLE_SAFETY),
  report('reporting.article.article.offensive', 'offensive', 'offensive'),
  report('reporting.article.article.prescription', 'prohibited', 'prescription'),
  report('reporting.article.article.discount', 'prohibited', 'discount'),
  report('reporting.article.article.pets', 'prohibited', 'pets'),
  other,
]

/**
 * A section menu offers only the opposite kind: free food can be reported as 'product', a free
 * product as 'food'.
 */
export const offeredRoutes: RouteTable = {
  [articleRoute(FREE_FOOD)]: menu(TITLE, wrongCategory(FREE_FOOD), ...articleFreeConfig),
  [articleRoute(FREE_PRODUCT)]: menu(TITLE, wrongCategory(FREE_PRODUCT), ...articleFreeConfig),
  [sectionRoute(FREE_FOOD)]: menu(TITLE, report('reporting.article.section.product', 'section', 'product')),
  [sectionRoute(FREE_PRODUCT)]: menu(TITLE, report('reporting.article.section.food', 'section', 'food')),
}

/**
 * Exported without a key. It has to be entered under ARTICLE_SAFETY, because the food safety entry
 * above and its own help entry both open it by that key.
 */
export const articleSafety = menu(
  TITLE,
  report('reporting.article.safety.expiry', 'safety', 'date_not_pictured'),
  report('reporting.article.safety.storage', 'safety', 'storage'),
  report('reporting.article.safety.useBy', 'safety', 'use_by'),
  helps('reporting.article.safety.bestBefore', 'urls.expiryDates', ReportRoute.ARTICLE_SAFETY),
)

const articleMadeConfig = [
  report('reporting.article.article.made.advert', 'prohibited', 'advert'),
  report('reporting.article.article.made.prohibitedItem', 'prohibited', 'prohibited_item'),
  report('reporting.article.article.made.offensive', 'offensive', 'offensive'),
  other,
]

/**
 * The two "not made" entries differ in their titles only and send the same code. The section codes
 * are not those of free listings: made food is reported as 'made_product', where free food is
 * reported as 'product'.
 */
export const madeRoutes: RouteTable = {
  [articleRoute(MADE_FOOD)]: menu(
    TITLE,
    wrongCategory(MADE_FOOD),
    report('reporting.article.article.made.notMade.food', 'prohibited', 'not_made'),
    ...articleMadeConfig,
  ),
  [articleRoute(MADE_PRODUCT)]: menu(
    TITLE,
    wrongCategory(MADE_PRODUCT),
    report('reporting.article.article.made.notMade.product', 'prohibited', 'not_made'),
    ...articleMadeConfig,
  ),
  [sectionRoute(MADE_FOOD)]: menu(TITLE, report('reporting.article.section.product', 'section', 'made_product')),
  [sectionRoute(MADE_PRODUCT)]: menu(TITLE, report('reporting.article.section.food', 'section', 'made_food')),
}

/**
 * There is no wrong-category entry here, so no section menu is needed either.
 */
export const borrowRoutes: RouteTable = {
  [articleRoute(BORROW)]: menu(
    TITLE,
    report('reporting.article.article.borrow.selling', 'money', 'selling'),
    report('reporting.article.article.borrow.inappropriate', 'offensive', 'inappropriate'),
    report('reporting.article.article.borrow.services', 'prohibited', 'advert'),
    report('reporting.article.article.borrow.pets', 'prohibited', 'pets'),
    scam,
    other,
  ),
}

/**
 * Its last entry has a title of its own but sends the same reason and description as the shared
 * one.
 */
const wanted = menu(
  TITLE,
  scam,
  report('reporting.article.article.wanted.advert', 'prohibited', 'advert'),
  report('reporting.article.article.wanted.money', 'money', 'selling'),
  report('reporting.article.article.wanted.begging', 'money', 'begging'),
  report('reporting.article.article.wanted.inappropriate', 'offensive', 'inappropriate'),
  report('reporting.article.article.wanted.rules', 'prohibited', 'general'),
  report('reporting.article.article.wanted.other', 'other', 'other'),
)

/**
 * One menu under two keys, so a change to it reaches wanted food and wanted products alike.
 */
export const wantedRoutes: RouteTable = {[articleRoute(WANTED_PRODUCT)]: wanted, [articleRoute(WANTED_FOOD)]: wanted}

/**
 * The first menu reports nothing and only leads to the two below. Their last entries share a
 * title, and the reason they send tells them apart.
 */
export const sellRoutes: RouteTable = {
  [articleRoute(SELL_PRODUCT)]: menu(
    TITLE,
    opens('reporting.article.article.sell.forbiddenBehaviour.reason', ReportRoute.SELL_FORBIDDEN_BEHAVIOUR),
    opens('reporting.article.article.sell.forbiddenItem.reason', ReportRoute.SELL_FORBIDDEN_ITEM),
  ),
  [ReportRoute.SELL_FORBIDDEN_BEHAVIOUR]: menu(
    TITLE,
    report('reporting.article.article.sell.forbiddenBehaviour.moneyUpfront', 'forbiddenBehaviour', 'money_upfront'),
    report(
      'reporting.article.article.sell.forbiddenBehaviour.communicateOutside',
      'forbiddenBehaviour',
      'communicate_outside',
    ),
    report('reporting.article.article.sell.forbiddenBehaviour.scam', 'forbiddenBehaviour', 'scam'),
    report('reporting.article.article.sell.other', 'forbiddenBehaviour', 'other'),
  ),
  [ReportRoute.SELL_FORBIDDEN_ITEM]: menu(
    TITLE,
    report('reporting.article.article.sell.forbiddenItem.petMedicineService', 'forbiddenItem', 'pet_medicine_service'),
    report(
      'reporting.article.article.sell.forbiddenItem.violentGraphicSexualBanned',
      'forbiddenItem',
      'violent_graphic_sexual_banned',
    ),
    report('reporting.article.article.sell.forbiddenItem.brandNew', 'forbiddenItem', 'brand_new'),
    report('reporting.article.article.sell.forbiddenItem.food', 'forbiddenItem', 'food'),
    report('reporting.article.article.sell.other', 'forbiddenItem', 'other'),
  ),
}
