import { type Page, type Screens, setPage, type ToastKind } from '../src/core/page';
import { blankCareer, type Career } from '../src/core/record/career';
import type { MusicVideo } from '../src/core/record/catalogue';
import { bestRankOf } from '../src/core/record/chart-run';
import { makeProject, type Project } from '../src/core/record/project';
import { makeSong, type Song } from '../src/core/record/song';
import { replaceState } from '../src/core/state';

const ARTIST = 'Vera Lune';

/** A new career with the fields that the test gives and nothing else in it. */
export function career(fields: Partial<Career> = {}): Career {
  return { ...blankCareer(), name: ARTIST, reviews: [], ...fields };
}

/** Makes this the running career. */
export function useCareer(next: Career): Career {
  replaceState(next);
  return next;
}

let lastId = 0;

/** The best rank of these weeks on the chart, as the game notes it when it prints them. */
const noted = ({ chartRun = [] }: Partial<Song | Project>) => ({ bestRank: bestRankOf(chartRun) });

/** A song of the player, released in the first week. */
export function song(fields: Partial<Song> = {}): Song {
  lastId += 1;
  return makeSong({
    id: lastId,
    title: `Song ${lastId}`,
    quality: 60,
    genre: 'Pop',
    artist: ARTIST,
    coverArt: null,
    status: 'released',
    releasedWeek: fields.status === 'unreleased' ? null : 1,
    playerOwned: true,
    ...noted(fields),
    ...fields,
  });
}

/** An album of the player that is still being made. */
export function project(fields: Partial<Project> = {}): Project {
  lastId += 1;
  return makeProject({
    id: lastId,
    title: `Album ${lastId}`,
    type: 'Studio Album',
    genre: 'Pop',
    coverArt: null,
    ...noted(fields),
    ...fields,
  });
}

/** A video on the player's channel, from the first week. */
export function video(fields: Partial<MusicVideo> = {}): MusicVideo {
  lastId += 1;
  return {
    id: lastId,
    title: `Video ${lastId}`,
    views: 100,
    likes: 0,
    comments: [],
    releasedWeek: 1,
    duration: '3:42',
    monetized: false,
    revenue: 0,
    ...fields,
  };
}

/** What the rules asked the page to do since `recordPage`. */
export interface PageRecord {
  toasts: { title: string; message?: string; kind?: ToastKind }[];
  refreshes: number;
  saves: number;
  /** Each screen with its arguments: `['showSongDetails', 7]`. */
  opened: [name: keyof Screens, ...args: unknown[]][];
}

/** Replaces the page and records what it is asked to do. */
export function recordPage(): PageRecord {
  const record: PageRecord = { toasts: [], refreshes: 0, saves: 0, opened: [] };
  const page: Page = {
    showToast: (title, message, kind) => record.toasts.push({ title, message, kind }),
    updateUI: () => {
      record.refreshes += 1;
    },
    saveGame: () => {
      record.saves += 1;
    },
    open: (name, ...args) => record.opened.push([name, ...args]),
    pickImages: async () => [],
  };
  setPage(page);
  return record;
}
