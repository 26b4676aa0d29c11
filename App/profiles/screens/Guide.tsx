/*
 * Lays out the guide as one scrolling page without state of its own: steps, tips, videos and
 * impact, with the link to create a listing repeated after the steps, before the impact and at the
 * end. VideoList stands outside the padded blocks, so their side padding does not narrow it.
 */
import {StyleSheet} from 'react-native'
import {ArticleCreateLink} from '@/creation/components/ArticleCreateLink'
import {Layout} from '@/ui/Layout'
import {metrics} from '@/ui/theme/metrics'
import {GuideImpact} from '../components/guide/GuideImpact'
import {GuideSteps} from '../components/guide/GuideSteps'
import {GuideTips} from '../components/guide/GuideTips'
import {VideoList} from '../components/guide/VideoList'

/** Shows newcomers how sharing works. */
export const Guide = () => (
  <Layout.Scroll>
    <Layout.MaxWidth style={styles.page}>
      <Layout.Padded>
        <GuideSteps />
        <ArticleCreateLink />
        <GuideTips />
      </Layout.Padded>
      <VideoList />
      <Layout.Padded style={styles.end}>
        <ArticleCreateLink />
        <GuideImpact />
        <ArticleCreateLink />
      </Layout.Padded>
    </Layout.MaxWidth>
  </Layout.Scroll>
)

const styles = StyleSheet.create({
  page: {paddingBottom: metrics.oneAndAHalfSpacing},
  end: {paddingTop: metrics.oneAndAHalfSpacing},
})
