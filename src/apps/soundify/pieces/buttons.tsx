import type { ComponentChildren } from 'preact';
import { pick } from '../../../core/chance';
import { ButtonSign, type ButtonSignProps } from '../../../ui/button-sign';
import { Icon } from '../../../ui/icon';
import { WideButton, type WideButtonProps } from '../../../ui/wide-button';
import { type Destination, follow } from '../way';
import css from './pieces.module.css';

interface ActionButtonProps extends ButtonSignProps {
  /** Some buttons only stand there, as in any music app. */
  onClick?: () => void;
}

/** A small button beside the play button. */
export const ActionButton = ({ onClick, ...sign }: ActionButtonProps) => (
  <button type="button" class={`sign-button shrink ${css.action}`} onClick={onClick}>
    <ButtonSign {...sign} />
  </button>
);

/** The main button of a page. */
export const GreenButton = (props: WideButtonProps) => <WideButton {...props} look={css.green!} />;

interface PillButtonProps {
  children: string;
  onClick?: () => void;
  isOn?: boolean;
}

/** A button with a thin border, for secondary actions. */
export const PillButton = ({ children, onClick, isOn }: PillButtonProps) => (
  <button
    type="button"
    aria-pressed={isOn}
    class={`finger ${css.pillButton} ${isOn ? css.pillOn : ''}`}
    onClick={onClick}
  >
    {children}
  </button>
);

interface PlayListProps {
  /** Null for songs without a page. */
  songs: readonly (Destination | null)[];
  /** Shown between the two buttons. */
  children?: ComponentChildren;
  /** What the play button does without songs. */
  whenEmpty?: () => void;
}

const open = (song: Destination | null | undefined): void => {
  if (song) follow(song);
};

/** Plays any song of a list, or the first one. */
export const PlayList = ({ songs, children, whenEmpty }: PlayListProps) => (
  <>
    <ActionButton label="Shuffle" icon="shuffle" onClick={() => open(pick(songs.filter(Boolean)))} />
    {children}
    <button
      type="button"
      aria-label="Play"
      class={css.play}
      onClick={() => (songs.length > 0 ? open(songs[0]) : whenEmpty?.())}
    >
      <Icon name="play" class="translate-x-[1.5px]" />
    </button>
  </>
);
