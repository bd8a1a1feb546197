/*
 * Chooses between the founding screen and the label's rooms, and builds the frame around the
 * rooms: a header, one scrolling area and the dock. The current tab is held in _lblTab outside the
 * components. Buttons ask for another tab through showTab, and Rooms reads the tab with useLive
 * and looks up its title and body in TABS. Scroll positions are kept in a module variable, so they
 * outlast the components but not a reload of the page.
 */
import { useLayoutEffect, useRef } from 'preact/hooks';
import { open } from '../../../core/page';
import type { OwnedLabel } from '../../../core/record/own-label';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SignButton } from '../../../ui/sign-button';
import { useLive } from '../../../ui/use-live';
import { WholeWords } from '../../../ui/whole-words';
import { _lblTab, type LabelTab, showTab, waitingOnDesk } from '../desk';
import { lblMoney, lblNum } from '../money-text';
import { lblUniqueMonthlyListeners } from '../pages';
import { lblLevelProgress, lblPointsAvailable, lblTier } from '../standing';
import { lblTheme } from '../theme';
import { ArtistsTab } from './artists-tab';
import { Desk } from './desk';
import { Founding } from './founding';
import css from './label.module.css';
import { Office } from './office';
import { coloursOf, Logo } from './room';
import { StudioTab } from './studio-tab';

/**
 * The empty title of the dashboard acts as a switch: Rooms then draws the Identity panel in place
 * of the Hero heading. The dock lists its buttons itself, so a new tab needs an entry here and a
 * place there.
 */
const TABS = {
  dashboard: { name: 'Dashboard', title: '', icon: 'chart-simple', Body: Desk },
  studio: { name: 'Studio', title: 'Development', icon: 'building', Body: StudioTab },
  artists: { name: 'Artists', title: 'Roster', icon: 'users', Body: ArtistsTab },
  office: { name: 'Office', title: 'Operations', icon: 'folder-open', Body: Office },
} as const;

/** How far each tab was scrolled when the player left it. */
const scrolled: Partial<Record<LabelTab, number>> = {};

/** The headquarters of the player's label or, without one, the place to found it. */
export function Headquarters() {
  const label = state.ownedLabel;
  return label ? <Rooms label={label} /> : <Founding />;
}

function Rooms({ label }: { label: OwnedLabel }) {
  const tab = useLive(_lblTab);
  const page = useRef<HTMLDivElement>(null);
  const { title, Body } = TABS[tab];
  // The same div scrolls for every tab, so without this a new tab would open at the offset of the
  // last one. A layout effect runs once the new body is in the document but before the browser
  // paints, so no jump is seen. Leaving the studio at 340 and opening the artists for the first
  // time gives 0, and going back gives 340.
  useLayoutEffect(() => {
    // The div is rendered unconditionally, so the ref is filled by the time the effect runs.
    page.current!.scrollTop = scrolled[tab] ?? 0;
  }, [tab]);
  return (
    <div class={css.room} style={coloursOf(lblTheme(label))}>
      <ScreenHeader
        title={<bdi>{label.name}</bdi>}
        trailing={tab !== 'dashboard' && <Bank label={label} />}
      />
      <div
        ref={page}
        class="min-h-0 flex-1 overflow-y-auto px-edge pb-6"
        onScroll={({ currentTarget }) => {
          // Files the offset under the tab of the current render, which is what the effect reads
          // when the player returns.
          scrolled[tab] = currentTarget.scrollTop;
        }}
      >
        {title ? <Hero title={title} /> : <Identity label={label} />}
        <Body label={label} />
      </div>
      <Dock label={label} tab={tab} />
    </div>
  );
}

/**
 * Stands in the header on the other tabs and inside Identity on the dashboard, so the balance
 * appears once on each. A press goes to the finance section of the office, and a balance of 0
 * counts as positive.
 */
const Bank = ({ label }: { label: OwnedLabel }) => (
  <button
    type="button"
    class={`min-h-11 shrink-0 font-[700] ${label.bank < 0 ? 'text-down' : 'text-up'}`}
    onClick={() => showTab('office', 'finance')}
  >
    <span class="sr-only">Label bank</span> {lblMoney(label.bank)}
  </button>
);

const Hero = ({ title }: { title: string }) => (
  <div class="flex items-center justify-between gap-3 pt-1 pb-3">
    <div class="min-w-0">
      <p class={`label ${css.accent}`}>Label HQ</p>
      <h2 class="figure mt-1 text-[28px]">
        <WholeWords>{title}</WholeWords>
      </h2>
    </div>
    <SignButton
      icon="building"
      label="Open label profile"
      class="rounded-tile bg-riser"
      onClick={() => open('label-profile')}
    />
  </div>
);

function Identity({ label }: { label: OwnedLabel }) {
  // pct is out of 100 and the bar takes a fraction, so 45 becomes 0.45.
  const { level, pct } = lblLevelProgress(label);
  return (
    <section class={`${css.panel} mt-1`}>
      <div class="flex items-center gap-3.5 large-text:flex-wrap">
        <button type="button" aria-label="Open label profile" onClick={() => open('label-profile')}>
          <Logo label={label} size={52} />
        </button>
        <p class="min-w-0 flex-1 large-text:basis-[55%]">
          <b dir="auto" class="block truncate text-[17px]">
            {label.name}
          </b>
          <span class="small mt-1 block">
            {`${lblTier(label.reputation).name} · Level ${level} · ${lblNum(lblUniqueMonthlyListeners(label))} listeners`}
          </span>
        </p>
        <Bank label={label} />
      </div>
      <ProgressBar value={pct / 100} class="mt-4" colour="var(--accent)" label="To the next level" />
    </section>
  );
}

function Dock({ label, tab }: { label: OwnedLabel; tab: LabelTab }) {
  // Only these two tabs carry a count. The Boolean test in row hides the badge for a tab without a
  // count and also for 0, which would otherwise be printed as a bare digit.
  const badges: Partial<Record<LabelTab, number>> = {
    dashboard: waitingOnDesk(label),
    studio: lblPointsAvailable(label),
  };
  // For a tab that is not current the undefined leaves aria-current off the button entirely.
  const row = (id: LabelTab) => (
    <button key={id} type="button" aria-current={id === tab ? 'page' : undefined} onClick={() => showTab(id)}>
      <Icon name={TABS[id].icon} />
      {TABS[id].name}
      {Boolean(badges[id]) && <span class={css.badge}>{badges[id]}</span>}
    </button>
  );
  // The rows are split because the button between them opens a page of its own. It is no tab, so
  // it has no entry in TABS and is not marked as current.
  return (
    <nav aria-label="Label" class={`${css.dock} bar-text`}>
      {(['dashboard', 'studio', 'artists'] as const).map(row)}
      <button type="button" onClick={() => open('label-soundify')}>
        <Icon name="circle-play" />
        Soundify
      </button>
      {row('office')}
    </nav>
  );
}
