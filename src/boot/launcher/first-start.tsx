import { LAST_SLOT } from '../../core/slots/app-state';
import { MainButton } from '../../ui/main-button';
import css from './first-start.module.css';
import { SaveToolsButton } from './header-button';
import { startNewCareer } from './open-career';

/** Stock covers for the background, by column. */
const WALL = [
  [19, 3, 28, 12, 7],
  [22, 14, 1, 31, 5],
  [10, 24, 17, 29, 8],
];

interface FirstStartProps {
  isLoading: boolean;
  /** The store can't be read at the moment, so there may be careers in it. */
  isShut: boolean;
}

/** The launcher before the first career. */
export function FirstStart({ isLoading, isShut }: FirstStartProps) {
  return (
    <div class={css.firstStart}>
      <div class={css.wall} aria-hidden="true">
        {WALL.map((covers) => (
          <div key={covers[0]} class={css.column}>
            {[...covers, ...covers].map((cover, place) => (
              <img key={place} src={`assets/wall/cover(${cover}).webp`} alt="" draggable={false} />
            ))}
          </div>
        ))}
      </div>
      <header class={css.header}>
        <h1>
          <img src="assets/branding/corvanta-splash.png" alt="" draggable={false} />
          Careers
        </h1>
        <SaveToolsButton />
      </header>
      {isShut ? <Shut /> : <Invitation isLoading={isLoading} />}
    </div>
  );
}

const Invitation = ({ isLoading }: { isLoading: boolean }) => (
  <div class={css.invitation}>
    <p class={css.line} id="cvt-launcher-list">
      Create your first career to begin.
    </p>
    <div role="status">
      <MainButton icon={isLoading ? '' : 'plus'} disabled={isLoading} onClick={startNewCareer}>
        {isLoading ? 'Loading career' : 'New Career'}
      </MainButton>
    </div>
    <p class={css.small}>
      Start a new journey. <span>0 of {LAST_SLOT} slots used</span>
    </p>
  </div>
);

/** No new career can be created while the store can't be read, because it could overwrite an existing one. */
const Shut = () => (
  <div class={css.invitation} role="status">
    <p class={css.line}>Your careers can't be opened right now.</p>
    <p class={css.small}>They'll be back as soon as the game can read them from this device again.</p>
  </div>
);
