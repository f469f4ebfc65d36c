/** One row of a screen where a line is set up: texts, and one action. */
export interface ManageAndSetupContent {
  title?: string;
  content?: string;
  /** A notice stands under the text. */
  infoHolder?: boolean;
  /** The notice's title, on a row with a picture. */
  infoLabel?: string;
  /** Draws the row on a picture. */
  isHero?: boolean;
  /** Without it, there is nothing to press. */
  actionDisplay: boolean;
  actionLabel?: string;
  /** Whether `actionLink` names a screen of the application, or is the address of a page. */
  actionType?: 'locale' | 'webview';
  actionLink?: string;
  actionWebviewTitle?: string;
  /** Runs when the page that the row opened is closed. */
  onClose?: () => void;
}

/** Rows in one box, in their order. */
export interface ManageAndSetupBox {
  title?: string;
  contents: ManageAndSetupContent[];
  /** The only row has a picture, which reaches the edges of the box. */
  isHero?: boolean;
}
