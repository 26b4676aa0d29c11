export interface FlagProps {
  /** A lower-case two-letter code. */
  country: string
  width: number
}

/** Flags are drawn three wide and two high, in a thin frame, as many begin or end in white. */
export const flagStyle = (width: number) =>
  ({
    width,
    height: (width * 2) / 3,
    borderRadius: 2,
    overflow: 'hidden',
    boxShadow: '0 0 1px rgba(0, 0, 0, 0.6)',
  }) as const
