/** The heights of the band at the top of a welcoming page, in points. */
export enum BackgroundHeight {
  SMALL = 100,
  MEDIUM = 150,
  LARGE = 200,
  HUGE = 300,
}
