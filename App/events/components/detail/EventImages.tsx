import {useTexts} from '@/core/i18n/t'
import {isWeb} from '@/platform/checks'
import {Photo} from '@/platform/photo'
import {ZoomableImage} from '@/ui/ImageGallery'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {type CommunityEvent, type EventOccurrence, OCCURRENCE_STATUS} from '../../state/records'

/** Browsers show photos larger. The smaller one arrives first. */
const pictureOf = ({files: {medium, original}}: CommunityEvent['images'][number]) =>
  isWeb() ? {uri: original, preview: medium} : {uri: medium ?? original}

const draw = (picture: ReturnType<typeof pictureOf>) => <Photo {...picture} placeholder={PLACEHOLDER_ARTICLE_IMAGE} />

type EventImagesProps = Pick<CommunityEvent, 'id' | 'images'> & Pick<EventOccurrence, 'status'>

/** The pictures of an event, below the news that it does not take place. */
export function EventImages({id, images, status}: EventImagesProps) {
  const t = useTexts('scenes.eventDetail.imageInfoBanner')
  const isCancelled = status === OCCURRENCE_STATUS.CANCELLED
  return (
    <ZoomableImage
      uris={images.map(pictureOf)}
      component={draw}
      uniqueKey={id}
      infoBanner={isCancelled ? {text: t('cancelled'), variant: 'error'} : undefined}
    />
  )
}
