import { CHART_DATA } from '../../core/chart-world';
import { count } from '../../core/numbers';
import type { ChartAlbum, ChartSong, ReachTier } from '../../core/record/chart';
import { state } from '../../core/state';
import { ALBUM_FORMS, SONG_FORMS, TITLE_WORDS } from '../../data/catalogue-titles.data';
import { chartCover, TOTAL_CHART_IMAGES } from '../../data/pictures';
import { personOf, readNpcEdits } from './edits';
import { ARTIST_POOL, artistCalled, FAKE_ARTISTS, firstNameOf, type PoolArtist } from './pool';
import { npcReachTier, type Range, tierByFirstName } from './reach-tier';
import { usualArtists } from './universe';

export interface NpcRelease {
  id: string;
  title: string;
  type: 'Album' | 'Single';
  year: number;
  cover: string;
  /** All streams so far. */
  streams: number;
  /** Only set on singles. */
  explicit?: boolean;
}

export interface NpcDiscography {
  /** Those on the charts first, then the newest. */
  albums: NpcRelease[];
  /** Those on the charts first, then the most streamed. */
  singles: NpcRelease[];
}

const STREAMS: Record<ReachTier, { single: Range; album: Range }> = {
  superstar: { single: [120_000_000, 2_600_000_000], album: [800_000_000, 12_000_000_000] },
  major: { single: [30_000_000, 650_000_000], album: [150_000_000, 3_500_000_000] },
  mid: { single: [2_000_000, 110_000_000], album: [20_000_000, 550_000_000] },
  indie: { single: [100_000, 12_000_000], album: [1_000_000, 60_000_000] },
};

/**
 * All releases of an invented artist. What is on the charts today comes first. The rest is always the same for an
 * artist, and no two artists share a title.
 */
export function generateNPCDiscography(name: string): NpcDiscography {
  const { albums, singles } = backCatalogue(name);
  const today = new Date(state.date);
  const thisYear = today.getFullYear();
  const dated = ({ yearsAgo, ...release }: OldRelease): NpcRelease => ({
    ...release,
    year: thisYear - yearsAgo,
  });
  /** The year in which something came out that is this many weeks old. */
  const yearOf = (weeks: number): number => thisYear + Math.floor((today.getMonth() - weeks / 4) / 12);
  return {
    albums: [
      ...chartedBy(name, CHART_DATA.albums).map(
        ({ id, title, cover, weeklyUnits, releaseWeek }): NpcRelease => {
          const weeks = Math.max(0, state.week - (releaseWeek ?? state.week));
          const streams = STREAMS_A_UNIT * count(weeklyUnits) * (weeks + 1);
          return { id: String(id), title, type: 'Album', year: yearOf(weeks), cover: cover ?? '', streams };
        },
      ),
      ...albums.map(dated).sort((one, other) => other.year - one.year),
    ],
    singles: [
      ...chartedBy(name, CHART_DATA.songs).map((song): NpcRelease => {
        const { title, cover, streams, weeksOnChart } = song;
        // Songs of the player's label have no id of their own.
        const id = song.id ?? song.labelRelId ?? title;
        const year = yearOf(count(weeksOnChart));
        return { id: String(id), title, type: 'Single', year, cover: cover ?? '', streams: count(streams) };
      }),
      ...singles.map(dated).sort((one, other) => other.streams - one.streams),
    ],
  };
}

/** The streams of an artist's singles: those that are older than the charts, and those on them today. */
export const streamsOfSingles = (name: string): { old: number[]; charted: number[] } => ({
  old: backCatalogue(name).singles.map(({ streams }) => streams),
  charted: chartedBy(name, CHART_DATA.songs).map(({ streams }) => count(streams)),
});

const STREAMS_A_UNIT = 1_500;

/** The most successful of today first. */
const chartedBy = <Work extends ChartSong | ChartAlbum>(name: string, works: readonly Work[]): Work[] =>
  works
    .filter(({ artist, isPlayer }) => artist === name && !isPlayer)
    .sort((one, other) => other.chartScore - one.chartScore);

type OldRelease = Omit<NpcRelease, 'year'> & { yearsAgo: number };

type Guests = readonly (string | undefined)[];

interface BackCatalogue {
  albums: OldRelease[];
  singles: OldRelease[];
}

/** The back catalogues of everybody in the artist pool. They are worked out together, so that no title comes twice. */
let known = { pool: [] as readonly PoolArtist[], catalogues: new Map<string, BackCatalogue>() };

