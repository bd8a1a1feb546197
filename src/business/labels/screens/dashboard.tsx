/*
 * Builds the hub's start page out of sections that take no props and read the shared state while
 * they render. Scores go through scoreOf for the number and bandOf for its name and colour, so a
 * score looks alike wherever it appears. The money section puts an estimate, split by the royalty
 * rate alone, beside last week's income, split by shareMusic. Nothing here changes the career;
 * taps only open other pages.
 */
import { formatMoney } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { SHELVED_BELOW, shareMusic } from '../../../sim/week/label-and-tax';
import { FigureTile } from '../../../ui/figure-tile';
import { Pill } from '../../../ui/pill';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { percentRecouped, unrecoupedAdvance } from '../advance';
import { weeklyEstimate } from '../estimates';
import { LABEL_PERKS } from '../label-perks.data';
import { _getLabelObligationCount } from '../obligations';
import { labelWith } from '../offer';
import { bandOf, type Score, scoreOf } from '../standing';
import { Executive } from './executive';
import css from './hub.module.css';
import { OwnLabelCard } from './own-label-card';
import { Line, minus } from './pieces';
import { Resources } from './resources';
import { ReviewQueue } from './review-queue';

/** The start page for signed artists: the relationship, the money, and services of the label. */
export function Dashboard() {
  return (
    <>
      <OwnLabelCard />
      <Head />
      <Tiles />
      <Standing />
      <RevenueFlow />
      <SectionTitle title="Advance Recoupment" />
      <Recoupment />
      <Contract />
      <ReviewQueue />
      <Resources />
    </>
  );
}

function Head() {
  const { label } = state;
  const { name, tier, relationship, weeksSigned = 0 } = label;
  // The name from the label's own entry wins, then the one kept in the contract. Only null or
  // undefined moves on to the next choice.
  const executive = labelWith(label.id)?.execName ?? label.execName ?? 'Unknown';
  const standing = bandOf('relationship', relationship);
  const priority = bandOf('priority', scoreOf(label, 'priority'));
  // Finds the first threshold that the relationship reaches, so the list must stay in falling
  // order. A relationship of 80 gives 0, and 65 gives 1. A negative one would reach none and give
  // -1.
  const posture = [80, 50, SHELVED_BELOW, 0].findIndex((from) => relationship >= from);
  return (
    <section class="card mt-3">
      <div class="flex items-center gap-4 large-text:flex-wrap">
        <Executive name={executive} posture={posture} />
        <div class="min-w-0">
          <p class="label">Recording Contract</p>
          <h2 dir="auto" class="title break-words">
            {name}
          </h2>
          <div class="mt-2 flex flex-wrap gap-1.5">
            <Pill dot={standing.colour}>{standing.name}</Pill>
            <Pill dot={priority.colour}>{priority.name}</Pill>
          </div>
        </div>
      </div>
      <p class="small mt-3">
        A&R Head: {executive} • Tier {tier} Label • {weeksSigned} {weeksSigned === 1 ? 'week' : 'weeks'}{' '}
        signed
      </p>
    </section>
  );
}

function Tiles() {
  const { label } = state;
  const owed = _getLabelObligationCount();
  // Rounded before it is compared, so the tone and the band fit the number on the tile: 64.5 shows
  // as 65 and counts as 65.
  const trust = Math.round(scoreOf(label, 'trust'));
  return (
    <div class="mt-2 grid grid-cols-3 gap-2">
      <FigureTile label="Royalty" figure={`${label.royaltyRate}%`} note="is yours" />
      <FigureTile
        label="Obligations"
        figure={owed}
        note="tap to view"
        tone="text-down"
        toneOfZero="text-up"
        onClick={() => open('openContractObligations')}
      />
      <FigureTile
        label="Trust"
        figure={trust}
        note={bandOf('trust', trust).name}
        tone={trust >= 65 ? 'text-up' : trust >= 40 ? 'text-gold' : 'text-down'}
      />
    </div>
  );
}

function Standing() {
  const { label } = state;
  // The same rounding as in Tiles, so that both places name the same band.
  const trust = Math.round(scoreOf(label, 'trust'));
  const { relationship } = label;
  const priority = scoreOf(label, 'priority');
  // The score picks the band and is the key of the row, the value fills the bar, and the last text
  // is what the player reads. Values run from 0 to 100, and ProgressBar gets them divided by 100,
  // so 65 becomes 0.65.
  const bars: [title: string, score: Score, value: number, said: string][] = [
    ['Relationship', 'relationship', relationship, `${relationship}/100`],
    ['Trust', 'trust', trust, bandOf('trust', trust).name],
    ['Label Priority', 'priority', priority, `${priority}/100`],
  ];
  return (
    <>
      <SectionTitle title="Standing At The Label" />
      <section class="card grid gap-3.5">
        {bars.map(([title, score, value, said]) => (
          <div key={score}>
            <p class="mb-1.5 flex justify-between gap-3 font-[620] text-[14px]">
              <span>{title}</span>
              <span style={{ color: bandOf(score, value).colour }}>{said}</span>
            </p>
            <ProgressBar value={value / 100} colour={bandOf(score, value).colour} />
          </div>
        ))}
      </section>
    </>
  );
}

