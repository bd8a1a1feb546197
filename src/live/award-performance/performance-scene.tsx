/*
 * Draws a performance as three screens in a row, picked by the phase of the shared run. The scene
 * doesn't move the phase itself: the timers started by acceptAwardPerformance lead from the intro
 * to the stage and on to the result, while tellResult in evening.tsx sets the result at once. The
 * stage screen animates a crowd meter towards the score, which was fixed before the intro began.
 * Only the result has a button, and its onEnd closes the scene and leads to the invitation.
 */
import { useEffect, useState } from 'preact/hooks';
import { _aw } from '../../career/awards/palette';
import { formatCompact, formatMoney } from '../../core/format';
import { within } from '../../core/numbers';
import { getPlayerPlatformAvatar, getPlayerPlatformName } from '../../core/player-profile';
import { later } from '../../core/this-career';
import { inSense } from '../../i18n/in-language';
import { Avatar } from '../../ui/avatar';
import { ProgressBar } from '../../ui/progress-bar';
import { useLive } from '../../ui/use-live';
import { type Run, run, SET_MS, setList, tierOf, viewers } from './performance';
import css from './performance.module.css';

/** The player's performance. It runs by itself until the press has judged it. */
export function PerformanceScene({ onEnd }: { onEnd: () => void }) {
  const now = useLive(run);
  // The run is null until a performance starts or a stored result is told, and then there is
  // nothing to draw.
  if (!now) return null;
  const { id } = now.show;
  return (
    <div class={css.broadcast} style={{ '--accent': _aw(id).accent }}>
      {now.phase === 'intro' && <Intro of={now} />}
      {now.phase === 'stage' && <OnStage of={now} />}
      {now.phase === 'result' && <Result of={now} onEnd={onEnd} />}
      {/* Nobody has pressed anything, so the focus is still on the stage. */}
      <p role="status" class="sr-only">
        {now.phase === 'result' && tierOf(now.score).verdict}
      </p>
    </div>
  );
}

/**
 * A name that is empty or made of spaces has no first letter, so the picture falls back to 'A'.
 */
const Portrait = () => (
  <Avatar
    name={getPlayerPlatformName().trim().charAt(0) || 'A'}
    picture={getPlayerPlatformAvatar()}
    size={104}
    square
    class={css.portrait}
  />
);

/**
 * Stays for INTRO_MS, 1,350 ms. The last of its 12 bars starts 11 × 0.045 = 0.495 seconds late, so
 * the whole row is moving well before the stage appears.
 */
const Intro = ({ of: { show } }: { of: Run }) => (
  <div class={css.curtain}>
    <p class="label text-(--accent)">{show.name}</p>
    <Portrait />
    <p class="text-[17px] text-ink-2">Please welcome to the stage</p>
    <h1 dir="auto" class={`figure ${css.name}`}>
      {getPlayerPlatformName()}
    </h1>
    <Equalizer bars={12} late={0.045} />
    <p class="label">Going live</p>
  </div>
);

interface EqualizerProps {
  bars: number;
  /** How many seconds each bar starts after the one before. */
  late: number;
  /**
   * Gives neighbouring bars different speeds. The sweeps run 0.45, 0.52, 0.59, 0.66 and 0.73
   * seconds and then repeat from the sixth bar; without it, each bar takes 0.65.
   */
  isUneven?: boolean;
}

const Equalizer = ({ bars, late, isUneven }: EqualizerProps) => (
  <div aria-hidden="true" class={css.equalizer}>
    {Array.from({ length: bars }, (_, bar) => (
      <i
        key={bar}
        style={{ '--late': `${late * bar}s`, '--sweep': `${isUneven ? 0.45 + 0.07 * (bar % 5) : 0.65}s` }}
      />
    ))}
  </div>
);

/**
 * Must stay sorted from high to low, because the first threshold that is reached wins: 70 fails 85
 * and stops at 65. The entry at 0 catches the start of the meter, so the search below can't come
 * back empty.
 */
const ROOM: readonly [from: number, says: string][] = [
  [85, 'A moment people will remember'],
  [65, 'The room is fully yours'],
  [42, 'The crowd is locked in'],
  [20, 'Energy is building'],
  [0, 'The set begins'],
];

