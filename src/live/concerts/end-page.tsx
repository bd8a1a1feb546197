/*
 * Draws the full-page ending of a concert from the finished concert it is given, without changing
 * any state. The stage decides between two versions: a report with a line for each song heard, or
 * a short message that the crowd has left. The hype at the end sets the scene, the applause line
 * and the audience row, while each song's own row uses the hype noted for that song. The button
 * goes back to the hub.
 */
import { songWith } from '../../music/catalog/find';
import { MainButton } from '../../ui/main-button';
import { StageScene } from '../scene/stage-scene';
import type { Concert } from './concert';
import css from './concerts.module.css';
import { applauseAfter, moodOf } from './moods';
import { fansFrom, isSoldOut } from './pay';
import { openConcertHub } from './plan';

/** The end of a concert, after the last song or because the audience has left. */
export function ConcertEnd({ concert: { venue, setlist, stage, hype, heard } }: { concert: Concert }) {
  // Any stage other than 'played' counts as a cancelled show. A played one lights the scene by its
  // hype but never below 0.3, so hype 20 gives 0.3 and hype 70 gives 0.7. Rows pair `heard` with
  // `setlist` by position, so both must keep the playing order.
  const isPlayed = stage === 'played';
  return (
    <div class={`rests-first ${css.end}`}>
      <StageScene
        mood={isPlayed ? Math.max(0.3, hype / 100) : 0.06}
        colour="#ffd770"
        isOver={!isPlayed}
        artist={{ pose: isPlayed && hype > 50 ? 'shouts' : 'stands', beat: 'end' }}
      >
        <span aria-hidden="true" class={css.seal} data-bad={!isPlayed}>
          {isPlayed ? '✓' : '👎'}
        </span>
        <h1 class="figure text-[32px] leading-[1.1]! text-balance">
          {isPlayed ? 'Show Wrapped! 🎉' : 'Show Cancelled 📉'}
        </h1>
        <p class="relative z-1 mt-3 font-[640]">
          {!isPlayed
            ? 'The crowd left early.'
            : isSoldOut(venue, hype)
              ? 'Sold out, and no one wants to go home.'
              : applauseAfter(heard.length - 1, hype)}
        </p>
      </StageScene>
      <div class={css.controls}>
        {isPlayed ? (
          <section class="card">
            <p class="label">Performance Report</p>
            <h2 class="title mt-1">{venue.name}</h2>
            <dl class={css.report}>
              {heard.map((hypeThen, place) => (
                <div key={place}>
                  <dt dir="auto" class="truncate">
                    {songWith(setlist[place] ?? '')?.title}
                  </dt>
                  <dd>{moodOf(hypeThen).says}</dd>
                </div>
              ))}
              <div>
                <dt>Audience</dt>
                <dd>{fansFrom(venue, hype) > 0 ? 'Expanding 📈' : 'As before'}</dd>
              </div>
            </dl>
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
