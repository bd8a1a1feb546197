import { counted } from '../../common/counted';
import { isReleased } from '../../core/record/is-it-out';
import type { LabelRelease, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';

/** An artist on the label's pages. */
export interface LabelArtistCard {
  name: string;
  img: string;
  genre: string;
  weeklyStreams: number;
  totalStreams: number;
  monthly: number;
  isPlayer: boolean;
  bio: string;
}

/** A track on the label's pages. The player's own songs lead to no release. */
export interface LabelTrackRow {
  title: string;
  artist: string;
  cover: string | null;
  streams: number;
  releaseId?: string;
  isPlayer: boolean;
}

/** Albums that the player has made with the label's artists. Those of a label that was closed belong to the past. */
export const labelAlbums = (): Project[] =>
  state.projects.filter(
    (album) =>
      isReleased(album) &&
      album.labelId === 'own' &&
      album.isLabelAlbum &&
      releaseWeekOf(album) >= (state.ownedLabel?.foundedWeek ?? 1),
  );

/** On the pages of the label, an artist's listeners follow from the streams of the week. */
const monthlyFrom = (weeklyStreams: number): number => Math.floor(weeklyStreams * 4.2);

/** The listeners on an artist's own page. Artists who have just been signed haven't been counted yet. */
export const listenersOf = ({
  monthly,
  weeklyStreams,
}: Pick<RosterArtist, 'monthly' | 'weeklyStreams'>): number => monthly || Math.floor(weeklyStreams * 1.5);

export function lblPlayerArtistCard(label: OwnedLabel): LabelArtistCard {
  const songs = releasedSongs();
  const weekly = songs.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0);
  return {
    name: state.name || 'You',
    img: state.avatar || label.logoImage || '',
    genre: state.genre || label.genre,
    weeklyStreams: weekly,
    totalStreams: songs.reduce((sum, { streams }) => sum + streams, 0),
    monthly: monthlyFrom(weekly),
    isPlayer: true,
    bio: sentence`The founder. ${counted(songs.length, 'release')} on the label.`,
  };
}

/** The label's artists, the most played first, with the player if they want to be counted. */
export function lblArtistsForSoundify(label: OwnedLabel): LabelArtistCard[] {
  const total = new Map<string, number>();
  for (const { artistName, totalStreams } of label.releases) {
    total.set(artistName, (total.get(artistName) ?? 0) + totalStreams);
  }
  const cards = label.roster.map(
    ({ name, img, genre, bio, weeklyStreams }): LabelArtistCard => ({
      name,
      img,
      genre,
      bio,
      weeklyStreams,
      totalStreams: total.get(name) ?? 0,
      monthly: monthlyFrom(weeklyStreams),
      isPlayer: false,
    }),
  );
  if (label.showOwnMusic) cards.push(lblPlayerArtistCard(label));
  return cards.sort((one, other) => other.weeklyStreams - one.weeklyStreams);
}

const tracksOf = ({ id, artistName, cover, trackList }: LabelRelease): LabelTrackRow[] =>
  trackList.map(({ title, streams }) => ({
    title,
    artist: artistName,
    cover,
    streams,
    releaseId: id,
    isPlayer: false,
  }));

const ownTracks = (): LabelTrackRow[] =>
  releasedSongs().map(({ title, coverArt, streams }) => ({
    title,
    artist: state.name || 'You',
    cover: coverArt,
    streams,
    isPlayer: true,
  }));

/** All tracks of the label, the most played first. */
export const lblTracksForSoundify = (label: OwnedLabel): LabelTrackRow[] =>
  [...label.releases.flatMap(tracksOf), ...(label.showOwnMusic ? ownTracks() : [])].sort(
    (one, other) => other.streams - one.streams,
  );

/** The most played tracks of one artist. */
export const tracksBy = (label: OwnedLabel, name: string): LabelTrackRow[] =>
  (name === state.name
    ? ownTracks()
    : label.releases.filter(({ artistName }) => artistName === name).flatMap(tracksOf)
  ).sort((one, other) => other.streams - one.streams);

/** The releases that the label's front page shows first, the newest first. */
export const recentReleases = ({ recent, releases }: OwnedLabel): LabelRelease[] =>
  recent.flatMap(({ id }) => releases.find((release) => release.id === id) ?? []).slice(0, 6);

/** How many people listen to these artists in a month, counted for each artist. */
export const allListeners = (artists: readonly LabelArtistCard[]): number =>
  artists.reduce((sum, { monthly }) => sum + monthly, 0);

/**
 * How many people hear the label's artists in a month. Many hear several of them, and the more artists there are, the
 * more fans they share.
 */
export function lblUniqueMonthlyListeners({
  roster,
}: {
  roster: readonly Pick<RosterArtist, 'monthly'>[];
}): number {
  const most = roster.map(({ monthly }) => Math.max(0, monthly || 0)).sort((one, other) => other - one);
  const crowd = 0.012 * Math.max(0, most.length - 4);
  const together = most.reduce((sum, monthly, place) => {
    const overlap = Math.min(0.62, 0.12 + 0.045 * place + crowd);
    return sum + monthly * (1 - overlap);
  }, 0);
  return Math.floor(together);
}
