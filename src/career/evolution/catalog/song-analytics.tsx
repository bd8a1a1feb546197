/*
 * Opens a sheet with the figures of one song: totals, facts, platform shares and a weekly curve,
 * with a button that leads on to the campaign planner. Only the id travels into the sheet. The
 * song is looked up again at each render, so the sheet draws from the current record and stays
 * empty once the song can't be found. Age, status and album come from `backCatalogue`, the plain
 * figures from the song itself.
 */
import { counted } from '../../../common/counted';
import { formatCompact, formatMoney } from '../../../core/format';
import { bestPlaceOf } from '../../../core/record/chart-run';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { asNamed } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { SNAPSHOT_PLATFORMS } from '../../../music/analytics/snapshot/snapshot';
import { songWith } from '../../../music/catalog/find';
import { closeBottomSheet, openSheetUnder } from '../../../shell/overlays/sheet';
import { heardInAll, LISTENING } from '../../../sim/model/listening';
import { Curve } from '../../../ui/curve';
import { FactList } from '../../../ui/fact-list';
import { FigureTile } from '../../../ui/figure-tile';
import { MainButton } from '../../../ui/main-button';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { resurgenceOf } from '../resurgences';
import { weekName } from '../words';
import { backCatalogue } from './back-catalogue';
import { openCampaignPlanner } from './campaign-planner';

/**
 * An id without a song opens nothing. A title that yields no text is replaced by a general
 * heading.
 */
export function openSongAnalytics(id: number): void {
  const song = songWith(id);
  if (song)
    openSheetUnder('CATALOG ANALYTICS', asNamed(song.title) || 'Song analytics', SongAnalytics, { id });
}

function SongAnalytics({ id }: { id: number }) {
  const found = songWith(id);
  // `backCatalogue` works on lists, so the song goes in as a list of one. If it comes back empty,
  // the sheet renders nothing.
  const [each] = found ? backCatalogue([found]) : [];
  if (!each) return null;
  const { song, album, age, year, status } = each;
  const { title, coverArt, streams, weeklyStreams, earnings, recentWeeks } = song;
  // Without a chart place this is falsy, and the tile shows a dash instead of a number.
  const peak = bestPlaceOf(song);
  // The keys are the labels the player sees, and their order here is the order of the rows.
  const facts = {
    'Release week': weekName(releaseWeekOf(song)),
    'Release year': year,
    Quality: `${Math.round(song.quality)}/100`,
    Certification: song.certification || 'None',
    'Catalog status': status === 'resurging' ? `Resurging · ${resurgenceOf(song)?.reason}` : status,
  };
  return (
    <>
      <SongRow
        title={title}
        cover={coverArt}
        line={sentence`${album?.title ?? 'Single'} · ${counted(age, 'game week')} old`}
      />
      <div class="mt-3 grid grid-cols-2 gap-2">
        <FigureTile label="Lifetime streams" figure={formatCompact(streams)} />
        <FigureTile label="This week" figure={formatCompact(weeklyStreams)} />
        <FigureTile label="Royalties" figure={formatMoney(earnings)} />
        <FigureTile label="Chart peak" figure={peak ? `#${peak}` : '—'} />
      </div>
      <FactList facts={Object.entries(facts)} class="mt-2" />
      <SectionTitle title="Saved platform totals" />
      <Platforms song={song} />
      {recentWeeks.length > 1 && (
        <div class="mt-2">
          <Curve
            values={recentWeeks}
            label="Streams, week by week"
            lines={2}
            colour={status === 'resurging' ? 'var(--color-up)' : 'var(--color-violet-light)'}
          />
          <p class="small mt-2 text-ink-3">The last {recentWeeks.length} weeks</p>
        </div>
      )}
      <div class="sheet-dock">
        <MainButton
          icon="bullhorn"
          onClick={() => {
            // Closing names no sheet, so it has to come first. After the planner has opened, it
            // could close the planner instead.
            closeBottomSheet();
            openCampaignPlanner(id);
          }}
        >
          PLAN CATALOG CAMPAIGN
        </MainButton>
      </div>
    </>
  );
}

/**
 * The bars compare services with the strongest one, not with the total: 300 and 150 streams give a
 * full bar and a half one.
 */
function Platforms({ song }: { song: Song }) {
  // A service missing from the save compares as false, just like one with zero streams. One
  // service above zero is enough to get past this.
  if (!LISTENING.some((service) => song.platStreams[service] > 0)) {
    return (
      <p class="small">
        This save does not contain separate platform totals for this song, so the game is showing only
        verified combined statistics.
      </p>
    );
  }
  const heard = heardInAll(song);
  // Rows are drawn only for services above zero, so whenever a bar divides by this, it is above
  // zero too.
  const most = Math.max(...Object.values(heard));
  return (
    <ul class="grid gap-3">
      {LISTENING.filter((service) => heard[service] > 0).map((service) => (
        <li key={service}>
          <span class="flex justify-between gap-3 text-[14px]">
            {SNAPSHOT_PLATFORMS.find(({ key }) => key === service)?.name}
            <b>{formatCompact(heard[service])}</b>
          </span>
          <ProgressBar value={heard[service] / most} colour="var(--color-violet-light)" class="mt-1.5 h-1!" />
        </li>
      ))}
    </ul>
  );
}
