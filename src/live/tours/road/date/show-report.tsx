import { formatCompact, formatMoney, withSign } from '../../../../core/format';
import type { Tour } from '../../../../core/record/tour';
import { isPlayed, type ShowSettlement, type TourStop } from '../../../../core/record/tour-stop';
import { CountUp } from '../../../../ui/count-up';
import { FigureTile } from '../../../../ui/figure-tile';
import { ProgressBar } from '../../../../ui/progress-bar';
import { SectionTitle } from '../../../../ui/section-title';
import { SheetRow } from '../../../../ui/sheet-row';
import { isSoldOut } from '../../milestones';
import { possibleDebuts } from '../../play-show';
import { setlistOf } from '../../setlist';
import { SetStrip } from '../../setlists/set-strip';

interface ShowReportProps {
  stop: TourStop;
  tour: Pick<Tour, 'setlistOrder' | 'schedule'>;
  /** New fans and buzz. Only known right after the show. */
  won?: { fans: number; buzz: number } | null;
  /** Merch was for sale. */
  hadStand?: boolean;
}

/** A report about a show: first the score and the songs, then the figures. */
export function ShowReport({ stop, tour, won, hadStand = false }: ShowReportProps) {
  const { ledger, venue, reviewScore = 0, liveDebut, guests = [], merchUnitsSold = 0 } = stop;
  if (!ledger) return null;
  const songs = setlistOf(tour, stop);
  const { ticket, gross, net } = ledger;
  return (
    <>
      <section class="py-3">
        <p class="label">{venue}</p>
        <p class="figure pt-2 text-[52px]">
          <CountUp to={reviewScore} duration={1_200} format={String} />
        </p>
        <p class="pt-1 text-[14px] text-ink-2">
          live score · <b class="text-ink">{formatCompact(ticket.ticketsSold)}</b> attended
        </p>
        <p class="pt-1 text-[14px] font-[640] text-gold">{honoursOf(stop, tour.schedule)}</p>
      </section>
      {songs.length > 0 && <SetStrip songs={songs} label="What was played" />}
      <div class="grid grid-cols-2 gap-2 pt-3">
        <FigureTile label="Total gross" figure={formatMoney(gross)} note="tickets and merch" />
        <FigureTile
          label="Net earnings"
          figure={formatMoney(net)}
          note="yours"
          tone={net < 0 ? 'text-down' : 'text-up'}
        />
      </div>
      {won && (
        <div class="grid grid-cols-2 gap-2 pt-2">
          <FigureTile label="New fans" figure={withSign(won.fans)} note="heard you tonight" tone="text-up" />
          <FigureTile
            label="Buzz"
            figure={withSign(won.buzz)}
            note="people talk about it"
            tone={won.buzz < 0 ? 'text-down' : 'text-up'}
          />
        </div>
      )}
      {(liveDebut || guests.length > 0) && (
        <div class="card mt-2 py-1">
          {liveDebut && <SheetRow icon="fire" value={debutText(liveDebut)} />}
          {guests.map(({ artistId, name, fee }) => (
            <SheetRow
              key={artistId}
              icon="star"
              value={`Guest: ${name}`}
              line={`prepaid ${formatMoney(fee)}`}
            />
          ))}
        </div>
      )}
      <SectionTitle title="Tickets" />
      <div class="card">
        {ticket.lines.map(({ id, name, sold, capacity, gross: taken }) => (
          <div key={id} class="py-1.5">
            <div class="flex items-baseline justify-between gap-3">
              <span class="min-w-0">
                <b class="font-[640]">{name}</b>{' '}
                <span class="small">
                  {formatCompact(sold)} sold / {formatCompact(capacity)} seats
                </span>
              </span>
              <b>{formatMoney(taken)}</b>
            </div>
            <ProgressBar value={capacity > 0 ? sold / capacity : 0} class="mt-1.5" />
          </div>
        ))}
      </div>
      <Accounting ledger={ledger} />
      {hadStand && merchUnitsSold === 0 && (
        <p class="small pt-2">Your merch stand sold nothing. Your online store had already sold the stock.</p>
      )}
    </>
  );
}

/** Titles for special shows, such as the fullest one of the tour. */
function honoursOf(stop: TourStop, schedule: readonly TourStop[]): string {
  const others = schedule.filter((other) => isPlayed(other) && other.id !== stop.id);
  const leads = (figure: (night: TourStop) => number | undefined) =>
    others.length > 0 && others.every((other) => (figure(other) ?? 0) < (figure(stop) ?? 0));
  const honours = [
    isSoldOut(stop) && 'Sold out',
    leads(({ reviewScore }) => reviewScore) && 'Best night of the tour',
    leads(({ ticketsSold }) => ticketsSold) && 'Biggest crowd',
  ];
  return honours.filter(Boolean).join(' · ');
}

function debutText({ songId, title, buzz, isRepeat }: NonNullable<TourStop['liveDebut']>): string {
  const isUnheard = possibleDebuts().some(({ id }) => id === songId);
  return `${isRepeat ? 'Played again' : 'Live debut'}: ${title} · +${buzz} buzz.${isUnheard ? ' Still unreleased.' : ''}`;
}

const ACCOUNT = [
  ['operatingCost', 'Operating cost', 'promoter, venue and crew'],
  ['performanceCost', 'Performance cost', 'lost to a weaker night'],
  ['headlinerCut', 'Headliner cut', 'who shares the bill'],
  ['labelCut', 'Label cut', 'your label’s cut'],
  ['ticketNet', 'Ticket net', ''],
  ['merchGross', 'Merch gross', ''],
  ['merchCost', 'Merch cost', ''],
  ['expenses', 'Expenses', 'in all'],
] as const satisfies readonly (readonly [keyof ShowSettlement, string, string])[];

const Accounting = ({ ledger }: { ledger: ShowSettlement }) => (
  <>
    <SectionTitle title="Show accounting" />
    <dl class="card">
      {ACCOUNT.map(([part, name, meaning]) => (
        <div key={part} class="flex items-baseline justify-between gap-3 py-1">
          <dt>
            {name} {meaning && <span class="small">{meaning}</span>}
          </dt>
          <dd class={ledger[part] === 0 ? 'text-ink-3' : 'font-[640]'}>{formatMoney(ledger[part])}</dd>
        </div>
      ))}
    </dl>
    <p class="small pt-2">
      Gross minus expenses equals net. Prepaid tour setup is shown separately on your dashboard.
    </p>
  </>
);
