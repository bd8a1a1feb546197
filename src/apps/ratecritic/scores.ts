import { albumCredit } from '../../common/credits';
import { readDateText } from '../../common/date-text';
import { dateText } from '../../core/calendar';
import { firstSorted } from '../../core/first-sorted';
import { capitalised, withArticle } from '../../core/format';
import { sumOf } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { inLanguage } from '../../i18n/in-language';
import { drawn } from '../../i18n/sentence';
import { ownSongsOf } from '../../music/catalog/tracks';
import { ownSongsByAlbum } from '../../sim/model/album-songs';

export type Kind = 'album' | 'track';

/** A released work with its score. */
export interface Rated {
  id: number;
  kind: Kind;
  title: string;
  artist: string;
  genre: string;
  cover: string | null;
  /** From 0 to 100. It depends on nothing but the quality of the music. */
  score: number;
  work: Song | Project;
}

/** All released works: first the albums, then the songs. */
export function ratedWorks(): Rated[] {
  const tracks = ownSongsByAlbum();
  const albums = state.projects
    .filter(isReleased)
    .map((album) => ratedAlbum(album, tracks.get(String(album.id)) ?? []));
  return [...albums, ...releasedSongs().map(ratedSong)];
}

/** The score of the newest release, if anything is out. */
export function newestScore(): number | undefined {
  const works = [...state.projects, ...state.songs].filter(isReleased);
  const [newest] = firstSorted(works, 1, (one, other) => releaseWeekOf(other) - releaseWeekOf(one));
  if (!newest) return undefined;
  return ('songs' in newest ? ratedAlbum(newest, ownSongsOf(newest)) : ratedSong(newest)).score;
}

const ratedSong = (song: Song): Rated =>
  rated(song, 'track', qualityIn(song) ?? 65, song.artist || state.name);

export const ratedAlbum = (album: Project, tracks: readonly Song[]): Rated =>
  rated(album, 'album', qualityOf(album, tracks), albumCredit(album));

/** Careers from older versions may lack the quality of a song, or hold it as text. */
function qualityIn({ quality }: { quality?: unknown }): number | undefined {
  const known = quality === null || quality === undefined || quality === '' ? Number.NaN : Number(quality);
  return Number.isFinite(known) ? known : undefined;
}

/** Every song of the album counts, even one that isn't out. */
function qualityOf(album: Project, tracks: readonly Song[]): number {
  if (tracks.length === 0) return qualityIn(album) ?? 70;
  return sumOf(tracks, (track) => qualityIn(track) ?? 65) / tracks.length;
}

const rated = (work: Song | Project, kind: Kind, quality: number, artist: string): Rated => ({
  id: work.id,
  kind,
  title: work.title,
  artist,
  genre: work.genre || state.genre,
  cover: work.coverArt,
  score: Math.round(Math.min(100, Math.max(0, quality))),
  work,
});

/** The day in the stored date. If only the month is stored, its first day. */
export const releasedOn = ({ work }: Rated): Date | null => readDateText(work.releaseDate);

export function releaseText(work: Rated): string {
  const day = releasedOn(work);
  if (day) return dateText(day);
  const week = releaseWeekOf(work.work);
  return week ? `Game week ${week}` : 'Release date not recorded';
}

export function verdictOn(score: number): string {
  if (score >= 81) return 'Universal acclaim';
  if (score >= 61) return 'Generally favourable';
  return score >= 40 ? 'Mixed reception' : 'Generally unfavourable';
}

/** The colour of a score. Its limits differ from those of the verdict. */
export type Band = 'positive' | 'mixed' | 'negative';

export const bandOf = (score: number): Band =>
  score >= 75 ? 'positive' : score >= 50 ? 'mixed' : 'negative';

/** What is written about the work itself, which only older careers have, or a line of the site. Call it while you draw. */
export function aboutWork({ genre, kind, artist, score, work }: Rated): string {
  const { description, blurb } = work as { description?: string; blurb?: string };
  return (
    description ||
    blurb ||
    drawn`${capitalised(inLanguage(withArticle(genre || 'music')))} ${inLanguage(kind)} from ${artist}. ${inLanguage(verdictOn(score))} based on its recorded musical quality.`
  );
}

/** How far the strictest and the kindest magazine are from the score. */
const WIDEST = 12;

/** The scores of the five magazines, from the strictest to the kindest. None leaves the scale. */
export function panelOf(score: number): number[] {
  const spread = Math.min(WIDEST, score, 100 - score);
  return [-2, -1, 0, 1, 2].map((place) => score + Math.round((place * spread) / 2));
}
