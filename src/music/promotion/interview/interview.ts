import { refuseUnlessFreeToPost } from '../../../common/chirp-account';
import { addPostToFeed } from '../../../common/posts';
import { type Price, pay } from '../../../common/price';
import { worded } from '../../../common/worded';
import { chance, pick } from '../../../core/chance';
import { isEnergyUnlimited } from '../../../core/energy';
import { open, showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { unfinished } from '../../../core/unfinished';
import { sentence } from '../../../i18n/sentence';
import { whenFree } from '../../../shell/overlays/modal';
import { livingSong } from '../../catalog/find';
import { raiseHype } from '../hype';
import { queuePostReleasePromo } from '../post-release-push';
import { countPromotion, placeInWeek } from '../repeated';
import { FAN_HEARS, FAN_WAITS } from './fan-posts.data';
import { type PromoAnswer, type PromoQuestion, SONG_INTERVIEW_QUESTIONS } from './questions.data';

/** A question in the words in which it was asked. */
interface AskedQuestion extends Omit<PromoQuestion, 'asks'> {
  text: string;
}

export interface SongInterview {
  songId: number;
  week: number;
  questions: readonly AskedQuestion[];
  /** Equal to the number of questions when the interview is over. */
  qIndex: number;
  hypeGained: number;
  /** Can be negative, because some answers backfire. */
  fansGained: number;
  /** The number of strong answers. */
  score: number;
  /** 2 for the second interview about a song in a week. */
  nth: number;
}

const QUESTIONS = 3;

/** The current interview, or the last one until another begins. */
export const activeSongIntSession = unfinished<SongInterview>('songInterview', {
  least: { songId: 0, week: 0, questions: [], qIndex: 0, hypeGained: 0, fansGained: 0, score: 0, nth: 1 },
  signed: ['hypeGained', 'fansGained', 'fans', 'hype'],
  lists: {
    questions: {
      least: { tag: '', text: '' },
      lists: { answers: { least: { text: '', style: '', fans: 0, hype: 0 } } },
    },
  },
  aboutSong: true,
});

export function isSongInterviewRunning(): boolean {
  const interview = activeSongIntSession.value;
  return interview?.week === state.week && interview.qIndex < interview.questions.length;
}

/** Reopens an interview that was interrupted because the phone closed the game. */
export function resumeSongInterview(): void {
  if (!isSongInterviewRunning()) return;
  whenFree(() => isSongInterviewRunning() && open('song-interview'));
}

export const leaveSongInterview = (): void => activeSongIntSession.set(null);

export const INTERVIEW_PRICE = {
  ahead: { activity: 'promotion', energy: 40, tooTired: ['Tired', 'Need 40 Energy.'] },
  out: { activity: 'promotion', energy: 35, tooTired: ['Tired', 'Need 35 Energy.'] },
} satisfies Record<string, Price>;

export const interviewPrice = (song: Pick<Song, 'status'>): Price =>
  INTERVIEW_PRICE[isReleased(song) ? 'out' : 'ahead'];

const MOST_A_WEEK = 3;

/** Only energy limits how much an artist can do in a week. Without that limit, they could talk to the press for ever. */
export function checkInterviews(): void {
  if (isEnergyUnlimited() && placeInWeek('interview') > MOST_A_WEEK) {
    throw new Refusal(
      'Enough Said',
      "You've given three interviews this week. The press wants to hear something new first.",
      'Three interviews this week',
    );
  }
}

/** Starts an interview about a song, or leads back to the one that has already begun and is paid. */
export function startSongPromoInterview(song: Song): void {
  if (isSongInterviewRunning()) return;
  checkInterviews();
  pay(interviewPrice(song));
  song.interviewPromoCount = (song.interviewPromoCount ?? 0) + 1;
  const questions = drawQuestions().map((question) => asked(question, song));
  const { week } = state;
  activeSongIntSession.set({
    songId: song.id,
    week,
    questions,
    qIndex: 0,
    hypeGained: 0,
    fansGained: 0,
    score: 0,
    nth: countPromotion('interview'),
  });
  updateUI();
}

/** Picks questions that weren't in the last interview. */
function drawQuestions(): PromoQuestion[] {
  const last = activeSongIntSession.value?.questions.map(({ tag }) => tag) ?? [];
  const left = SONG_INTERVIEW_QUESTIONS.filter(({ tag }) => !last.includes(tag));
  const drawn: PromoQuestion[] = [];
  while (drawn.length < QUESTIONS) {
    const next = pick(left.filter((question) => !drawn.includes(question)));
    if (next) drawn.push(next);
  }
  return drawn;
}

const asked = ({ asks, ...question }: PromoQuestion, { title }: Song): AskedQuestion => ({
  ...question,
  text: pick(asks)!.replace('{song}', () => `"${title}"`),
});

/** Records the answer to the current question. Without one, the question is skipped. */
export function answerSongPromo(answer?: PromoAnswer): void {
  const interview = activeSongIntSession.value;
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

function effectOf({ fans, hype, risk }: PromoAnswer): { fans: number; hype: number } {
  if (!risk) return { fans, hype };
  if (chance(0.45)) {
    showToast('Backlash!', "That didn't land the way you wanted.", 'warning');
    return { fans: Math.floor(fans * -0.4), hype: 0 };
  }
  showToast('Viral Clip!', 'That answer is trending online!');
  return { fans: Math.floor(fans * 1.8), hype: Math.floor(hype * 1.8) };
}

export const buzzOf = ({ hypeGained, nth }: SongInterview): number => Math.floor(hypeGained / 150 / nth);

function finish(interview: SongInterview): void {
  const song = livingSong(interview.songId);
  if (!song) return;
  const { hypeGained } = interview;
  const fans = Math.max(0, interview.fansGained);
  if (isReleased(song)) queuePostReleasePromo(song, 'interview', hypeGained + 0.2 * fans);
  else {
    raiseHype(song, hypeGained);
    state.fans += Math.floor((0.3 * fans) / interview.nth);
    state.buzz += buzzOf(interview);
  }
  const said = pick(isReleased(song) ? FAN_HEARS : FAN_WAITS);
  addPostToFeed('FanAccount', worded(said, { name: state.name, song: song.title }));
  updateUI();
}

export function shareSongInterview(song: Song): void {
  refuseUnlessFreeToPost();
  const when = isReleased(song) ? "It's out" : "It's coming";
  addPostToFeed(state.name, sentence`Just wrapped an interview about '${song.title}'. ${when}. 🎤`, {
    byHand: true,
  });
  showToast('Shared', 'Posted to feed.');
  updateUI();
}
