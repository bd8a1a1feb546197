/*
 * Lays out the stored facts of a released album: debut, chart, sales, money and the split between
 * listening services. Most figures come from a single albumRecord, while the debut and its
 * exactness are looked up separately. A figure that was never saved is null and gets its own
 * wording, so it can't be mistaken for a real zero. The money rows and the platform mix are built
 * by helpers from the same record.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { LISTENING } from '../../sim/model/listening';
import { FactList } from '../../ui/fact-list';
import { FactTile } from '../../ui/fact-tile';
import { Pill } from '../../ui/pill';
import { Section } from '../../ui/section';
import { BarRow } from '../analytics/bar-row';
import { LISTENING_SERVICES } from '../analytics/figures/listening-services.data';
import { percentOf } from '../analytics/figures/percent-of';
import { NOT_RECORDED, savedDateForWeek } from '../analytics/figures/saved-date';
import { weeksCharted } from '../analytics/figures/song-chart';
import { getOfficialProjectDebut, isExactDebutRecord } from '../catalog/official-debut';
import type { TrackRow } from '../catalog/tracks';
import { type AlbumRecord, albumRecord, type MoneyRecord } from './album-record';
import type { SectionProps } from './section-props';

/** Facts about the release. */
export function ReleaseRecord({ album, tracks }: SectionProps) {
  const record = albumRecord(album, tracks);
  const { chart, thisWeek, lifetime, digitalSales, physicalSales, averageQuality, byQuality, money } = record;
  // Either one can be null. A peak of 3 with a present place of 12 shows "#3" and a note ending in
  // "now #12"; without a present place that part of the note is left out.
  const { peak, now } = chart;
  const isExact = isExactDebutRecord(album);
  // An album in its release week has no fixed debut yet, so the note asks the player to wait or
  // calls the figure a guess. An exact record rules this out, even in the same week.
  const isFirstWeek = !isExact && releaseWeekOf(album) === state.week;
  const debut = getOfficialProjectDebut(album);
  // Used as the note on the debut from the second week on, or at once if the record is exact.
  const source = isExact ? 'Permanent first-week record' : 'Recovered from legacy save';
  return (
    <Section
      label="Release record"
      title="Era details"
      aside={<Pill dot="var(--color-up)">Saved records</Pill>}
    >
      <div class="mb-2 grid grid-cols-2 gap-2">
        <FactTile
          label="Official debut"
          figure={debut === null ? NOT_RECORDED : formatCompact(debut)}
          note={isFirstWeek ? (debut === null ? "You'll see it next week" : 'Only a first guess') : source}
        />
        <FactTile
          label="Tally 200"
          figure={peak === null ? 'Not charted' : `#${peak}`}
          note={[weeksCharted(chart), ...(now === null ? [] : [`now #${now}`])].join(' · ')}
        />
        <FactTile
          label="Digital sales"
          figure={formatCompact(digitalSales)}
          note="Album and track purchases; excludes stream equivalents"
        />
        <FactTile
          label="Physical sales"
          figure={formatCompact(physicalSales)}
          note="Saved physical units; excludes stream equivalents"
        />
      </div>
      <FactList
        facts={[
          ['Release date', savedDateForWeek(releaseWeekOf(album))],
          [
            'Debut record status',
            debut === null ? NOT_RECORDED : isExact ? 'Locked permanently' : 'Legacy estimate',
          ],
          ['This week', `${formatCompact(thisWeek)} streams`],
          ['Lifetime', `${formatCompact(lifetime)} streams`],
          ['Average quality', `${averageQuality}/100`],
          ['Highest-rated track', rated(byQuality[0])],
          ['Lowest-rated track', rated(byQuality.at(-1))],
          ...moneyFacts(money),
        ]}
      />
      <PlatformMix record={record} />
    </Section>
  );
}

/**
 * Receives the first and last entries of byQuality. An album with one track shows it as both
 * highest and lowest, and an empty list gives undefined, which reads as not recorded.
 */
const rated = (track: TrackRow | undefined): string =>
  track ? `${track.title || 'Untitled'} · ${track.quality}/100` : NOT_RECORDED;

/**
 * The labels change with what is known, so that a recording cost isn't called the whole creation
 * cost, nor a planned budget money spent. Without a recording cost, the last row is named just
 * "Recorded earnings".
 */
function moneyFacts(money: MoneyRecord): [label: string, value: string][] {
  const { recording, isWholeSum, marketing, isPlannedMarketing, earningsLessCosts } = money;
  // The check is for null, not for a falsy value, so a cost of 0 is still shown as an amount.
  const amount = (dollars: number | null) => (dollars === null ? NOT_RECORDED : formatMoney(dollars));
  return [
    [isWholeSum ? 'Creation cost' : 'Recording cost', amount(recording)],
    [isPlannedMarketing ? 'Marketing budget' : 'Marketing cost', amount(marketing)],
    [recording !== null ? 'Earnings less shown costs' : 'Recorded earnings', formatMoney(earningsLessCosts)],
  ];
}

/**
 * Draws one bar for each service in LISTENING, in that order, including those with no streams. The
 * shares are measured against the record's lifetime streams.
 */
function PlatformMix({ record: { platforms, lifetime } }: { record: AlbumRecord }) {
  return (
    <div class="card mt-2">
      <h3 class="label mb-4">Platform mix</h3>
      <ul class="grid gap-3.5">
        {LISTENING.map((service) => {
          const streams = platforms[service];
          const { name, colour } = LISTENING_SERVICES[service];
          // The share is on a scale of 100 for the text, and the bar takes a fraction: 25 is
          // written as "25%" and passed on as 0.25.
          const share = percentOf(streams, lifetime);
          return (
            <BarRow
              key={service}
              name={name}
              figure={`${formatCompact(streams)} · ${share}%`}
              share={share / 100}
              colour={colour}
            />
          );
        })}
      </ul>
    </div>
  );
}
