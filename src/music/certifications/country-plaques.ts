import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { type ChartCountry, COUNTRY_DATA } from '../../data/countries';
import { ownSongsByAlbum } from '../../sim/model/album-songs';
import { ownSongsOf } from '../catalog/tracks';
import { storedLabel } from './check-certifications';
import { _getUsCertificationFromUnits, _miaaAwardValue, type Level, levelOf, valueReached } from './ladder';
import { _miaaSongSales, albumUnits, figuresOf, songUnits, sumOf } from './units';

/** An award in one country. It is worked out from the current figures and never stored. */
export interface Plaque {
  item: Song | Project;
  type: 'song' | 'project';
  level: Level;
  units: number;
  /** An award from before that the current units wouldn't reach. */
  legacyLabel: string | null;
  countryCode: string;
  countryInfo: ChartCountry;
  sortValue: number;
}

/** The home country of the MIAA awards. They count units from all over the world. */
export const HOME = 'US';

/** The estimated share of a country in streams and sales, used where listeners weren't counted by country. */
const REGION_SHARE: Record<string, number> = {
  UK: 0.08,
  CA: 0.04,
  AU: 0.04,
  DE: 0.05,
  FR: 0.05,
  BR: 0.06,
  MX: 0.04,
  JP: 0.06,
  KR: 0.04,
  NL: 0.02,
  NG: 0.03,
  ZA: 0.02,
  IN: 0.05,
  SE: 0.02,
  CO: 0.02,
  ES: 0.03,
  IT: 0.03,
  PL: 0.02,
  AR: 0.02,
};
const ANYWHERE_ELSE = 0.01;

const WEIGHTS: Record<Level, number> = { Diamond: 3, Platinum: 2, Gold: 1.5, Silver: 1, Certified: 1 };

const ABROAD = Object.entries(COUNTRY_DATA)
  .filter(([code]) => code !== HOME)
  .map(([code, info]) => {
    const share = REGION_SHARE[code] ?? ANYWHERE_ELSE;
    return { code, info, share, leastWorldwide: silverOf(info) / share };
  });

const LEAST_SILVER = Math.min(...ABROAD.map(({ info }) => silverOf(info)));
const LARGEST_SHARE = Math.max(...ABROAD.map(({ share }) => share));

/** A song or album with at least one award. */
export interface Honoured {
  item: Song | Project;
  type: Plaque['type'];
  /** The plaque from MIAA, if there is one. */
  home: Plaque | undefined;
  /** The plaques from all other countries. They are only worked out when called. */
  abroad: () => readonly Plaque[];
}

/** All songs and albums with awards, songs first. */
export function honouredWorks(): Honoured[] {
  const tracks = ownSongsByAlbum();
  const songs = releasedSongs().map(honouredSong);
  const albums = state.projects
    .filter(isReleased)
    .map((album) => honouredAlbum(album, tracks.get(String(album.id)) ?? []));
  return [...songs, ...albums].filter(({ home, abroad }) => home || abroad().length > 0);
}

export const allPlaquesOf = ({ home, abroad }: Honoured): readonly Plaque[] =>
  home ? [home, ...abroad()] : abroad();

/** All plaques of the career, the most valuable first. */
export const _buildAllPlaques = (works: readonly Honoured[] = honouredWorks()): Plaque[] =>
  works.flatMap(allPlaquesOf).sort((one, other) => other.sortValue - one.sortValue);

export const plaquesOfWork = (item: Song | Project, type: Plaque['type']): readonly Plaque[] =>
  allPlaquesOf(
    type === 'song'
      ? honouredSong(item as Song)
      : honouredAlbum(item as Project, ownSongsOf(item as Project)),
  );

function honouredSong(song: Song): Honoured {
  const { streams, sales } = figuresOf(song);
  return honoured(song, 'song', streams, [song], (heard, share) =>
    songUnits({ streams: heard, sales: sales * share }),
  );
}

function honouredAlbum(album: Project, tracks: readonly Song[]): Honoured {
  const { streams, sales } = sumOf(tracks);
  const own = _miaaSongSales(album);
  return honoured(album, 'project', streams, tracks, (heard, share) =>
    albumUnits({ streams: heard, sales: sales * share }, own * share),
  );
}

function honoured(
  item: Song | Project,
  type: Plaque['type'],
  streams: number,
  songs: readonly Song[],
  unitsOf: (heard: number, share: number) => number,
): Honoured {
  const worldwide = unitsOf(streams, 1);
  const atHome = levelAtHome(item, worldwide);
  return {
    item,
    type,
    home: atHome && plaqueOf(item, type, atHome, worldwide, HOME, legacyLabelOf(item, worldwide)),
    abroad() {
      // Most music has too few streams for any country. This quick test skips it.
      const most = Math.max(mostHeardAbroad(songs), streams * LARGEST_SHARE);
      if (unitsOf(most, LARGEST_SHARE) < LEAST_SILVER) return [];
      const heard = heardByCountry(songs);
      const plaques: Plaque[] = [];
      for (const { code, info, share, leastWorldwide } of ABROAD) {
        const counted = heard.get(code) ?? 0;
        // Skips countries that surely have too few streams. Rounding can hide up to two units, hence the 2.
        if (counted === 0 && worldwide + 2 < leastWorldwide) continue;
        const units = unitsOf(counted || Math.floor(streams * share), share);
        const level = levelAbroad(info, units);
        if (level) plaques.push(plaqueOf(item, type, level, units, code));
      }
      return plaques;
    },
  };
}

const plaqueOf = (
  item: Song | Project,
  type: Plaque['type'],
  level: Level,
  units: number,
  countryCode: string,
  legacyLabel: string | null = null,
): Plaque => ({
  item,
  type,
  level,
  units,
  legacyLabel,
  countryCode,
  countryInfo: COUNTRY_DATA[countryCode]!,
  sortValue: WEIGHTS[level] * units,
});

/** The most streams that the songs have in a single country, apart from home. */
function mostHeardAbroad(songs: readonly Song[]): number {
  let sum = 0;
  for (const { regionalStreams } of songs) {
    let most = 0;
    for (const country in regionalStreams)
      if (country !== HOME) most = Math.max(most, count(regionalStreams[country]));
    sum += most;
  }
  return sum;
}

function heardByCountry(songs: readonly Song[]): ReadonlyMap<string, number> {
  const heard = new Map<string, number>();
  for (const { regionalStreams } of songs) {
    for (const country in regionalStreams) {
      const streams = Math.floor(count(regionalStreams[country]));
      heard.set(country, (heard.get(country) ?? 0) + streams);
    }
  }
  return heard;
}

/** Uses the stored award if it is higher than what the units give. */
function levelAtHome(item: Song | Project, units: number): Level | undefined {
  const { level } = _getUsCertificationFromUnits(units);
  const earned = level === 'Eligible' ? undefined : level;
  const stored = _miaaAwardValue(storedLabel(item));
  const isLifted = stored > valueReached(units);
  return isLifted ? (levelOf(item.certification) ?? earned) : earned;
}

function legacyLabelOf(item: Song | Project, units: number): string | null {
  const stored = storedLabel(item);
  return _miaaAwardValue(stored) > units ? stored : null;
}

function silverOf({ certs }: ChartCountry): number {
  return certs.gold / 2;
}

function levelAbroad(country: ChartCountry, units: number): Level | undefined {
  const { gold, plat, diamond } = country.certs;
  if (units >= diamond) return 'Diamond';
  if (units >= plat) return 'Platinum';
  if (units >= gold) return 'Gold';
  return units >= silverOf(country) ? 'Silver' : undefined;
}
