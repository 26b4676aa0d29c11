import {Children, type ComponentRef, type ReactNode, useRef} from 'react'
import {type ScrollView, type StyleProp, useWindowDimensions, View, type ViewStyle} from 'react-native'
import {PageArrows} from '@/platform/pager/PageArrows'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {SideScroll} from './SideScroll'
import {metrics} from './theme/metrics'
import {useCardRow} from './useCardRow'

interface CardScrollProps {
  /** Equally wide cards. */
  children: ReactNode
  /** That of the row inside. */
  style: StyleProp<ViewStyle>
}

/** Cards side by side. On wide screens, where people rather have a mouse than a finger, arrows move them. */
export function CardScroll({children, style}: CardScrollProps) {
  const scroller = useRef<ComponentRef<typeof ScrollView>>(null)
  const {cardWidth, pages, row} = useCardRow(Children.count(children))
  const isWide = useWindowDimensions().width > metrics.widescreen.minWidth
  const moveTo = (card: number) => scroller.current?.scrollTo({x: card * cardWidth, animated: !prefersReducedMotion()})
  return (
    <View>
      <SideScroll ref={scroller} {...row}>
        <View style={style}>{children}</View>
      </SideScroll>
      {isWide && pages && <PageArrows {...pages} onMove={moveTo} />}
    </View>
  )
}
