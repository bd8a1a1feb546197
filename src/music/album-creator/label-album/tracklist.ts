import { within } from '../../../core/numbers';
import { state } from '../../../core/state';
import type { ProjectDraft } from '../draft';
import { pickedSongs } from '../picks';
import { choices, laLabel } from './choices';
import type { LabelArtist } from './labels';
import { rosterTitle, uniqueTitles } from './titles';

export interface LabelTrack {
  /** By the player alone, by another artist alone, or by both. */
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

/** The track list as it will be created: first the player's songs, then those of the roster. */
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
  return choices.value.contributions.flatMap(({ artist, tracks, isJoint, luck }) => {
    return luck.slice(0, tracks).map((points, place): LabelTrack => {
      const isWithPlayer = isJoint && place === 0;
      return {
        kind: isWithPlayer ? 'joint' : 'theirs',
        title: free(rosterTitle(artist, place)),
        artist: isWithPlayer ? `${artist} & ${state.name}` : artist,
        quality: qualityOf(roster.get(artist), points),
        img: roster.get(artist)?.img ?? '',
      };
    });
  });
}

/** Artists who have left the label still finish their tracks. */
const qualityOf = (artist: LabelArtist | undefined, luck: number): number =>
  within(20, Math.round((artist?.power ?? 50) * 0.85 + luck), 100);

/** The percentage of tracks with the player on them. */
export function laYourShare(tracks: readonly LabelTrack[]): number {
  if (tracks.length === 0) return 0;
  return Math.round((100 * tracks.filter(({ kind }) => kind !== 'theirs').length) / tracks.length);
}
