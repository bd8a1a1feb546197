/*
 * Draws the launcher as a layer with the career cards and, in front of them, its sheets. The outer
 * section is rendered even while the launcher is closed, but hidden and inert, and the page inside
 * is mounted only when needed. That page reads the cards afresh on every draw and depends on live
 * values to be drawn again. Taps go out to the modules for opening, reordering and sheets, whose
 * changes come back through those values.
 */
import type { ComponentChildren } from 'preact';
import { registryChanges } from '../../core/saving/slot-registry';
import { LAST_SLOT } from '../../core/slots/app-state';
import { LEVEL } from '../../shell/overlays/levels';
import { useDialog } from '../../shell/overlays/use-dialog';
import { useLingering } from '../../shell/overlays/use-lingering';
import { untilEnd } from '../../ui/at-end';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { isStoreShut, mayHideCareers } from '../read-device';
import { isGameAwaited } from '../the-game';
import { isReordering, launcherCards, toggleReorder } from './cards';
import { CareerCard } from './career-card';
import { HomeScreenTip } from './home-screen-tip';
import { launcherShown } from './launcher';
import css from './launcher.module.css';
import { LauncherSheets } from './launcher-sheets';
import { loadingSlot, startNewCareer } from './open-career';
import { ReorderList } from './reorder-list';
import { openSaveTools } from './sheets';

/** The launcher, with all careers. */
export function Launcher() {
  const isShown = useLive(launcherShown);
  // A closed launcher is passed as null, not false, the same way a closed sheet is. The cards stay
  // mounted for a moment after closing and are then removed, which also ends their subscriptions.
  const isDrawn = useLingering(isShown || null);
  const layer = useDialog<HTMLElement>(isShown, LEVEL.launcher);
  return (
    <section
      ref={layer}
      id="cvt-launcher"
      aria-label="Careers"
      tabIndex={-1}
      class={`overlay ${css.launcher} ${isShown ? '' : 'hidden'}`}
      style={{ zIndex: LEVEL.launcher }}
      inert={!isShown}
      onContextMenu={(event) => event.preventDefault()}
    >
      {isDrawn && <Careers />}
      <LauncherSheets />
    </section>
  );
}

/**
 * The order of the cases in the list matters: loading hides everything else, and an empty launcher
 * shows its message even if reordering is still on from before.
 */
function Careers() {
  // The value isn't used. `launcherCards` reads the registry directly, so without this
  // subscription a renamed, pinned or deleted career would stay on screen as it was.
  useLive(registryChanges);
  // Also only a subscription, for the plain calls of `mayHideCareers` here and in `None`.
  useLive(isStoreShut);
  const isLoading = useLive(isGameAwaited) || useLive(loadingSlot) !== null;
  const isMoving = useLive(isReordering);
  const cards = launcherCards();
  return (
    <div class={css.page}>
      <header class={css.header}>
        <h1>
          Careers
          <img
            src="assets/branding/corvanta-splash.png"
            alt=""
            draggable={false}
            onError={({ currentTarget }) => {
              // Hides a logo that can't be loaded. The heading keeps its text, and the empty `alt`
              // means nothing is lost for screen readers.
              currentTarget.hidden = true;
            }}
          />
        </h1>
        <HeaderButton label="Reorder careers" icon="sort" isOn={isMoving} onClick={toggleReorder}>
          {isMoving ? 'Done' : 'Reorder'}
        </HeaderButton>
        <HeaderButton label="Career tools" icon="ellipsis" onClick={openSaveTools}>
          More
        </HeaderButton>
      </header>
      <p class={css.line}>Manage your artist careers</p>
      <HomeScreenTip hasCareers={cards.length > 0} />
      <NewCareer count={cards.length} disabled={isLoading || mayHideCareers()} />
      <div id="cvt-launcher-list" class={css.list}>
        {isLoading ? (
          <div role="status" class={css.loading}>
            <i />
            Loading career
          </div>
        ) : cards.length === 0 ? (
          <None />
        ) : isMoving ? (
          <ReorderList cards={cards} />
        ) : (
          cards.map((card) => <CareerCard key={card.slot} card={card} />)
        )}
      </div>
      <footer class={css.footer}>
        {cards.length} of {LAST_SLOT} slots used
      </footer>
    </div>
  );
}

/** No new career can be created while the store can't be read, because it could overwrite an existing one. */
const None = () =>
  mayHideCareers() ? (
    <p role="status" class={css.none}>
      <b>Your careers can't be opened right now.</b> They'll be back as soon as the game can read them from
      this device again.
    </p>
  ) : (
    <p class={css.none}>Create your first career to begin.</p>
  );

/**
 * `count` only fills the figure at the end. What holds the button back is `disabled`, set while a
 * career is loading or stored careers may be hidden.
 */
function NewCareer({ count, disabled }: { count: number; disabled: boolean }) {
  return (
    <button type="button" class={css.new} {...untilEnd(disabled, () => void startNewCareer())}>
      <span class={css.plus}>
        <Icon name="plus" />
      </span>
      <span class="min-w-0 flex-1">
        <b>New Career</b>
        Start a new journey.
      </span>
      <span class={css.count}>
        {count}/{LAST_SLOT}
      </span>
    </button>
  );
}

interface HeaderButtonProps {
  /** The text below the icon. */
  children: ComponentChildren;
  /**
   * Replaces the visible text for screen readers: the reorder button is still called "Reorder
   * careers" when it shows "Done".
   */
  label: string;
  icon: string;
  /**
   * For buttons that switch something on and off. False is announced as not pressed, while leaving
   * it out, as "More" does, makes a plain button.
   */
  isOn?: boolean;
  onClick: () => void;
}

export function HeaderButton({ children, label, icon, isOn, onClick }: HeaderButtonProps) {
  return (
    <button type="button" aria-label={label} aria-pressed={isOn} class={css.button} onClick={onClick}>
      <span>
        <Icon name={icon} />
      </span>
      {children}
    </button>
  );
}
