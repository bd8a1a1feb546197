import { useEffect, useState } from 'preact/hooks';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { later } from '../../../core/this-career';
import { getRandomLocalPFP } from '../../../data/pictures';
import { sentence } from '../../../i18n/sentence';
import { goBack } from '../../../shell/router/path';
import { usesPointer } from '../../../ui/focus';
import { Icon } from '../../../ui/icon';
import { SignButton } from '../../../ui/sign-button';
import { Face } from '../pieces/face';
import { Dark } from '../pieces/look';
import { type Pages, way } from '../way';
import { ownFrames, someFrames } from './frames';
import css from './stories.module.css';

const FRAME_MS = 5_000;

/** Shows the frames of a story one after the other. A tap on the right goes on, a tap on the left goes back. */
export function StoryPage({ artist }: Pages['story']) {
  const [frames] = useState(() => (artist ? someFrames() : ownFrames()));
  const [face] = useState(getRandomLocalPFP);
  // `turn` changes with every tap, so that a tap back on the first frame restarts its time.
  const [{ place, turn }, show] = useState({ place: 0, turn: 0 });
  const go = (to: number) => show({ place: Math.max(0, to), turn: turn + 1 });
  const next = () => (place < frames.length - 1 ? go(place + 1) : way.returnTo('home'));
  // Whoever uses keys or a screen reader needs longer, and goes on by themselves.
  useEffect(() => (usesPointer() ? later(FRAME_MS, next) : undefined), [turn]);

  const picture = frames[place]!;
  return (
    <Dark>
      <div class={css.stage}>
        <img class={`picture-glow ${css.light}`} src={picture} alt="" />
        <div key={turn} class={css.bars} style={{ '--frames': frames.length }} aria-hidden="true">
          {frames.map((_, at) => (
            <i key={at} class={at < place ? css.seen : at === place ? css.now : ''} />
          ))}
        </div>
        <header class={css.head}>
          {artist ? <Face name={artist} picture={face} size={34} /> : <Face size={34} />}
          <h1 dir="auto" class="min-w-0 truncate font-bold">
            {artist || getPlayerPlatformName()}
          </h1>
          <span class="mr-auto shrink-0 text-ink-2">
            {place === 0 ? 'Just now' : sentence`${2 * place}h ago`}
          </span>
          <span aria-hidden="true">
            <Icon name="ellipsis" />
          </span>
          <SignButton icon="xmark" label="Close" class="size-12 text-[20px]" onClick={goBack} />
        </header>
        <div class={css.picture} style={{ '--tilt': `${place % 2 ? 1.5 : -1.5}deg` }}>
          {/* biome-ignore lint/a11y/noRedundantAlt: it really is a photo */}
          <img src={picture} alt="Story photo" />
          <button type="button" aria-label="Previous" class={css.turn} onClick={() => go(place - 1)} />
          <button type="button" aria-label="Next" class={css.turn} onClick={next} />
        </div>
        <div aria-hidden="true" class={css.answer}>
          <span>Send message...</span>
          <Icon name="far fa-heart" />
          <Icon name="far fa-paper-plane" />
        </div>
      </div>
    </Dark>
  );
}
