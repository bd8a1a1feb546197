import type { ComponentChildren } from 'preact';
import { pick } from '../../core/chance';
import { showToast } from '../../core/page';
import type { Song } from '../../core/record/song';
import { About } from '../../ui/about';
import { Icon } from '../../ui/icon';
import css from './pieces.module.css';
import { visit, way } from './way';

/** Many buttons here only say something. */
export const say = (what: string): void => showToast('SoundWave', what, 'info');

interface RoundProps {
  label: string;
  icon: string;
  /** The title of the row, if each has such a button. */
  about?: string;
  onClick: () => unknown;
}

export const Round = ({ label, icon, about, onClick }: RoundProps) => (
  <button type="button" class={css.round} onClick={onClick}>
    <Icon name={icon} label={label} />
    {about && (
      <About>
        <bdi>{about}</bdi>
      </About>
    )}
  </button>
);

export const Cast = () => <Round label="Cast" icon="tv" onClick={() => say('Cast')} />;

/** Plays a list from its first song, or from any of them. */
export function PlayList({ songs, says = 'Now playing...' }: { songs: readonly Song[]; says?: string }) {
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
