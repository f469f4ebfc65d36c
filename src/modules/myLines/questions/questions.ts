/** What is asked about the lines, for one `import()` by which all of it arrives with the first question. */
export { loadMyLines } from '../loadMyLines';
export { fetchBoostData, sendOrder } from './boosts';
export * from './details';
export { askFixOptions, askPartnerInvoices, askProducts } from './partnerOptions';
export { fetchEligibilityChangeUser, fetchPackageChangeEligibility, refreshLineUser } from './rights';
