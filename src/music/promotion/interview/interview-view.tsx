/*
 * Draws the interview about a song from the live session: the current question while some are
 * left, then the result. It keeps no state of its own. An answer goes to `answerSongPromo`, which
 * replaces the session, and the new session decides what is drawn next. Outlet, progress and mood
 * are all worked out from the session's index and totals.
 */
import { formatCompact } from '../../../core/format';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import type { Mood } from '../../../data/moods';
import { inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { goBack } from '../../../shell/router/path';
import { Avatar } from '../../../ui/avatar';
import { CoverGlow } from '../../../ui/cover-glow';
import { EmptyState } from '../../../ui/empty-state';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { useLive } from '../../../ui/use-live';
import { livingSong } from '../../catalog/find';
import {
  activeSongIntSession,
  answerSongPromo,
  buzzOf,
  type SongInterview,
  shareSongInterview,
} from './interview';
import css from './interview.module.css';
import { Progress, QuestionPage, ResultPage } from './interview-pages';

/**
 * The order decides who asks which question, and the ids choose the interviewer's picture and
 * room.
 */
const OUTLETS = [
  { id: 'room', name: 'The Interview Room', icon: 'microphone' },
  { id: 'vibe', name: 'Vibe Check Media', icon: 'headphones' },
  { id: 'plug', name: 'The Plug Weekly', icon: 'newspaper' },
] as const;

/** Three outlets interview the player about a song. */
export function SongInterviewView() {
  // The session holds only the song's id, so the song is looked up at each drawing. If it can't be
  // found, the empty page appears even though a session is set.
  const interview = useLive(activeSongIntSession);
  const song = interview && livingSong(interview.songId);
  return (
    <div class={css.page}>
      <CoverGlow src={song?.coverArt} />
      {!song ? (
        <>
          <ScreenHeader title="Interview" />
          <EmptyState icon="microphone" title="No interview right now." />
        </>
      ) : interview.qIndex < interview.questions.length ? (
        <Question interview={interview} song={song} />
      ) : (
        <Result interview={interview} song={song} />
      )}
    </div>
  );
}

/** How the answers so far were received. */
function moodAfter({ qIndex, fansGained, score }: SongInterview): Mood {
  // Needed before the last test, because at the start the score and the index are both 0, which
  // would count as eager.
  if (qIndex === 0) return 'interested';
  if (fansGained < 0) return 'offended';
  // Equal only if every answer so far won fans. With +100 fans and then -40, the total is 60 and
  // not negative, but the score is 1 after two questions, so the mood is hesitant.
  return score === qIndex ? 'eager' : 'hesitant';
}

function Question({ interview, song }: { interview: SongInterview; song: Song }) {
  const { qIndex, questions } = interview;
  // The `!` holds because the parent draws this only while `qIndex` is below the number of
  // questions.
  const { tag, text, answers } = questions[qIndex]!;
  // With three questions each outlet asks one. The remainder starts again at the first outlet if
  // there are ever more.
  const outlet = OUTLETS[qIndex % OUTLETS.length]!;
  const name = getPlayerPlatformName();
  return (
    <>
      <Progress done={qIndex / questions.length} />
      <ScreenHeader
        title={
          <>
            <Icon name={outlet.icon} class="mr-1.5 text-violet-light" />
            {outlet.name}
          </>
        }
        line={`Q${qIndex + 1}/${questions.length} · "${song.title}"`}
        isNews
        trailing={<Avatar name={name} picture={getPlayerPlatformAvatar()} size={34} />}
      />
      <QuestionPage
        key={qIndex}
        by={{ outlet: outlet.id, mood: moodAfter(interview) }}
        tag={tag}
        asked={text}
        answers={answers}
        onAnswer={answerSongPromo}
        skipLabel="Pass on this question"
      />
    </>
  );
}

/**
 * The 3 means that all questions went well, so it has to change along with `QUESTIONS` in the
 * interview's logic. A score of 1 or 2 is decent, and 0 also covers an interview in which every
 * question was skipped.
 */
const ratingOf = (score: number) =>
  score === 3
    ? { name: 'Outstanding', icon: 'fire', tone: 'text-up' }
    : score === 0
      ? { name: 'Rough', icon: 'circle-xmark', tone: 'text-down' }
      : { name: 'Decent', icon: 'star-half-stroke', tone: 'text-gold' };

function Result({ interview, song }: { interview: SongInterview; song: Song }) {
  const { score, questions, fansGained, hypeGained } = interview;
  const rating = ratingOf(score);
  // Leaves the page right after posting, so the button isn't left there for a second post.
  const share = () => {
    shareSongInterview(song);
    goBack();
  };
  // The figures follow what `finish` does: a released song gets a push queued, an unreleased one
  // gets hype and buzz. Audience interest is the plain total, so it can be below zero, while
  // `finish` counts such a total as 0. The plus sign is therefore added only above zero.
  const figures = isReleased(song)
    ? ([
        ['Audience interest', `${fansGained > 0 ? '+' : ''}${formatCompact(fansGained)}`],
        ['Next-week reach', 'Queued'],
      ] as const)
    : ([
        ['Hype Built', `+${formatCompact(hypeGained)}`],
        ['Buzz', `+${buzzOf(interview)}`],
      ] as const);
  // The person shown is the one who asked the last question, which is index 2 of three. By now
  // `qIndex` equals the number of questions, so the mood takes in all answers.
  return (
    <ResultPage
      by={{ outlet: OUTLETS[(questions.length - 1) % OUTLETS.length]!.id, mood: moodAfter(interview) }}
      icon={rating.icon}
      look={rating.tone}
      title="Interview Done"
      line={sentence`"${song.title}" · ${score}/${questions.length} strong answers`}
      rated={inSense('Performance', 'results')}
      rating={rating.name}
      tone={rating.tone}
      figures={figures}
    >
      <PlainButton onClick={share}>Share</PlainButton>
      <MainButton onClick={goBack}>Done</MainButton>
    </ResultPage>
  );
}
