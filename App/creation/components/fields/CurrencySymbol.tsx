import {Text} from '@/ui/Text'

/** Stands before a price that is being typed. */
export const CurrencySymbol = ({children}: {children: string}) => <Text size="normal">{children}</Text>
