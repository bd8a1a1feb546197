import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { closeApp } from '../../../shell/phone/open-app';
import { Avatar } from '../../../ui/avatar';
import { way } from '../way';
import css from './pieces.module.css';
import { RoundButton } from './round-button';

/** The top of a tab, with the way to the player's own page. */
export const PageHead = ({ title, line }: { title: string; line?: string }) => (
  <>
    <div class={css.top}>
      <RoundButton label="Back" icon="chevron-left" onClick={closeApp} />
      <button type="button" aria-label="Artist profile" class={css.me} onClick={() => way.goToTab('profile')}>
        <Avatar name={state.name} picture={state.avatar} size={36} />
      </button>
    </div>
    <header class={css.head}>
      <h1>{title}</h1>
      <p class={css.dateline}>
        <span>{line ?? sentence`Week ${state.week}`}</span>
        <b>★ Tunix</b>
      </p>
    </header>
  </>
);
