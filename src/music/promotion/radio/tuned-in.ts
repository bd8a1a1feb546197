/*
 * Holds which radio tab is open and what was drawn at random for it. switchRadioTab replaces the
 * whole record, filling only the part that the new tab shows, and the views read the stored
 * result. Random draws therefore belong here and not in a render.
 */
import { chance, pick, whole } from '../../../core/chance';
import type { RotationLevel } from '../../../core/record/song-promotion';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { getRandomLocalCover } from '../../../data/pictures';
import { RADIO_STATIONS, type RadioStation, stationWith } from '../../../data/radio-stations';
import { pairOfWords } from '../../../data/titles';
import { currentView, isInApp } from '../../../shell/router/path';
import { FAKE_ARTISTS } from '../../../world/artists/pool';
import { songsOnAir } from './on-air';

export type RadioTab = 'stations' | 'airplay' | 'charts';

export interface PlayedSong {
  title: string;
  artist: string;
  cover: string | null;
}

export interface ChartedPlay {
  title: string;
  artist: string;
  station: RadioStation;
  /** Only set for the player's songs. */
  level?: RotationLevel;
}

/** What is playing now. It changes when the player switches tabs, but not at every redraw. */
interface TunedIn {
  tab: RadioTab;
  playing: PlayedSong | null;
  chart: readonly ChartedPlay[];
}

export const tunedIn = careerMemory<TunedIn>(() => ({ tab: 'stations', playing: null, chart: [] }));

export function switchRadioTab(tab: RadioTab): void {
  tunedIn.set({
    tab,
    playing: tab === 'stations' ? nowPlaying() : null,
    chart: tab === 'charts' ? airplayChart() : [],
  });
}

/** Updates the stations when a song goes on the air or leaves it. */
export function followOnAir(): void {
  if (currentView.value === 'radio' && !isInApp()) switchRadioTab('stations');
}

/**
 * In six of ten cases it tries one of the player's songs. With nothing on air the pick is empty,
 * and an invented song plays instead.
 */
function nowPlaying(): PlayedSong {
  const own = chance(0.6) ? pick(songsOnAir()) : undefined;
  if (own) return { title: own.title, artist: state.name, cover: own.coverArt };
  return { title: pairOfWords(), artist: pick(FAKE_ARTISTS) ?? 'Artist', cover: getRandomLocalCover() };
}

const PLACES = 10;
const MOST_DRAWS = 80;

/** The songs on the air in random order, because the game doesn't count radio plays. */
function airplayChart(): ChartedPlay[] {
  const own = songsOnAir().flatMap(({ title, radioRotation }) => {
    // The assertion relies on songsOnAir returning only songs that have a rotation. A song whose
    // station can't be found is left out.
    const { id, level } = radioRotation!;
    const station = stationWith(id);
    return station ? [{ title, artist: state.name, station, level }] : [];
  });
  const chart = playsOfOthers(PLACES - own.length);
  // The position is at most the last index, so an invented song stays at the end if there is one.
  // Math.max keeps the range valid while the chart is empty.
  for (const play of own) chart.splice(whole(0, Math.max(0, chart.length - 1)), 0, play);
  return chart.slice(0, PLACES);
}

function playsOfOthers(wanted: number): ChartedPlay[] {
  // Keyed by artist, so nobody is listed twice.
  const plays = new Map<string, ChartedPlay>();
  // The limit on draws ends the loop when there are fewer artists than places; the chart is then
  // shorter.
  for (let draw = 0; draw < MOST_DRAWS && plays.size < wanted; draw++) {
    const artist = pick(FAKE_ARTISTS);
    if (!artist || plays.has(artist)) continue;
    plays.set(artist, { title: pairOfWords(), artist, station: pick(RADIO_STATIONS)! });
  }
  return [...plays.values()];
}
