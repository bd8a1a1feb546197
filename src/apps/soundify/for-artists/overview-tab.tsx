/*
 * Draws the first tab for artists: who the player is, the main figures, a trend, the leading songs
 * and the audience. The totals and song lists come from one call of overview and are handed down
 * to the parts below. The audience card fetches its own figures, and the identity reads name,
 * badge and picture for itself.
 */
import { counted } from '../../../common/counted';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { state } from '../../../core/state';
import { inSense } from '../../../i18n/in-language';
import { Avatar } from '../../../ui/avatar';
import { Curve } from '../../../ui/curve';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { CATALOGUE_TREND, trendOf, weeklyPlaysOf } from '../plays';
import { getSoundifyProfilePic } from '../profile-picture';
import { getPlayerDominantGenre } from '../stats/figures';
import css from './for-artists.module.css';
import { audience, type Leader, overview } from './overview-figures';
import { BarRow, Card, Stats } from './pieces';

export function OverviewTab() {
  // The catalogue figure adds singles and albums, so 3 singles and 2 albums make 5, and the songs
  // on those albums are not counted one by one. Features are passed on to the audience card only.
  const { plays, weekly, singles, albums, features, top, trending } = overview();
  // This is the plain number from the state. It shows 0 until listeners have been counted, without
  // the estimate used for the app's row on the phone.
  const listeners = formatCompact(state.listeners);
  return (
    <>
      <Identity listeners={listeners} />
      <Stats
        stats={[
          { label: 'Monthly Listeners', value: listeners, line: 'on Soundify', isMain: true },
          { label: 'Total Streams', value: formatCompact(plays), line: 'all time' },
          { label: 'Weekly Streams', value: formatCompact(weekly), line: 'this week' },
          {
            label: 'Active Catalog',
            value: singles + albums,
            line: `${counted(singles, 'single')} · ${counted(albums, 'album')}`,
          },
        ]}
      />
      <StreamTrend weekly={weekly} />
      <Card title="Top Songs" line="All-time Soundify streams">
        {top.length > 0 ? <Leaders of={top} /> : <p class="mt-3 text-ink-2">No songs released yet.</p>}
      </Card>
      {trending.length > 0 && (
        <Card title="Trending Now" line="Highest weekly streams">
          <Leaders of={trending} />
        </Card>
      )}
      <Audience features={features} />
      <button type="button" class={`${css.card} ${css.pastYears}`} onClick={() => open('past-wraps')}>
        <Icon name="compact-disc" class="text-(--app) text-[22px]" />
        <span class="min-w-0 flex-1">
          <b class="block font-[760] text-[17px] text-ink leading-tight">Past years</b>
          Your Soundify Wraps
        </span>
        <Icon name="chevron-right" />
      </button>
    </>
  );
}

/**
 * Takes the listeners as finished text, so that this line and the main figure below it read the
 * same. The name may run over two lines, and the check mark appears only with the badge.
 */
const Identity = ({ listeners }: { listeners: string }) => (
  <div class={css.identity}>
    <Avatar name={state.name} picture={getSoundifyProfilePic()} size={56} />
    <p class="min-w-0 flex-1 text-[13px] text-ink-2">
      <b class="flex items-center gap-1.5 text-[18px] text-ink leading-tight">
        <span dir="auto" class="line-clamp-2 break-words">
          {state.name}
        </span>
        {state.soundifyVerified && <Icon name="circle-check" class="text-(--app) text-[15px]" />}
      </b>
      {listeners} monthly listeners
    </p>
    <p class="max-w-[34%] text-right text-[12px] text-ink-2">
      Genre
      <b class="block truncate text-[14px] text-ink">{getPlayerDominantGenre()}</b>
    </p>
  </div>
);

/**
 * The twelve weeks are not a record of the past. They are worked out from this week's plays and a
 * fixed trend, so the whole curve moves when that one number changes.
 */
function StreamTrend({ weekly }: { weekly: number }) {
  const weeks = trendOf(weekly, CATALOGUE_TREND);
  // For 10,000 weekly plays the marks are 2,335, 10,859 and 10,859, as the peak falls on the last
  // week. Now can therefore differ from the weekly figure further up. The first and last points
  // are taken as present, which holds as long as the trend has at least one.
  const marks = [
    ['12w ago', weeks[0]!],
    ['Peak', Math.max(...weeks)],
    ['Now', weeks.at(-1)!],
  ] as const;
  // The English label also serves as key and decides which mark gets the peak style, so a new
  // wording in marks has to be matched here.
  return (
    <Card title="Stream Trend" line="Soundify weekly streams — last 12 weeks">
      <Curve values={weeks} label="Weekly streams" lines={4} marksPeak />
      <dl class={css.ends}>
        {marks.map(([label, plays]) => (
          <div key={label}>
            <dt>{inSense(label, 'of streams')}</dt>
            <dd class={label === 'Peak' ? css.peakLabel : ''}>{formatCompact(plays)}</dd>
          </div>
        ))}
      </dl>
    </Card>
  );
}

/**
 * Serves both the all-time and the weekly list. The value and the bar follow the plays it is
 * given, but the line below the title is weekly in both, so under Trending Now the two show the
 * same number.
 */
const Leaders = ({ of }: { of: readonly Leader[] }) => (
  <ol class="mt-1">
    {of.map(({ song, plays, share }, place) => (
      <li key={song.id}>
        <BarRow
          place={place + 1}
          cover={song.coverArt}
          title={song.title}
          line={`${formatCompact(weeklyPlaysOf(song))}/wk`}
          value={plays}
          share={share}
        />
      </li>
    ))}
  </ol>
);

function Audience({ features }: { features: number }) {
  // Both groups are measured against the same number of listeners, but each share is rounded by
  // itself. With 10 fans and 200 listeners, 1 and 199 people become 1% and 100%, so the two need
  // not add up to 100.
  const { loyal, others, conversion } = audience();
  const groups = [
    ['Loyal Fans', loyal],
    ['Catalog Listeners', others],
  ] as const;
  // The percentages run from 0 to 100 and the bar takes 0 to 1, hence the division: 5% fills 0.05
  // of it. The line on features is dropped when there are none.
  return (
    <Card title="Audience" line="Who is listening on Soundify">
      {groups.map(([label, { people, percent }]) => (
        <div key={label} class="mt-3">
          <p class="mb-1.5 flex justify-between text-[14px]">
            <span class="text-ink-2">{label}</span>
            <b>
              {percent}% ({formatCompact(people)})
            </b>
          </p>
          <ProgressBar value={percent / 100} label={label} colour="var(--app)" />
        </div>
      ))}
      <p class="mt-4 flex justify-between text-[14px]">
        <span class="text-ink-2">Fan conversion rate</span>
        <b>{conversion}</b>
      </p>
      {features > 0 && (
        <p class="mt-2 flex justify-between text-[14px]">
          <span class="text-ink-2">Feature appearances</span>
          <b>{features}</b>
        </p>
      )}
    </Card>
  );
}
