/*
 * Builds a report on the signed deal from the shared state, with no controls of its own that
 * change the deal. Two kinds of figures stand side by side: Split works out estimates from the
 * streams and the royalty rate, while Recoupment and ReallyPaid show sums stored on the label, so
 * they needn't agree. History, TopSongs and ReallyPaid return null when they have nothing useful
 * to show, and the page then closes up around them. Without a signed label none of the sections is
 * drawn.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { releasedSongs } from '../../../core/released-songs';
import { state } from '../../../core/state';
import { OwnSong } from '../../../music/catalog/own-song';
import { Curve } from '../../../ui/curve';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Page } from '../../../ui/page';
import { ProgressBar } from '../../../ui/progress-bar';
import { ProgressRing } from '../../../ui/progress-ring';
import { SectionTitle } from '../../../ui/section-title';
import { RowFigure } from '../../../ui/song-row';
import { percentRecouped, unrecoupedAdvance } from '../advance';
import { estimate360, lifetimeEstimate, worthOf } from '../estimates';
import { scoreOf } from '../standing';
import { Line, minus } from './pieces';

/** How the income from the music is divided, and the state of the deal. */
export function FinancialsView() {
  // With a signed label its name becomes the title and "Financial Report" moves to the line below.
  // Without one the words are the title themselves, and the line is just a false value.
  const { label } = state;
  return (
    <Page
      title={label.signed ? <bdi>{label.name}</bdi> : 'Financial Report'}
      line={label.signed && 'Financial Report'}
    >
      {label.signed ? (
        <>
          <Split />
          <Recoupment />
          <History />
          <TopSongs />
          <Details />
          <ReallyPaid />
          <p class="small mt-4 text-ink-3">
            Figures based on streaming royalties at $0.004/stream.
            <br />
            Merch and tour revenue are calculated separately.
          </p>
        </>
      ) : (
        <EmptyState icon="chart-pie" title="No label takes a cut of your money." />
      )}
    </Page>
  );
}

/** Estimates from the streams of all released songs. */
function Split() {
  // The rate is a whole percentage such as 15, not a fraction, hence the division by 100 below and
  // the "100 - royaltyRate" on the label's tile.
  const { royaltyRate, dealType } = state.label;
  const gross = lifetimeEstimate();
  // Rounded down, so a part of a dollar goes to the label's side. A gross of 1,001 at 15% is
  // 150.15, which gives the player 150.
  const yours = Math.floor((gross * royaltyRate) / 100);
  // Taken as the rest and not as a percentage of its own, so that both parts add up to a whole
  // gross: 1,001 - 150 = 851. Rounding each percentage down separately would lose a dollar here.
  const labels = Math.floor(gross - yours);
  const is360 = dealType === '360 Deal';
  // Other deals get zeros in the same shape, so the sums below need no second case and the tax
  // share drops out by itself.
  const tax = is360 ? estimate360() : { merch: 0, tour: 0, total: 0 };
  // The lower limit of 1 matters before any income exists: the ring divides by this number, and 0
  // / 0 would give NaN.
  const whole = Math.max(1, yours + labels + tax.total);
  // The tax is taken from the player's part, but by no more than that part. With 150 for the
  // player and a tax of 200 the net is 0, not -50. Shares of 0 are then filtered out, which
  // removes them from the ring and the list together.
  const shares = [
    { name: 'Your Net', amount: yours - Math.min(yours, tax.total), colour: 'var(--color-up)' },
    { name: 'Label Cut', amount: labels, colour: 'var(--color-down)' },
    { name: '360 Tax', amount: tax.total, colour: 'var(--color-gold)' },
  ].filter(({ amount }) => amount > 0);
  return (
    <>
      <SectionTitle title="Lifetime Streaming Revenue Split" />
      <section class="card flex items-center gap-5 large-text:flex-col">
        <ProgressRing
          size={128}
          thickness={18}
          parts={shares.map(({ amount, colour }) => ({ share: amount / whole, colour }))}
        >
          <span class="small mb-1 block">Total</span>
          <b class="figure text-[16px]">{formatMoney(gross)}</b>
        </ProgressRing>
        <ul class="grid min-w-0 flex-1 gap-2.5">
          {shares.map(({ name, amount, colour }) => (
            <li key={name} class="flex items-baseline gap-2.5 text-[14px]">
              <i class="size-2.5 shrink-0 rounded-full" style={{ background: colour }} />
              <span class="min-w-0 flex-1 text-ink-2">{name}</span>
              <b>{formatMoney(amount)}</b>
            </li>
          ))}
        </ul>
      </section>
      <div class="mt-2 grid grid-cols-2 gap-2">
        <FigureTile label={`Your ${royaltyRate}%`} figure={formatMoney(yours)} note="gross royalty" />
        <FigureTile label={`Label ${100 - royaltyRate}%`} figure={formatMoney(labels)} note="kept by label" />
      </div>
      {is360 && (
        <section class="card mt-2 grid gap-2">
          <h3 class="label">360 Deal — Additional Cuts</h3>
          <Line name="Merch (label 20%)">{minus(tax.merch)}</Line>
          <Line name="Touring (label 20%)">{minus(tax.tour)}</Line>
          <Line name="Total 360 tax" tone="down">
            {minus(tax.total)}
          </Line>
        </section>
      )}
    </>
  );
}

