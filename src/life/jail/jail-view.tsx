/*
 * Draws the page that an inmate sees instead of the game: a header with the figures, the tabs, a
 * button that serves a week and a notice while time passes. The chosen tab and the passing text
 * live outside the component and are read with `useLive`. The jail record is taken from `state` at
 * each draw and handed down, so the parts below never keep a copy of their own.
 */
import { whole } from '../../core/chance';
import { formatMoney } from '../../core/format';
import { open } from '../../core/page';
import type { Jail } from '../../core/record/life';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { Avatar } from '../../ui/avatar';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { SegmentedTabs } from '../../ui/segmented-tabs';
import { SignButton } from '../../ui/sign-button';
import { useLive } from '../../ui/use-live';
import css from './jail.module.css';
import { LegalTab } from './legal-tab';
import { currentJailTab, type JailTab } from './sentence';
import { passing, processJailWeek } from './serving';
import { ShopTab } from './shop-tab';
import { StudioTab } from './studio-tab';
import { YardTab } from './yard-tab';

/**
 * `as const` keeps the ids as literals, which lets them index CONTENTS and be passed to
 * `currentJailTab.set`. The names are put through `inSense` only when drawn, because a word like
 * "Studio" has another sense outside prison.
 */
const TABS = [
  ['cell', 'Yard'],
  ['legal', 'Legal'],
  ['shop', 'Shop'],
  ['studio', 'Studio'],
] as const;

/**
 * The Record type demands a component for every JailTab, so a new tab can't compile without its
 * contents. Note that the id `cell` belongs to the yard.
 */
const CONTENTS: Record<JailTab, (props: { jail: Jail }) => preact.JSX.Element> = {
  cell: YardTab,
  legal: LegalTab,
  shop: ShopTab,
  studio: StudioTab,
};

/** The artist's life inside, in the place of the whole game. */
export function JailView() {
  const tab = useLive(currentJailTab);
  const isPassing = useLive(passing);
  const { jail } = state;
  const Contents = CONTENTS[tab];
  // `key={tab}` builds the contents anew when the tab changes, so nothing of the old tab's local
  // state carries over. The notice is compared with null, so even an empty text would show it.
  return (
    <div class={css.jail}>
      <Inmate jail={jail} />
      <div class="px-edge pt-3 pb-2">
        <SegmentedTabs
          label="Prison"
          tabs={TABS.map(([id, name]) => [id, inSense(name, 'prison')] as const)}
          current={tab}
          onChange={currentJailTab.set}
        />
      </div>
      <div key={tab} class={css.contents}>
        <Contents jail={jail} />
      </div>
      <div class={css.dock}>
        <button type="button" class={`main-button font-bold ${css.serve}`} onClick={() => processJailWeek()}>
          SERVE 1 WEEK
        </button>
      </div>
      {isPassing !== null && (
        <div role="status" class={css.passing}>
          <Icon name="hourglass-half" class={css.hourglass} />
          <p class={css.passingText}>{isPassing}</p>
          <p class="small">Time is passing in the cell block...</p>
        </div>
      )}
    </div>
  );
}

/**
 * Both limits are exclusive: a rep of 80 is still RESPECTED, and 40 is still FRESH MEAT.
 */
function statusOf(rep: number): [name: string, tone: string] {
  if (rep > 80) return ['CELL BLOCK KING', 'var(--color-up)'];
  return rep > 40 ? ['RESPECTED', 'var(--color-gold)'] : ['FRESH MEAT', 'var(--color-down)'];
}

function Inmate({ jail }: { jail: Jail }) {
  // Another one each time the cell is drawn.
  const number = whole(0, 999_998);
  const { sentence, bail, rep, health } = jail;
  const [status, tone] = statusOf(rep);
  // Health below zero is written as 0% HP. Its colour changes above 50 and above 25, so exactly 50
  // is gold and exactly 25 is already the "down" colour. Only health is announced to screen
  // readers.
  return (
    <header class={css.inmate}>
      <div class="flex items-center gap-4">
        <div class={css.mugshot}>
          <Avatar name={state.name} picture={state.avatar} size={66} square class="grayscale" />
        </div>
        <div class="min-w-0 flex-1">
          <h1 class={css.title}>INMATE</h1>
          <p class="small">ID: {number}</p>
        </div>
        <SignButton
          icon={<Icon name="house" class="text-[17px]" />}
          label="Main Menu"
          class="self-start text-ink-2"
          onClick={() => open('mainMenu')}
        />
      </div>
      <dl class="mt-3 grid grid-cols-2 gap-2">
        <Tile label="Time Left" value={`${sentence} Wks`} />
        <Tile label="Bail Amount" value={formatMoney(bail)} />
      </dl>
      <div class="mt-3 grid grid-cols-2 gap-4">
        <Bar
          name="Health"
          isTold
          value={health}
          text={`${Math.max(0, health)}% HP`}
          tone={health > 50 ? 'var(--color-up)' : health > 25 ? 'var(--color-gold)' : 'var(--color-down)'}
        />
        <Bar name="Prison Rep" value={rep} text={status} tone={tone} />
      </div>
    </header>
  );
}

/**
 * Renders a `dt` with its `dd`, so it has to stand inside a `dl`.
 */
const Tile = ({ label, value }: { label: string; value: string }) => (
  <div class={css.tile}>
    <dt class="small">{label}</dt>
    <dd class="figure mt-1 text-[22px]">{value}</dd>
  </div>
);

/** `isTold` reads out each change. */
const Bar = (props: { name: string; value: number; text: string; tone: string; isTold?: boolean }) => (
  <div class="min-w-0">
    <p
      class="small flex flex-wrap justify-between gap-x-2"
      aria-live={props.isTold ? 'polite' : undefined}
      aria-atomic={props.isTold}
    >
      {props.name}{' '}
      <b class="min-w-0" style={{ color: props.tone }}>
        {props.text}
      </b>
    </p>
    <ProgressBar value={props.value / 100} colour={props.tone} class="mt-1.5" />
  </div>
);
