/*
 * Draws two sections: the running figures of a song, and the record of its first week. SongStats
 * gets the chart facts from its caller and reads the rest from the song, with weeksOut comparing
 * the release with the current week in `state`. FirstWeek chooses one of three sets of wording,
 * depending on whether the debut is exact, still pending or neither.
 */
import { formatCompact, formatMoney, withSign } from '../../core/format';
import { count } from '../../core/numbers';
import { isReleased } from '../../core/record/is-it-out';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { songPerformanceLabel } from '../../sim/model/song-performance';
import { FactTile } from '../../ui/fact-tile';
import { Section } from '../../ui/section';
import { NOT_RECORDED } from '../analytics/figures/saved-date';
import { type ChartRunFacts, weeksCharted } from '../analytics/figures/song-chart';
import { getOfficialSongDebut, isExactDebutRecord } from '../catalog/official-debut';

/** The main figures of the song. */
export function SongStats({ song, chart }: { song: Song; chart: ChartRunFacts }) {
  // A result of 0 also covers a song without a usable release week, which then reads as out this
  // week. Results from 0 to 3 get the note about the final tag.
  const out = weeksOut(song);
  // Without a previous week, this week is compared with itself, so the change is 0 and not the
  // whole figure. For example, 500 after 650 gives -150 and the tone `down`, while 500 after a
  // stored 0 gives 500.
  const change = count(song.weeklyStreams) - count(song.prevWeeklyStreams ?? song.weeklyStreams);
  // The two are tested separately, since a song can have a peak and be off the chart now.
  const { peak, now } = chart;
  return (
    <Section
      label={inSense('Performance', 'results')}
      title="Song stats"
      aside={out === 0 ? 'Out this week' : sentence`${out} wk out`}
    >
      <div class="grid grid-cols-2 gap-2">
        <div class="col-span-2 rounded-tile border border-line bg-stage p-3">
          <p class="label">{inSense('Performance', 'results')}</p>
          <p class="title mt-1.5 mb-1 text-[18px]">{songPerformanceLabel(song)}</p>
          <p class="small">
            {out < 4 ? 'Final tag after four tracking weeks' : 'Strict lifetime-stream milestone'}
          </p>
        </div>
        <FactTile
          label="This week"
          figure={formatCompact(count(song.weeklyStreams))}
          tone={change >= 0 ? 'up' : 'down'}
          note={sentence`${withSign(change)} vs last week`}
        />
        <FactTile label="Lifetime" figure={formatCompact(count(song.streams))} note="All platform streams" />
        <FactTile label="Revenue" figure={formatMoney(count(song.earnings))} note="Saved career earnings" />
        <FactTile
          label="Hot 100 peak"
          figure={peak === null ? 'Not charted' : `#${peak}`}
          note={[now === null ? 'Off chart' : `Currently #${now}`, weeksCharted(chart)]
            .filter(Boolean)
            .join(' · ')}
        />
      </div>
    </Section>
  );
}

/** The streams of the first week. */
export function FirstWeek({ song }: { song: Song }) {
  const isExact = isExactDebutRecord(song);
  // An exact record wins even if `pendingDebut` is still set.
  const { aside, figure, week, text } = isExact ? EXACT : song.pendingDebut ? AHEAD : LEGACY;
  // The figure can be null whichever wording was chosen. For a pending debut the tile then borrows
  // the `week` note, because a note about a guess would have no number to describe.
  const debut = getOfficialSongDebut(song);
  // The release week steps in only if the debut week is null or undefined. A week of 0 is shown as
  // a dash, and so is any week without a debut figure.
  const inWeek = song.officialDebutWeek ?? song.releasedWeek;
  return (
    <Section label="Official debut" title="First-week record" aside={inSense(aside, 'a figure')}>
      <div class="grid grid-cols-2 gap-2">
        <FactTile
          label="Debut streams"
          figure={debut === null ? NOT_RECORDED : formatCompact(debut)}
          // Without any figure, there is no guess either.
          note={debut === null && song.pendingDebut ? week : figure}
        />
        <FactTile
          label="Recorded week"
          figure={debut === null || !inWeek ? '—' : `Week ${inWeek}`}
          note={week}
        />
      </div>
      <p class="small mt-2.5">
        {text}
        {isExact && ' '}
        {isExact &&
          (isReleased(song) ? 'It stays fixed while lifetime streams continue growing.' : 'It stays fixed.')}
      </p>
    </Section>
  );
}

/**
 * FirstWeek reads the same four fields from whichever set it picks, so all three need them. It
 * also adds a closing sentence to this text.
 */
const EXACT = {
  aside: 'Locked',
  figure: 'Permanent first-week total',
  week: 'Will never be overwritten',
  text: 'This is the exact total earned during the first completed streaming week after release.',
};
const AHEAD = {
  aside: 'Not counted yet',
  figure: 'Only a first guess',
  week: "You'll see it next week",
  text: "You'll see the exact total when its first week is over.",
};
/**
 * The fallback, used when the record is neither exact nor pending.
 */
const LEGACY = {
  aside: 'Legacy',
  figure: 'Recovered from an older save',
  week: 'Exact weekly split was not saved',
  text: 'Older releases keep their best available saved debut figure. New releases record an exact permanent first-week total.',
};

function weeksOut(song: Song): number {
  const week = isReleased(song) ? releaseWeekOf(song) : 0;
  // In week 57, a release in week 50 gives 7. A release week later than the current one would be
  // negative and is raised to 0.
  return week > 0 ? Math.max(0, state.week - week) : 0;
}