/**
 * Shows how much of the advance has been paid back. The bar, its colour and the closing sentence
 * all follow the one percentage, while the two money lines come straight from the label.
 */
function Recoupment() {
  const { cashAdvance, recouped = 0 } = state.label;
  // Runs from 0 to 100 for the text, but the progress bar takes a fraction, so 45 is passed on as
  // 0.45.
  const percent = percentRecouped();
  // Nothing short of 100 counts as done. At 99 the bar is still gold and the text still names the
  // sum that is open.
  const isDone = percent === 100;
  return (
    <>
      <SectionTitle title="Advance Recoupment" />
      <section class="card grid gap-2">
        <Line name="Original advance">{formatMoney(cashAdvance)}</Line>
        <Line name="Recouped so far">{formatMoney(recouped)}</Line>
        <ProgressBar
          value={percent / 100}
          colour={isDone ? 'var(--color-up)' : 'var(--color-gold)'}
          label="Advance recouped"
        />
        <p class={`small ${isDone ? 'text-up' : 'text-down'}`}>
          {isDone
            ? 'Fully recouped — earning full royalties.'
            : `${formatMoney(unrecoupedAdvance())} still unrecouped. Royalties partially held. (${percent}%)`}
        </p>
      </section>
    </>
  );
}

/** What the weekly payments came to, which have other rules than the estimates. */
function ReallyPaid() {
  // These totals may not be set on a label yet, so each one starts from 0 and the subtraction
  // below can't turn into NaN for want of a value.
  const { revenueGenerated = 0, keptByLabel = 0, recouped = 0 } = state.label;
  // Before the first income there is nothing to divide, and the section would be a list of zeros.
  // Later the player's part is what remains: 1,000 earned, 600 kept and 300 recouped leave 100. If
  // the deductions exceed the income, 0 is shown instead of a negative payment.
  if (revenueGenerated <= 0) return null;
  return (
    <>
      <SectionTitle title="Really paid under this deal" />
      <section class="card grid gap-2">
        <Line name="Kept by label">{formatMoney(keptByLabel)}</Line>
        {recouped > 0 && <Line name="Goes to your advance">{formatMoney(recouped)}</Line>}
        <Line name="Paid to you">{formatMoney(Math.max(0, revenueGenerated - keptByLabel - recouped))}</Line>
      </section>
    </>
  );
}

/**
 * The most weeks the curve covers. The heading uses the real number of entries, so a shorter
 * history is not announced as 12 weeks.
 */
const WEEKS_SHOWN = 12;

function History() {
  // A negative start counts from the end: of 30 entries the last 12 remain, and of 5 all 5. The
  // order is kept, so the first figure under the curve is the oldest one shown and the last
  // belongs to the latest week.
  const incomes = state.financialHistory.slice(-WEEKS_SHOWN);
  // A single week makes a point and not a line, so the curve waits for two.
  if (incomes.length < 2) return null;
  return (
    <>
      <SectionTitle title={`Income History (last ${incomes.length} weeks)`} />
      <section class="card">
        <Curve
          values={incomes.map(count)}
          label="Income by week"
          lines={2}
          colour="var(--color-violet-light)"
        />
        <p class="small mt-2 flex justify-between">
          <span>{formatMoney(incomes[0])}</span>
          <span>{formatMoney(incomes.at(-1))} last week</span>
        </p>
      </section>
    </>
  );
}

function TopSongs() {
  // Ranked by streams, not by the money shown at the end of each row. Subtracting this way round
  // puts the largest first, and slice accepts fewer than three songs.
  const songs = releasedSongs()
    .sort((one, other) => other.streams - one.streams)
    .slice(0, 3);
  if (songs.length === 0) return null;
  return (
    <>
      <SectionTitle title="Top Earning Songs" />
      <section class="card py-2">
        {songs.map((song, place) => (
          <OwnSong
            key={song.id}
            song={song}
            rank={place + 1}
            line={`${formatCompact(song.streams)} streams`}
            trailing={<RowFigure figure={formatMoney(worthOf(song))} unit="earned" />}
          />
        ))}
      </section>
    </>
  );
}

/**
 * Lists the terms as they stand now. A label without a deal type is shown as "Standard".
 */
function Details() {
  const { label } = state;
  const [trust, relationship] = [scoreOf(label, 'trust'), scoreOf(label, 'relationship')];
  // The colour follows the exact score and the text a rounded one: 60 is green, anything lower is
  // gold. Turning the fixed text back into a number drops a needless zero, so 72.46 reads 72.5 and
  // 72 reads 72, not 72.0.
  const shown = (value: number) => (
    <span class={value >= 60 ? 'text-up' : 'text-gold'}>{Number(value.toFixed(1))}/100</span>
  );
  return (
    <>
      <SectionTitle title="Deal Details" />
      <section class="card grid gap-2">
        <Line name="Deal type">{label.dealType ?? 'Standard'}</Line>
        <Line name="Albums remaining">{label.albumsLeft}</Line>
        <Line name="Label trust">{shown(trust)}</Line>
        <Line name="Relationship">{shown(relationship)}</Line>
      </section>
    </>
  );
}
