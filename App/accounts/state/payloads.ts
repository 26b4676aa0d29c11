/*
 * Merges the payload types of three actions into the store's `Payloads` interface.
 */
import type {Verification} from '@/profiles/state/account'

declare module '@/core/store/types' {
  interface Payloads {
    ONBOARDING_COMPLETED: {onboardingVersion: string}
    VERIFICATION_RESEND: {phone: string}
    VERIFICATION_UPDATED: Verification
  }
}
