/** The phone widens a touch area by `hitSlop` alone. */
export function TouchArea(_props: { slop: number }) {
  return null;
}
