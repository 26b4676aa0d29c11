/*
 * Draws sections whose headers and bodies are rendered by the caller, and keeps for itself only
 * which one is open. Presses on a header or on an open body go through the same toggle, which
 * changes the stored id; the next render compares each section with it.
 */
import {type ReactNode, useState} from 'react'
import {LayoutAnimation, Pressable, StyleSheet, View} from 'react-native'
import {prefersReducedMotion} from '@/platform/reducedMotion'
import {ringInside} from './focusRing'
import {metrics} from './theme/metrics'

export interface AccordionSection {
  /**
   * Must be unique in the list: it is the React key and also decides which section is open.
   */
  id: string
  title: string
  content: string
}

interface AccordionProps {
  sections: readonly AccordionSection[]
  header: (section: AccordionSection, index: number, isExpanded: boolean) => ReactNode
  content: (section: AccordionSection, index: number) => ReactNode
  /** Hears of each section that somebody opens. */
  expandSection?: (id: string) => void
}

/** Sections that open below their headers, one at a time. */
export function Accordion({sections, header, content, expandSection}: AccordionProps) {
  // Undefined means that all are closed, as at the start. With a single id, opening one section
  // closes the other.
  const [expanded, setExpanded] = useState<string>()
  const toggle = (id: string) => {
    // Applies to the next layout change, so it has to come before the state is set.
    if (!prefersReducedMotion()) LayoutAnimation.configureNext(LayoutAnimation.Presets.spring)
    // `expanded` is still the value from before the press: with 'a' open, pressing 'b' reports
    // 'b', while pressing 'a' closes it silently.
    if (id !== expanded) expandSection?.(id)
    setExpanded(id === expanded ? undefined : id)
  }
  return (
    <View style={styles.list}>
      {sections.map((section, index) => {
        const isExpanded = section.id === expanded
        return (
          <View key={section.id}>
            <Pressable
              {...ringInside}
              accessibilityRole="button"
              aria-expanded={isExpanded}
              onPress={() => toggle(section.id)}
            >
              {header(section, index, isExpanded)}
            </Pressable>
            {isExpanded ? (
              // Only the header is a button to screen readers, which would lose the links of the text in one.
              <Pressable accessible={false} tabIndex={-1} onPress={() => toggle(section.id)}>
                {content(section, index)}
              </Pressable>
            ) : null}
          </View>
        )
      })}
    </View>
  )
}

const styles = StyleSheet.create({list: {backgroundColor: metrics.colors.white}})
