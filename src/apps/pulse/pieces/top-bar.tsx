import type { ComponentChildren } from 'preact';
import { closeApp } from '../../../shell/phone/open-app';
import { Icon } from '../../../ui/icon';
import { PictureBar } from '../../../ui/picture-bar';
import { SignButton } from '../../../ui/sign-button';
import { toForYou } from '../way';
import css from './pieces.module.css';

interface TopBarProps {
  icon?: 'chevron-left' | 'chevron-down';
  /** What the way back is called, if it has a name. */
  back?: string;
  /** What the page's own headline says. */
  title: string;
  /** Says beside the arrow what the page shows. */
  kind?: string;
  children?: ComponentChildren;
}

/** Lies over the picture below it. Its way back always leads to what Pulse recommends. */
export const TopBar = ({ icon = 'chevron-left', back, title, kind, children }: TopBarProps) => (
  <PictureBar
    class={css.bar}
    title={title}
    way={
      <>
        <button type="button" aria-label={back ?? 'Back'} class={back && css.named} onClick={toForYou}>
          <Icon name={icon} />
          {back}
        </button>
        {kind && <b class={css.kind}>{kind}</b>}
      </>
    }
  >
    <button type="button" aria-label="More">
      <Icon name="ellipsis" />
    </button>
    {children}
  </PictureBar>
);

/** Stands at the top right of every page that has the tabs. */
export const CloseButton = () => (
  <SignButton icon="xmark" label="Close Pulse" class="text-[20px]" onClick={closeApp} />
);
