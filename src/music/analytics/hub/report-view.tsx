/*
 * Draws the report of one release: totals, current listeners, markets, services and demographics,
 * with a button that mails it. ReportView gets the report from reportOn and spreads it into the
 * smaller components, which just format and draw their part. Services takes nothing from it,
 * because the split is the same for every release. If reportOn returns null, an empty state stands
 * in for all of this.
 */
import { useState } from 'preact/hooks';
import { formatCompact, formatMoney } from '../../../core/format';
import { EmptyState } from '../../../ui/empty-state';
import { Figure } from '../../../ui/figure';
import { Page } from '../../../ui/page';
import { PlainButton } from '../../../ui/plain-button';
import { ProgressRing } from '../../../ui/progress-ring';
import { SectionTitle } from '../../../ui/section-title';
import { BarRow } from '../bar-row';
import { mailReport, PLATFORM_SPLIT, type Report, type ReportKind, reportOn } from './report';

/**
 * Both colours are used for the ring and for the text beside it, which serves as its legend.
 */
const MALE = '#3b82f6';
const FEMALE = '#ec4899';

/**
 * Both are read when the view is first drawn and not again, so showing another release takes a
 * newly mounted view.
 */
interface ReportProps {
  id: number;
  kind: ReportKind;
}

/** The audience report of a release. */
export function ReportView({ id, kind }: ReportProps) {
  // Some figures are drawn anew whenever the report is opened.
  const [report] = useState(() => reportOn(kind, id));
  // The report stays the same object for as long as the view is mounted, so drawing again doesn't
  // change the listeners or the share of men, and the mail is written from the figures on the
  // screen. `bdi` keeps a title in a right-to-left script from disturbing the text around it.
  return (
    <Page title={report ? <bdi>{report.title}</bdi> : 'Analytics'} id="analysis-detail-content">
      {report ? (
        <>
          <Totals {...report} />
          <p class="mx-auto mt-3 flex w-fit items-center gap-2 rounded-full bg-riser px-3.5 py-2 text-small font-[640]">
            <i class="size-2 animate-pulse rounded-full bg-down" />
            {report.listening} people listening now
          </p>
          <Markets {...report} />
          <Services />
          <Demographics {...report} />
          <div class="mt-6">
            <PlainButton icon="envelope" onClick={() => mailReport(report)}>
              Export Report
            </PlainButton>
          </div>
        </>
      ) : (
        <EmptyState icon="chart-pie" title="No released data available." />
      )}
    </Page>
  );
}

/**
 * Takes the whole report as props, like Markets and Demographics, and picks out what it needs.
 */
const Totals = ({ streams, revenue }: Report) => (
  <div class="grid grid-cols-2 gap-2">
    <div class="card">
      <p class="label">Total Streams</p>
      <Figure size={30} class="mt-2">
        {formatCompact(streams)}
      </Figure>
    </div>
    <div class="card">
      <p class="label">Revenue</p>
      <Figure size={30} class="mt-2 text-up">
        {formatMoney(revenue)}
      </Figure>
    </div>
  </div>
);

/**
 * BarRow gets a fraction of all streams, not of the largest market: 40 percent becomes 0.4, so
 * even the first bar isn't full. The listed markets add up to 86 percent.
 */
const Markets = ({ markets }: Report) => (
  <>
    <SectionTitle title="Top Markets" />
    <ul class="card grid gap-3.5">
      {markets.map(({ name, flag, streams, percent }) => (
        <BarRow key={name} mark={flag} name={name} figure={formatCompact(streams)} share={percent / 100} />
      ))}
    </ul>
  </>
);

/**
 * The columns use `height`, not `percent`: 60 percent fills the space, 30 takes half of it and 10
 * a fifth. Since they are sized in percent, the list needs its fixed height.
 */
const Services = () => (
  <>
    <SectionTitle title="Platform Split" />
    <ul class="card flex h-48 items-stretch gap-3">
      {PLATFORM_SPLIT.map(({ name, percent, height, colour }) => (
        <li key={name} class="flex min-w-0 flex-1 flex-col text-center">
          <span class="flex min-h-0 flex-1 items-end">
            <span class="w-full rounded-lg" style={{ height: `${100 * height}%`, background: colour }} />
          </span>
          <b class="figure mt-2.5 text-[15px]">{percent}%</b>
          <span class="small bar-text truncate">{name}</span>
        </li>
      ))}
    </ul>
  </>
);

/**
 * The report holds just the share of men, and the rest is worked out here, so the two add up to
 * 100. With 47, the ring gets 0.47 and 0.53, and the text says 47% and 53%. The age group is fixed
 * text and doesn't depend on the release.
 */
const Demographics = ({ male }: Report) => (
  <>
    <SectionTitle title="Demographics" />
    <div class="card flex items-center gap-5">
      <ProgressRing
        size={92}
        thickness={13}
        parts={[
          { share: male / 100, colour: MALE },
          { share: 1 - male / 100, colour: FEMALE },
        ]}
      />
      <div class="min-w-0 text-[14px]">
        <p class="font-[640]" style={{ color: MALE }}>
          Male ({male}%)
        </p>
        <p class="font-[640]" style={{ color: FEMALE }}>
          Female ({100 - male}%)
        </p>
        <p class="small mt-2">
          Primary Age Group: <b class="text-ink">18 - 24</b>
        </p>
      </div>
    </div>
  </>
);
