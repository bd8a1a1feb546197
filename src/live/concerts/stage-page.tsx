import { formatCompact } from '../../core/format';
import { within } from '../../core/numbers';
import { state } from '../../core/state';
import { songWith } from '../../music/catalog/find';
import { vibrate } from '../../platform/vibrate';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { StepBar } from '../../ui/step-bar';
import { NowPlaying, Shouts } from '../scene/now-playing';
import type { Pose } from '../scene/poses';
import { StageScene } from '../scene/stage-scene';
import type { Concert } from './concert';
import css from './concerts.module.css';
import { moodOf } from './moods';
import { chanceOfTripping, isWorn, type StageMove } from './moves';
import { concertAction, nextSong } from './on-stage';
import { payForSong, payoutOf } from './pay';

interface MoveButton {
  label: string;
  icon: string;
  pose: Pose;
  luck: () => string;
}

const MOVES: Record<StageMove, MoveButton> = {
  hype: { label: 'Hype Crowd', icon: 'bullhorn', pose: 'shouts', luck: () => 'Always works' },
  sing: {
    label: 'Perfect Vocals',
    icon: 'microphone-lines',
    pose: 'sings',
    luck: () => `Flawless: ${Math.round(within(0, state.skills.vocals, 100))}%`,
  },
  dance: {
    label: 'Dance Move',
    icon: 'person-running',
    pose: 'dances',
    luck: () => `Goes wrong: ${Math.round(100 * chanceOfTripping(state.skills.performance))}%`,
  },
  interact: { label: 'High Five Fans', icon: 'hand', pose: 'reaches', luck: () => 'A safe bet' },
};

/** The running concert. The player keeps up the hype with moves, and is paid at the end of each song. */
export function StagePage({ concert }: { concert: Concert }) {
  const { venue, setlist, currentSongIdx, hype, cashEarned, answers, lastMove } = concert;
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
      <StageScene
        mood={Math.max(0, hype) / 100}
        colour={mood.colour}
        picture={song?.coverArt}
        artist={{ pose: lastMove ? MOVES[lastMove].pose : 'stands', beat: answers.at(-1)?.id ?? 0 }}
      >
        <NowPlaying
          key={currentSongIdx}
          cover={song?.coverArt}
          label="Now Performing"
          title={song?.title}
          line={`${song?.genre || 'Music'} · ${song?.quality ?? 0}% Quality`}
        />
        <Shouts of={answers} />
      </StageScene>
      <div class={css.controls}>
        <div>
          <p class="flex items-baseline justify-between">
            <span class="label">Crowd Hype</span>
            <b class="small text-ink">{mood.says}</b>
          </p>
          <ProgressBar value={hype / 100} label="Crowd Hype" colour={mood.colour} class="my-2 h-2.5!" />
          <p class="small flex justify-between">
            {currentSongIdx > 0 ? `$${formatCompact(payoutOf(cashEarned))} so far. ` : ''}If you end this song
            now, it pays
            <b class="text-ink">${formatCompact(payForSong(venue, setlist.length, hype))}</b>
          </p>
        </div>
        <div class={css.moves}>
          {(Object.keys(MOVES) as StageMove[]).map((move) => (
            <Move key={move} move={move} fresh={concert.fresh[move]} />
          ))}
        </div>
        <div key={currentSongIdx} class="rests-first">
          <MainButton onClick={nextSong}>{isLast ? 'End Show' : 'Finish Song & Next'}</MainButton>
        </div>
      </div>
    </div>
  );
}

/** A button for a move. It shows how well the move still works. */
function Move({ move, fresh }: { move: StageMove; fresh: number }) {
  const { label, icon, luck } = MOVES[move];
  const play = () => {
    vibrate(12);
    concertAction(move);
  };
  return (
    <button type="button" data-worn={isWorn(fresh)} style={{ '--fresh': fresh }} onClick={play}>
      <Icon name={icon} />
      <span class="min-w-0">
        {label}
        <span class="small block">{isWorn(fresh) ? 'Just seen' : luck()}</span>
      </span>
    </button>
  );
}
