/*
 * Lets the user choose the square of a picture that will show in a circle, and cuts it out in the
 * browser. cropPicture draws the dialog in a React root of its own and waits for its callbacks.
 * Pointer, wheel, key and slider input all change one state, part, which is held on the picture
 * after each change. Choosing scales that part to the original's pixels and draws it on a canvas;
 * cancelling gives an empty list.
 */
import {type CSSProperties, type KeyboardEvent, type PointerEvent, useEffect, useRef, useState} from 'react'
import {createRoot} from 'react-dom/client'
import {StyleSheet, View} from 'react-native'
import {t} from '@/core/i18n/t'
import {Button} from '@/ui/Button'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {PlatformModal} from '../modal'
import {JPEG, MAX_HEIGHT} from './choose'
import {drag, MAX_ZOOM, onPicture, type Part, sideOf, wholePart} from './crop'
import type {PickedImage} from './types'

const QUALITY = 0.92
/** Shares of the frame by which a key moves the picture. */
const STEP = 0.05
/**
 * The signs follow the picture and not the part: the right arrow moves the picture right, and so
 * shows more of its left.
 */
const ARROWS: Record<string, [right: number, down: number]> = {
  ArrowLeft: [-STEP, 0],
  ArrowRight: [STEP, 0],
  ArrowUp: [0, -STEP],
  ArrowDown: [0, STEP],
}

async function cut(picture: HTMLImageElement, image: PickedImage, part: Part): Promise<PickedImage> {
  const size = {width: picture.naturalWidth, height: picture.naturalHeight}
  const side = sideOf(size, part)
  // Large parts are shrunk and small ones are not enlarged: a side of 3000 gives 960 pixels, a
  // side of 750 stays 750.
  const width = Math.round(Math.min(side, MAX_HEIGHT))
  const canvas = Object.assign(document.createElement('canvas'), {width, height: width})
  const context = canvas.getContext('2d')
  if (!context) throw new Error('The browser cannot draw')
  // What is transparent would become black.
  context.fillStyle = metrics.colors.white
  context.fillRect(0, 0, width, width)
  context.drawImage(picture, part.x - side / 2, part.y - side / 2, side, side, 0, 0, width, width)
  const content = await new Promise<Blob | null>((resolve) => canvas.toBlob(resolve, JPEG, QUALITY))
  if (!content) throw new Error('The picture cannot be cut')
  return {...image, path: URL.createObjectURL(content), width, height: width}
}

/** Follows fingers and the mouse: one moves the picture, two enlarge it. */
function useGestures(change: (next: (part: Part) => Part) => void, size: () => {width: number; height: number}) {
  // The last place of each pressed pointer, by its id. It lives in a ref because changing it needs
  // no new drawing.
  const pointers = useRef(new Map<number, {x: number; y: number}>()).current
  const distance = () => {
    const [a, b] = [...pointers.values()]
    return a && b ? Math.hypot(a.x - b.x, a.y - b.y) : 0
  }
  const release = ({pointerId}: PointerEvent) => void pointers.delete(pointerId)
  return {
    onPointerDown: (event: PointerEvent<HTMLElement>) => {
      // Captured, the pointer keeps reporting to the frame when it leaves it, so a drag does not
      // break off at the edge.
      event.currentTarget.setPointerCapture(event.pointerId)
      pointers.set(event.pointerId, {x: event.clientX, y: event.clientY})
    },
    onPointerMove: ({pointerId, clientX, clientY, currentTarget}: PointerEvent<HTMLElement>) => {
      const before = pointers.get(pointerId)
      // A mouse that passes over without being pressed is not in the map.
      if (!before) return
      // Has to be measured before the new place is stored, or there would be nothing to compare
      // with.
      const apart = distance()
      pointers.set(pointerId, {x: clientX, y: clientY})
      // Each finger counts for its share. In a frame of 400, two fingers that both move by 100 add
      // 100 / 800 each, together the quarter they really moved.
      const frame = currentTarget.clientWidth * pointers.size
      // Fingers that go from 100 to 150 apart enlarge by 1.5; a single pointer has no distance and
      // leaves the zoom alone.
      const growth = apart ? distance() / apart : 1
      change((part) => {
        const moved = drag(size(), part, (clientX - before.x) / frame, (clientY - before.y) / frame)
        return onPicture(size(), {...moved, zoom: moved.zoom * growth})
      })
    },
    onPointerUp: release,
    onPointerCancel: release,
  }
}

interface CropDialogProps {
  image: PickedImage
  onDone: (cropped: PickedImage[]) => void
  onFail: (reason: unknown) => void
}

