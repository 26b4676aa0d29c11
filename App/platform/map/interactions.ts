import {noModifierKeys, primaryAction} from 'ol/events/condition'
import DoubleClickZoom from 'ol/interaction/DoubleClickZoom'
import DragPan from 'ol/interaction/DragPan'
import KeyboardPan from 'ol/interaction/KeyboardPan'
import KeyboardZoom from 'ol/interaction/KeyboardZoom'
import MouseWheelZoom from 'ol/interaction/MouseWheelZoom'
import PinchZoom from 'ol/interaction/PinchZoom'
import Kinetic from 'ol/Kinetic'
import type MapBrowserEvent from 'ol/MapBrowserEvent'
import {prefersReducedMotion} from '../reducedMotion'

/** Zooms around the fingers, or around the middle of a map that must not be panned. */
class Pinch extends PinchZoom {
  isStill = false

  override handleDragEvent(event: MapBrowserEvent<PointerEvent>) {
    const view = event.map.getView()
    const centre = view.getCenter()
    super.handleDragEvent(event)
    if (this.isStill) view.setCenter(centre)
  }
}

/** How people move a map. One that cannot be panned leaves the wheel and single fingers to the page. */
export function createInteractions() {
  // Less motion: every zoom and step arrives at once.
  const duration = prefersReducedMotion() ? 0 : undefined
  const kinetic = prefersReducedMotion() ? undefined : new Kinetic(-0.005, 0.05, 100)
  let isStill = false
  // Asked when a drag begins: one that is under way when the map is stilled still has its end.
  const canDrag = (event: MapBrowserEvent) => !isStill && noModifierKeys(event) && primaryAction(event)
  const canStep = (event: MapBrowserEvent) => !isStill && noModifierKeys(event)
  const doubleClick = new DoubleClickZoom({duration})
  const pinch = new Pinch({duration})
  const wheel = new MouseWheelZoom({
    duration,
    // Two fingers on a track pad arrive as a wheel with the control key.
    condition: ({originalEvent}) => !isStill || (originalEvent as WheelEvent).ctrlKey,
  })
  return {
    all: [
      new DragPan({kinetic, condition: canDrag}),
      new KeyboardPan({duration, condition: canStep}),
      new KeyboardZoom({duration}),
      doubleClick,
      pinch,
      wheel,
    ],
    setStill(still: boolean) {
      isStill = still
      pinch.isStill = still
      wheel.setMouseAnchor(!still)
      doubleClick.setActive(!still)
    },
  }
}
