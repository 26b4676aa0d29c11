interface Handover {
  conversationId: number
  articleId: number
  userId: number
}

declare module '@/core/store/types' {
  interface Payloads {
    OFFER_REJECTED: {conversationId: number}
    PICKUP_CREATED: Handover
    PICKUP_DELETED: Handover
    PICKUP_REJECTED: {conversationId: number}
  }
}

export {}
