import {useEffect, useState} from 'react'
import {useStore} from 'react-redux'
import {useTexts} from '@/core/i18n/t'
import {useDispatch, useSelector} from '@/core/store/hooks'
import type {RootState} from '@/core/store/types'
import {isFood, isOffered} from '@/listing/state/kinds'
import {TrayOverlay} from '@/ui/TrayOverlay'
import {browseSceneView} from '../../state/activeView'
import {applyFilter, getFilterChoices} from '../../state/applyFilter'
import {filterOpened} from '../../state/filterActions'
import {Availability, CollectionLinked, Distance, Location, Order} from './FilterControls'

interface ArticlesFilterProps {
  visible: boolean
  toggle: () => void
  /** Hears when saving begins and ends. The service and the device may take their time. */
  onApplying: (isApplying: boolean) => void
}

/** The sheet with the filters of the section that is chosen. */
export function ArticlesFilter({visible, ...props}: ArticlesFilterProps) {
  const sceneView = useSelector(browseSceneView)
  // Made afresh at each opening, so choices that were not applied are forgotten.
  return visible ? <ArticlesFilterView key={sceneView} sceneView={sceneView} {...props} /> : null
}

type ViewProps = Omit<ArticlesFilterProps, 'visible'> & {sceneView: string}

function ArticlesFilterView({sceneView, toggle, onApplying}: ViewProps) {
  const t = useTexts('components.articlesFilter')
  const dispatch = useDispatch()
  const {getState} = useStore<RootState>()
  const [choices, setChoices] = useState(() => getFilterChoices(getState(), sceneView))
  const choose = (name: keyof typeof choices) => (value: string) => setChoices({...choices, [name]: value})

  useEffect(() => {
    dispatch(filterOpened(sceneView))
  }, [dispatch, sceneView])

  const apply = () => {
    // Closed first: saving may take a while, and an invisible sheet must not catch the user's touches.
    toggle()
    onApplying(true)
    dispatch(applyFilter(sceneView, choices)).finally(() => onApplying(false))
  }
  const isFree = isOffered(sceneView)
  return (
    <TrayOverlay
      visible
      toggle={toggle}
      submit={apply}
      showClose
      header={isFree ? t(`header.free.${isFood(sceneView) ? 'food' : 'product'}`) : ''}
      button={t('apply')}
    >
      {isFree && <CollectionLinked value={choices.collection} onSelect={choose('collection')} />}
      {isFree && <Availability value={choices.availability} onSelect={choose('availability')} />}
      <Distance value={choices.distance} onSelect={choose('distance')} />
      <Order sceneView={sceneView} value={choices.order} onSelect={choose('order')} />
      {isFree && <Location value={choices.location} onSelect={choose('location')} />}
    </TrayOverlay>
  )
}