function OnStage({ of: { show, score } }: { of: Run }) {
  // The limits apply to the meter alone. A score of 100 fills it to 98 and a score of 5 still
  // brings it to 12, while the result screen shows the score itself.
  const felt = useCrowd(within(12, score, 98));
  // Two songs may share a title, or both be 'Untitled', so the keys of the list below join the
  // place to the title.
  const songs = setList().map(({ title }) => title || 'Untitled');
  const [, says] = ROOM.find(([from]) => felt >= from)!;
  return (
    <>
      <p class={css.onAir}>
        <i /> Live worldwide <span class="ms-auto text-ink-2">{show.name}</span>
      </p>
      <div class={css.stage}>
        <Portrait />
        <div>
          <p class="label">On stage now</p>
          <h1 dir="auto" class="figure mt-1 break-words text-[32px]">
            {getPlayerPlatformName()}
          </h1>
        </div>
        <Equalizer bars={16} late={0.035} isUneven />
      </div>
      <div class={css.desk}>
        <section class="card">
          <h2 class="label">Setlist</h2>
          <ol class={css.songs}>
            {(songs.length > 0 ? songs : ['Original material']).map((title, place) => (
              <li key={`${place} ${title}`} dir="auto">
                {place + 1}. {title}
              </li>
            ))}
          </ol>
        </section>
        <section class="card mt-2.5">
          <div class="flex items-end justify-between gap-3">
            <span>
              <h2 class="label">Crowd response</h2>
              <b role="status" class="mt-1 block font-[680]">
                {says}
              </b>
            </span>
            <b class="figure text-(--accent) text-[40px]">{Math.round(felt)}</b>
          </div>
          <ProgressBar value={felt / 100} label="Crowd response" colour="var(--accent)" class="mt-2 h-2.5!" />
          <p class="small mt-1.5 flex justify-between">
            <span>Warm up</span>
            <span>Locked in</span>
            <span>Iconic</span>
          </p>
        </section>
        <p class="small mt-3 text-center">{formatCompact(viewers())} viewers watching</p>
      </div>
    </>
  );
}

const FRAME_MS = 42;

/** The reactions of the audience. They rise fast at first, then slowly. */
function useCrowd(target: number): number {
  const [felt, feel] = useState(0);
  // Runs once, with the target it was given first. That is enough because the score stays the same
  // from phase to phase. The meter arrives after SET_MS and rests for the 650 ms of applause
  // before the result replaces it.
  useEffect(() => {
    const began = performance.now();
    // Replaced on each frame by the function that cancels the next one. Until then there is
    // nothing to cancel.
    let stop = () => {};
    const follow = () => {
      // Progress comes from the clock and not from a count of frames, so late frames don't make
      // the rise longer. The cap at 1 lets the last frame land exactly on the target and ends the
      // loop.
      const passed = Math.min(1, (performance.now() - began) / SET_MS);
      // Halfway through, 1 - 0.5³ = 0.875 of the target is reached, so a target of 80 already
      // shows 70 after 900 ms.
      feel(target * (1 - (1 - passed) ** 3));
      if (passed < 1) stop = later(FRAME_MS, follow);
    };
    follow();
    // Looks up stop when the stage goes away. Returning stop itself would keep the function of the
    // first frame and let a later one run on.
    return () => stop();
  }, []);
  return felt;
}

function Result({ of: { show, score }, onEnd }: { of: Run; onEnd: () => void }) {
  // The gains are only shown here. reward in performance.ts adds them to the career, so drawing
  // this screen again pays nothing.
  const { verdict, desc, colour, ...gains } = tierOf(score);
  const won = [
    ['Buzz', formatCompact(gains.buzz)],
    ['New fans', formatCompact(gains.fans)],
    ['Streams', formatCompact(gains.streams)],
    ['Appearance fee', formatMoney(gains.fee)],
  ] as const;
  // The ring turns 3.6 degrees per point: 64 gives 230.4, rounded to 230, and 100 closes the
  // circle. The number is rounded for display, but the verdict comes from the exact score.
  return (
    <div class={css.curtain} style={{ '--verdict': colour }}>
      <p class="label text-(--accent)">{show.name}</p>
      <div class={css.ring} style={{ '--turned': `${Math.round(Math.min(100, score) * 3.6)}deg` }}>
        <span>
          <b class="figure text-[58px]">{Math.round(score)}</b>
          <span class="label mt-1 block">{inSense('Performance', 'on stage')}</span>
        </span>
      </div>
      <h1 class={`figure ${css.verdict}`}>{verdict}</h1>
      <p class="max-w-[310px] text-balance text-ink-2">{desc}</p>
      <dl class={css.gains}>
        {won.map(([name, gain]) => (
          <div key={name}>
            <dt class="small">{name}</dt>
            <dd class="figure text-[24px]">+{gain}</dd>
          </div>
        ))}
      </dl>
      <div class={`rests-first ${css.on}`}>
        <button type="button" class={`wide-button ${css.go}`} onClick={onEnd}>
          Continue to Ceremony
        </button>
      </div>
    </div>
  );
}
