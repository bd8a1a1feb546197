/** Loaded together, because an interview can't be repeated if its screen fails to load. */
export { InterviewHub } from './hub-view';
export { InterviewView } from './interview-view';
