/** What the radio's openers need. It is loaded with the first of them. */
export { InterviewCard, NetworkCard } from './host-cards';
export { interviewGains } from './hosts';
export { checkListeners } from './listener-request';
export { PayolaCard, PayolaOutcome } from './payola-cards';
export { PitchCard, Verdict } from './pitch-cards';
export { RequestCard } from './request-card';
export { switchRadioTab } from './tuned-in';
