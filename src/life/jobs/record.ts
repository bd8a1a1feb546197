/*
 * Defines a job offer and adds the list of offers to the career, both in its type and in what
 * `keepInCareer` is told about.
 */
import { keepInCareer } from '../../core/keep-in-career';

export interface JobOffer {
  id: string;
  name: string;
  wage: number;
  weeks: number;
  reqType: 'skill' | 'fans' | 'none';
  reqVal: number;
  desc: string;
  isIllegal: boolean;
  /** Percent chance of a raid each week. */
  risk: number;
}

interface JobCentreFields {
  availableJobs: JobOffer[];
}

/**
 * Extends the type alone. The call below does its work when this module is imported.
 */
declare module '../../core/record/career' {
  interface Career extends JobCentreFields {}
}

keepInCareer<JobCentreFields>({
  availableJobs: {
    least: { name: '', wage: 0, weeks: 1, reqType: 'none', reqVal: 0, desc: '', isIllegal: false, risk: 0 },
  },
});
