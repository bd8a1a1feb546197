import { formatCompact } from '../../core/format';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { MODEL_CONFIG } from '../model/model-config.data';
import { log, type Week } from './week';

/** After this many silent weeks, fans begin to leave. After `FORGOTTEN` weeks, not even a comeback interests them. */
const PATIENCE = 208;
const FORGOTTEN = 260;

/** Applies the effects of not posting, whether by choice or because of a suspension, and of a return after that. */
export function sufferSilence(week: Week): void {
  state.ghostingWeeks = week.artistActivityThisWeek ? 0 : state.ghostingWeeks + 1;
  state._activeThisWeek = false;
  loseWaitingFans(week);
  if (state.chirpBanned && !state.chirpPermaBanned) loseChirpFans(week);
  if (state.ghostingWeeks === 0) turnTalkIntoBuzz(week);
}

/** The share of the fans who leave that also stops following. */
const FOLLOWING = [
  ['instapicFollowers', 0.5],
  ['chirpFollowers', 0.3],
  ['cliptokFollowers', 0.2],
] as const;

function loseWaitingFans(week: Week): void {
  const lost = Math.floor(state.fans * ghostingLoss(state.ghostingWeeks, week.releasedSongsCount));
  if (lost > 0) {
    lose('fans', lost);
    for (const [account, follow] of FOLLOWING) lose(account, follow * lost);
    log(week, 'fade', sentence`📉 Lost ${formatCompact(lost)} fans — post something to stop the bleed.`);
  }
  if (state.ghostingWeeks === FORGOTTEN && state.ghostPenaltySongs === 0) {
    state.ghostPenaltySongs = 2;
    week.weeklyEventsLog.push({
      kind: 'severe',
      isLoud: true,
      parts: ['⚠️ Fans are moving on. Next 2 releases will underperform.'],
    });
  }
}

/** The share of fans lost in a week. The more songs an artist has released, the fewer leave. */
export function ghostingLoss(silentWeeks: number, releasedSongs: number): number {
  if (silentWeeks <= PATIENCE) return 0;
  return Math.min(0.03, (silentWeeks - PATIENCE) * 0.003) * (1 - Math.min(0.8, releasedSongs * 0.04));
}

function loseChirpFans(week: Week): void {
  const weeks = Math.max(1, state.week - (state.chirpBanWeek || state.week));
  const lost = Math.floor(state.fans * 0.005 * Math.min(weeks, 4));
  if (lost <= 0) return;
  lose('fans', lost);
  lose('chirpFollowers', state.chirpFollowers * 0.04);
  log(week, 'cost', sentence`🚫 Chirp ban: -${formatCompact(lost)} fans this week.`);
}

type Audience = 'fans' | 'instapicFollowers' | 'chirpFollowers' | 'cliptokFollowers';

function lose(audience: Audience, people: number): void {
  state[audience] = Math.max(0, state[audience] - Math.floor(people));
}

/** What people say about leaked music turns into buzz as soon as the artist shows up. */
function turnTalkIntoBuzz(week: Week): void {
  const { hypePool = 0 } = state;
  if (hypePool <= 0 || week.isBuzzFrozen) return;
  const buzz = Math.floor(hypePool * 0.5) + MODEL_CONFIG.BUZZ_INJECT.comeback;
  state.buzz += buzz;
  state.hypePool = 0;
  log(week, 'hype', sentence`🔥 Comeback Hype! +${formatCompact(buzz)} Buzz!`);
}
