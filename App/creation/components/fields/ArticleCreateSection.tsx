/*
 * Shows a pair of tabs that switch a stored listing between its food and its product kind. The
 * kind in the form decides which pair is looked up, and selecting the other tab dispatches
 * `setCategory`, after which the new kind flows back through the store and moves the marked tab.
 * Selecting the tab that is already active dispatches nothing. New listings and categories without
 * an entry in `SECTIONS` get no tabs.
 */
import {type KeyBelow, useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import {ArticleCategory, getCategoryFromSubcategory, Subcategory} from '@/listing/state/kinds'
import {
  ICON_EDIT_FREE_FOOD,
  ICON_EDIT_FREE_FOOD_ACTIVE,
  ICON_EDIT_FREE_PRODUCT,
  ICON_EDIT_FREE_PRODUCT_ACTIVE,
  ICON_EDIT_MADE_FOOD,
  ICON_EDIT_MADE_FOOD_ACTIVE,
  ICON_EDIT_MADE_PRODUCT,
  ICON_EDIT_MADE_PRODUCT_ACTIVE,
} from '@/ui/images'
import type {Picture} from '@/ui/picture'
import {Tab, TabBar} from '@/ui/TabBar'
import {isUpdating, readForm} from '../../state/form'
import {setCategory} from '../../state/setCategory'
import {Spacer} from '../Spacer'

/**
 * `category` is the kind a press switches to, and also serves as the tab's React key, so it must
 * be unique within its list.
 */
interface SectionTab {
  category: Subcategory
  icon: {active: Picture; inactive: Picture}
  labelKey: KeyBelow<'components.articleCreate.section'>
}

/** The kinds between which a stored listing can be moved. The others stay what they are. */
const SECTIONS: Partial<Record<ArticleCategory, readonly SectionTab[]>> = {
  [ArticleCategory.FREE]: [
    {
      category: Subcategory.FREE_FOOD,
      icon: {active: ICON_EDIT_FREE_FOOD_ACTIVE, inactive: ICON_EDIT_FREE_FOOD},
      labelKey: 'free.food',
    },
    {
      category: Subcategory.FREE_PRODUCT,
      icon: {active: ICON_EDIT_FREE_PRODUCT_ACTIVE, inactive: ICON_EDIT_FREE_PRODUCT},
      labelKey: 'free.product',
    },
  ],
  [ArticleCategory.MADE]: [
    {
      category: Subcategory.MADE_FOOD,
      icon: {active: ICON_EDIT_MADE_FOOD_ACTIVE, inactive: ICON_EDIT_MADE_FOOD},
      labelKey: 'made.food',
    },
    {
      category: Subcategory.MADE_PRODUCT,
      icon: {active: ICON_EDIT_MADE_PRODUCT_ACTIVE, inactive: ICON_EDIT_MADE_PRODUCT},
      labelKey: 'made.product',
    },
  ],
}

/** Moves a stored listing between food and things. */
export function ArticleCreateSection() {
  const t = useTexts('components.articleCreate.section')
  const dispatch = useDispatch()
  const isStored = useSelector(isUpdating)
  const active = useSelector((state) => readForm(state, 'category'))
  // The tabs are grouped by the broader category, because the form holds just the finer kind. With
  // `FREE_PRODUCT` active in the `FREE` list, the marked tab is index 1.
  const category = getCategoryFromSubcategory(active)
  const sections = SECTIONS[category]
  // `SECTIONS` is partial, so the second check also narrows the type for the code below.
  if (!isStored || !sections) return null
  return (
    <>
      <TabBar tab={sections.findIndex((section) => section.category === active)}>
        {sections.map((section) => (
          <Tab
            key={section.category}
            icon={section.icon}
            onSelect={() => section.category !== active && dispatch(setCategory(section.category))}
          >
            {t(section.labelKey)}
          </Tab>
        ))}
      </TabBar>
      {category === ArticleCategory.MADE ? <Spacer /> : null}
    </>
  )
}
