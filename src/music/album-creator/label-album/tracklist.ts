import { within } from '../../../core/numbers';
import { state } from '../../../core/state';
import type { ProjectDraft } from '../draft';
import { pickedSongs } from '../picks';
import { choices, laLabel } from './choices';
import type { LabelArtist } from './labels';
import { rosterTitle, uniqueTitles } from './titles';

export interface LabelTrack {
  /** The player's own, the artist's, or the artist's with the player on it. */
  kind: 'mine' | 'theirs' | 'joint';
  title: string;
  artist: string;
  quality: number;
  img: string;
}

type Picks = Pick<ProjectDraft, 'songs'>;

export const laNpcTrackCount = (): number =>
  choices.value.contributions.reduce((sum, { tracks }) => sum + tracks, 0);

export const laTotalTracks = ({ songs }: Picks): number => songs.length + laNpcTrackCount();

/** The album as it will be made: the player's songs, then those of the roster. */
export function laTracklist(album: Picks): LabelTrack[] {
  const own = pickedSongs(album).map(
    ({ title, quality, coverArt }): LabelTrack => ({
      kind: 'mine',
      title,
      artist: state.name,
      quality: quality || 0,
      img: coverArt ?? '',
    }),
  );
  return [...own, ...rosterTracks(own.map(({ title }) => title))];
}

function rosterTracks(ownTitles: readonly string[]): LabelTrack[] {
  const label = laLabel();
  if (!label) return [];
  const roster = new Map(label.roster.map((artist) => [artist.name, artist]));
  const free = uniqueTitles(ownTitles);
  return choices.value.contributions.flatMap(({ artist, tracks, isJoint, luck }) =>
    luck.slice(0, tracks).map((points, place): LabelTrack => {
      const isWithPlayer = isJoint && place === 0;
      return {
        kind: isWithPlayer ? 'joint' : 'theirs',
        title: free(rosterTitle(artist, place)),
        artist: isWithPlayer ? `${artist} & ${state.name}` : artist,
        quality: qualityOf(roster.get(artist), points),
        img: roster.get(artist)?.img ?? '',
      };
    }),
  );
}

/** Who has left the label since still delivers. */
const qualityOf = (artist: LabelArtist | undefined, luck: number): number =>
  within(20, Math.round((artist?.power ?? 50) * 0.85 + luck), 100);

/** Percent of the tracks that the player is on. */
export function laYourShare(tracks: readonly LabelTrack[]): number {
  if (tracks.length === 0) return 0;
  return Math.round((100 * tracks.filter(({ kind }) => kind !== 'theirs').length) / tracks.length);
}
