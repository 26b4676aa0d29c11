/*
 * Draws the interactive controls in titled cards, one small component for each card. The controls
 * take their value and a callback from outside, so each component keeps just the state its own
 * controls need. Trays, modals and the wheel are rendered here and opened through state or a ref.
 * Alerts, action sheets and toasts are opened by plain calls and the banner by a store action, so
 * these rely on the hosts and the store provider around the page.
 */
import {type ComponentProps, type ReactNode, useRef, useState} from 'react'
import {StyleSheet, View} from 'react-native'
import {ACTION_TYPES} from '@/core/store/actionTypes'
import {useDispatch} from '@/core/store/hooks'
import {showActionSheet} from '@/platform/actionSheet'
import {alert} from '@/platform/alert'
import {Animation, type AnimationHandle} from '@/platform/animation'
import {TICK} from '../animations'
import {Button, variant} from '../Button'
import {Checkbox} from '../Checkbox'
import {FormInput} from '../FormInput'
import {Input} from '../Input'
import {MenuItem} from '../MenuItem'
import {Modal} from '../Modal'
import {ModalPicker, type ModalPickerHandle} from '../ModalPicker'
import {NewFeaturesView} from '../NewFeaturesView'
import {Radio} from '../Radio'
import {alignment, RadioButton} from '../RadioButton'
import {RadioGroup} from '../RadioGroup'
import {Text} from '../Text'
import {TextSelect} from '../TextSelect'
import {Toast} from '../Toast'
import {TrayOverlay} from '../TrayOverlay'
import {metrics} from '../theme/metrics'

/**
 * The card spaces its children by its gap. Parts can therefore return fragments, whose members
 * count as children of the card, and need no margins of their own.
 */
const Part = ({title, children}: {title: string; children: ReactNode}) => (
  <View style={styles.part}>
    <Text size="small" weight="medium" color="grey">
      {title}
    </Text>
    <View style={styles.card}>{children}</View>
  </View>
)

/**
 * Walks over the variant object, so a look that is added there turns up in all three rows: normal,
 * small, and small while disabled. The value is both the key and the caption.
 */
const Buttons = () => (
  <>
    <View style={styles.row}>
      {Object.values(variant).map((look) => (
        <Button key={look} variant={look}>
          {look}
        </Button>
      ))}
    </View>
    <View style={styles.row}>
      {Object.values(variant).map((look) => (
        <Button key={look} variant={look} size="small">
          {look}
        </Button>
      ))}
    </View>
    <View style={styles.row}>
      {Object.values(variant).map((look) => (
        <Button key={look} variant={look} size="small" disabled>
          {look}
        </Button>
      ))}
    </View>
  </>
)

function Inputs() {
  // Starts out wrong on purpose of the display: 'ana@example' has no dot, so the error shows until
  // one is typed. An empty text has none either and is an error too.
  const [email, setEmail] = useState('ana@example')
  // Kept as text, so hasValue is false for '' but true for '0', which a number would have turned
  // into false.
  const [price, setPrice] = useState('')
  return (
    <>
      <FormInput
        label="Email"
        value={email}
        onChangeText={setEmail}
        errorText={email.includes('.') ? '' : 'That does not look like an email address'}
      />
      <FormInput
        label="Price"
        placeholder="0.00"
        keyboardType="decimal-pad"
        prefixInput={<Text>£</Text>}
        value={price}
        hasValue={Boolean(price)}
        onChangeText={setPrice}
      />
      <FormInput label="Description" multiline numberOfLines={3} placeholder="Tell your neighbours about it" />
      <Input plain placeholder="Write a message" accessibilityLabel="Message" style={styles.bubble} />
    </>
  )
}

/**
 * Both tick boxes share one boolean in opposite senses, so exactly one of them is ticked. At first
 * it is true: the upper box is ticked and has no error. A press on either box makes it false,
 * which ticks the lower box and brings up the error on the upper one.
 */
