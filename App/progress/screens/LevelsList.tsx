import {LevelsBreakdown} from '../components/LevelsBreakdown'

/** What all levels are, for somebody who has looked at a neighbour's. */
export const LevelsList = () => <LevelsBreakdown levelsList bounces={false} />
