import {Text} from './Text'
import {metrics} from './theme/metrics'

interface HeaderTitleProps {
  title: string
  /** The large title of a tab's first screen. */
  tabScene?: boolean
}

const style = {marginLeft: metrics.spacing}

/** The title at the left of a navigation header. */
export const HeaderTitle = ({title, tabScene = false}: HeaderTitleProps) => (
  <Text
    accessibilityRole="header"
    size={tabScene ? 'xlarge' : 'medium'}
    weight={tabScene ? 'bold' : 'medium'}
    color="dark"
    style={style}
  >
    {title}
  </Text>
)