function Choices() {
  const [ticked, setTicked] = useState(true)
  // A single value for the group makes the choice exclusive: each of the three mapped radios
  // compares its own value with it, so choosing 'closest' clears 'newest'. The two radios after
  // them have no handler and do not take part.
  const [order, setOrder] = useState('newest')
  return (
    <>
      <Checkbox
        label="I agree to the ||https://example.org/terms|terms of use||"
        isSelected={ticked}
        onPress={() => setTicked(!ticked)}
        error={ticked ? undefined : 'Please agree first'}
      />
      <Checkbox
        label="Remember this choice"
        checkboxPosition="right"
        isSelected={!ticked}
        onPress={() => setTicked(!ticked)}
      />
      <RadioGroup spacing={metrics.halfSpacing}>
        {['newest', 'closest', 'soonest'].map((value) => (
          <RadioButton key={value} label={value} isSelected={order === value} onPress={() => setOrder(value)} />
        ))}
        <RadioButton label="not for now" disabled />
        <RadioButton label="at the other end" alignment={alignment.RIGHT} isSelected />
      </RadioGroup>
      <Radio selected>Small</Radio>
    </>
  )
}

/**
 * The value is the position written as text: '1 mile' is '0', '2 miles' is '1' and '5 miles' is
 * '2'. Reordering the labels changes what a stored value means.
 */
const distances = ['1 mile', '2 miles', '5 miles'].map((label, index) => ({label, value: String(index)}))

/**
 * The selects that are given the distance share one state, so a choice in one shows in the others.
 * The select 'Nothing yet' is held at '-1', which matches none of the items and leaves it without
 * a choice.
 */
function Menus() {
  const [distance, setDistance] = useState('1')
  // TextSelect wants the label beside the value, so it is looked up here: '1' gives '2 miles'. A
  // value that matches no item gives undefined instead of throwing.
  const selected = distances.find(({value}) => value === distance)?.label
  return (
    <View>
      <MenuItem first icon="pencil" label="Edit" />
      <MenuItem icon="share" label="Share" arrow />
      <MenuItem icon="people" label="Invite a friend" newFeature arrow />
      <MenuItem.Select icon="pin" label="Distance" items={distances} value={distance} onChange={setDistance} />
      <MenuItem.Select label="Nothing yet" items={distances} addPlaceholderOption value="-1" errorText="Choose one" />
      <MenuItem.Select inOnboarding items={distances} value={distance} onChange={setDistance} />
      <TextSelect label="List for" selected={selected} items={distances} value={distance} changeValue={setDistance} />
    </View>
  )
}

/**
 * Neither answer has a handler, so answering has no effect beyond the dialog.
 */
const askToDelete = () =>
  alert('Delete this listing?', 'Nobody will be able to see it any more.', [
    {text: 'Keep it', style: 'cancel'},
    {text: 'Delete', style: 'destructive'},
  ])

/**
 * Combines a message of twelve sentences with three answers. The text is declared further down,
 * which works because it is read when the function runs, after the module has loaded.
 */
const askAtLength = () =>
  alert('Which of these shall we do?', longText, [
    {text: 'Mark as picked up'},
    {text: 'Find somebody else'},
    {text: 'Not now', style: 'cancel'},
  ])

/**
 * The dialog is asked for before the toast, so the toast arrives with the dialog already
 * requested. The reverse order would not show a toast coming up over a dialog.
 */
const toastOver = (open: () => void) => {
  open()
  Toast.show({type: 'successToast', text1: 'Your request was sent to Ana'})
}

const askForPhoto = () =>
  showActionSheet({
    title: 'Add a photo',
    options: [{label: 'Take a photo'}, {label: 'Choose from library'}, {label: 'Remove photo', destructive: true}],
  })

const longText = Array.from({length: 12}, () => 'Meet at the door and bring a bag of your own.').join(' ')

/**
 * The state holds one of these names or undefined for none, so two of these overlays can never be
 * open together.
 */
type Overlay = 'tray' | 'top' | 'modal' | 'features'

/**
 * Each opener is a label with a function. The labels are also the React keys of the buttons, so
 * they have to differ.
 */
