import {colors} from '@/ui/theme/colors'

// What only a style sheet can say: where the keyboard is, and what lies behind the browser's dialogs.
const sheet = new CSSStyleSheet()
sheet.replaceSync(`
  :focus-visible { outline: 2px solid ${colors.core.primary}; outline-offset: 2px; }
  dialog:focus-visible, [tabindex="-1"]:focus-visible { outline: none; }
  input:focus-visible:not([aria-invalid="true"]), textarea:focus-visible:not([aria-invalid="true"]) {
    border-bottom-color: ${colors.core.primary} !important;
  }
  dialog::backdrop, [popover]::backdrop { background: transparent; }
`)
document.adoptedStyleSheets.push(sheet)
