/*
 * Fills the left column of a conversation's card with the first picture that it can find. The
 * three cases are tried in order and share one column style, so the text beside them starts at the
 * same place.
 */
import {memo} from 'react'
import {StyleSheet, View} from 'react-native'
import {ArticleImage} from '@/listing/components/ArticleImage'
import {Photo} from '@/platform/photo'
import {Avatar} from '@/profiles/components/Avatar'
import {PLACEHOLDER_ARTICLE_IMAGE} from '@/ui/illustrations'
import {metrics} from '@/ui/theme/metrics'
import type {ConversationCardValues} from '../state/conversationCard'

type Props = Pick<ConversationCardValues, 'articleId' | 'userId' | 'picture'> & {id: number}

/** The conversation's own picture, else its listing's, else the other person's. */
export const ConversationCardImage = memo(function ConversationCardImage({id, articleId, userId, picture}: Props) {
  if (picture)
    return <View style={styles.column}>{<Photo uri={picture} placeholder={PLACEHOLDER_ARTICLE_IMAGE} />}</View>
  // The listing's image also gets the conversation's id, not only the listing's own.
  if (articleId)
    return (
      <View style={styles.column}>
        <ArticleImage id={articleId} inCard conversationId={id} />
      </View>
    )
  // With no person known either, the grey column stays empty but keeps its width.
  return (
    <View style={[styles.column, styles.centred]}>{userId ? <Avatar userId={userId} avatarSize="large" /> : null}</View>
  )
})

const styles = StyleSheet.create({
  column: {width: 96, overflow: 'hidden'},
  centred: {alignItems: 'center', justifyContent: 'center', backgroundColor: metrics.colors.paleGrey},
})
