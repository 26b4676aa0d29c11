import {colors} from '@/ui/theme/colors'

// What only a style sheet can say: where the keyboard and the mouse are, and what lies behind the browser's dialogs.
const sheet = document.createElement('style')
sheet.textContent = `
  :focus-visible { outline: 2px solid ${colors.core.primary}; outline-offset: 2px; }
  dialog:focus-visible, [tabindex="-1"]:focus-visible { outline: none; }
  input:focus-visible:not([aria-invalid="true"]), textarea:focus-visible:not([aria-invalid="true"]) {
    border-bottom-color: ${colors.core.primary} !important;
  }
  @media (hover: hover) {
    [role="button"]:not([tabindex="-1"]):not([aria-disabled="true"]):hover { filter: brightness(0.95); }
  }
  dialog::backdrop, [popover]::backdrop { background: transparent; }
`
document.head.append(sheet)
