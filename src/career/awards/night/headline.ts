/*
 * Turns the player's result at a ceremony into one sentence. The counts of wins and nominations
 * come from the season's lists through `playersNight`, they choose a group of templates, and one
 * template is drawn by chance and filled in.
 */
import { worded } from '../../../common/worded';
import { pick } from '../../../core/chance';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { theShow } from '../the-show';
import { type NightHere, playersNight } from './night';

/** What the night was for the player, by result. `{show}` includes its article. */
const HEADLINES = {
  many: [
    '{player} [DOMINATES|DOMINATE] {show}. {wins} wins in one night — historic.',
    'CLEAN SWEEP: {player} [takes|take] home {wins} awards at {show}.',
  ],
  some: ['{player} [wins|win] {wins} awards at {show}.', 'Big night for {player} at {show} — {wins} wins!'],
  one: ['{player} [wins|win] 1 award at {show}.', 'Big night for {player} at {show} — 1 win!'],
  none: [
    '{player} [was|were] nominated {nominated}x at {show} but went home empty-handed.',
    'So close — {player} came up short at {show} this year.',
  ],
  guest: ['{player} attended {show}. No nominations this year.'],
} as const;

export function headlineOf(here: NightHere): string {
  const { won, nominated } = playersNight(here);
  // Each check relies on the ones before it having failed, so their order matters. 4 wins give
  // `many`, 2 or 3 give `some` and 1 gives `one`. Nominations are looked at only without a win, so
  // 0 wins from 2 nominations give `none`.
  const group = won > 3 ? 'many' : won > 1 ? 'some' : won > 0 ? 'one' : nominated > 0 ? 'none' : 'guest';
  return worded(pick<string>(HEADLINES[group])!, {
    player: getPlayerPlatformName(),
    show: theShow(here.show),
    wins: won,
    nominated,
  });
}
