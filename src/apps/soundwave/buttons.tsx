/*
 * Holds the buttons and the top bar that SoundWave's pages share. Many taps end in `say`, which
 * shows a toast; `PlayList` also opens a song's page, and `TopBar` sets its children between the
 * way back and `Cast`.
 */
import type { ComponentChildren } from 'preact';
import { pick } from '../../core/chance';
import { showToast } from '../../core/page';
import type { Song } from '../../core/record/song';
import { ButtonSign, type ButtonSignProps } from '../../ui/button-sign';
import { Icon } from '../../ui/icon';
import css from './pieces.module.css';
import { visit, way } from './way';

/** Many buttons here only say something. */
export const say = (what: string): void => showToast('SoundWave', what, 'info');

interface RoundProps extends ButtonSignProps {
  onClick: () => unknown;
}

/**
 * Everything but the tap is handed on to `ButtonSign`, so new props of the sign need no change
 * here.
 */
export const Round = ({ onClick, ...sign }: RoundProps) => (
  <button type="button" class={`sign-button ${css.round}`} onClick={onClick}>
    <ButtonSign {...sign} />
  </button>
);

export const Cast = () => <Round label="Cast" icon="tv" onClick={() => say('Cast')} />;

/** Plays a list from its first song, or from any of them. */
export function PlayList({ songs, says = 'Now playing...' }: { songs: readonly Song[]; says?: string }) {
  // In an empty list `songs[0]` is undefined: the toast still appears, but no page opens.
  const play = (song: Song | undefined, what: string) => {
    say(what);
    if (song) visit('song', { id: song.id });
  };
  return (
    <>
      <Round label="Shuffle" icon="shuffle" onClick={() => play(pick(songs), 'Shuffle play')} />
      <button type="button" aria-label="Play" class={css.play} onClick={() => play(songs[0], says)}>
        <Icon name="play" class="translate-x-[1.5px]" />
      </button>
    </>
  );
}

/**
 * Names the profile as its goal instead of going back by one page.
 */
export const ToProfile = () => (
  <Round label="Back" icon="chevron-left" onClick={() => way.returnTo('profile')} />
);

export const TopBar = ({ children }: { children: ComponentChildren }) => (
  <div class={`bar-text ${css.bar}`}>
    <ToProfile />
    <span class="mr-auto">{children}</span>
    <Cast />
  </div>
);
