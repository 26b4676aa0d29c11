type Tell = (...values: unknown[]) => void

interface Alert {
  buttons: Record<string, string>[]
}

/** Android's names for the buttons of an alert, with the numbers by which it tells which one was pressed. */
const ANDROID_BUTTONS = {buttonPositive: -1, buttonNegative: -2, buttonNeutral: -3}

/** What the system draws itself: alerts, and the sheet of choices of iOS. */
export function createSystemDialogs() {
  /** The choices, and what pressing each of them does. */
  let shown: Record<string, () => void> = {}
  const show = (choices: [name: string | undefined, press: () => void][]) => {
    shown = Object.fromEntries(choices.filter(([name]) => name))
  }
  return {
    modules: {
      ActionSheetManager: {
        showActionSheetWithOptions: ({options}: {options: string[]}, tell: Tell) =>
          show(options.map((name, index) => [name, () => tell(index)])),
      },
      AlertManager: {
        alertWithArgs: ({buttons}: Alert, tell: Tell) =>
          show(buttons.flatMap((button) => Object.entries(button).map(([id, name]) => [name, () => tell(id)]))),
      },
      DialogManagerAndroid: {
        showAlert: (alert: Record<string, string>, _fail: Tell, tell: Tell) =>
          show(Object.entries(ANDROID_BUTTONS).map(([key, id]) => [alert[key], () => tell('clicked', id)])),
      },
    },
    /** False when nothing offers that. */
    choose: (name: string) => {
      const press = shown[name]
      if (press) shown = {}
      press?.()
      return press !== undefined
    },
  }
}
