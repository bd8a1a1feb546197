/*
 * Runs an interview about a song, from the payment to what it earns. Starting one pays, draws the
 * questions and sets the session; each answer then moves the session on by one question, and the
 * last one hands it to `finish`. Hype and fans only add up in the session until then, so an
 * interview left halfway costs its price and earns nothing. What they turn into depends on whether
 * the song is out when the interview ends.
 */
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { chance, pick, whole } from '../../../core/chance';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { careerMemory } from '../../../core/this-career';
import { sentence } from '../../../i18n/sentence';
import { livingSong } from '../../catalog/find';
import { raiseHype } from '../hype';
import { queuePostReleasePromo } from '../post-release-push';
import { type PromoAnswer, type PromoQuestion, SONG_INTERVIEW_QUESTIONS } from './questions.data';

/** A question in the words in which it was asked. */
interface AskedQuestion extends Omit<PromoQuestion, 'asks'> {
  /**
   * One wording is picked at the start and kept, so the question doesn't change when the page is
   * drawn again.
   */
  text: string;
}

/**
 * Each answer sets a new object instead of changing this one.
 */
export interface SongInterview {
  songId: number;
  questions: readonly AskedQuestion[];
  /** Equal to the number of questions when the interview is over. */
  qIndex: number;
  hypeGained: number;
  /** Can be negative, because some answers backfire. */
  fansGained: number;
  /** The number of strong answers. */
  score: number;
}

const QUESTIONS = 3;

/** The current interview, or the last one until another begins. It ends with the game. */
export const activeSongIntSession = careerMemory<SongInterview | null>(() => null);

/**
 * The messages repeat the energy as text, so change both together.
 */
const INTERVIEW_PRICE = {
  ahead: { activity: 'promotion', energy: 40, tooTired: ['Tired', 'Need 40 Energy.'] },
  out: { activity: 'promotion', energy: 35, tooTired: ['Tired', 'Need 35 Energy.'] },
} satisfies Record<string, Price>;

export const interviewPrice = (song: Pick<Song, 'status'>): Price =>
  INTERVIEW_PRICE[isReleased(song) ? 'out' : 'ahead'];

/** Starts an interview about a song. One that was left before its end is lost. */
export function startSongPromoInterview(song: Song): void {
  // Paying comes first, so if it throws, the count and the previous session stay as they were.
  pay(interviewPrice(song));
  song.interviewPromoCount = (song.interviewPromoCount ?? 0) + 1;
  activeSongIntSession.set({
    songId: song.id,
    questions: drawQuestions().map((question) => asked(question, song)),
    qIndex: 0,
    hypeGained: 0,
    fansGained: 0,
    score: 0,
  });
  updateUI();
}

function drawQuestions(): PromoQuestion[] {
  // Works on a copy, because `splice` removes each drawn question so that none comes twice. The
  // table needs at least `QUESTIONS` entries.
  const left = [...SONG_INTERVIEW_QUESTIONS];
  return Array.from({ length: QUESTIONS }, () => left.splice(whole(0, left.length - 1), 1)[0]!);
}

/**
 * The title is inserted by a function because a plain replacement string would give signs such as
 * `$&` in a title a special meaning. Only the first `{song}` is replaced.
 */
const asked = ({ asks, ...question }: PromoQuestion, { title }: Song): AskedQuestion => ({
  ...question,
  text: pick(asks)!.replace('{song}', () => `"${title}"`),
});

/** Records the answer to the current question. Without one, the question is skipped. */
export function answerSongPromo(answer?: PromoAnswer): void {
  const interview = activeSongIntSession.value;
  // Also stops calls after the last question, so `finish` can't run twice for one interview.
  if (!interview?.questions[interview.qIndex]) return;
  const { fans, hype } = answer ? effectOf(answer) : { fans: 0, hype: 0 };
  const next = {
    ...interview,
    qIndex: interview.qIndex + 1,
    hypeGained: interview.hypeGained + hype,
    fansGained: interview.fansGained + fans,
    score: interview.score + (fans > 0 ? 1 : 0),
  };
  activeSongIntSession.set(next);
  if (next.qIndex === next.questions.length) finish(next);
}

/**
 * A risky answer with 500 fans and 100 hype backfires with a chance of 0.45 and gives -200 and 0.
 * Otherwise it gives 900 and 180. Rounding goes down, so 33 fans turn into -14 in a backlash.
 */
function effectOf({ fans, hype, risk }: PromoAnswer): { fans: number; hype: number } {
  if (!risk) return { fans, hype };
  if (chance(0.45)) {
    showToast('Backlash!', "That didn't land the way you wanted.", 'warning');
    return { fans: Math.floor(fans * -0.4), hype: 0 };
  }
  showToast('Viral Clip!', 'That answer is trending online!');
  return { fans: Math.floor(fans * 1.8), hype: Math.floor(hype * 1.8) };
}

/**
 * One point for each full 150 hype, so 449 gives 2. The result page uses it too and so shows the
 * same number that `finish` adds.
 */
export const buzzOf = ({ hypeGained }: SongInterview): number => Math.floor(hypeGained / 150);

function finish(interview: SongInterview): void {
  const song = livingSong(interview.songId);
  // If the song is gone by now, everything gathered is dropped.
  if (!song) return;
  const { hypeGained } = interview;
  // A backlash can cancel fans won by other answers, but the total never takes any away. With 300
  // hype and 1000 fans, a released song queues a push of 500, while an unreleased one gets 300
  // hype and the player 300 fans and 2 buzz.
  const fans = Math.max(0, interview.fansGained);
  if (isReleased(song)) queuePostReleasePromo(song, 'interview', hypeGained + 0.2 * fans);
  else {
    raiseHype(song, hypeGained);
    state.fans += Math.floor(0.3 * fans);
    state.buzz += buzzOf(interview);
  }
  addPostToFeed(
    'FanAccount',
    sentence`${state.name} gave a fire interview about "${song.title}"! 🎤 Can't wait for this.`,
  );
  updateUI();
}

/**
 * Needs only the title and leaves the session alone, so it works the same after the interview has
 * ended.
 */
export function shareSongInterview({ title }: Song): void {
  addPostToFeed(state.name, sentence`Just wrapped an interview about '${title}'. It's coming. 🎤`, {
    byHand: 'shared',
  });
  showToast('Shared', 'Posted to feed.');
  updateUI();
}
