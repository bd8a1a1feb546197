/*
 * Shows the set as a row of moments that move on by themselves. A timer runs for the current
 * moment and then raises `place`, which starts the timer for the next one. After the last moment,
 * or when the player skips, `setOnAir` becomes null and the show is over.
 */
import { useEffect, useState } from 'preact/hooks';
import { later } from '../../../core/this-career';
import { Avatar } from '../../../ui/avatar';
import { StepBar } from '../../../ui/step-bar';
import { NowPlaying, Shouts } from '../../scene/now-playing';
import { StageScene } from '../../scene/stage-scene';
import { momentsOfSet } from './heard';
import type { NightHere } from './night';
import css from './night.module.css';
import { GoButton } from './pieces';
import { type SetStyle, setOnAir } from './set';

/** The longest time for a show. With many songs, each one gets shorter. */
const SET_MS = 8_000;
/**
 * The shorter of the two times applies. Four moments get 1,500 ms each, six seconds in all; ten
 * get 800 ms each and fill the eight seconds.
 */
const MOMENT_MS = 1_500;

/** The show, song by song. The player can skip to the end. */
export function SetOnAir({ here, style }: { here: NightHere; style: SetStyle }) {
  const { festival, night } = here;
  // Worked out once, on the first render, so the list can't change while `place` counts through
  // it.
  const [moments] = useState(() => momentsOfSet(here, style));
  const [place, setPlace] = useState(0);
  useEffect(() => {
    const goOn = () => (place + 1 < moments.length ? setPlace(place + 1) : setOnAir.set(null));
    return later(Math.min(MOMENT_MS, SET_MS / moments.length), goOn);
  }, [place]);
  // The list needs at least one moment, because an empty one would fail here on the first render.
  const { song, guest, title, says, mood, pose } = moments[place]!;
  return (
    <>
      <div class={css.onAir}>
        <StageScene
          mood={mood}
          colour={festival.accent}
          picture={song?.coverArt ?? `assets/festivals/${festival.id}.jpg`}
          artist={{ pose, beat: place, guest: guest?.name }}
        >
          <div class="mb-4 self-stretch">
            <StepBar step={place + 1} of={moments.length} />
          </div>
          {guest ? (
            <div key={place} class={css.guest}>
              <Avatar name={guest.name} picture={guest.pic} size={72} />
              <p class="label mt-2">Please welcome</p>
              <h2 dir="auto" class="title break-words">
                {guest.name}
              </h2>
            </div>
          ) : (
            <NowPlaying
              key={place}
              cover={song ? song.coverArt : `assets/festivals/${festival.id}.jpg`}
              label={`On stage · ${night.slot}`}
              title={title}
              line={`${festival.venue}, ${festival.city}`}
            />
          )}
          <Shouts of={[{ id: place, says, isBad: mood < 0.3 }]} />
        </StageScene>
      </div>
      <div class={css.dock}>
        <GoButton isMuted onClick={() => setOnAir.set(null)}>
          Skip to the end
        </GoButton>
      </div>
    </>
  );
}
