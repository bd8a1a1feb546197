import { worded } from '../../../common/worded';
import { seeded } from '../../../core/chance';
import { isReleased, wasReleased } from '../../../core/record/is-it-out';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { isLedByPlayer } from '../../../music/catalog/ownership';
import { untilChange } from '../../../shell/until-change';
import { cvtEnsureCareerEvolution } from '../record';
import { marketsByFans } from './markets';
import { LINES, MISSING, PEOPLE, type TierId } from './voices.data';

/** A comment by a fan. */
export interface Voice {
  name: string;
  town: string;
  /** The code of the country. */
  code: string;
  text: string;
}

/** Weeks until another fan comments. With these lists, nothing is repeated within half a year. */
const SPEAKS_FOR = 2;

/** The songs that fans talk about: the one that is heard most now, and the first of all. */
const songsInTalk = untilChange(() => {
  const hit = best(isReleased, ({ weeklyStreams }) => weeklyStreams);
  const first = best(wasReleased, (song) => -releaseWeekOf(song));
  return hit && first && { hit: hit.title, first: first.title };
});

/** A comment by a fan of this group, from a country with many fans. Undefined without any released music. */
export function voiceOf(tier: TierId): Voice | undefined {
  const songs = songsInTalk();
  if (!songs || state.fans < 1) return;
  const turn = Math.floor(state.week / SPEAKS_FOR);
  const roll = seeded(`${state.name} ${tier} ${turn}`);
  const code = placeAt(roll());
  const people = PEOPLE[code]!;
  const [name, town] = people[Math.floor(roll() * people.length)]!;
  const { active } = cvtEnsureCareerEvolution().break;
  const lines = (active ? MISSING : LINES)[tier];
  // Each artist starts at a different point in the list.
  const start = Math.floor(seeded(`${state.name} ${tier}`)() * lines.length);
  const text = worded(lines[(start + turn) % lines.length]!, { artist: state.name, ...songs });
  return { name, town, code, text };
}

const TURNS: readonly TierId[] = ['superfans', 'core', 'casual'];

/** A new comment for the weekly review: "“Rest well.” Amara, Lagos". Not every week has one. */
export function heardThisWeek(): string | undefined {
  if (state.week % SPEAKS_FOR !== 0) return;
  const voice = voiceOf(TURNS[(state.week / SPEAKS_FOR) % TURNS.length]!);
  return voice && `“${voice.text.replace(/“/g, '‘').replace(/”/g, '’')}” ${voice.name}, ${voice.town}`;
}

/** The best of the player's songs. Whose song it is takes longest to find out, so that is only asked of the best. */
function best(isWanted: (song: Song) => boolean, by: (song: Song) => number): Song | undefined {
  let found: Song | undefined;
  for (const song of state.songs)
    if ((!found || by(song) > by(found)) && isWanted(song) && isLedByPlayer(song)) found = song;
  return found;
}

/** Picks a country. The more fans it has, the more likely. */
function placeAt(luck: number): string {
  const markets = marketsByFans();
  const living = markets.reduce((sum, { fans }) => sum + fans, 0);
  let counted = 0;
  for (const { code, fans } of markets) {
    counted += fans;
    if (luck * living < counted) return code;
  }
  return markets[0]!.code;
}
