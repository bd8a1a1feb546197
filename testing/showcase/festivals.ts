/*
 * Makes the festival side of a career in three situations: a record of past applications with news
 * about them, a spring in which one festival is open, and a night in progress. The spring state
 * reuses the standing and news of festivalsOf but replaces its entries, while atNight lays a
 * running night over whatever state it is given. Festival ids connect entries, standing, articles
 * and the night, and the article texts take their venue and dates from the catalogue.
 */
import { gameDay } from '../../src/core/calendar';
import type { Career } from '../../src/core/record/career';
import type { Song } from '../../src/core/record/song';
import { fesById } from '../../src/live/festivals/catalogue.data';
import type {
  ArticleKind,
  FestivalArticle,
  FestivalEntry,
  FestivalNight,
  FestivalState,
} from '../../src/live/festivals/record';

/** Two seasons of festival applications. In the last week of the year the player has a slot on a main stage. */
export function festivalsOf(week: number): FestivalState {
  // Starts from a missed application without slot or result, and lets the known fields override
  // that.
  const entry = (fid: string, year: number, known: Partial<FestivalEntry>): FestivalEntry => ({
    fid,
    year,
    status: 'missed',
    openedWeek: week - 9,
    odds: 46,
    slot: null,
    result: null,
    ...known,
  });
  // The constant assertion keeps the literal types of status and result, but it also makes the
  // song list readonly. That is why each entry that uses it copies the list, which also keeps the
  // entries from sharing one array.
  const played = {
    status: 'performed',
    slot: 'Undercard',
    result: 'great',
    score: 66,
    played: ['Late Motel', 'Basement Weather', 'First Bus Home'],
  } as const;
  return {
    entries: [
      entry('nye', 2025, { status: 'awaiting_night', slot: 'Main Stage', odds: 41 }),
      entry('pfn', 2025, { status: 'rejected', odds: 22 }),
      entry('fuji', 2025, { ...played, played: [...played.played], slot: 'Main Stage', guest: 'Ida Marlow' }),
      entry('freq', 2025, { status: 'flopped', slot: 'Undercard', result: 'disaster', score: 21 }),
      entry('glasto', 2025, { status: 'declined' }),
      entry('sxse', 2025, { ...played, played: [...played.played], result: 'legendary' }),
      entry('sxse', 2024, { ...played, played: [...played.played], result: 'solid' }),
    ],
    news: [
      article(week, 'preview', 'nye', 'Countdown NYE 2025: Everything Ahead of This Weekend'),
      article(week - 4, 'lineup', 'nye', 'Here Is Who Is Playing Countdown NYE 2025'),
      article(week - 4, 'accepted', 'nye', 'Nova Reyes Added to Countdown NYE 2025'),
      article(week - 12, 'rejected', 'pfn', 'Lineup Locked at Fashion Night — And the Omissions Are Loud'),
      article(week - 16, 'night', 'fuji', 'Nova Reyes Delivers at Mount Fuji Sound'),
    ],
    standing: { sxse: 4, fuji: 2, freq: -2, glasto: -2 },
    processedMilestones: {},
    night: null,
    lastEnc: [],
  };
}

/** Half a year earlier, when a festival takes applications. */
export const IN_SPRING: Partial<Career> = {
  date: gameDay(2025, 4, 1),
  fes: {
    ...festivalsOf(65),
    entries: [
      { fid: 'glasto', year: 2025, status: 'open', openedWeek: 64, odds: 11, slot: null, result: null },
    ],
  },
};
/** The same festivals, in the middle of the player's night at one of them. */
export function atNight(
  fes: FestivalState,
  step: FestivalNight['step'],
  songs: readonly Song[],
): FestivalState {
  // The whole story of the night in order. The step decides how much of it has been told.
  const told = [
    { t: 'Arrival', d: 'Pulled up in the Stuttgart 900 GT. A few cameras turned.', v: 3 },
    { t: 'On site', d: 'You spent the afternoon signing things and meeting people.', v: 6 },
    { t: 'Backstage', d: 'You argued until the paper was torn, and kept at it in your head.', v: -5 },
    {
      t: 'The set',
      d: 'A solid list: the big songs landed, and the deep cuts drifted. Straight through, no gimmicks.',
      v: 8,
    },
  ];
  // Counts the log lines that exist at each step. At the backstage step the first three are there;
  // choosing the setlist and playing add none, and the line about the set comes with the result.
  const soFar = { arrival: 0, site: 1, backstage: 3, setlist: 3, set: 3, result: 4 }[step];
  // The festival and the slot match the entry in festivalsOf that awaits its night. With fewer
  // than four songs the setlist is simply shorter.
  const night: FestivalNight = {
    fid: 'nye',
    year: 2025,
    step,
    slot: 'Main Stage',
    score: 68,
    ride: { name: 'Stuttgart 900 GT', flex: 3 },
    setlist: songs.slice(0, 4).map(({ id }) => id),
    project: null,
    log: told.slice(0, soFar),
    enc: 1,
    seen: [],
    _enc: { id: 'legend', who: 'Ida Marlow-Vandenbroucke' },
    rewards: { fans: 64_200, buzz: 56, streams: 519_000 },
  };
  // A new outer object leaves the given state without this night, though both still share their
  // entries and news.
  return { ...fes, night };
}

/**
 * This must stay a function declaration. IN_SPRING calls festivalsOf while the module loads,
 * before this point is reached, and a constant would not be ready by then.
 */
function article(week: number, kind: ArticleKind, fid: string, headline: string): FestivalArticle {
  // The result is unpacked without a check, so the festival id has to be one from the catalogue.
  const { name, accent, venue, city, blurb, eventWeek } = fesById(fid)!;
  const aboutPlayer = kind === 'accepted' || kind === 'rejected' || kind === 'night';
  // The id joins week and kind, as in fn92lineup and fn92accepted for two articles of week 92. The
  // festival is not part of it, so two articles of one kind in the same week would share an id.
  return {
    id: `fn${week}${kind}`,
    kind,
    fid,
    fname: name,
    accent,
    outlet: aboutPlayer ? 'Pulse Daily' : 'The Music Wire',
    outletColour: '#f87171',
    headline,
    standfirst: `${venue}, ${city} · Week ${eventWeek}, 2025`,
    blocks: [
      {
        p: `${name} 2025 takes over ${venue} in ${city}, and this time the names on the poster have been argued about for weeks in every group chat that has one.`,
      },
      { p: blurb },
      { h: 'What the slot means' },
      { p: `Gates open in week ${eventWeek}.` },
    ],
    week,
    year: 2025,
    aboutPlayer,
  };
}
