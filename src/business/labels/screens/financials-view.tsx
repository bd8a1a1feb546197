import { formatCompact, formatMoney } from '../../../core/format';
import { count } from '../../../core/numbers';
import { isReleased } from '../../../core/record/is-it-out';
import { state } from '../../../core/state';
import { OwnSong } from '../../../music/catalog/own-song';
import { Curve } from '../../../ui/curve';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { ProgressRing } from '../../../ui/progress-ring';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { RowFigure } from '../../../ui/song-row';
import { bandOf, scoreOf } from '../standing';
import { Line, minus, Recoupment } from './pieces';

/** How the income under this contract was divided. */
export function FinancialsView() {
  const { label } = state;
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Financial Report" line={label.signed && <bdi>{label.name}</bdi>} />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: keys scroll what they can reach */}
      <div tabIndex={0} class="custom-scroll min-h-0 flex-1 px-edge -outline-offset-2">
        {label.signed ? (
          <>
            <Split />
            <SectionTitle title="Advance Recoupment" />
            <Recoupment />
            <History />
            <TopSongs />
            <Details />
          </>
        ) : (
          <EmptyState icon="chart-pie" title="No label takes a cut of your money." />
        )}
      </div>
    </div>
  );
}

function Split() {
  const { royaltyRate, revenueGenerated = 0, keptByLabel = 0, taken360 = 0, dealType } = state.label;
  const yours = revenueGenerated - keptByLabel;
  const shares = [
    { name: 'Your royalties', amount: yours, colour: 'var(--color-up)' },
    { name: 'Label Cut', amount: keptByLabel, colour: 'var(--color-down)' },
    { name: '360 Tax', amount: taken360, colour: 'var(--color-gold)' },
  ].filter(({ amount }) => amount > 0);
  const total = shares.reduce((sum, { amount }) => sum + amount, 0);
  return (
    <>
      <SectionTitle title="Streaming Revenue Split" aside="under this deal" />
      <section class="card flex items-center gap-5 large-text:flex-col">
        <ProgressRing
          size={128}
          thickness={16}
          parts={shares.map(({ amount, colour }) => ({ share: amount / total, colour }))}
        >
          <b class="figure text-[19px]">{formatMoney(revenueGenerated)}</b>
          <span class="small mt-1 block">Total</span>
        </ProgressRing>
        <ul class="grid min-w-0 flex-1 gap-2.5">
          {shares.map(({ name, amount, colour }) => (
            <li key={name} class="flex items-baseline gap-2.5 text-[14px]">
              <i class="size-2.5 shrink-0 rounded-full" style={{ background: colour }} />
              <span class="min-w-0 flex-1 text-ink-2">{name}</span>
              <b>{formatMoney(amount)}</b>
            </li>
          ))}
          {shares.length === 0 && <li class="small">You haven't played a week under this contract yet.</li>}
        </ul>
      </section>
      <div class="mt-2 grid grid-cols-2 gap-2">
        <FigureTile label={`Your ${royaltyRate}%`} figure={formatMoney(yours)} note="gross royalty" />
        <FigureTile
          label={`Label ${100 - royaltyRate}%`}
          figure={formatMoney(keptByLabel)}
          note="kept by label"
        />
      </div>
      {dealType === '360 Deal' && (
        <section class="card mt-2 grid gap-2">
          <h3 class="label">360 Deal — Additional Cuts</h3>
          <Line name="Total 360 tax" tone="down">
            {minus(taken360)}
          </Line>
          <p class="small">Taken from merch and jobs, week by week.</p>
        </section>
      )}
    </>
  );
}

const WEEKS_SHOWN = 12;

function History() {
  const incomes = state.financialHistory.slice(-WEEKS_SHOWN);
  if (incomes.length < 2) return null;
  return (
    <>
      <SectionTitle title="Income History" aside={`last ${incomes.length} weeks`} />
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
  const songs = state.songs
    .filter(isReleased)
    .sort((one, other) => other.earnings - one.earnings)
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
            trailing={<RowFigure figure={formatMoney(song.earnings)} unit="earned" />}
          />
        ))}
      </section>
    </>
  );
}

function Details() {
  const { label } = state;
  const [trust, relationship] = [scoreOf(label, 'trust'), scoreOf(label, 'relationship')];
  const shown = (value: number) => `${Math.round(value)}/100`;
  return (
    <>
      <SectionTitle title="Deal Details" />
      <section class="card grid gap-2">
        <Line name="Deal type">{label.dealType ?? 'Standard'}</Line>
        <Line name="Albums remaining">{label.albumsLeft}</Line>
        <Line name="Label trust">
          <span style={{ color: bandOf('trust', trust).colour }}>{shown(trust)}</span>
        </Line>
        <Line name="Relationship">
          <span style={{ color: bandOf('relationship', relationship).colour }}>{shown(relationship)}</span>
        </Line>
      </section>
    </>
  );
}
