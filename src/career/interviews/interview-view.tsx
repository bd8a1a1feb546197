/*
 * Shows the running interview, from the first question to the result. `InterviewView` follows the
 * shared session and chooses the page by `qIndex`. An answer goes to `answerInterview`, and the
 * changed session then brings the next page. Fans and buzz are added up in the session, so the
 * pages here only read them.
 */
import { useEffect } from 'preact/hooks';
import { formatCompact, withSign } from '../../core/format';
import { open } from '../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import type { Mood } from '../../data/moods';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { Progress, QuestionPage, ResultPage } from '../../music/promotion/interview/interview-pages';
import { Avatar } from '../../ui/avatar';
import { EmptyState } from '../../ui/empty-state';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { ScreenHeader } from '../../ui/screen-header';
import { useLive } from '../../ui/use-live';
import {
  activeIntSession,
  answerInterview,
  gradeOf,
  type InterviewSession,
  leaveInterview,
  QUESTIONS_ASKED,
  shareInterviewClip,
} from './interview';
import css from './interviews.module.css';

/** An interview with three questions. */
export function InterviewView() {
  // Empty if no interview is running, for example when the view is opened without one.
  const session = useLive(activeIntSession);
  // Whoever leaves before the end has lost the interview.
  useEffect(() => leaveInterview, []);
  // The index starts at 0 and also tells how many questions are done. Once it reaches
  // `QUESTIONS_ASKED`, no question is left and the result follows.
  return (
    <div class="relative flex h-full flex-col bg-night">
      {!session ? (
        <>
          <ScreenHeader title="Interview" />
          <EmptyState icon="microphone" title="No interview right now." />
        </>
      ) : session.qIndex < QUESTIONS_ASKED ? (
        <Question session={session} />
      ) : (
        <Result session={session} />
      )}
    </div>
  );
}

/** How the answers so far were received. */
function moodAfter({ qIndex, fansGained }: InterviewSession): Mood {
  // Nothing has been answered yet, so the 0 fans say nothing about the mood. Without this line the
  // comparison below would give “eager”, as 0 is at least 0.
  if (qIndex === 0) return 'interested';
  if (fansGained < 0) return 'offended';
  // Asks for an average of 10 fans per question: after two questions, 20 make the interviewer
  // eager and 19 only hesitant.
  return fansGained >= 10 * qIndex ? 'eager' : 'hesitant';
}

function Question({ session }: { session: InterviewSession }) {
  // Both totals cover the answers before this question, so the header shows them only from the
  // second question on.
  const { data, question, qIndex, fansGained, buzzGained } = session;
  const { name, icon, color } = data.outlet;
  // The progress counts finished questions, so it is 0 during the first. The key of the question
  // page changes with each question, which makes a new page and keeps nothing from the last answer
  // on it.
  return (
    <>
      <Progress done={qIndex / QUESTIONS_ASKED} />
      <ScreenHeader
        title={sentence`Question ${qIndex + 1} of ${QUESTIONS_ASKED}`}
        line={
          qIndex > 0
            ? sentence`${withSign(fansGained)} fans · ${withSign(buzzGained)} buzz so far`
            : "You're live"
        }
        isNews
      />
      <div class={css.guests}>
        <p>
          <Icon name={icon} class={`${css.face} ${color}`} />
          {name}
        </p>
        <Icon name="microphone" class="text-[18px] text-ink-3" />
        <p>
          <Avatar name={getPlayerPlatformName()} picture={getPlayerPlatformAvatar()} size={38} />
          You
        </p>
      </div>
      <QuestionPage
        key={qIndex}
        by={{ outlet: data.outlet.id, mood: moodAfter(session) }}
        tag={question.tag}
        asked={`“${question.q}”`}
        answers={question.answers}
        onAnswer={answerInterview}
        skipLabel="Skip Question (No Impact)"
      />
    </>
  );
}

/** Only what was won has a sign of its own. */
const won = (total: number): string => `${total > 0 ? '+' : ''}${formatCompact(total)}`;

/**
 * Colours for the grades that `gradeOf` can give.
 */
const TONES = { Positive: 'text-up', Mixed: 'text-gold', Disaster: 'text-down' };

/**
 * The last page, with the grade and both totals.
 */
function Result({ session }: { session: InterviewSession }) {
  const { data, fansGained, buzzGained } = session;
  const { name, icon, color } = data.outlet;
  // Only the fans decide the grade; buzz is shown but doesn't count towards it.
  const grade = gradeOf(fansGained);
  // The mood is judged here over all questions: with three of them, it takes 30 fans for an eager
  // face. Closing opens the hub.
  return (
    <ResultPage
      by={{ outlet: data.outlet.id, mood: moodAfter(session) }}
      icon={icon}
      look={color}
      title="Interview Wrapped"
      line={`with ${name}`}
      rated="Performance Rating"
      rating={inSense(grade, 'an interview')}
      tone={TONES[grade]}
      figures={[
        ['Fan Reaction', won(fansGained)],
        ['Buzz Generated', won(buzzGained)],
      ]}
    >
      <PlainButton onClick={shareInterviewClip}>Share Clip</PlainButton>
      <MainButton onClick={() => open('openInterviewHub')}>Close</MainButton>
    </ResultPage>
  );
}
