import { refuseOnBreak } from '../../common/career-guard';
import { addPostToFeed } from '../../common/posts';
import { conversationIn } from '../../common/read-lately';
import { chance, pick } from '../../core/chance';
import { now } from '../../core/clock';
import { formatCompact, formatMoney } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import { isReleased } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import type { InterviewRequest, InterviewResult } from '../../core/record/stage';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { INTERVIEW_QUESTIONS, type InterviewAnswer, type InterviewQuestion } from './questions.data';

export interface InterviewSession {
  data: InterviewRequest;
  /** What is asked now, with the names and figures of the career in it. */
  question: InterviewQuestion;
  /** Questions that are behind the player. */
  qIndex: number;
  fansGained: number;
  buzzGained: number;
}

export const QUESTIONS_ASKED = 3;

/** The running interview, and the last one until the next begins. */
export const activeIntSession = careerMemory<InterviewSession | null>(() => null);

/** Once it has begun the outlet has had its chance, whether the player stays to the end or not. */
export function startInterview(id: number): boolean {
  const { scheduled } = state.interviews;
  const data = scheduled.find((each) => each.id === id);
  if (!data) return false;
  refuseOnBreak('promotion');
  scheduled.splice(scheduled.indexOf(data), 1);
  state.interviews.running = data;
  activeIntSession.set({ data, question: drawQuestion(data, 0), qIndex: 0, fansGained: 0, buzzGained: 0 });
  updateUI();
  return true;
}

export const isInterviewRunning = (): boolean =>
  activeIntSession.value !== null && activeIntSession.value.qIndex < QUESTIONS_ASKED;

export function leaveInterview(): void {
  delete state.interviews.running;
  activeIntSession.set(null);
}

/** The game ended in the middle of it, not the player: the outlet asks them back. */
export function resumeInterview(): void {
  const { running, scheduled } = state.interviews;
  if (!running) return;
  delete state.interviews.running;
  scheduled.unshift(running);
}

/** Gives this answer to what is being asked; none at all skips it. */
export function answerInterview(answer?: InterviewAnswer): void {
  const session = activeIntSession.value;
  if (!session || !isInterviewRunning()) return;
  const { fan, buzz } = answer ? effectOf(answer) : { fan: 0, buzz: 0 };
  const next = {
    ...session,
    qIndex: session.qIndex + 1,
    fansGained: session.fansGained + fan,
    buzzGained: session.buzzGained + buzz,
  };
  const isOver = next.qIndex === QUESTIONS_ASKED;
  activeIntSession.set(isOver ? next : { ...next, question: drawQuestion(next.data, next.qIndex) });
  if (isOver) finishInterview(next);
}

function effectOf({ fan, buzz, risk }: InterviewAnswer): Pick<InterviewAnswer, 'fan' | 'buzz'> {
  if (!risk) return { fan, buzz };
  if (chance(0.5)) {
    showToast('Viral Moment!', 'The clip is trending.');
    return { fan: 2 * fan, buzz: 2 * buzz };
  }
  showToast('Backlash', "Fans didn't like that.");
  return { fan: -fan, buzz: 0 };
}

function finishInterview({ data: { outlet }, fansGained, buzzGained }: InterviewSession): void {
  state.fans = Math.max(0, state.fans + fansGained);
  state.buzz += buzzGained;
  delete state.interviews.running;
  state.interviews.archive.unshift({
    outlet,
    date: new Date(now()).toLocaleDateString(),
    week: state.week,
    result: gradeOf(fansGained),
    stats: { fans: fansGained, buzz: buzzGained },
  });
  updateUI();
}

/** The fans alone say how it went. */
export const gradeOf = (fansGained: number): InterviewResult['result'] =>
  fansGained > 20 ? 'Positive' : fansGained < 0 ? 'Disaster' : 'Mixed';

/** Nothing that somebody else has asked lately, as long as there is anything else. */
function drawQuestion({ id }: InterviewRequest, place: number): InterviewQuestion {
  const fitting = INTERVIEW_QUESTIONS.filter(({ needs }) => !needs || HAS[needs]());
  const asked = fitting.map(({ q }) => q);
  const conversation = conversationIn(`interview ${id}, question ${place}`);
  const q = pick(conversation.newOf(asked)) ?? conversation.oldestOf(asked);
  conversation.say(q!);
  const question = fitting.find((each) => each.q === q)!;
  const answered = (answer: InterviewAnswer) => ({ ...answer, text: fillIn(answer.text) });
  const [first, second, third] = question.answers;
  return {
    ...question,
    q: fillIn(question.q),
    answers: [answered(first), answered(second), answered(third)],
  };
}

const qualityOfTop = () => topSong()?.quality ?? 0;

const HAS: Record<NonNullable<InterviewQuestion['needs']>, () => boolean> = {
  song: () => topSong() !== undefined,
  'good song': () => qualityOfTop() >= 60,
  'praised song': () => qualityOfTop() >= 75,
  fans: () => state.fans >= 100,
  wealth: () => state.netWorth >= 100_000,
  tour: () => state.tourHistory.length > 0 || state.tour.phase === 'on_road',
};

const FROM_CAREER: Record<string, () => string> = {
  song: () => `"${topSong()?.title}"`,
  fans: () => formatCompact(state.fans),
  cash: () => formatMoney(state.netWorth),
  asset: () => state.assets.find(({ type }) => type === 'vehicle')?.name ?? 'luxury car',
};

const fillIn = (text: string): string =>
  text.replace(/\{(\w+)\}/, (whole, name: string) => FROM_CAREER[name]?.() ?? whole);

/** Of two songs with the same streams the newer one. */
const topSong = (): Song | undefined =>
  state.songs
    .filter(isReleased)
    .reduce<Song | undefined>((top, song) => (top && top.streams > song.streams ? top : song), undefined);

/** Every tap posts again. */
export function shareInterviewClip(): void {
  const session = activeIntSession.value;
  if (!session) return;
  refuseOnBreak('social');
  const { name } = session.data.outlet;
  addPostToFeed(state.name, `Just had a chat with ${name}. Watch the full interview now! 🎥`, {
    byHand: true,
  });
  showToast('Shared', 'Posted to feed.');
  updateUI();
}
