/*
 * Draws the top of the artist page: portrait, styled name, listeners and, in the immersive look, a
 * row of controls. The controls act on other parts of the app: they scroll to the About section,
 * play the essentials or toggle following.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { showToast } from '../../../core/page';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { Icon } from '../../../ui/icon';
import { essentials } from '../collections/collection';
import { ArtistName } from '../name-style/artist-name';
import { Portrait } from '../pieces/portrait';
import { RoundButton } from '../pieces/round-button';
import { play } from '../queue';
import { scrollToAbout } from './about';
import css from './profile.module.css';
import { tunixToggleFollow } from './showcase';

const monthlyListeners = (): string =>
  sentence`${formatCompact(count(state.tunixListeners))} monthly listeners`;

/** The artist's picture with their name. The immersive look has more room, and plays. */
export function Hero() {
  // Any value other than `classic`, even a missing one, counts as the immersive look.
  const isClassic = state.tunixUI === 'classic';
  return (
    <header class={`${css.hero} ${isClassic ? '' : css.immersive}`}>
      <Portrait />
      <ArtistName style={state.tunixNameStyle ?? {}} isLeft={isClassic} />
      <p class={css.listeners}>{monthlyListeners()}</p>
      {!isClassic && <Controls />}
    </header>
  );
}

/**
 * Only drawn in the immersive look. The essentials are looked up at the tap, so playing uses the
 * choice of that moment.
 */
const Controls = () => (
  <div class={css.controls}>
    <RoundButton
      label="About the artist"
      icon="info"
      onClick={() => {
        // The toast gives the short facts at once, with "Artist" in place of a missing name or
        // genre, while the page moves to the full text.
        showToast(
          state.name || 'Artist',
          sentence`${state.genre || 'Artist'} · ${monthlyListeners()}`,
          'info',
        );
        scrollToAbout();
      }}
    />
    <button type="button" aria-label="Play" class={css.play} onClick={() => play(essentials())}>
      <Icon name="play" />
    </button>
    <RoundButton
      label="Follow"
      icon={state.tunixFollowing ? 'fas fa-star' : 'far fa-star'}
      isPressed={state.tunixFollowing}
      onClick={tunixToggleFollow}
    />
  </div>
);
