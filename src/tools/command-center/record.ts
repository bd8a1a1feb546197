import { keepInCareer } from '../../core/keep-in-career';

/** What was made in the command center within four weeks. */
export interface BulkQuota {
  /** The number of the four weeks, from 0. */
  period: number;
  tracksUsed: number;
  albumsUsed: number;
}

interface QuotaFields {
  mogulBulkQuota: BulkQuota | null;
  /** The direction of older careers. Nothing sets it any more. */
  mogulEra: { genre?: string; mood?: string } | null;
}

declare module '../../core/record/career' {
  interface Career extends QuotaFields {}
}

keepInCareer<QuotaFields>({}, () => ({ mogulBulkQuota: null, mogulEra: null }));
