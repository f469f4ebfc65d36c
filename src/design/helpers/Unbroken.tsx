/**
 * A word with a hyphen at which no line ends. Our fonts have neither a no-break hyphen nor a word joiner; the zero-width
 * no-break space does the same, and Android looks for it in no other font.
 */
export const Unbroken = ({ word }: { word: string }) => word.replace('-', '-\ufeff');
