import { registryChanges } from '../../core/saving/slot-registry';
import { LAST_SLOT } from '../../core/slots/app-state';
import { LEVEL } from '../../shell/overlays/levels';
import { useDialog } from '../../shell/overlays/use-dialog';
import { useLingering } from '../../shell/overlays/use-lingering';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { isStoreShut, mayHideCareers } from '../read-device';
import { isGameAwaited } from '../the-game';
import { type CareerCard as Card, isReordering, launcherCards, toggleReorder } from './cards';
import { CareerCard } from './career-card';
import { CareerRecord } from './career-record';
import { FirstStart } from './first-start';
import { HeaderButton, SaveToolsButton } from './header-button';
import { launcherShown } from './launcher';
import css from './launcher.module.css';
import { LauncherSheets } from './launcher-sheets';
import { loadingSlot, startNewCareer } from './open-career';
import { ReorderList } from './reorder-list';

/** The launcher, with all careers as records. */
export function Launcher() {
  const isShown = useLive(launcherShown);
  const isDrawn = useLingering(isShown || null);
  const layer = useDialog<HTMLDivElement>(isShown, LEVEL.launcher);
  return (
    // biome-ignore lint/a11y/noStaticElementInteractions: only keeps the browser's own menu away
    <div
      ref={layer}
      id="cvt-launcher"
      tabIndex={-1}
      class={`overlay ${css.launcher} ${isShown ? '' : 'hidden'}`}
      style={{ zIndex: LEVEL.launcher }}
      inert={!isShown}
      onContextMenu={(event) => event.preventDefault()}
    >
      {isDrawn && <Careers />}
      <LauncherSheets />
    </div>
  );
}

function Careers() {
  useLive(registryChanges);
  useLive(isStoreShut);
  const loading = useLive(loadingSlot);
  const isLoading = useLive(isGameAwaited) || loading !== null;
  const isMoving = useLive(isReordering);
  const cards = launcherCards();
  const opened = cards.find(({ slot }) => slot === loading);

  if (cards.length === 0) return <FirstStart isLoading={isLoading} isShut={mayHideCareers()} />;
  return (
    <div class={css.page}>
      <Header canReorder={cards.length > 1} isMoving={isMoving} />
      <div id="cvt-launcher-list" class={isMoving ? css.rows : css.shelf}>
        {isLoading ? (
          <Loading career={opened} />
        ) : isMoving ? (
          <ReorderList cards={cards} />
        ) : (
          <Shelf cards={cards} />
        )}
      </div>
      <NewCareer count={cards.length} disabled={isLoading} />
      <footer class={css.footer}>
        <p>
          {cards.length} of {LAST_SLOT} slots used
        </p>
        {!isMoving && <p>Press and hold a career for more options</p>}
      </footer>
    </div>
  );
}

const Shelf = ({ cards }: { cards: Card[] }) =>
  cards.map((card, place) => <CareerCard key={card.slot} card={card} isFirst={place === 0} />);

function Header({ canReorder, isMoving }: { canReorder: boolean; isMoving: boolean }) {
  return (
    <header class={css.header}>
      <div class="min-w-0 flex-1">
        <h1>
          Careers
          <img src="assets/branding/corvanta-splash.png" alt="" draggable={false} />
        </h1>
        <p>Manage your artist careers</p>
      </div>
      {canReorder && (
        <HeaderButton
          label="Reorder careers"
          icon={isMoving ? 'check' : 'sort'}
          isOn={isMoving}
          onClick={toggleReorder}
        >
          {isMoving ? 'Done' : 'Reorder'}
        </HeaderButton>
      )}
      <SaveToolsButton />
    </header>
  );
}

function NewCareer({ count, disabled }: { count: number; disabled: boolean }) {
  return (
    <div class={css.dock}>
      <button type="button" class={css.new} disabled={disabled} onClick={() => void startNewCareer()}>
        <span class={css.newSleeve}>
          <Icon name="plus" />
        </span>
        <span class="min-w-0 flex-1">
          <b>New Career</b>
          <span class="block truncate large-text:whitespace-normal">Start a new journey.</span>
        </span>
        <span class={css.count}>
          {count}/{LAST_SLOT}
        </span>
      </button>
    </div>
  );
}

/** Data for the sleeve of a new career. */
const NOBODY_YET = { avatar: null, genre: '', fans: 0 };

function Loading({ career = NOBODY_YET }: { career: typeof NOBODY_YET | Card | undefined }) {
  return (
    <div role="status" class={css.loading}>
      <CareerRecord career={career} isPlaying class={css.loadingRecord} />
      <p>Loading career</p>
    </div>
  );
}
