import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../../core/player-profile';
import type { Song } from '../../../core/record/song';
import { goBack } from '../../../shell/router/path';
import { Avatar } from '../../../ui/avatar';
import { CoverGlow } from '../../../ui/cover-glow';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { MainButton } from '../../../ui/main-button';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { textSize } from '../../../ui/text-size';
import { useLive } from '../../../ui/use-live';
import { songWith } from '../../catalog/find';
import {
  activeSongIntSession,
  answerSongPromo,
  buzzOf,
  type SongInterview,
  shareSongInterview,
} from './interview';
import css from './interview.module.css';

const OUTLETS = [
  { name: 'The Interview Room', icon: 'microphone' },
  { name: 'Vibe Check Media', icon: 'headphones' },
  { name: 'The Plug Weekly', icon: 'newspaper' },
] as const;

/** Three outlets ask about one song. */
export function SongInterviewView() {
  const interview = useLive(activeSongIntSession);
  const song = interview && songWith(interview.songId);
  return (
    <div class={css.page}>
      <CoverGlow src={song?.coverArt} />
      {!song ? (
        <>
          <ScreenHeader title="Interview" onBack={goBack} />
          <EmptyState icon="microphone" title="Nobody is asking right now." />
        </>
      ) : interview.qIndex < interview.questions.length ? (
        <Question interview={interview} song={song} />
      ) : (
        <Result interview={interview} song={song} />
      )}
    </div>
  );
}

function Question({ interview, song }: { interview: SongInterview; song: Song }) {
  const { qIndex, questions } = interview;
  const { tag, ask, answers } = questions[qIndex]!;
  const asked = ask(`"${song.title}"`);
  const outlet = OUTLETS[qIndex % OUTLETS.length]!;
  const name = getPlayerPlatformName();
  return (
    <>
      <ScreenHeader
        title={outlet.name}
        line={`Q${qIndex + 1}/${questions.length} · "${song.title}"`}
        onBack={goBack}
        trailing={<Avatar name={name} picture={getPlayerPlatformAvatar()} size={34} />}
      />
      <div class="px-edge pt-1">
        <ProgressBar value={qIndex / questions.length} label="Interview" />
      </div>
      {/* Each question is a new page: the second half of a double tap must not answer it. */}
      <div key={qIndex} class={`custom-scroll rests-first ${css.question}`}>
        <Icon name={outlet.icon} class="text-[26px] text-violet-light" />
        <p class="label mt-4">{tag.toUpperCase()}</p>
        <h2
          dir="auto"
          class={`title ${css.asked}`}
          style={{ fontSize: textSize(asked.length <= 80 ? 24 : 19) }}
        >
          {asked}
        </h2>
        <div class="mt-auto grid gap-2 pt-6">
          {answers.map((answer) => (
            <button
              key={answer.text}
              type="button"
              class={`${css.answer} ${answer.risk ? css.risky : ''}`}
              onClick={() => answerSongPromo(answer)}
            >
              <span>"{answer.text}"</span>
              <span class={css.style}>
                {answer.style}
                {answer.risk && <b>High risk · High reward</b>}
              </span>
            </button>
          ))}
          <button type="button" class="small min-h-11 underline" onClick={() => answerSongPromo()}>
            Pass on this question
          </button>
        </div>
      </div>
    </>
  );
}

const ratingOf = (score: number) =>
  score === 3
    ? { name: 'Outstanding', icon: 'fire', tone: 'text-up' }
    : score === 0
      ? { name: 'Rough', icon: 'circle-xmark', tone: 'text-down' }
      : { name: 'Decent', icon: 'star-half-stroke', tone: 'text-gold' };

function Result({ interview, song }: { interview: SongInterview; song: Song }) {
  const { score, questions, fansGained, hypeGained } = interview;
  const rating = ratingOf(score);
  const backToSong = () => open('showSongDetails', { id: song.id });
  const share = () => {
    shareSongInterview(song);
    backToSong();
  };
  return (
    <div class={`custom-scroll rests-first ${css.result}`}>
      <Icon name={rating.icon} class={`text-[52px] ${rating.tone}`} />
      <h1 class="figure mt-5 text-[34px]">Interview Done</h1>
      <p dir="auto" class="mt-2 break-words text-ink-2">
        "{song.title}" · {score}/{questions.length} strong answers
      </p>
      <section class="card mt-7 w-full text-left">
        <div class="flex items-baseline justify-between">
          <p class="label">Performance</p>
          <b class={rating.tone}>{rating.name}</b>
        </div>
        <div class="mt-3 grid grid-cols-2 gap-2">
          {song.status === 'released' ? (
            <>
              <FigureTile
                label="Audience interest"
                figure={`${fansGained > 0 ? '+' : ''}${formatCompact(fansGained)}`}
              />
              <FigureTile label="Next-week reach" figure="Queued" />
            </>
          ) : (
            <>
              <FigureTile label="Hype Built" figure={`+${formatCompact(hypeGained)}`} />
              <FigureTile label="Buzz" figure={`+${buzzOf(interview)}`} />
            </>
          )}
        </div>
      </section>
      <div class="mt-auto grid w-full gap-2 pt-6">
        <MainButton onClick={backToSong}>Done</MainButton>
        <PlainButton onClick={share}>Share</PlainButton>
      </div>
    </div>
  );
}
