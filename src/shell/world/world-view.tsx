/*
 * Draws the World screen from the lists of destinations, with the country on top and the number of
 * fans at the end. A tap on a card or row goes through `enter`, while the country and fans buttons
 * call the page's `open` directly and so leave the way back alone. The button color is kept in the
 * device's memory and in the component's state. The screen also follows the current view, to
 * decide where the page stands when the player returns.
 */
import { useEffect, useRef, useState } from 'preact/hooks';
import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { COUNTRY_DATA } from '../../data/countries';
import { sentence } from '../../i18n/sentence';
import { deviceMemory } from '../../platform/tab-memory';
import { Figure } from '../../ui/figure';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { useLive } from '../../ui/use-live';
import { WholeWords } from '../../ui/whole-words';
import { currentView, OVER_WORLD } from '../router/path';
import { type Card, type Destination, enter, WORLD_CARDS, WORLD_ROWS } from './destinations';
import css from './world.module.css';

/**
 * The name under which the choice is stored on the device. With another name, choices made so far
 * would no longer be found.
 */
const THEME = 'cvtWorldButtonTheme';
/**
 * The first word of each pair is stored and goes into the page's `data-button-theme`; the second
 * is what the button says.
 */
const THEMES = [
  ['dark', 'Black'],
  ['light', 'Light gray'],
] as const;
/**
 * Follows from the table, so a new pair widens the type. Reading the stored choice knows only
 * "light", though, and would need the new word as well.
 */
type Theme = (typeof THEMES)[number][0];

/** More don't fit on a phone's screen before the player scrolls. */
const IN_VIEW = 8;

/** The World screen: everything in the career that isn't a phone app. */
export function WorldView() {
  // Anything but "light" counts as dark, also when nothing is stored yet. The stored value matters
  // only at the first drawing; later the state holds the choice.
  const [theme, setTheme] = useState<Theme>(deviceMemory.get(THEME) === 'light' ? 'light' : 'dark');
  // Both steps are needed: the memory keeps the choice for the next visit, and the state draws the
  // page again now.
  const choose = (next: Theme) => {
    deviceMemory.set(THEME, next);
    setTheme(next);
  };
  const page = useRef<HTMLDivElement>(null);
  const here = useLive(currentView);
  // Holds the view that was current when the effect last ran. It is a ref because changing it must
  // not cause another drawing.
  const before = useRef(here);
  // Whoever comes back finds the top of the page, unless the last service only lay over it.
  useEffect(() => {
    // Runs only when World becomes the current view; on the way out, the page keeps its position.
    if (here === 'world' && !OVER_WORLD.has(before.current)) page.current?.scrollTo(0, 0);
    // Comes after the test, which needs the previous view. It also runs when the player leaves
    // World, or the view they return from would be unknown.
    before.current = here;
  }, [here]);
  // The order of WORLD_ROWS decides what is seen first: the first eight, from Festivals to Social
  // Calendar, stand directly in the list, and the other twelve go into `Below`.
  return (
    <div ref={page} class={`clock-ground ${css.page}`} data-button-theme={theme}>
      <Header />
      {/* biome-ignore lint/a11y/useSemanticElements: two buttons are no form */}
      <div role="group" aria-label="World button color" class={`bar-text ${css.theme}`}>
        <span class="label">BUTTON COLOR</span>
        {THEMES.map(([name, label]) => (
          <button
            key={name}
            type="button"
            data-world-theme={name}
            aria-pressed={name === theme}
            class="finger"
            onClick={() => choose(name)}
          >
            {label}
          </button>
        ))}
      </div>
      <section aria-label="World destinations" class={css.mosaic}>
        {WORLD_CARDS.map((card) => (
          <MosaicCard key={card.key} card={card} />
        ))}
      </section>
      <section aria-label="More in World" class={css.rows}>
        {WORLD_ROWS.slice(0, IN_VIEW).map((row) => (
          <ListRow key={row.key} row={row} />
        ))}
        <Below>
          {WORLD_ROWS.slice(IN_VIEW).map((row) => (
            <ListRow key={row.key} row={row} />
          ))}
        </Below>
      </section>
      <GlobalFans />
    </div>
  );
}

function Header() {
  // A career with no country, or an empty one, is shown as being in the US.
  const code = state.country || 'US';
  // A code that isn't in the table stands in for its own name, next to a globe, so the button
  // always has something to show.
  const { name, flag } = COUNTRY_DATA[code] ?? { name: code, flag: '🌐' };
  return (
    <header class="bar-text flex items-center justify-between gap-3">
      <h1 class="min-w-0 flex-1">
        <Figure size={34}>WORLD</Figure>
      </h1>
      <button
        type="button"
        aria-label={sentence`Explore countries, current location: ${name}`}
        class={`${css.country} finger`}
        onClick={() => open('openCountrySelectorUI')}
      >
        <span>{flag}</span>
        <b class="truncate">{name}</b>
        <Icon name="chevron-down" class="text-[10px] text-ink-3" />
      </button>
    </header>
  );
}

/** A button with the number of fans in all countries. */
function GlobalFans() {
  return (
    <button type="button" class={css.fans} onClick={() => open('fan-breakdown')}>
      <Icon name="earth-americas" class="text-violet-light" />
      <span class="label">Global fans</span>
      <b class="figure">{formatCompact(state.fans)}</b>
      <Icon name="chevron-right" class="text-label text-ink-3" />
    </button>
  );
}

/**
 * The card's key also goes into `data-area`, so renaming a key changes that attribute too. The
 * picture has an empty alt text because the label and the line already name the button.
 */
function MosaicCard({ card }: { card: Card }) {
  const { key, label, line, icon, picture } = card;
  return (
    <button type="button" class={css.card} data-area={key} onClick={() => enter(card)}>
      <img class="fills-frame -z-20" src={picture} alt="" decoding="async" draggable={false} />
      <i class={css.badge}>
        <Icon name={icon} />
      </i>
      <b class="title">
        <WholeWords>{label}</WholeWords>
      </b>
      <span class="small line-clamp-2 text-balance">{line()}</span>
    </button>
  );
}

/**
 * Passes the whole row to `enter`, which needs its `returns` and its key besides `open`.
 */
const ListRow = ({ row }: { row: Destination }) => (
  <button type="button" class={css.row} onClick={() => enter(row)}>
    <Icon name={row.icon} />
    <span class={css.name}>{row.label}</span>
  </button>
);
