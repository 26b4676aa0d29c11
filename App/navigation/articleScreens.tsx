/*
 * Registers the pages for viewing, creating, editing and reporting articles on the root stack,
 * pairing each route name with a scene and its header options. ArticleScreens puts one set of
 * pages straight on the stack and gathers the others in a group that shares header defaults. The
 * helpers are plain functions called with the translator, because a navigator accepts only
 * screens, groups and fragments as children and would reject a component wrapped round them.
 * Titles are translated anew whenever ArticleScreens is called.
 */
import type {StackNavigationOptions} from '@react-navigation/stack'
import type {Translate} from '@/core/i18n/t'
import {
  defaultNavigationOptions,
  hideShadowNavigationOptions,
  navigationOptions,
  searchNavigationOptions,
  navigationOptionsWithTitle as titled,
} from './headerOptions'
import {byId, notOnWeb, page} from './pageOptions'
import {Stack} from './rootStack'
import {ROUTE_NAMES} from './routeNames'
import {ScreenLayout} from './ScreenLayout'
import {SCENES} from './scenes'

/**
 * These stay outside the group in ArticleScreens, so its header defaults don't reach them. Editing
 * uses the same ArticleCreate scene as creating does, under another route name, so a change to
 * that scene touches both. On the location page the spread comes first, so that its own title,
 * animation and headerShown win over the defaults.
 */
const articlePages = (t: Translate) => (
  <>
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_DETAILS}
      component={SCENES.ArticleDetails}
      layout={ScreenLayout}
      options={page()}
      getId={byId}
    />
    <Stack.Screen name={ROUTE_NAMES.ARTICLE_EDIT} component={SCENES.ArticleCreate} options={page()} />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_CHOOSE_COLLECTION}
      component={SCENES.ChooseCollection}
      options={page(t('scenes.chooseCollection.title'))}
    />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_PICKUP_LOCATION}
      component={SCENES.ArticleDetailsMap}
      layout={ScreenLayout}
      options={page()}
    />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_CREATE_LOCATION}
      component={SCENES.ArticleCreateLocation}
      layout={ScreenLayout}
      options={{
        ...defaultNavigationOptions,
        title: t('scenes.createArticleLocation.title'),
        animation: 'none',
        headerShown: true,
      }}
    />
    <Stack.Screen
      name={ROUTE_NAMES.PICKUP_DETAILS}
      component={SCENES.PickupDetails}
      options={titled({...defaultNavigationOptions, title: t('scenes.messagePickupDetails.title')})}
    />
  </>
)

/**
 * Called inside the group, so an option left unset here falls back to the group's. USER_ARTICLE
 * passes byId as getId, which lets the stack tell two open pages of that route apart by id instead
 * of by name alone.
 */
const listingPages = (t: Translate) => (
  <>
    <Stack.Screen name={ROUTE_NAMES.USER_ARTICLE} component={SCENES.UserArticle} options={titled()} getId={byId} />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_SEARCH}
      component={SCENES.ArticleSearch}
      layout={ScreenLayout}
      options={navigationOptions(searchNavigationOptions)}
    />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLES_MAP}
      component={SCENES.ArticlesMap}
      layout={ScreenLayout}
      options={titled({title: t('scenes.articleMap.title'), headerStyle: {shadowOpacity: 0, elevation: 0}})}
    />
    <Stack.Screen name={ROUTE_NAMES.ARTICLE_CREATE_TYPE} component={SCENES.ArticleCreateType} options={titled()} />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_FOOD_TYPE}
      component={SCENES.ArticleFoodType}
      options={page(t('scenes.foodListingType.title'))}
    />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_CREATE_DISCLAIMER}
      component={SCENES.ArticleCreateDisclaimer}
      options={titled(hideShadowNavigationOptions)}
    />
    <Stack.Screen name={ROUTE_NAMES.ARTICLE_CREATE} component={SCENES.ArticleCreate} options={titled()} />
    <Stack.Screen
      name={ROUTE_NAMES.ARTICLE_OFFER}
      component={SCENES.ArticleOffer}
      options={titled({title: t('scenes.articleOffer.title')})}
    />
    <Stack.Screen
      name={ROUTE_NAMES.CLAIM_COLLECTION}
      component={SCENES.ClaimCollection}
      options={titled({title: t('scenes.claimCollection.title')})}
    />
  </>
)

const reportPages = (t: Translate) => {
  // Both report pages start from this object. It sets headerShown because a screen's option
  // outranks the group's, which depends on notOnWeb.
  const options: StackNavigationOptions = {
    ...defaultNavigationOptions,
    title: t('scenes.reportAddComment.title'),
    headerShown: true,
  }
  // A headerLeft that returns null leaves that place empty, whereas undefined would bring back the
  // stack's default button. The spread makes a copy, so the second page keeps the headerLeft it
  // would have had.
  return (
    <>
      <Stack.Screen
        name={ROUTE_NAMES.REPORT_ADD_COMMENT}
        component={SCENES.ReportAddComment}
        options={{...options, headerLeft: () => null}}
      />
      <Stack.Screen name={ROUTE_NAMES.REPORT_WITH_COMMENT} component={SCENES.ReportWithComment} options={options} />
    </>
  )
}

/**
 * Options nearer the screen win: BUSINESS_INFORMATION and SETTINGS_PROFILE show their header
 * whatever notOnWeb returns for the group.
 */
export const ArticleScreens = (t: Translate) => (
  <>
    {articlePages(t)}
    <Stack.Group screenOptions={{...defaultNavigationOptions, headerMode: 'screen', headerShown: notOnWeb()}}>
      {listingPages(t)}
      <Stack.Screen
        name={ROUTE_NAMES.BUSINESS_INFORMATION}
        component={SCENES.BusinessInformation}
        options={titled({title: t('scenes.businessInformation.title'), headerShown: true})}
      />
      <Stack.Screen
        name={ROUTE_NAMES.SETTINGS_PROFILE}
        component={SCENES.SettingsProfile}
        options={titled({title: t('scenes.settingsProfile.edit'), headerShown: true})}
      />
      {reportPages(t)}
    </Stack.Group>
  </>
)
