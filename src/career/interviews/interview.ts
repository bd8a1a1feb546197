import { refuseOnBreak } from '../../common/career-guard';
import { addPostToFeed } from '../../common/posts';
import { chance, pick } from '../../core/chance';
import { now } from '../../core/clock';
import { formatCompact, formatMoney } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { careerMemory } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import type { InterviewRequest, InterviewResult } from './record';
import './record';
import { INTERVIEW_QUESTIONS, type InterviewAnswer, type InterviewQuestion } from './questions.data';

export interface InterviewSession {
  data: InterviewRequest;
  /** The current question, with names and figures filled in. */
  question: InterviewQuestion;
  /** The number of questions that are done. */
  qIndex: number;
  fansGained: number;
  buzzGained: number;
}

export const QUESTIONS_ASKED = 3;

/** The current interview, or the last one until another begins. */
export const activeIntSession = careerMemory<InterviewSession | null>(() => null);

/** Starts an interview. It is over for this outlet even if the player leaves early. */
export function startInterview(id: number): boolean {
  const { scheduled } = state.interviews;
  const data = scheduled.find((each) => each.id === id);
  if (!data) return false;
  refuseOnBreak('promotion');
  scheduled.splice(scheduled.indexOf(data), 1);
  state.interviews.running = data;
  activeIntSession.set({ data, question: drawQuestion(), qIndex: 0, fansGained: 0, buzzGained: 0 });
  updateUI();
  return true;
}

export const isInterviewRunning = (): boolean =>
  activeIntSession.value !== null && activeIntSession.value.qIndex < QUESTIONS_ASKED;

export function leaveInterview(): void {
  delete state.interviews.running;
  activeIntSession.set(null);
}

/** Reopens an interview that was interrupted because the phone closed the game. */
export function resumeInterview(): void {
  const { running, scheduled } = state.interviews;
  if (!running) return;
  delete state.interviews.running;
  scheduled.unshift(running);
}

/** Records the answer to the current question. Without one, the question is skipped. */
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
  activeIntSession.set(isOver ? next : { ...next, question: drawQuestion() });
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

/** The result depends only on the change in fans. */
export const gradeOf = (fansGained: number): InterviewResult['result'] =>
  fansGained > 20 ? 'Positive' : fansGained < 0 ? 'Disaster' : 'Mixed';

function drawQuestion(): InterviewQuestion {
  const question = pick(INTERVIEW_QUESTIONS);
  const answered = (answer: InterviewAnswer) => ({ ...answer, text: fillIn(answer.text) });
  const [first, second, third] = question.answers;
  return {
    ...question,
    q: fillIn(question.q),
    answers: [answered(first), answered(second), answered(third)],
  };
}

const FROM_CAREER: Record<string, () => string> = {
  song: topSong,
  fans: () => formatCompact(state.fans),
  cash: () => formatMoney(state.netWorth),
  asset: () => state.assets.find(({ type }) => type === 'vehicle')?.name ?? 'luxury car',
};

const fillIn = (text: string): string =>
  text.replace(/\{(\w+)\}/, (whole, name: string) => FROM_CAREER[name]?.() ?? whole);

/** The song with the most streams. If two are equal, the one further down the list. */
function topSong(): string {
  const top = state.songs.reduce<Song | undefined>(
    (best, song) => (best && best.streams > song.streams ? best : song),
    undefined,
  );
  return top ? `"${top.title}"` : 'your latest single';
}

/** Posts a clip of the interview. The player can do this repeatedly. */
export function shareInterviewClip(): void {
  const session = activeIntSession.value;
  if (!session) return;
  const { name } = session.data.outlet;
  addPostToFeed(state.name, sentence`Just had a chat with ${name}. Watch the full interview now! 🎥`, {
    byHand: 'shared',
  });
  showToast('Shared', 'Posted to feed.');
  updateUI();
}
