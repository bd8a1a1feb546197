import { inWork } from '../../core/in-work';
import { keepInCareer } from '../../core/keep-in-career';
import type { CreditChoices } from './credits';
import type { BatchFormat } from './formats.data';
import type { Promo } from './promotion';

/** What the player has chosen in the command center. */
export interface BatchPlan {
  mode: 'songs' | 'albums';
  /** The number of songs that are on no album. */
  songs: number;
  type: BatchFormat;
  albums: number;
  /** Tracks on each album. */
  per: number;
  genre: string;
  low: number;
  high: number;
  promo: Promo;
  credits: CreditChoices;
}

/** The open plan. */
export const plan = inWork<BatchPlan>();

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
