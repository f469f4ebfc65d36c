/** How much the customer likes the application. */
export enum RatingStatus {
  GOOD = 'positive',
  NEUTRAL = 'neutre',
  BAD = 'negative',
}

/** What follows an answer. */
export enum ratingBoxClick {
  /** The survey. */
  ELOQUENT = 'ELOQUENT',
  /** The application's page in the store. */
  LINKING = 'LINKING',
}
