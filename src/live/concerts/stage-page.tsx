/*
 * Draws the running concert from the concert it is given and passes the player's input on. Moves
 * go to concertAction, the main button to nextSong and the back button to askToEndShow, so the
 * rules of the show live outside the page. Hype comes back through the concert and is turned into
 * words and a colour by the mood table. The one thing the page keeps itself is a count of moves,
 * which drives the meter's attributes.
 */
import { useState } from 'preact/hooks';
import { songWith } from '../../music/catalog/find';
import { vibrate } from '../../platform/vibrate';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { ProgressBar } from '../../ui/progress-bar';
import { ScreenHeader } from '../../ui/screen-header';
import { StepBar } from '../../ui/step-bar';
import type { Concert } from './concert';
import css from './concerts.module.css';
import { askToEndShow, concertAction, nextSong, type StageMove } from './on-stage';

/**
 * Buttons appear in this order. The move is both the argument for concertAction and the key of the
 * button, so it may stand here just once.
 */
const BUTTONS: readonly (readonly [move: StageMove, label: string, icon: string])[] = [
  ['hype', 'Hype Crowd', 'bullhorn'],
  ['sing', 'Perfect Vocals', 'microphone-lines'],
  ['dance', 'Dance Move', 'person-running'],
  ['interact', 'High Five Fans', 'hand'],
];

/** The running concert. The player keeps up the hype with moves, and is paid at the end of each song. */
export function StagePage({ concert }: { concert: Concert }) {
  const { venue, setlist, currentSongIdx, hype } = concert;
  // Counts over the whole show, because the page stays mounted between songs. Its parity flips
  // data-beat at each press, 0, 1, 0, even when the hype stays the same, and data-calm is true
  // until the first press.
  const [moves, countMoves] = useState(0);
  // The song may not be found, so the page reads it with optional access and falls back to "Music"
  // and 0% quality.
  const song = songWith(setlist[currentSongIdx] ?? '');
  const mood = moodOf(hype);
  // The index counts from 0: in a set of 3, index 2 is shown as "Song 3 of 3" and the button says
  // "End Show". Both labels call nextSong, which has to tell the last song apart itself.
  const isLast = currentSongIdx === setlist.length - 1;
  return (
    <div class={css.live}>
      {song?.coverArt && <img src={song.coverArt} alt="" class={`picture-glow ${css.backdrop}`} />}
      <ScreenHeader
        closes="Walk off"
        onBack={askToEndShow}
        title={venue.name}
        line={`Song ${currentSongIdx + 1} of ${setlist.length}`}
        trailing={<b class={css.onAir}>● LIVE</b>}
      />
      <div class="px-edge pb-2">
        <StepBar step={currentSongIdx + 1} of={setlist.length} />
      </div>
      <div key={currentSongIdx} class={css.playing}>
        <Cover src={song?.coverArt} size="min(46vw, 26dvh)" radius={20} />
        <div class="w-full">
          <p class="label">Now Performing</p>
          <h2 dir="auto" class="title mt-1 line-clamp-2 break-words">
            {song?.title}
          </h2>
          <p class="small mt-1">
            {song?.genre || 'Music'} · {song?.quality ?? 0}% Quality
          </p>
        </div>
      </div>
      <div class={css.controls}>
        <div class={css.meter} data-beat={moves % 2} data-calm={moves === 0}>
          <p class="flex items-baseline justify-between">
            <span class="label">Crowd Hype</span>
            <b class="small text-ink">{mood.says}</b>
          </p>
          <ProgressBar value={hype / 100} label="Crowd Hype" colour={mood.colour} class="mt-2 h-2.5!" />
        </div>
        <div class={css.moves}>
          {BUTTONS.map(([move, label, icon]) => (
            <button
              key={move}
              type="button"
              onClick={() => {
                vibrate(12);
                concertAction(move);
                countMoves(moves + 1);
              }}
            >
              <Icon name={icon} />
              <span class="min-w-0">{label}</span>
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

interface Mood {
  /**
   * An exclusive lower bound: a hype of exactly 80 is still "Hyped", and 81 is "On Fire".
   */
  above: number;
  says: string;
  /**
   * Either a plain colour or a gradient, so whatever draws it must accept both.
   */
  colour: string;
}

/**
 * Must stay in ascending order, because moodOf takes the last row whose bound is below the hype.
 * The first row's bound lies below every finite hype, and the tuple type guarantees that this row
 * exists as a fallback.
 */
const MOODS: readonly [Mood, ...Mood[]] = [
  { above: Number.NEGATIVE_INFINITY, says: '💀 Losing Crowd', colour: '#b91c1c' },
  { above: 25, says: '😐 Cooling', colour: 'linear-gradient(90deg, #f59e0b, #ef4444)' },
  { above: 50, says: '⚡ Hyped', colour: 'linear-gradient(90deg, #3b82f6, #8b5cf6)' },
  { above: 80, says: '🔥 On Fire', colour: '#4ade80' },
];

/** How the audience feels at this hype. */
const moodOf = (hype: number): Mood => MOODS.findLast(({ above }) => hype > above) ?? MOODS[0];
