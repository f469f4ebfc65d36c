/** A word with a hyphen at which no line ends. The text stays as it is written, for those who search or copy it. */
export const Unbroken = ({ word }: { word: string }) => <span style={{ whiteSpace: 'nowrap' }}>{word}</span>;