function backCatalogue(name: string): BackCatalogue {
  if (known.pool !== ARTIST_POOL) {
    // Whom the player creates chooses last and is nobody's guest, or all others would get new titles and new guests.
    const created = ARTIST_POOL.filter(({ createdAs }) => createdAs);
    const others = withDeleted(ARTIST_POOL.filter(({ createdAs }) => !createdAs));
    const here = new Set(ARTIST_POOL);
    const draw = drawingFrom(others.map((artist) => (here.has(artist) ? artist.name : undefined)));
    const famousFirst = (['superstar', 'major', 'mid', 'indie'] as const).flatMap((tier) =>
      others.filter(({ original }) => tierByFirstName(original) === tier),
    );
    const catalogues = [...famousFirst, ...created].map((artist) => [artist, draw(artist.name)] as const);
    known = {
      pool: ARTIST_POOL,
      catalogues: new Map(
        catalogues.flatMap(([artist, works]) => (here.has(artist) ? [[artist.name, works]] : [])),
      ),
    };
  }
  return known.catalogues.get(name) ?? drawingFrom(FAKE_ARTISTS)(name);
}

/** Artists whom the player has deleted keep their place, or all others would get new titles and new guests. */
function withDeleted(pool: readonly PoolArtist[]): PoolArtist[] {
  const all = [...pool];
  const { gone } = readNpcEdits();
  if (gone.size === 0) return all;
  let place = 0;
  for (const original of usualArtists()) {
    const at = all.findIndex((artist) => artist.original === original);
    if (at >= 0) place = at + 1;
    else if (gone.has(personOf({ name: original }))) all.splice(place++, 0, { original, name: original });
  }
  return all;
}

/** All catalogues that are drawn with the same function have different titles. Nobody sings with deleted guests. */
function drawingFrom(guests: Guests): (name: string) => BackCatalogue {
  const titles = { song: eachOnce(SONG_FORMS), album: eachOnce(ALBUM_FORMS) };
  return (name) => drawCatalogue(name, guests, titles);
}

/** Careful: one random number more or less anywhere in here changes the releases of every artist. */
function drawCatalogue(name: string, guests: Guests, titles: Titles): BackCatalogue {
  const draw = drawsFor(firstNameOf(name));
  // The player may give somebody the first name of another artist.
  const person = artistCalled(name)?.original ?? name;
  const below = (limit: number): number => Math.floor(draw() * limit);
  const cover = (): string => chartCover(below(TOTAL_CHART_IMAGES) + 1);
  const streams = ([low, high]: Range): number => Math.floor(low + draw() ** 1.35 * (high - low));
  const range = STREAMS[npcReachTier(name)];

  const yearsActive = below(10) + 2;
  const albumCount = below(8) + 1;
  const albums = Array.from(
    { length: albumCount },
    (_, index): OldRelease => ({
      id: `alb_${person}_${index}`,
      title: titles.album(draw()),
      type: 'Album',
      yearsAgo: yearsActive - Math.floor((index / albumCount) * yearsActive),
      cover: cover(),
      streams: streams(range.album),
    }),
  );

  const singles = Array.from({ length: below(12) + 3 }, (_, index): OldRelease => {
    const title = titles.song(draw());
    const explicit = draw() > 0.6;
    const guest = draw() > 0.7 ? guests[below(guests.length)] : undefined;
    return {
      id: `sng_${person}_${index}`,
      title: guest && guest !== name ? `${title} (feat. ${guest})` : title,
      type: 'Single',
      yearsAgo: below(3),
      cover: cover(),
      streams: streams(range.single),
      explicit,
    };
  });
  return { albums, singles };
}

/** Choose a title by a random number. */
interface Titles {
  song: (luck: number) => string;
  album: (luck: number) => string;
}

/** A prime number, so that every title is reached. The next one has another form and another word. */
const STEP = 67;

/**
 * Gives each title once. The player and the charts use other titles. With several hundred artists from the packs all
 * are used up, and the least known artists repeat them.
 */
function eachOnce(forms: readonly string[]): (luck: number) => string {
  const all = forms.length * TITLE_WORDS.length;
  const given = new Set<number>();
  return (luck) => {
    let place = Math.floor(luck * all);
    if (given.size === all) given.clear();
    while (given.has(place)) place = (place + STEP) % all;
    given.add(place);
    const word = TITLE_WORDS[place % TITLE_WORDS.length]!;
    return forms[Math.floor(place / TITLE_WORDS.length)]!.replaceAll('*', word);
  };
}

function drawsFor(name: string): () => number {
  let seed = 0;
  for (let index = 0; index < name.length; index++) seed += name.charCodeAt(index);
  return () => {
    const wave = Math.sin(seed++) * 10_000;
    return wave - Math.floor(wave);
  };
}