function Overlays() {
  const [open, setOpen] = useState<Overlay>()
  const close = () => setOpen(undefined)
  const dispatch = useDispatch()
  // The wheel is opened through its handle and not through a visible prop, so it is no part of the
  // open state. The ref is null until the wheel is mounted, hence the optional call.
  const wheel = useRef<ModalPickerHandle>(null)
  const openers: [string, () => void][] = [
    ['Tray', () => setOpen('tray')],
    ['Tray from the top', () => setOpen('top')],
    ['Modal', () => setOpen('modal')],
    ['New feature', () => setOpen('features')],
    ['Wheel', () => wheel.current?.open()],
    ['Banner', () => dispatch({type: ACTION_TYPES.VERIFICATION_RESEND, payload: {phone: '07700 900123'}})],
    ['Alert', () => alert('Copied')],
    ['Question', askToDelete],
    ['Three answers', askAtLength],
    ['Toast over a dialog', () => toastOver(askToDelete)],
    ['Action sheet', askForPhoto],
  ]
  // Shared by both trays, where dismissing and submitting alike just close. The text given here
  // reaches the first tray only: the second has children of its own in JSX, and those replace the
  // ones that are spread in.
  const tray: ComponentProps<typeof TrayOverlay> = {
    toggle: close,
    submit: close,
    button: 'Show listings',
    children: <Text style={styles.padded}>{longText}</Text>,
  }
  return (
    <View style={styles.row}>
      {openers.map(([label, onPress]) => (
        <Button key={label} size="small" variant="secondary" onPress={onPress}>
          {label}
        </Button>
      ))}
      <TrayOverlay {...tray} visible={open === 'tray'} header="Filters" showWarning warningText="Choose a distance" />
      <TrayOverlay {...tray} visible={open === 'top'} anchor="top" showClose hideBorders>
        <Text style={styles.belowCross}>{longText}</Text>
      </TrayOverlay>
      <Modal
        visible={open === 'modal'}
        backgroundColor="white"
        centerContent
        showCloseButton
        animationType="slide"
        onRequestClose={close}
      >
        <Text size="large">A whole screen</Text>
      </Modal>
      <ModalPicker ref={wheel} items={distances} selectedValue="1" />
      <NewFeaturesView visible={open === 'features'} openFeature={close} onRequestClose={close} />
    </View>
  )
}

/**
 * The animation plays once when it is mounted and does not loop. The button starts it again
 * through the handle, which leaves the component mounted and needs no state here.
 */
function Animations() {
  const player = useRef<AnimationHandle>(null)
  return (
    <View style={styles.row}>
      <Animation ref={player} source={TICK} autoPlay loop={false} style={styles.animation} />
      <Button size="small" variant="tertiary" onPress={() => player.current?.play()}>
        Play again
      </Button>
    </View>
  )
}

/** Buttons, fields, choices and overlays in the states they can take. */
export const ControlsGallery = () => (
  <>
    <Part title="Buttons">
      <Buttons />
    </Part>
    <Part title="Fields">
      <Inputs />
    </Part>
    <Part title="Tick boxes and radios">
      <Choices />
    </Part>
    <Part title="Menus and selects">
      <Menus />
    </Part>
    <Part title="Overlays">
      <Overlays />
    </Part>
    <Part title="Animation">
      <Animations />
    </Part>
  </>
)

/**
 * In belowCross the top padding overrides the general one, which keeps the text clear of the
 * tray's close button.
 */
const styles = StyleSheet.create({
  part: {gap: metrics.halfSpacing, marginBottom: metrics.oneAndAHalfSpacing},
  card: {
    gap: metrics.spacing,
    padding: metrics.spacing,
    borderRadius: metrics.borderRadius.large,
    backgroundColor: metrics.colors.white,
  },
  row: {flexDirection: 'row', flexWrap: 'wrap', alignItems: 'center', gap: metrics.halfSpacing},
  padded: {padding: metrics.spacing},
  belowCross: {padding: metrics.spacing, paddingTop: metrics.tripleSpacing},
  bubble: {
    padding: metrics.threeQuarterSpacing,
    borderRadius: metrics.borderRadius.xlarge,
    backgroundColor: metrics.colors.paleGrey,
  },
  animation: {width: 120, height: 120},
})
