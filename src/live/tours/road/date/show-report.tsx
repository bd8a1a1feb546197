/*
 * Turns a settled show into a report: the hall picture, attendance and score, gross and net,
 * ticket lines, and the accounting table. The figures are read from the ledger and not
 * recalculated, so the report keeps to what was settled. The table is driven by `ACCOUNT`, and
 * `toneOf` picks the colour of the score.
 */
import { formatCompact, formatMoney } from '../../../../core/format';
import type { ShowSettlement, TourStop } from '../../../../core/record/tour-stop';
import { asNamed } from '../../../../i18n/in-language';
import { sentence } from '../../../../i18n/sentence';
import { closeBottomSheet } from '../../../../shell/overlays/sheet';
import { FigureTile } from '../../../../ui/figure-tile';
import { MainButton } from '../../../../ui/main-button';
import { SectionTitle } from '../../../../ui/section-title';
import { SheetRow } from '../../../../ui/sheet-row';
import { WholeWords } from '../../../../ui/whole-words';
import { Behind } from '../../scene/behind';
import { hallPicture } from '../../scene/hall-picture';
import css from './show-report.module.css';

/** The figures of a show that was played. */
export function ShowReport({ stop }: { stop: TourStop }) {
  // The score's colour has two limits, both inclusive: 75 is good, 62 to 74 is modest, and 61 is
  // low. A missing score shows as 0 in the low colour.
  const { city, showWeek, ledger, venue, reviewScore = 0, liveDebut } = stop;
  // A stop without a ledger has nothing to report, so the component draws nothing and callers
  // needn't check first.
  if (!ledger) return null;
  const { ticket, gross, net } = ledger;
  return (
    <>
      <Behind picture={hallPicture(stop)} isLit />
      <section class={css.night}>
        <p class="label text-ink">
          {city} · Week {showWeek}
        </p>
        <p class="figure mt-1.5 text-[28px]">
          <WholeWords>{asNamed(venue)}</WholeWords>
        </p>
        <p class="mt-1.5 font-[640]">
          {sentence`${formatCompact(ticket.ticketsSold)} attended · ${(
            <b key="score" class={`figure ${css.score} ${toneOf(reviewScore)}`}>
              {reviewScore}
            </b>
          )} live score`}
        </p>
      </section>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Total gross" figure={formatMoney(gross)} />
        <FigureTile label="Net earnings" figure={formatMoney(net)} />
      </div>
      <div class="card py-1">
        {ticket.lines.map(({ id, name, sold, capacity, gross: taken }) => (
          <SheetRow
            key={id}
            value={name}
            line={`${formatCompact(sold)} sold / ${formatCompact(capacity)} seats`}
            trailing={formatMoney(taken)}
          />
        ))}
      </div>
      <SectionTitle title="Show accounting" />
      <dl class="card">
        {ACCOUNT.map(([part, name]) => (
          <div key={part} class="flex items-baseline justify-between gap-3 py-1">
            <dt>{name}</dt>
            <dd class={ledger[part] === 0 ? 'text-ink-3' : 'font-[640]'}>{formatMoney(ledger[part])}</dd>
          </div>
        ))}
      </dl>
      <p class="small">
        Gross minus expenses equals net. Prepaid tour setup is shown separately on your dashboard.
      </p>
      {liveDebut && (
        <p>{sentence`Live debut: ${<bdi>{liveDebut.title}</bdi>} · +${liveDebut.buzz} buzz. Still unreleased.`}</p>
      )}
      <MainButton onClick={closeBottomSheet}>Back to tour</MainButton>
    </>
  );
}

/** No show scores less than 50. */
const toneOf = (score: number): string =>
  score >= 75 ? 'text-up' : score >= 62 ? 'text-verdict-modest' : 'text-down';

/**
 * The rows of the accounting table, in display order, as ledger field and label. `as const` keeps
 * the field names literal so that `ledger[part]` is typed, and `satisfies` makes a name that isn't
 * in `ShowSettlement` a compile error. Gross and net have their own tiles above and are left out.
 * A part that is 0 keeps its row in a paler colour.
 */
const ACCOUNT = [
  ['operatingCost', 'Operating Cost'],
  ['performanceCost', 'Performance Cost'],
  ['headlinerCut', 'Headliner Cut'],
  ['labelCut', 'Label Cut'],
  ['ticketNet', 'Ticket Net'],
  ['merchGross', 'Merch Gross'],
  ['merchCost', 'Merch Cost'],
  ['expenses', 'Expenses'],
] as const satisfies readonly (readonly [keyof ShowSettlement, string])[];
