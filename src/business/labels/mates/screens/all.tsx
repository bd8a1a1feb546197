export { CollabPicker, Request } from './collab-cards';
export { CompilationProposal, NobodyIsIn } from './compilation-cards';
export { MateProfile } from './mate-profile';
export { RecordView } from './record-view';
export { RosterView } from './roster-view';
export { Scouted, ScoutingRest } from './scout-cards';
