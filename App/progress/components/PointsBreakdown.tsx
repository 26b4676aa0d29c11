import {Fragment} from 'react'
import styled from 'styled-components/native'
import {useTranslator} from '@/core/i18n/t'
import {Text} from '@/ui/Text'
import {metrics} from '@/ui/theme/metrics'
import {getTranslation, type PointsCalculatorGroup} from '../state/pointsCalculators'

const Section = styled.View`
  margin-top: ${metrics.spacing}px;
`

const Row = styled.View`
  flex-direction: row;
  justify-content: space-between;
  gap: ${metrics.spacing}px;
  padding: ${metrics.halfSpacing}px 0;
`

const Line = styled.View`
  height: 1px;
  background-color: ${metrics.colors.lighterGrey};
`

const shrinking = {flexShrink: 1}

const inOrder = <Item extends {priority: number}>(items: readonly Item[]) =>
  [...items].sort((a, b) => a.priority - b.priority)

/** How many points each action earns, group by group. */
export function PointsBreakdown({groups}: {groups: Readonly<Record<string, PointsCalculatorGroup>>}) {
  const {t} = useTranslator()
  return inOrder(Object.values(groups)).map((group) => (
    <Section key={group.id}>
      <Text size="medium" weight="bold">
        {getTranslation(group.names)}
      </Text>
      <Line />
      {inOrder(group.calculators).map((rule) => (
        <Fragment key={rule.title}>
          <Row>
            <Text style={shrinking}>{getTranslation(rule.names)}</Text>
            <Text color="grey">{`+${rule.points} ${t('components.levels.pointsModal.points')}`}</Text>
          </Row>
          <Line />
        </Fragment>
      ))}
      {group.description && (
        <Text color="grey" first>
          {getTranslation(group.description.names)}
        </Text>
      )}
    </Section>
  ))
}
