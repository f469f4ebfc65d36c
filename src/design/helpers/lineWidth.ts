/** Lines grow thinner, in proportion, where the picture is large. */
export const lineWidth = (size: number) => (size > 30 ? 1.25 : 1.75);
