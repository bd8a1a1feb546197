/*
 * Offers shortcuts for the open studio session in a bottom sheet, and builds the lists that its
 * rows open. `Tools` reads the current writer, beat and producer out of `session`, while a tap on
 * a person in one of the lists leads to `choose`, which stores the choice with `changeSession`.
 * Writers can be picked from rated rows or from plain ones, with the same effect. Beats and
 * producers share one list of credits, so ids have to be looked up in the rosters to tell them
 * apart.
 */
import { whole } from '../../../core/chance';
import { formatCompact, formatMoney } from '../../../core/format';
import { chartCover } from '../../../data/pictures';
import { closeBottomSheet, openSheet } from '../../../shell/overlays/sheet';
import { ProgressBar } from '../../../ui/progress-bar';
import { SheetRow } from '../../../ui/sheet-row';
import { useLive } from '../../../ui/use-live';
import { creditOf } from '../new-session';
import { BEATS_LIST, PRODUCER_LIST, REAL_WRITERS, type RosterRow } from '../rosters.data';
import { type CreditKind, changeSession, session } from '../session';
import { openCollabMenu } from './feature-offer';
import { type Rated, ratedProducer, ratedWriter } from './ratings';

export const openStudioTools = (): void => openSheet('More tools', Tools);

/**
 * The caller supplies the word for a cost of 0, because the plain lists write it differently from
 * the other rows.
 */
const priceOf = (cost: number, free: string): string => (cost > 0 ? formatMoney(cost) : free);

/** Short lists from which one person is chosen with one tap. Whoever is chosen is credited. */
function Tools() {
  const made = useLive(session);
  if (!made) return null;
  // An id that isn't in the roster shows the first writer without crediting them. The `!` relies
  // on `REAL_WRITERS` having at least one row.
  const writer = REAL_WRITERS.find(({ id }) => id === made.writer) ?? REAL_WRITERS[0]!;
  // `made.beat` is set from the start, but only who was chosen is credited.
  const credited = made.credits.beats.map(({ id }) => id);
  const beat = BEATS_LIST.find(({ id }) => id === made.beat && credited.includes(id));
  // The last credited producer wins: with a producer, a beat and a second producer in
  // `credits.beats`, the row names the second producer.
  const producer = PRODUCER_LIST.find(({ id }) => id === credited.findLast(isProducer));
  const randomizeCover = () => {
    changeSession({ cover: chartCover(whole(1, 32)) });
    closeBottomSheet();
  };
  return (
    <div>
      <SheetRow
        icon="pen-nib"
        value="Featured Songwriters"
        line={writer.name}
        chevron
        onClick={openWriterMenu}
      />
      <SheetRow
        icon="pen-nib"
        value="Select Writer"
        line={writer.name}
        chevron
        onClick={openRealWriterMenu}
      />
      <SheetRow
        icon="drum"
        value="Select Beat"
        line={beat && `${beat.name} · ${priceOf(beat.cost, 'FREE')}`}
        chevron
        onClick={openBeatSelector}
      />
      <SheetRow
        icon="sliders"
        value="Featured Producers"
        line={producer && `${producer.name} ($${formatCompact(producer.cost)})`}
        chevron
        onClick={openProducerSelector}
      />
      <SheetRow icon="user-plus" value="Find a Feature" chevron onClick={openCollabMenu} />
      <SheetRow icon="dice" value="Random cover" onClick={randomizeCover} />
    </div>
  );
}

/**
 * Needed because `choose` files beats and producers under the same kind, so a credit alone doesn't
 * tell which of the two it is.
 */
const isProducer = (id: string): boolean => PRODUCER_LIST.some((row) => row.id === id);

/**
 * Closes the sheet even if no session is open, and then stops. A person is credited once per kind:
 * a second tap on the same row passes the existing credits on as they are.
 */
