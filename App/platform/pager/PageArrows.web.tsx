import {Pressable, StyleSheet} from 'react-native'
import {useTranslator} from '@/core/i18n/t'
import {Image} from '@/ui/Image'
import {CHEVRON_LEFT, CHEVRON_RIGHT_BLACK} from '@/ui/images'
import {metrics} from '@/ui/theme/metrics'
import type {PageArrowsProps} from './types'

/** A mouse cannot swipe, so browsers get a button at either side. */
export function PageArrows({page, pageCount, onMove}: PageArrowsProps) {
  const {t} = useTranslator()
  return (
    <>
      {page > 0 && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('components.pager.previous')}
          onPress={() => onMove(page - 1)}
          style={[styles.arrow, {left: metrics.spacing}]}
        >
          <Image source={CHEVRON_LEFT} resizeMode="contain" style={styles.icon} />
        </Pressable>
      )}
      {page < pageCount - 1 && (
        <Pressable
          accessibilityRole="button"
          accessibilityLabel={t('components.pager.next')}
          onPress={() => onMove(page + 1)}
          style={[styles.arrow, {right: metrics.spacing}]}
        >
          <Image source={CHEVRON_RIGHT_BLACK} resizeMode="contain" style={styles.icon} />
        </Pressable>
      )}
    </>
  )
}

const SIZE = 40

const styles = StyleSheet.create({
  arrow: {
    position: 'absolute',
    top: '50%',
    marginTop: -SIZE / 2,
    width: SIZE,
    height: SIZE,
    borderRadius: SIZE / 2,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: 'rgba(255,255,255,0.9)',
  },
  icon: {width: 16, height: 16},
})
