import { isReleased, isScheduled } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { ownSongs } from '../../music/catalog/ownership';
import { STUDIO_TIME } from '../../music/studio/receipt';
import { nextLevel } from '../levels/level-up';
import { requirementsOf } from '../levels/requirements';
import { COUNTRY_CAMPAIGN } from '../reach/country-campaign';

/** A single needs that long before the next one takes nothing from it. */
const WEEKS_BETWEEN = 4;
/** People speak of a song for that long after somebody has made it known. */
const WEEKS_HEARD = 3;
/** What a campaign finds on average. */
const FANS_A_CAMPAIGN = 1_000;

export type NextStep =
  | { what: 'interview'; outlet: string; isAccepted: boolean }
  | { what: 'release'; song: Song }
  | { what: 'record'; isDue: boolean }
  | { what: 'promote'; song: Song }
  | { what: 'work' }
  | { what: 'win fans'; missing: number };

/** What a quiet week is good for. Nothing, once the new music is known and the next is ready. */
export function nextStep(): NextStep | null {
  const { scheduled, requests } = state.interviews;
  if (scheduled[0]) return { what: 'interview', outlet: scheduled[0].outlet.name, isAccepted: true };
  if (isTimeForMusic()) {
    const song = readySong();
    return song ? { what: 'release', song } : { what: 'record', isDue: true };
  }
  if (requests[0]) return { what: 'interview', outlet: requests[0].outlet.name, isAccepted: false };
  const song = unknownSong();
  if (song) return { what: 'promote', song };
  const missing = fansInReach();
  if (missing > 0) return { what: 'win fans', missing };
  if (!readySong()) return { what: 'record', isDue: false };
  return needsWork() ? { what: 'work' } : null;
}

/** It lies in the vault and belongs to no album. */
export const readySong = (): Song | undefined =>
  state.songs.find(({ status, project }) => status === 'unreleased' && !project);

function isTimeForMusic(): boolean {
  const works = [...state.songs, ...state.projects];
  return !works.some((work) => isScheduled(work) || isNew(work));
}

const isNew = (work: Pick<Song, 'status' | 'releasedWeek' | 'releaseWeek'>): boolean =>
  isReleased(work) && state.week - releaseWeekOf(work) < WEEKS_BETWEEN;

/** A song that is planned and that nobody waits for, or the newest one while nobody speaks of any that is new. */
function unknownSong(): Song | undefined {
  const songs = ownSongs();
  const planned = songs.find((song) => isScheduled(song) && !song.project && song.promotionBudget <= 0);
  const fresh = songs.filter((song) => isNew(song) && !song.originalId);
  const isHeardOf = ({ postReleaseCampaigns: pushes }: Song) =>
    pushes.some(({ startWeek }) => state.week - startWeek < WEEKS_HEARD);
  return planned ?? (fresh.some(isHeardOf) ? undefined : fresh[0]);
}

/** The music does not pay for the next, and there is little to live on. */
function needsWork(): boolean {
  const income = state.weeklyReportHistory.at(-1)?.revenue ?? 0;
  return !state.job && income < STUDIO_TIME && state.cash < 10 * STUDIO_TIME;
}

/**
 * How many are missing to the next level, if money can find a third of them and still pay for a session. None where hits
 * are asked for, too: the more fans there are, the more a song needs to be one.
 */
function fansInReach(): number {
  const next = nextLevel();
  const { fans = 0, hits = 0 } = next ? requirementsOf(next) : {};
  const missing = fans - state.fans;
  const campaigns = Math.floor((state.cash - STUDIO_TIME) / COUNTRY_CAMPAIGN.cash);
  return hits === 0 && campaigns > 0 && missing <= 3 * campaigns * FANS_A_CAMPAIGN ? missing : 0;
}
