import { MainButton } from '../../ui/main-button';
import { StageScene } from '../scene/stage-scene';
import { type Concert, openConcertHub } from './concert';
import css from './concerts.module.css';
import { fansFrom } from './pay';

/** The last song has faded, or the crowd has left before it. */
export function ConcertEnd({ concert: { venue, stage, hype } }: { concert: Concert }) {
  const isPlayed = stage === 'played';
  return (
    <div class={`rests-first ${css.end}`}>
      <StageScene mood={isPlayed ? Math.max(0.55, hype / 100) : 0.06} colour="#ffd770" isOver={!isPlayed}>
        <span aria-hidden="true" class={css.seal} data-bad={!isPlayed}>
          {isPlayed ? '✓' : '👎'}
        </span>
        <h1 class="figure text-[32px] leading-[1.1]! text-balance">
          {isPlayed ? 'Show Wrapped! 🎉' : 'Show Cancelled 📉'}
        </h1>
        {!isPlayed && <p class="mt-3 font-[640]">The crowd left early.</p>}
      </StageScene>
      <div class={css.controls}>
        {isPlayed ? (
          <section class="card">
            <p class="label">Performance Report</p>
            <h2 class="title mt-1">{venue.name}</h2>
            <p class="mt-3 flex justify-between border-t border-line pt-3">
              <span class="text-ink-2">Audience</span>
              <b>{fansFrom(venue, hype) > 0 ? 'Expanding 📈' : 'As before'}</b>
            </p>
          </section>
        ) : (
          <p class="pb-2 text-center text-balance text-ink-2">
            You lost the room. Try playing smaller venues or improve your skills.
          </p>
        )}
        <MainButton onClick={openConcertHub}>{isPlayed ? 'CONTINUE' : 'Back to Hub'}</MainButton>
      </div>
    </div>
  );
}