function CropDialog({image, onDone, onFail}: CropDialogProps) {
  const picture = useRef<HTMLImageElement>(null)
  const frame = useRef<HTMLDivElement>(null)
  // Pictures are drawn smaller than they are, in the same proportions.
  const [part, setPart] = useState(() => wholePart(image))
  // Working from the current state lets several events before the next drawing add up instead of
  // overwriting each other.
  const change = (next: (part: Part) => Part) => setPart((current) => onPicture(image, next(current)))
  const gestures = useGestures(change, () => image)

  useEffect(() => {
    const zoom = (event: WheelEvent) => {
      event.preventDefault()
      // Zooming by a power makes equal turns multiply equally: a deltaY of -100 enlarges about
      // 1.22 times, and 100 undoes it, within the limits.
      setPart((current) => onPicture(image, {...current, zoom: current.zoom * 1.002 ** -event.deltaY}))
    }
    const element = frame.current
    // Added by hand because React listens to the wheel passively, where preventDefault has no
    // effect and the page would scroll along.
    element?.addEventListener('wheel', zoom, {passive: false})
    return () => element?.removeEventListener('wheel', zoom)
  }, [image])

  const moveByKey = (event: KeyboardEvent) => {
    const step = ARROWS[event.key]
    // Other keys, such as Tab, keep their usual effect.
    if (!step) return
    event.preventDefault()
    change((current) => drag(image, current, ...step))
  }
  const choose = () => {
    const {current} = picture
    if (!current) return
    // The part is measured in the reduced size, but the canvas reads the original. For a picture
    // 4000 wide that is listed as 1280, the scale is 3.125 and an x of 640 becomes 2000. The zoom
    // is a ratio and stays as it is.
    const scale = current.naturalWidth / image.width
    cut(current, image, {x: part.x * scale, y: part.y * scale, zoom: part.zoom}).then((one) => onDone([one]), onFail)
  }
  const cancel = () => onDone([])
  const side = sideOf(image, part)
  const percent = (pixels: number) => `${(100 * pixels) / side}%`
  // Percentages of the frame keep the picture in place at any frame size. For 1280 by 960 at zoom
  // 1 the side is 960: the width is 133.3%, left is -16.7% and top is 0.
  const place = {
    width: percent(image.width),
    height: percent(image.height),
    left: percent(side / 2 - part.x),
    top: percent(side / 2 - part.y),
  }
  const text = (name: 'toolbarTitle' | 'choose' | 'cancel' | 'zoom' | 'move') =>
    t(`helpers.imagePicker.options.cropper.${name}`)
  return (
    <PlatformModal visible animationType="fade" accessibilityLabel={text('toolbarTitle')} onRequestClose={cancel}>
      <View style={styles.page}>
        <Text size="medium" weight="medium" accessibilityRole="header">
          {text('toolbarTitle')}
        </Text>
        {/* biome-ignore lint/a11y/useSemanticElements: no field set, but a picture that the arrow keys move. */}
        <div
          ref={frame}
          role="group"
          aria-label={text('move')}
          // biome-ignore lint/a11y/noNoninteractiveTabindex: see above.
          tabIndex={0}
          style={FRAME}
          onKeyDown={moveByKey}
          {...gestures}
        >
          <img ref={picture} src={image.path} alt="" draggable={false} style={{...PICTURE, ...place}} />
          <div style={CIRCLE} />
        </div>
        <input
          type="range"
          aria-label={text('zoom')}
          min={1}
          max={MAX_ZOOM}
          step={0.05}
          value={part.zoom}
          onChange={({target}) => change((current) => ({...current, zoom: Number(target.value)}))}
          style={SLIDER}
        />
        <View style={styles.buttons}>
          <Button variant="secondary" size="small" onPress={cancel}>
            {text('cancel')}
          </Button>
          <Button size="small" onPress={choose}>
            {text('choose')}
          </Button>
        </View>
      </View>
    </PlatformModal>
  )
}

/** Asks which part of a picture shows in a circle. Gives that part alone, or nothing when the user turns back. */
export function cropPicture(image: PickedImage): Promise<PickedImage[]> {
  // This element only carries the React root and is not added to the page here.
  const root = createRoot(document.createElement('div'))
  return new Promise<PickedImage[]>((resolve, reject) =>
    root.render(<CropDialog image={image} onDone={resolve} onFail={reject} />),
  ).finally(() => {
    // Runs after choosing, cancelling and failing alike. The given picture's address is then
    // revoked and must not be used again; the cropped one has its own, which is left to the
    // caller.
    root.unmount()
    URL.revokeObjectURL(image.path)
  })
}

/**
 * Without touchAction the browser would take a finger's movement for scrolling or zooming and
 * cancel the pointer.
 */
const FRAME: CSSProperties = {
  position: 'relative',
  width: 'min(100%, 400px, 100dvh - 220px)',
  aspectRatio: '1',
  overflow: 'hidden',
  borderRadius: metrics.borderRadius.normal,
  cursor: 'move',
  touchAction: 'none',
  userSelect: 'none',
}
/**
 * The picture is often wider than its frame, so no general limit on image widths may apply to it.
 */
const PICTURE: CSSProperties = {position: 'absolute', maxWidth: 'none', pointerEvents: 'none'}
/**
 * The wide shadow pales everything outside the circle, and the frame's hidden overflow cuts it
 * off.
 */
const CIRCLE: CSSProperties = {
  position: 'absolute',
  inset: 0,
  borderRadius: '50%',
  boxShadow: '0 0 0 999px rgb(255 255 255 / .7)',
  pointerEvents: 'none',
}
const SLIDER: CSSProperties = {width: 'min(100%, 280px)', height: 24, accentColor: metrics.colors.teal}

const styles = StyleSheet.create({
  page: {flex: 1, alignItems: 'center', justifyContent: 'center', gap: metrics.spacing, padding: metrics.spacing},
  buttons: {flexDirection: 'row', gap: metrics.spacing},
})
