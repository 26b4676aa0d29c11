export interface ActionSheetOption {
  label: string
  onPress?: () => void
  destructive?: boolean
  /** Also chosen when the user closes the sheet in another way. */
  cancel?: boolean
}

export interface ActionSheetRequest {
  title?: string
  message?: string
  options: readonly ActionSheetOption[]
}

export type ShowActionSheet = (request: ActionSheetRequest) => void
