/*
 * Plays out a deliberate leak: it takes the price, counts the leak on the song, draws one of three
 * outcomes and applies the rewards. Hype goes to the song through raiseHype, while buzz and fans
 * are added to the shared state. The outcome goes back to the caller.
 */
import { handleOf } from '../../../common/accounts';
import { SPECIAL_ACCOUNTS } from '../../../common/outlets.data';
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { uniform } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { raiseHype } from '../hype';

type LeakOutcome = 'viral' | 'discussed' | 'takedown';

export const SNIPPET_LEAK = {
  cash: 3_000,
  bookedAs: 'Promotion',
  activity: 'promotion',
  energy: 50,
  tooPoor: ['Broke', 'Need $3,000 to orchestrate a leak.'],
  tooTired: ['Tired', 'Need 50 Energy.'],
} satisfies Price;

/** Leaks a snippet on purpose. The price is also due if it goes wrong. */
export function leakSnippet(song: Song): LeakOutcome {
  pay({ ...SNIPPET_LEAK, of: song.title });
  song.leakCount = (song.leakCount ?? 0) + 1;
  const luck = uniform(0, 1);
  // A draw of 0.85 goes viral, 0.5 is discussed and 0.2 is taken down, so the chances are about
  // 30, 40 and 30 percent. Exactly 0.7 still counts as discussed, and exactly 0.3 as a takedown.
  const outcome = luck > 0.7 ? 'viral' : luck > 0.3 ? 'discussed' : 'takedown';
  if (outcome === 'viral') goViral(song);
  // A takedown has no branch of its own: the price is paid and the leak counted, without a reward.
  if (outcome === 'discussed') {
    raiseHype(song, 500);
    showToast('Leak Posted', 'Fans are discussing it. (+500 Hype)');
  }
  updateUI();
  return outcome;
}

function goViral(song: Song): void {
  raiseHype(song, 2_500);
  state.buzz += 15;
  state.fans += 300;
  const artist = handleOf(state.name);
  addPostToFeed(
    SPECIAL_ACCOUNTS.smz.name,
    sentence`LEAK ALERT: A snippet of @${artist}'s new track "${song.title}" just surfaced and it sounds FIRE.`,
  );
}
