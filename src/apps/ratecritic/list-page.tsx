/*
 * Draws the front page of the site: kinds, search, filter, sorting and the numbered list. Every
 * control writes to the stores in filters.ts, and the page then draws what `shownWorks` makes of
 * them. The two choices open a sheet with their options, and a tap on a row leads to the scores
 * page by kind and id.
 */
import { asNamed } from '../../i18n/in-language';
import { drawn, sentence } from '../../i18n/sentence';
import { WayToRelease } from '../../music/catalog/way-on';
import { closeBottomSheet, openSheet } from '../../shell/overlays/sheet';
import { closeApp } from '../../shell/phone/open-app';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Unrolling } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { SearchForm } from '../../ui/search-field';
import { SheetRow } from '../../ui/sheet-row';
import { useLive } from '../../ui/use-live';
import { WholeWords } from '../../ui/whole-words';
import {
  changeFilter,
  changeView,
  filter,
  HEADINGS,
  KINDS,
  ORDERS,
  PERIODS,
  shownWorks,
  view,
} from './filters';
import { Mark, ScoreTile } from './pieces';
import css from './ratecritic.module.css';
import { aboutWork, type Rated, ratedWorks, releaseText } from './scores';
import { way } from './way';

/** Every work of the artist with its score, the best first. */
export function ListPage() {
  // `shownWorks` takes no arguments and reads the stores itself, so these two `useLive` calls are
  // what tie the page to them. Dropping one because its values seem little used would leave the
  // list behind after a change.
  const { kind, period, text } = useLive(filter);
  const { order, isCompact } = useLive(view);
  // An empty result can have two causes. If the filters hide everything, the page only suggests
  // another filter; the way to a release is added when `ratedWorks` is empty as well.
  const works = shownWorks();
  return (
    <div class={css.page}>
      <header class={`bar-text ${css.header}`}>
        <div class={css.bar}>
          <span class="way-back-room size-11 shrink-0" />
          <button type="button" class={css.brand} onClick={toTop}>
            <Mark />
            ratecritic
          </button>
          <button
            type="button"
            aria-label="Search music"
            class={css.tool}
            onClick={() => document.getElementById(SEARCH)?.focus()}
          >
            <Icon name="magnifying-glass" />
          </button>
          <button type="button" aria-label="Close Rate Critic" class={css.tool} onClick={closeApp}>
            <Icon name="xmark" />
          </button>
        </div>
        <nav aria-label="Kinds of music" class={css.kinds}>
          {KINDS.map(([each, name]) => (
            <button
              key={each}
              type="button"
              aria-current={each === kind ? 'page' : undefined}
              onClick={() => changeFilter({ kind: each })}
            >
              {name}
            </button>
          ))}
        </nav>
      </header>
      <h1 class={css.heading}>{HEADINGS[kind]}</h1>
      <SearchForm
        id={SEARCH}
        label="Search titles, artists or genres"
        value={text}
        onInput={(typed) => changeFilter({ text: typed })}
        class="mx-4"
      />
      <div class={css.filters}>
        <Choice name="Filter" of={PERIODS} now={period} choose={(next) => changeFilter({ period: next })} />
        <Choice name="Sort" of={ORDERS} now={order} choose={(next) => changeView({ order: next })} />
        <button
          type="button"
          aria-label="Toggle compact list"
          aria-pressed={isCompact}
          class={css.compact}
          onClick={() => changeView({ isCompact: !isCompact })}
        >
          <Icon name={isCompact ? 'list' : 'bars-staggered'} />
        </button>
      </div>
      <p class={css.note}>
        Scores reflect music quality, not streams or fan counts. Critic breakdowns are simulated in-game.
      </p>
      {works.length > 0 ? (
        <ol class={css.list}>
          <Unrolling items={works} onePhone={isCompact ? 7 : 5}>
            {(work, place) => (
              <Row key={`${work.kind} ${work.id}`} work={work} place={place + 1} isCompact={isCompact} />
            )}
          </Unrolling>
        </ol>
      ) : (
        <EmptyState icon="star" title="No releases found">
          Try another filter or release music to appear here.
          {ratedWorks().length === 0 && <WayToRelease />}
        </EmptyState>
      )}
    </div>
  );
}

/**
 * Shared by the search field, the button that focuses it and `toTop`. It may stand below ListPage
 * because it is read only when the page is drawn or tapped, after the whole module has run.
 */
const SEARCH = 'ratecritic-search';

/** The list again, from its first work. */
const toTop = () => document.getElementById(SEARCH)?.scrollIntoView({ block: 'end' });

/**
 * The shape of PERIODS and ORDERS: the stored value first, then the words for it.
 */
type Options<Value> = readonly (readonly [value: Value, name: string])[];

/**
 * The `!` relies on the value being one of the options. Any other value would throw here, so an
 * option that is removed must not remain in a store.
 */
const nameIn = <Value,>(options: Options<Value>, value: Value): string =>
  options.find(([each]) => each === value)![1];

interface ChoiceProps<Value> {
  /**
   * Both the label on the button and the title of the sheet.
   */
  name: string;
  of: Options<Value>;
  /**
   * Must be one of the values in `of`, or `nameIn` fails.
   */
  now: Value;
  choose: (next: Value) => void;
}

/**
 * The type parameter binds the options, the current value and the callback to one table, so a sort
 * order can't end up in the filter.
 */
function Choice<Value extends string>({ name, of, now, choose }: ChoiceProps<Value>) {
  // Made anew at each draw, so the sheet gets the options and the tick as they were when its
  // button was last drawn.
  const Rows = () => (
    <>
      {of.map(([value, label]) => (
        <SheetRow
          key={value}
          value={label}
          isChosen={value === now}
          trailing={value === now && <Icon name="check" />}
          onClick={() => {
            // Comes before the choice is passed on, and also runs when the row already ticked is
            // tapped.
            closeBottomSheet();
            choose(value);
          }}
        />
      ))}
    </>
  );
  return (
    <button type="button" class={css.choice} onClick={() => openSheet(name, Rows)}>
      <span>{name}</span>
      <b>{nameIn(of, now)}</b>
      <Icon name="chevron-down" />
    </button>
  );
}

/**
 * `place` already counts from 1 and is the position in the list as filtered and sorted, so the
 * same work can carry another number after a change. The compact form leaves out the text about
 * the work but keeps the line that invites to the reviews.
 */
function Row({ work, place, isCompact }: { work: Rated; place: number; isCompact: boolean }) {
  const { id, kind, title, artist, cover, score } = work;
  return (
    <li>
      <button type="button" class={css.row} onClick={() => way.visit('scores', { kind, id })}>
        <Cover src={cover} size={72} radius={4} alt={drawn`${title} cover`} />
        <span class={css.words}>
          <WholeWords class={css.title!}>{`${place}. ${asNamed(title)}`}</WholeWords>
          <span class={css.by}>{sentence`by ${<bdi>{artist}</bdi>}`}</span>
          <span class={css.date}>{releaseText(work)}</span>
        </span>
        <ScoreTile score={score} />
        <span class={css.about}>
          {!isCompact && `${aboutWork(work)} `}
          <u>View critic reviews</u>
        </span>
      </button>
    </li>
  );
}
