/** The sheet of choices that iOS draws itself. */
export function createActionSheet() {
  let shown: {options: string[]; tell: (index: number) => void} | undefined
  return {
    ActionSheetManager: {
      showActionSheetWithOptions: ({options}: {options: string[]}, tell: (index: number) => void) => {
        shown = {options, tell}
      },
    },
    /** False when no sheet offers that. */
    choose: (name: string) => {
      if (!shown?.options.includes(name)) return false
      const {options, tell} = shown
      shown = undefined
      tell(options.indexOf(name))
      return true
    },
  }
}
