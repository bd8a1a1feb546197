/** Fetched together: once an interview has begun the outlet has had its chance, so its screen must be there. */
export { InterviewHub } from './hub-view';
export { InterviewView } from './interview-view';
