import { formatCompact } from '../../core/format';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { songWith } from '../../music/catalog/find';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { StepBar } from '../../ui/step-bar';
import { StageScene } from '../scene/stage-scene';
import type { Concert } from './concert';
import css from './concerts.module.css';
import { moodOf } from './moods';
import { concertAction, nextSong, type StageMove } from './on-stage';
import { payForSong } from './pay';

const MOVES: readonly [move: StageMove, label: string, icon: string, luck: () => string][] = [
  ['hype', 'Hype Crowd', 'bullhorn', () => 'Always works'],
  [
    'sing',
    'Perfect Vocals',
    'microphone-lines',
    () => `Flawless: ${Math.round(within(0, state.skills.vocals, 100))}%`,
  ],
  ['dance', 'Dance Move', 'person-running', () => 'Trips 1 in 5'],
  ['interact', 'High Five Fans', 'hand', () => 'Small and safe'],
];

/** On stage: the crowd answers every move, cools down by itself, and pays for a song as it ends. */
export function StagePage({ concert }: { concert: Concert }) {
  const { venue, setlist, currentSongIdx, hype, answer } = concert;
  const song = songWith(setlist[currentSongIdx] ?? '');
  const mood = moodOf(hype);
  const isLast = currentSongIdx === setlist.length - 1;
  return (
    <div class={css.live}>
      <ScreenHeader
        title={venue.name}
        line={`Song ${currentSongIdx + 1} of ${setlist.length}`}
        trailing={<b class={css.onAir}>● LIVE</b>}
      />
      <div class="px-edge pb-2">
        <StepBar step={currentSongIdx + 1} of={setlist.length} />
      </div>
      <StageScene mood={Math.max(0, hype) / 100} colour={mood.colour} picture={song?.coverArt}>
        <Cover src={song?.coverArt} size="clamp(56px, 27cqh, 116px)" class={css.sleeve} />
        <p class="label mt-2.5">Now Performing</p>
        <h2 class="title line-clamp-1 break-words">{song?.title}</h2>
        <p class="small">
          {song?.genre || 'Music'} · {song?.quality ?? 0}% Quality
        </p>
        <p role="status" class={css.answer}>
          {answer && (
            <span key={answer.move} data-bad={answer.isBad}>
              {answer.says} <b>{answer.brings}</b>
            </span>
          )}
        </p>
      </StageScene>
      <div class={css.controls}>
        <div>
          <p class="flex items-baseline justify-between">
            <span class="label">Crowd Hype</span>
            <b class="small text-ink">{mood.says}</b>
          </p>
          <ProgressBar value={hype / 100} label="Crowd Hype" colour={mood.colour} class="my-2 h-2.5!" />
          <p class="small flex justify-between">
            If this song ends now, it pays you
            <b class="text-ink">${formatCompact(payForSong(venue, setlist.length, hype))}</b>
          </p>
        </div>
        <div class={css.moves}>
          {MOVES.map(([move, label, icon, luck]) => (
            <button key={move} type="button" onClick={() => concertAction(move)}>
              <Icon name={icon} />
              <span>
                {label}
                <span class="small block">{luck()}</span>
              </span>
            </button>
          ))}
        </div>
        <div key={currentSongIdx} class="rests-first">
          <MainButton onClick={nextSong}>{isLast ? 'End Show' : 'Finish Song & Next'}</MainButton>
        </div>
      </div>
    </div>
  );
}
