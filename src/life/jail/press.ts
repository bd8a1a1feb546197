import { printStory } from '../../common/news';
import { SPECIAL_ACCOUNTS } from '../../common/outlets.data';
import { addPostToFeed } from '../../common/posts';
import { count } from '../../core/numbers';
import { state } from '../../core/state';

/** With fewer fans, no one reports that the artist was arrested. */
const KNOWN = 10_000;

/** The gossip press posts it first, and the news follow. */
function tellWorld(post: string, headline: string, body: string): void {
  if (count(state.fans) < KNOWN) return;
  const { name } = SPECIAL_ACCOUNTS.smz;
  addPostToFeed(name, post);
  printStory({ headline, body, source: name, isPlayer: true, facts: {} });
}

export const tellOfArrest = (weeks: number): void =>
  tellWorld(
    `BREAKING: ${state.name} has been arrested and faces ${weeks} weeks in prison.`,
    `${state.name} has been arrested`,
    `The sentence is ${weeks} weeks. The studio is booked for nobody, and the neighbors report an unusual silence.`,
  );

export const tellOfEscape = (): void =>
  tellWorld(
    `BREAKING: ${state.name} has broken out of prison.`,
    `${state.name} has broken out of prison`,
    'There was a riot, and then there was an open gate. The guards have counted twice.',
  );

/** After a pardon, or when the sentence is over. */
export const tellOfFreedom = (): void =>
  tellWorld(
    `JUST IN: ${state.name} is out of prison.`,
    `${state.name} is out of prison`,
    'First came a long breath, then a burger. The songs about it are expected shortly.',
  );