function choose(kind: CreditKind, row: RosterRow): void {
  closeBottomSheet();
  if (!session.value) return;
  const { credits } = session.value;
  const isCredited = credits[kind].some(({ id }) => id === row.id);
  // A condition that fails spreads `false`, which adds no key, so a producer leaves `beat` as it
  // was. `includes` compares objects, not ids, so the lists must hand over the rows of
  // `BEATS_LIST` themselves and not copies.
  changeSession({
    ...(kind === 'writers' && { writer: row.id }),
    ...(kind === 'beats' && BEATS_LIST.includes(row) && { beat: row.id }),
    credits: isCredited ? credits : { ...credits, [kind]: [...credits[kind], creditOf(row)] },
  });
}

const openWriterMenu = () => openSheet('Featured Songwriters', Songwriters);
const Songwriters = () => (
  <ul>
    {REAL_WRITERS.map((row) => (
      <RatedRow
        key={row.id}
        row={row}
        rated={ratedWriter(row)}
        about={`· ${row.known || 'Any'} · +${row.quality} Quality`}
        onClick={() => choose('writers', row)}
      />
    ))}
  </ul>
);

/**
 * The kind is 'beats' for producers too, since `Tools` searches those credits for the producer to
 * show.
 */
const openProducerSelector = () => openSheet('Featured Producers', Producers);
const Producers = () => (
  <ul>
    {PRODUCER_LIST.map((row) => (
      <RatedRow
        key={row.id}
        row={row}
        rated={ratedProducer(row)}
        about={`· +${row.quality} Quality`}
        onClick={() => choose('beats', row)}
      />
    ))}
  </ul>
);

const openRealWriterMenu = () =>
  openSheet('Select Writer', PlainList, { kind: 'writers', rows: REAL_WRITERS, gain: 'Quality Bonus' });
const openBeatSelector = () =>
  openSheet('Select Beat', PlainList, { kind: 'beats', rows: BEATS_LIST, gain: 'Quality' });

interface PlainListProps {
  kind: CreditKind;
  rows: readonly RosterRow[];
  gain: string;
}

const PlainList = ({ kind, rows, gain }: PlainListProps) => (
  <div>
    {rows.map((row) => (
      <SheetRow
        key={row.id}
        value={row.name}
        line={`${gain}: +${row.quality}`}
        trailing={priceOf(row.cost, 'Free')}
        onClick={() => choose(kind, row)}
      />
    ))}
  </div>
);

interface RatedRowProps {
  row: RosterRow;
  rated: Rated;
  about: string;
  onClick: () => void;
}

/**
 * The bar compares a price with others of the same trade: a cost of 40,000 fills half of it for a
 * writer (40,000 / 80,000) but a fifth for a producer (40,000 / 200,000).
 */
const RatedRow = ({ row: { name, cost }, rated, about, onClick }: RatedRowProps) => (
  <li class="sheet-row">
    <Score name="Trending" of={rated.trending} bands={[80, 60, 40]} />
    <button type="button" class="row-button min-w-0 flex-1" onClick={onClick}>
      <span class="block truncate font-[620]">{name}</span>
      <ProgressBar value={rated.dear} class="my-1.5 h-[3px]" />
      <span class="small block">
        {priceOf(cost, 'FREE')} {about}
      </span>
    </button>
    <Score name="Rating" of={rated.rating} bands={[90, 70, 50]} />
  </li>
);

interface ScoreProps {
  name: string;
  of: number;
  /** From here on, the figure is green, yellow and orange. */
  bands: readonly [number, number, number];
}

/**
 * The bounds must fall from left to right, as the first one reached decides. Each belongs to its
 * own band: with [80, 60, 40], 80 is green, 79 yellow, 40 orange, and 39 gets the last colour.
 */
function Score({ name, of, bands: [green, yellow, orange] }: ScoreProps) {
  const colour =
    of >= green ? 'text-up' : of >= yellow ? 'text-gold' : of >= orange ? 'text-verdict-modest' : 'text-down';
  return (
    <span class="bar-text w-14 shrink-0 text-center">
      <span class={`figure block text-[19px] ${colour}`}>{of}</span>
      <span class="small text-[10px]">{name}</span>
    </span>
  );
}
