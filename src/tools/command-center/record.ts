import { inWork } from '../../core/in-work';
import { keepInCareer } from '../../core/keep-in-career';
import type { CreditChoices } from './credits';
import type { BatchFormat } from './formats.data';
import type { Promo } from './promotion';

/** What stands in the form of the command center. A field that is empty holds null. */
export interface BatchForm {
  mode: 'songs' | 'albums';
  songs: number | null;
  type: BatchFormat;
  albums: number | null;
  /** Tracks on each album. */
  per: number | null;
  genre: string;
  low: number | null;
  high: number | null;
  promo: Promo;
  credits: CreditChoices;
}

/** The open form. */
export const form = inWork<BatchForm>();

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
