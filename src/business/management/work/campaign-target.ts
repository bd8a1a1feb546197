import { count } from '../../../core/numbers';
import { canComeOut, isGone, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { tracksToHear } from '../../../music/catalog/tracks';
import { hired } from '../manager';
import { Unable } from './unable';

/** A release that can be worked on. Its key is what careers and tasks keep of it. */
export type CampaignTarget = { key: string } & (
  | { type: 'song'; work: Song }
  | { type: 'album'; work: Project }
);

/** Every song with a title, then every album. Nobody works on what was taken down or given up. */
export const targets = (): CampaignTarget[] => [
  ...state.songs
    .filter((song) => song.title && !isGone(song))
    .map((work) => ({ key: `song:${work.id}`, type: 'song' as const, work })),
  ...state.projects
    .filter((album) => album.title && !isGone(album))
    .map((work) => ({ key: `album:${work.id}`, type: 'album' as const, work })),
];

export const targetWith = (key: string | undefined): CampaignTarget | undefined =>
  targets().find((target) => target.key === key);

/** "Glass Tide · song", as it is offered to the player. */
export const nameOf = ({ type, work }: CampaignTarget): string => `${work.title} · ${type}`;

/** What the manager works on: the player's choice or else, as far as they can, what comes out next. */
export function focus(): CampaignTarget | undefined {
  const all = targets();
  const possible = all.filter(canWorkOn);
  return (
    all.find(({ key }) => key === state.management.target) ??
    nextRelease(possible.filter(({ work }) => canComeOut(work))) ??
    possible.filter(({ work }) => isReleased(work)).reduce(newer, undefined) ??
    all.at(-1)
  );
}

/** The one with the nearest date or, as long as nothing has any, the newest. Tracks come out with their album. */
function nextRelease(ahead: readonly CampaignTarget[]): CampaignTarget | undefined {
  const albums = new Set(ahead.map(({ key }) => key));
  const releases = ahead.filter(({ type, work }) => type === 'album' || !albums.has(`album:${work.project}`));
  const weekOf = ({ work }: CampaignTarget) => work.scheduledReleaseWeek || Number.POSITIVE_INFINITY;
  return releases.reduce<CampaignTarget | undefined>(
    (next, each) => (next && weekOf(next) <= weekOf(each) ? next : each),
    undefined,
  );
}

const newer = (one: CampaignTarget | undefined, other: CampaignTarget): CampaignTarget =>
  one && releaseWeekOf(one.work) >= releaseWeekOf(other.work) ? one : other;

/** Albums take somebody of the second tier. */
export const canWorkOn = ({ type }: Pick<CampaignTarget, 'type'>): boolean =>
  type === 'song' || (hired()?.tier ?? 1) >= 2;

/** The release may be gone by now, or too much for this manager. */
export function releaseToPromote(key: string): CampaignTarget {
  const target = targetWith(key);
  if (target && canWorkOn(target)) return target;
  throw new Unable('Choose an eligible song, or upgrade for album campaigns.');
}

interface TargetTrack {
  /** Null where the album only borrows it: it is counted, and keeps nothing. */
  song: Song | null;
  hype: number;
  quality: number;
  status: Song['status'];
}

export function tracksOf({ type, work }: CampaignTarget): TargetTrack[] {
  const hypeOf = (song: Song | null) => count(song?.promotionBudget);
  if (type === 'song') {
    return [{ song: work, hype: hypeOf(work), quality: work.quality, status: work.status }];
  }
  return tracksToHear(work).map(({ song, isReference, quality, status }) => ({
    song: isReference ? null : song,
    hype: hypeOf(song),
    quality,
    status,
  }));
}
