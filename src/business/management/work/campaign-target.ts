import { count } from '../../../core/numbers';
import { canComeOut, isGone, isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { tracksStillOn } from '../../../music/catalog/tracks';
import { isTurnedDown } from '../../../music/release/clearance';
import { hired } from '../manager';
import { Unable } from './unable';

/** A release that the manager can work on. Careers and tasks store the key. */
export type CampaignTarget = { key: string } & (
  | { type: 'song'; work: Song }
  | { type: 'album'; work: Project }
);

/** All songs and albums, except for those that were taken down or given up. */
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

/** The name shown to the player: "Glass Tide · song". */
export const nameOf = ({ type, work }: CampaignTarget): string =>
  `${work.title} · ${type === 'song' ? inLanguage('song') : inLanguage('album')}`;

/** The release that the manager works on: the player's choice, or else the next one. */
export function focus(): CampaignTarget | undefined {
  const all = targets();
  const possible = all.filter(canWorkOn);
  return (
    all.find(({ key }) => key === state.management.target) ??
    nextRelease(possible.filter(({ work }) => canComeOut(work) && !isTurnedDown(work))) ??
    possible.filter(isOwnRelease).reduce(newer, undefined) ??
    all.at(-1)
  );
}

const isOwnRelease = ({ type, work }: CampaignTarget): boolean =>
  isReleased(work) && (type === 'album' || isLedByPlayer(work));

/** The release with the nearest date, or the newest if none has a date. Songs on an album count as part of it. */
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

/** Albums need a manager of the second tier or higher. */
export const canWorkOn = ({ type }: Pick<CampaignTarget, 'type'>): boolean =>
  type === 'song' || (hired()?.tier ?? 1) >= 2;

/** The release of a task. Refuses if it no longer exists, or if this manager can't handle it. */
export function releaseToPromote(key: string): CampaignTarget {
  const target = targetWith(key);
  if (target && canWorkOn(target)) return target;
  throw new Unable('Choose an eligible song, or upgrade for album campaigns.');
}

export interface TargetTrack {
  /** Null if the album only lists the song. It counts for the result but isn't changed. */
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
  return tracksStillOn(work).map(({ song, isReference, quality, status }) => ({
    song: isReference ? null : song,
    hype: hypeOf(song),
    quality,
    status,
  }));
}
