import { formatNumber, ordinal } from '../../../core/format';
import { nextId } from '../../../core/ids';
import { firstYear } from '../../../core/past-weeks';
import { state } from '../../../core/state';
import { agreeing } from '../../../data/bands';
import { fesLineup } from '../bill';
import { fesDateRange, fesYear } from '../calendar';
import { FESTIVAL_DB, type Festival } from '../catalogue.data';
import { type FestivalArticle, MOST_ARTICLES } from '../record';
import { _fesPick } from '../seeds';

export type Tone = 'trade' | 'tabloid' | 'critic' | 'business' | 'culture';

/** The magazines that write about festivals, each in its own style. */
const OUTLETS: readonly { id: string; name: string; tone: Tone; colour: string }[] = [
  { id: 'wire', name: 'The Music Wire', tone: 'trade', colour: '#60a5fa' },
  { id: 'pulse', name: 'Pulse Daily', tone: 'tabloid', colour: '#f87171' },
  { id: 'sound', name: 'Soundboard', tone: 'critic', colour: '#a78bfa' },
  { id: 'street', name: 'The Street Ledger', tone: 'business', colour: '#4ade80' },
  { id: 'scene', name: 'SCENE Magazine', tone: 'culture', colour: '#fbbf24' },
];

interface Story extends Pick<FestivalArticle, 'kind' | 'headline' | 'standfirst' | 'blocks'> {
  tone?: Tone;
  aboutPlayer?: boolean;
  /** Whose name decides between `[plays|play]`. The player's, unless given. */
  who?: string;
}

/** Stores an article as finished text, so that later events don't change it. */
export function fesFile(
  festival: Festival,
  { tone = 'trade', aboutPlayer = false, who = state.name, headline, blocks, ...story }: Story,
): void {
  const outlet = OUTLETS.find((each) => each.tone === tone)!;
  const article: FestivalArticle = {
    id: `fn${nextId()}`,
    fid: festival.id,
    fname: festival.name,
    accent: festival.accent,
    outlet: outlet.name,
    outletColour: outlet.colour,
    week: state.week,
    year: fesYear(),
    aboutPlayer,
    ...story,
    headline: agreeing(headline, who),
    blocks: blocks.map((block) => (block.p ? { ...block, p: agreeing(block.p, who) } : block)),
  };
  state.fes.news = [article, ...state.fes.news].slice(0, MOST_ARTICLES);
}

/** The facts about the festival and the player that articles use. */
export function factsOf(festival: Festival) {
  const year = fesYear();
  // If the career began before the festival's first year, the festival is as old as the career.
  const since = Math.min(festival.since, firstYear());
  return {
    year,
    since,
    isFirst: since === year,
    edition: ordinal(year - since + 1),
    dates: fesDateRange(festival),
    /** The same inside a sentence. */
    when: `in week ${festival.eventWeek}, ${year}`,
    cap: formatNumber(festival.cap),
    me: state.name || 'The artist',
    /** The short name without "The", for use after "the" or "your". */
    plain: festival.short.replace(/^The /, ''),
    /** All acts but the player, the biggest first. The first three are the headliners. */
    acts: fesLineup(festival).map(({ name }) => name),
  };
}

/** Picks a wording that differs between neighbouring festivals, and from year to year. */
export const oneOf = (festival: Festival, ...ways: readonly string[]): string =>
  _fesPick(ways, FESTIVAL_DB.indexOf(festival) + fesYear());
