/*
 * Lists the campaigns with their costs, odds and effects. The planner shows these values, and a
 * launch charges them and hands them on to the resurgence.
 */
import type { ResurgenceSource } from '../resurgences.data';

/**
 * These three fields are required here because a launch passes them on to the new resurgence.
 */
interface CampaignKind extends Required<Pick<ResurgenceSource, 'weeks' | 'multiplier' | 'icon'>> {
  /**
   * Saved in the campaign history as text, so entries made before a change of name keep the old
   * one.
   */
  name: string;
  cash: number;
  energy: number;
  /** Added to the chance of success, in percent. */
  bonus: number;
  /** The reason for the song's return, as text for the player. */
  reason: string;
  /**
   * Stands directly before another sentence in the forecast, so it has to be complete, with its
   * full stop.
   */
  note: string;
}

export type CampaignId = 'playlist' | 'cliptok' | 'sync' | 'anniversary';

/** Campaigns for old songs, the cheapest first. */
export const CAMPAIGNS: Record<CampaignId, CampaignKind> = {
  playlist: {
    name: 'Playlist Reactivation',
    cash: 3_000,
    energy: 5,
    weeks: 4,
    multiplier: 1.42,
    bonus: 12,
    reason: 'Curated playlist reactivation',
    icon: '🎧',
    note: 'A focused editorial and user-playlist push.',
  },
  cliptok: {
    name: 'ClipTok Seed',
    cash: 8_000,
    energy: 7,
    weeks: 6,
    multiplier: 1.72,
    bonus: 5,
    reason: 'ClipTok rediscovery campaign',
    icon: '📱',
    note: 'Creators receive a short-form sound and content prompt.',
  },
  sync: {
    name: 'Screen Sync Pitch',
    cash: 15_000,
    energy: 8,
    weeks: 8,
    multiplier: 1.82,
    bonus: -3,
    reason: 'Film and television placement',
    icon: '🎬',
    note: 'Your team pitches the track for films, television and adverts.',
  },
  anniversary: {
    name: 'Anniversary Push',
    cash: 25_000,
    energy: 10,
    weeks: 10,
    multiplier: 1.95,
    bonus: 3,
    reason: 'Anniversary nostalgia campaign',
    icon: '💿',
    note: 'A premium nostalgia campaign built around the original release.',
  },
};
