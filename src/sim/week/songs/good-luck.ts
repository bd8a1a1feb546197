import { chance, uniform } from '../../../core/chance';
import { formatCompact } from '../../../core/format';
import type { Difficulty } from '../../../core/record/identity';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { MODEL_CONFIG } from '../../model/model-config.data';
import { log, type Week } from '../week';

type Odds = Record<'normal' | 'hard' | 'extreme', number>;

const TREND_ODDS: Odds = { normal: 0.01, hard: 0.001, extreme: 0.0003 };
const PULL_ODDS: Odds = { normal: 0.028, hard: 0.004, extreme: 0.001 };
/** From this buzz on, old songs are played more. */
const HYPE = 500;

/** Older songs can be rediscovered by luck. Returns the streams after that. */
export function meetLuck(song: Song, age: number, streams: number, week: Week): number {
  const title = `"${song.title}"`;
  if (age >= 4 && age <= 52 && chance(oddsOf(TREND_ODDS))) trendAgain(song, title, week);
  if (age >= 4 && age <= 30 && state.buzz > HYPE && chance(oddsOf(PULL_ODDS))) {
    log(week, 'hype', sentence`📈 Your hype is pulling ${title} back up!`);
    return streams * uniform(1.3, 2);
  }
  return streams;
}

/** The player sees the posts about it at once. The streams rise from next week on. */
function trendAgain(song: Song, title: string, week: Week): void {
  const buzz = MODEL_CONFIG.BUZZ_INJECT.viral;
  state.buzz += buzz;
  song.destinyFactor *= 1.1;
  const line = week.isBuzzFrozen
    ? sentence`🔥 ${title} is trending again on ClipTok!`
    : sentence`🔥 ${title} is trending again on ClipTok! +${formatCompact(buzz)} Buzz`;
  log(week, 'good', line);
}

const oddsOf = (odds: Odds): number => odds[hardOnly(state.difficulty)];

const hardOnly = (difficulty: Difficulty) =>
  difficulty === 'hard' || difficulty === 'extreme' ? difficulty : 'normal';
