import { uniform } from '../../../core/chance';
import { showToast } from '../../../core/page';
import { Refusal } from '../../../core/refusal';
import { sentence } from '../../../i18n/sentence';
import { getProjectConstraints } from '../../catalog/track-range';
import type { ProjectDraft } from '../draft';
import { type Contribution, choices, choose, laLabel } from './choices';
import { laTotalTracks } from './tracklist';

type Album = Pick<ProjectDraft, 'songs' | 'albumType'>;

/** The most tracks that one artist can add. */
const MOST = 3;
/** How many more tracks the "A&R" button adds if the album already has enough. */
const EXTRA = 4;

/** Adds one more track by this artist. After the third, or if the album is full, the artist is removed instead. */
export function laToggleContributor(album: Album, artist: string): void {
  const { max } = getProjectConstraints(album.albumType);
  const { tracks } = contributionOf(artist);
  const isFull = laTotalTracks(album) >= max;
  if (isFull && tracks === 0)
    throw new Refusal('Track limit', sentence`Maximum ${max} tracks for this format.`);
  if (isFull || tracks === MOST) change(artist, { tracks: 0, isJoint: false });
  else change(artist, { tracks: tracks + 1 });
}

/** Adds the player to this artist's first track, or removes them from it. */
export function laToggleJoint(artist: string): void {
  const { tracks, isJoint } = contributionOf(artist);
  if (tracks > 0) change(artist, { isJoint: !isJoint });
}

/** Fills the album with the strongest artists of the roster. If it is long enough already, adds a few more. */
export function laAutoFill(album: Album): void {
  const roster = laLabel()?.roster ?? [];
  if (roster.length === 0) {
    showToast('No roster', 'This label has no other artists yet.', 'info');
    return;
  }
  const { min, max } = getProjectConstraints(album.albumType);
  const total = laTotalTracks(album);
  let missing = total < min ? min - total : Math.min(EXTRA, max - total);
  if (missing <= 0) {
    showToast('Album is full', 'No room left on the tracklist.', 'info');
    return;
  }
  const strongestFirst = roster.toSorted((one, other) => other.power - one.power);
  for (let round = 0; round < MOST; round++) {
    for (const { name } of strongestFirst) {
      const { tracks } = contributionOf(name);
      if (missing === 0 || tracks === MOST) continue;
      change(name, { tracks: tracks + 1 });
      missing -= 1;
    }
  }
}

export const contributionOf = (artist: string): Contribution =>
  choices.value.contributions.find((known) => known.artist === artist) ?? {
    artist,
    tracks: 0,
    isJoint: false,
    luck: [],
  };

function change(artist: string, to: Partial<Contribution>): void {
  const { contributions } = choices.value;
  const before = contributionOf(artist);
  const luck = before.luck.length > 0 ? before.luck : Array.from({ length: MOST }, () => uniform(-9, 9));
  const next = { ...before, luck, ...to };
  choose({
    contributions: contributions.includes(before)
      ? contributions.map((known) => (known === before ? next : known))
      : [...contributions, next],
  });
}