/** Weeks in a month. */
const MONTH = 4;

/** An estimate from the streams of all released songs, and below it what really came in last week. */
function RevenueFlow() {
  const { label, weeklyFinancials } = state;
  const weekly = weeklyEstimate();
  // The month is multiplied before the cut is taken, so its cut can differ from four weekly cuts
  // by a few dollars of rounding.
  const monthly = MONTH * weekly;
  // The royalty rate is the artist's percentage, so the label has the rest: a rate of 20 leaves it
  // 80.
  const share = 100 - label.royaltyRate;
  // Rounds the label's part down, and the artist gets the remainder, so both parts add up to the
  // gross. With a share of 80, a week of 1,001 gives a cut of 800 and leaves 201. A month of 4,004
  // gives 3,203 and leaves 801.
  const cut = (gross: number) => Math.floor((gross * share) / 100);
  const note = `after ${share}% label cut`;
  // What came in before the deal was shared with nobody.
  const last = orZero(label.weeksSigned) > 0 ? orZero(weeklyFinancials?.music) : 0;
  // Unlike the estimate above, this split also shows what goes towards the advance. That line
  // appears only when something was recouped.
  const { kept, recouped, paid } = shareMusic(last, label);
  return (
    <>
      <SectionTitle title="Revenue Flow" />
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Weekly You Get" figure={formatMoney(weekly - cut(weekly))} note={note} />
        <FigureTile label="Monthly You Get" figure={formatMoney(monthly - cut(monthly))} note={note} />
      </div>
      <section class="card mt-2 grid gap-2">
        <Line name="Weekly streaming gross">{formatMoney(weekly)}</Line>
        <Line name={`Label takes (${share}%) weekly`}>{minus(cut(weekly))}</Line>
        <Line name="Monthly streaming gross">{formatMoney(monthly)}</Line>
        <Line name={`Label takes (${share}%) monthly`}>{minus(cut(monthly))}</Line>
        <div class="border-line border-t pt-2">
          <Line name="Total earned through label">{formatMoney(label.revenueGenerated ?? 0)}</Line>
        </div>
      </section>
      {last > 0 && (
        <section class="card mt-2 grid gap-2">
          <h3 class="label">Really paid last week</h3>
          <Line name="Music income">{formatMoney(last)}</Line>
          <Line name="Kept by label">{minus(kept)}</Line>
          {recouped > 0 && <Line name="Goes to your advance">{minus(recouped)}</Line>}
          <Line name="Paid to you">{formatMoney(paid)}</Line>
        </section>
      )}
    </>
  );
}

/** How much of all advances has been paid back. */
function Recoupment() {
  // The colour and the text both test for exactly 100, so anything less still reads as owed. Gold
  // starts above 50: 50 itself is still in the down colour, and 51 is gold.
  const percent = percentRecouped();
  const colour =
    percent === 100 ? 'var(--color-up)' : percent > 50 ? 'var(--color-gold)' : 'var(--color-down)';
  return (
    <section class="card">
      <p class="title text-[17px]" style={{ color: colour }}>
        {percent}% cleared
      </p>
      <ProgressBar value={percent / 100} colour={colour} label="Advance recouped" class="mt-2.5" />
      <p class="small mt-2.5 flex justify-between gap-4">
        <span>
          {percent === 100
            ? 'Fully recouped. You receive full royalties.'
            : `${formatMoney(unrecoupedAdvance())} still owed before full royalties begin.`}
        </span>
        <span class="shrink-0">{formatMoney(state.label.cashAdvance)} total</span>
      </p>
    </section>
  );
}

function Contract() {
  // The default covers only a deal type that is undefined. The exact text '360 Deal' decides
  // whether the warning appears, so it must match what the offers use. A label with no perk listed
  // gets a plain sentence instead.
  const { id, dealType = 'Standard', ownsMasters, creativeControl } = state.label;
  return (
    <>
      {dealType === '360 Deal' && (
        <section class={css.warning}>
          <b>360 Deal Active</b>
          <p class="small">Label takes 20% of all merch, touring, and brand income.</p>
        </section>
      )}
      <SectionTitle title="Contract Details" />
      <section class="card grid gap-2">
        <Line name="Masters" tone={ownsMasters ? 'up' : 'down'}>
          {ownsMasters ? 'You own masters' : 'Label owns masters'}
        </Line>
        <Line name="Creative control" tone={creativeControl ? 'up' : 'down'}>
          {creativeControl ? 'You retain control' : 'Label controls A&R'}
        </Line>
        <Line name="Deal type">{dealType}</Line>
      </section>
      <SectionTitle title="Label Perk Active" />
      <section class="card">
        <p class="text-[14px]">{LABEL_PERKS[id ?? ''] ?? 'No special perks on this deal.'}</p>
      </section>
    </>
  );
}
