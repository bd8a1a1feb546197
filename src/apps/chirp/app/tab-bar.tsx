import { ChirpIcon } from '../pieces/chirp-icon';
import { switchXView, type XView, xState } from '../x-state';
import css from './chirp.module.css';
import { VIEWS } from './views';

const TABS = Object.keys(VIEWS) as XView[];

export const TabBar = () => (
  <nav aria-label="Chirp navigation" class={css.bar}>
    {TABS.map((view) => {
      const { tab } = VIEWS[view];
      const isShown = view === xState.value.view;
      return (
        tab && (
          <button
            key={view}
            type="button"
            aria-label={tab.label}
            aria-current={isShown ? 'page' : undefined}
            onClick={() => switchXView(view)}
          >
            <ChirpIcon name={tab.icon} size={25} />
            {view === 'notifs' && !isShown && <i class={css.news} />}
          </button>
        )
      );
    })}
  </nav>
);
