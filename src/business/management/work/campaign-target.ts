import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { projectAllTracks } from '../../../music/catalog/tracks';
import { hired } from '../manager';
import { Unable } from './unable';

/** A release that the manager can work on. Careers and tasks store the key. */
export type CampaignTarget = { key: string } & (
  | { type: 'song'; work: Song }
  | { type: 'album'; work: Project }
);

/** All songs and albums with a title. */
export const targets = (): CampaignTarget[] => [
  ...state.songs
    .filter((song) => song.title)
    .map((work) => ({ key: `song:${work.id}`, type: 'song' as const, work })),
  ...state.projects
    .filter((album) => album.title)
    .map((work) => ({ key: `album:${work.id}`, type: 'album' as const, work })),
];

export const targetWith = (key: string | undefined): CampaignTarget | undefined =>
  targets().find((target) => target.key === key);

/** The name shown to the player: "Glass Tide · song". */
export const nameOf = ({ type, work }: CampaignTarget): string =>
  `${work.title} · ${type === 'song' ? inLanguage('song') : inLanguage('album')}`;

/** The release that the manager works on: the player's choice, or else the first one that came out. */
export function focus(): CampaignTarget | undefined {
  const all = targets();
  return (
    all.find(({ key }) => key === state.management.target) ??
    all.findLast(({ work }) => isReleased(work)) ??
    all.at(-1)
  );
}

/** Albums need a manager of the second tier or higher. */
export const canWorkOn = ({ type }: Pick<CampaignTarget, 'type'>): boolean =>
  type === 'song' || (hired()?.tier ?? 1) >= 2;

/** The release of a task. Refuses if it no longer exists, or if this manager can't handle it. */
export function releaseToPromote(key: string): CampaignTarget {
  const target = targetWith(key);
  if (target && canWorkOn(target)) return target;
  throw new Unable('Choose an eligible song, or upgrade for album campaigns.');
}

interface TargetTrack {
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
  return projectAllTracks(work).map(({ song, isReference, quality, status }) => ({
    song: isReference ? null : song,
    hype: hypeOf(song),
    quality,
    status,
  }));
}
