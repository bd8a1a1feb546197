import { count } from '../../core/numbers';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { type ChartCountry, COUNTRY_DATA } from '../../data/countries';
import { canHang, storedLabel } from './check-certifications';
import { _getUsCertificationFromUnits, _miaaAwardValue, _miaaLabel, type Level, levelOf } from './ladder';
import {
  _miaaSongSales,
  albumUnits,
  figuresOf,
  songUnits,
  sumOf,
  tracksMadeFor,
  tracksOfAlbums,
} from './units';

/** One award of one work in one country. It is worked out from today's figures and never stored. */
export interface Plaque {
  item: Song | Project;
  type: 'song' | 'project';
  level: Level;
  units: number;
  /** What the work received once, where its units no longer say so. */
  legacyLabel: string | null;
  countryCode: string;
  countryInfo: ChartCountry;
  sortValue: number;
}

/** Where MIAA is at home: its own award is the country's, and everything sold in the world counts. */
export const HOME = 'US';

/** What a country is assumed to have of a work whose listeners there were not counted, and of its sales. */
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

/** A work with its plaques, of every country that gave it one. */
export interface Honoured {
  item: Song | Project;
  type: Plaque['type'];
  plaques: readonly Plaque[];
}

/** Everything that hangs somewhere, songs before albums. */
export function honouredWorks(): Honoured[] {
  const tracks = tracksOfAlbums();
  const works: Honoured[] = [];
  const add = (item: Song | Project, type: Plaque['type'], plaques: readonly Plaque[]) => {
    if (plaques.length > 0) works.push({ item, type, plaques });
  };
  for (const song of state.songs) if (canHang(song)) add(song, 'song', plaquesOfSong(song));
  for (const album of state.projects) {
    if (canHang(album)) add(album, 'project', plaquesOfAlbum(album, tracks.get(String(album.id)) ?? []));
  }
  return works;
}

/** Every plaque of the career, the proudest first. */
export const _buildAllPlaques = (works: readonly Honoured[] = honouredWorks()): Plaque[] =>
  works.flatMap(({ plaques }) => plaques).sort((one, other) => other.sortValue - one.sortValue);

export const plaquesOfWork = (item: Song | Project, type: Plaque['type']): Plaque[] =>
  type === 'song' ? plaquesOfSong(item as Song) : plaquesOfAlbum(item as Project, tracksMadeFor(item));

function plaquesOfSong(song: Song): Plaque[] {
  const { streams, sales } = figuresOf(song);
  return plaquesOf(song, 'song', streams, [song], (heard, share) =>
    songUnits({ streams: heard, sales: sales * share }),
  );
}

function plaquesOfAlbum(album: Project, tracks: readonly Song[]): Plaque[] {
  const { streams, sales } = sumOf(tracks);
  const own = _miaaSongSales(album);
  return plaquesOf(album, 'project', streams, tracks, (heard, share) =>
    albumUnits({ streams: heard, sales: sales * share }, own * share),
  );
}

function plaquesOf(
  item: Song | Project,
  type: Plaque['type'],
  streams: number,
  songs: readonly Song[],
  unitsOf: (heard: number, share: number) => number,
): Plaque[] {
  const plaques: Plaque[] = [];
  const add = (
    level: Level,
    units: number,
    countryCode: string,
    countryInfo: ChartCountry,
    legacyLabel: string | null,
  ) =>
    plaques.push({
      item,
      type,
      level,
      units,
      legacyLabel,
      countryCode,
      countryInfo,
      sortValue: WEIGHTS[level] * units,
    });

  const worldwide = unitsOf(streams, 1);
  const home = levelAtHome(item, worldwide);
  if (home) add(home, worldwide, HOME, COUNTRY_DATA[HOME]!, legacyLabelOf(item, worldwide));
  const heard = heardByCountry(songs);
  for (const { code, info, share, leastWorldwide } of ABROAD) {
    const counted = heard.get(code) ?? 0;
    // Most countries have next to nothing of most songs. The parts of a unit that are lost in rounding are less than two.
    if (counted === 0 && worldwide + 2 < leastWorldwide) continue;
    const units = unitsOf(counted || Math.floor(streams * share), share);
    const level = levelAbroad(info, units);
    if (level) add(level, units, code, info, null);
  }
  return plaques;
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

/** What a work has received lifts its plaque, and never lowers it. */
function levelAtHome(item: Song | Project, units: number): Level | undefined {
  const { level } = _getUsCertificationFromUnits(units);
  const earned = levelOf(level);
  const isLifted = _miaaAwardValue(storedLabel(item)) > _miaaAwardValue(_miaaLabel(level, units));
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
