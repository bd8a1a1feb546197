export { ContractPaper } from './contract-paper';
export { EarlyRelease } from './early-release';
export { FinancialsView } from './financials-view';
export { LabelHub } from './hub-view';
export { AdvanceOffer, LegalOptions } from './legal-options';
export { NegotiationTable } from './negotiation-table';
export { ObligationsView } from './obligations-view';
export { ContractSigned, Rejection, RenewalMeeting } from './talks';
