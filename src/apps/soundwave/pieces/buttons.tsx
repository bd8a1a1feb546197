import type { ComponentChildren } from 'preact';
import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import css from './pieces.module.css';

interface RoundProps {
  label: string;
  icon: string;
  onClick: () => unknown;
}

export const Round = ({ label, icon, onClick }: RoundProps) => (
  <button type="button" aria-label={label} class={css.round} onClick={onClick}>
    <Icon name={icon} />
  </button>
);

export const Play = ({ onClick }: Pick<RoundProps, 'onClick'>) => (
  <button type="button" aria-label="Play" class={css.play} onClick={onClick}>
    <Icon name="play" class="translate-x-[1.5px]" />
  </button>
);

export const TopBar = ({ children }: { children: ComponentChildren }) => (
  <div class={`bar-text ${css.bar}`}>
    <Round label="Back" icon="chevron-left" onClick={goBack} />
    {children}
  </div>
);
