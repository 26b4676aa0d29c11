declare module '@/core/store/types' {
  interface Payloads {
    PICKUP_CREATED: {articleId: number; userId: number}
    PICKUP_DELETED: {articleId: number; userId: number}
  }
}

export {}
