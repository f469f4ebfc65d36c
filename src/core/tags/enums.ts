/** What a tag reports. The texts are the event names of the operator's tag container. */
export enum TagCoType {
  /** A screen, or a window that counts as a page, is shown. */
  PAGE = 'page_view',
  /** The customer pressed or chose something. */
  CLIC = 'click',
  /** A block is shown, such as a message. */
  IMP = 'impression',
  /** A personalised banner comes into view. */
  AUTOPROMO_IMP = 'autopromo_impression',
  /** A link of a personalised banner is followed. */
  AUTOPROMO_CLIC = 'autopromo_click',
}

/** What a click did, the field `actionclic` of its tag. */
export enum ActionClic {
  REDIRECTION = 'Clic_redirection',
  AFFICHAGE = 'Clic_affichage',
  IMPRESSION = 'Impression',
  SELECTION = 'Clic_selection',
  DESELECTION = 'Clic_deselection',
  TELECHARGEMENT = 'Clic_telechargement',
  FACILITE_PAIEMENT = 'Facilite_de_paiement',
}
