/** Nobody could say whether the plan can be changed. Unknown codes read like this one. */
export const unknownReason = 'ELIGIBILITE_NON_RECUPEREE';

/** Whoever only consults a line leaves its plan to the holder. The back end never says so: it judges the line alone. */
export const reservedForHolder = 'UTILISATEUR_RESTREINT';
