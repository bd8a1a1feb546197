import { printStory } from '../../common/news';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { reachFrom } from '../../common/post-reach';
import { postOfOthers } from '../../common/posts';
import { type Words, worded } from '../../common/worded';
import { count } from '../../core/numbers';
import { state } from '../../core/state';
import { ARRESTED, ESCAPED, FREED, type PrisonNews } from './press.data';

/** With fewer fans, no one reports that the artist was arrested. */
const KNOWN = 10_000;

/** The gossip press posts it first, and the news follow. Whoever comes back to prison reads something new. */
function tellWorld([first, ...later]: readonly [PrisonNews, ...PrisonNews[]], facts: Words = {}): void {
  if (count(state.fans) < KNOWN) return;
  const before = state.prisonTerms.length - 1;
  const told = before > 0 ? later[(before - 1) % later.length]! : first;
  const [post, headline, body] = told.map((text) => worded(text, { artist: state.name, ...facts }));
  const { smz } = SPECIAL_ACCOUNTS;
  const stats = reachFrom([80_000, 300_000], [5_000, 15_000], [1_000, 4_000], [400, 2_000]);
  postOfOthers(smz, post!, { stats });
  printStory({ headline: headline!, body: body!, source: smz.name, isPlayer: true, facts: {} });
}

export const tellOfArrest = (weeks: number): void => tellWorld(ARRESTED, { weeks });
export const tellOfEscape = (): void => tellWorld(ESCAPED);
/** After a pardon, or when the sentence is over. */
export const tellOfFreedom = (): void => tellWorld(FREED);
