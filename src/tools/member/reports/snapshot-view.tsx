/*
 * Draws the career summary page. SnapshotView takes one snapshot per render, spreads it into the
 * hero and the figure tiles, and uses the rest for the highlights, milestones and percentage bars,
 * so these parts agree on the same figures. Name, fans, net worth and buzz are not part of the
 * snapshot and are read straight from state. The code here changes nothing in the career; a
 * highlight row only opens the details of its song.
 */
import { formatCompact, formatMoney } from '../../../core/format';
import { open } from '../../../core/page';
import { bestPlaceOf } from '../../../core/record/chart-run';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { asNamed, textOrName } from '../../../i18n/in-language';
import { socialRank } from '../../../life/events/look';
import { WayToRelease } from '../../../music/catalog/way-on';
import { Avatar } from '../../../ui/avatar';
import { CoverGlow } from '../../../ui/cover-glow';
import { FigureTile } from '../../../ui/figure-tile';
import { Below } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { Page } from '../../../ui/page';
import { ProgressBar } from '../../../ui/progress-bar';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { WholeWords } from '../../../ui/whole-words';
import css from './reports.module.css';
import { careerSnapshot, milestonesOf, RATINGS, type Snapshot } from './snapshot';

/**
 * The biggest hit is missing only when no song is released, so it also decides whether the
 * highlights or the way to a first release are shown. The flop is nested inside because it exists
 * only beside a hit. The milestone list needs no empty case, since milestonesOf falls back to one
 * starter line.
 */
export function SnapshotView() {
  const shot = careerSnapshot();
  return (
    <Page title="Career Snapshot">
      <Hero {...shot} />
      <Figures {...shot} />
      <Below>
        {shot.biggestHit ? (
          <>
            <SectionTitle title="Discography Highlights" />
            <Highlight name="Biggest Hit" song={shot.biggestHit} />
            {shot.biggestFlop && <Highlight name="Biggest Flop" song={shot.biggestFlop} isDim />}
          </>
        ) : (
          <div class="empty-way mt-5 text-center">
            <WayToRelease />
          </div>
        )}
        <SectionTitle title="Career Milestones" />
        <ul class="card grid gap-3">
          {milestonesOf(shot).map(([icon, text]) => (
            <li key={text} class="flex items-center gap-3">
              <Icon name={icon} class="w-6 text-center text-gold" />
              <span dir="auto">{textOrName(text)}</span>
            </li>
          ))}
        </ul>
        <SectionTitle title="Performance Breakdown" />
        <ul class="card grid gap-3.5">
          <Rate name="Hit Rate" percent={shot.hitRate} colour="var(--color-up)" />
          <Rate name="Flop Rate" percent={shot.flopRate} colour="var(--color-down)" />
          <Rate name="Avg Quality" percent={shot.quality} />
          <Rate name="Buzz Score" percent={shot.buzzScore} colour="var(--color-gold)" />
        </ul>
      </Below>
    </Page>
  );
}

/**
 * Longest name, in string length, that keeps the large type: 24 characters stay at 30px, 25 drop
 * to 22px.
 */
const LONG_NAME = 24;

/** Who the artist is, and how good the career has been so far. */
function Hero({ rating, labelName, biggestHit }: Snapshot) {
  // This rank depends on buzz alone and gives the line above the name its text and colour. It is
  // separate from the career rating further down, which comes from the snapshot's score.
  const rank = socialRank(state.buzz);
  // The glow takes the avatar when there is no hit or its cover is an empty string. RATINGS is
  // copied before it is reversed: reversing it in place would put the lowest rating first, and
  // careerSnapshot, which takes the first match, would then rate everyone F.
  return (
    <section class={css.hero}>
      <CoverGlow src={biggestHit?.coverArt || state.avatar} />
      <div class="relative grid justify-items-center text-center">
        <Avatar name={state.name} picture={state.avatar} size={104} />
        <p class="label mt-4" style={{ color: rank.colour }}>
          {rank.name}
        </p>
        <h2
          class={`figure mt-1.5 uppercase ${state.name.length > LONG_NAME ? 'text-[22px]' : 'text-[30px]'}`}
        >
          <WholeWords>{asNamed(state.name)}</WholeWords>
        </h2>
        <p class="small mt-2">
          {state.genre || 'Pop'} · {state.country || 'US'} · <bdi>{textOrName(labelName)}</bdi>
        </p>
      </div>
      <div class={css.rating}>
        <p class="text-center">
          <span class={css.pill} style={{ '--rating': rating.colour }}>
            Career Rating <b>{rating.name}</b>
          </span>
        </p>
        <ol class={css.scale}>
          {[...RATINGS].reverse().map(({ name, colour }) => (
            <li
              key={name}
              aria-current={name === rating.name}
              class={name === rating.name ? css.reached : ''}
              style={{ '--rating': colour }}
            >
              {name}
            </li>
          ))}
        </ol>
      </div>
    </section>
  );
}

/**
 * Takes the whole snapshot as its props and lays it out as label and figure tiles.
 */
function Figures(shot: Snapshot) {
  const { quality } = shot;
  // Both limits belong to the better tone: 80 is up, 79 and 60 are gold, 59 is down. Without
  // released songs the quality is 0, so the tile shows the down tone.
  const tone = quality >= 80 ? 'text-up' : quality >= 60 ? 'text-gold' : 'text-down';
  // Labels double as keys below, so no two rows may share one. Years have one decimal and are at
  // least 1, so a new career reads "1 yr" and a later one "1.5 yrs".
  const rows: [label: string, figure: string | number, tone?: string][] = [
    ['Global Fans', formatCompact(state.fans)],
    ['Net Worth', formatMoney(state.netWorth)],
    ['Total Streams', formatCompact(shot.totalStreams)],
    ['Career Earnings', formatMoney(shot.earnings)],
    ['Buzz Level', formatCompact(state.buzz)],
    ['Awards Won', shot.awards],
    ['Songs Released', shot.released],
    ['Albums Out', shot.albums],
    ['Chart Top-10s', shot.topTens],
    ['Certified Hits', shot.hits],
    ['Career Length', shot.years === 1 ? '1 yr' : `${shot.years} yrs`],
    ['Avg Quality', `${quality}%`, tone],
  ];
  // Only the quality row has a third entry; the other tiles get an undefined tone.
  return (
    <div class="mt-3 grid grid-cols-2 gap-2">
      {rows.map(([label, figure, colour]) => (
        <FigureTile key={label} label={label} figure={figure} tone={colour} />
      ))}
    </div>
  );
}

/**
 * One song under its caption. The dim form is used for the flop.
 */
function Highlight({ name, song, isDim }: { name: string; song: Song; isDim?: boolean }) {
  const rank = bestPlaceOf(song);
  // The peak is left out for a dim song and for one without a chart place, so the line is then
  // just the stream count. A hit that reached third place ends in "Peak #3".
  const peak = !isDim && rank ? ` · Peak #${rank}` : '';
  return (
    <>
      <p class="label mt-2">{name}</p>
      <SongRow
        title={song.title}
        cover={song.coverArt}
        isDim={isDim}
        line={`${formatCompact(song.streams)} streams${peak}`}
        onClick={() => open('showSongDetails', { id: song.id })}
      />
    </>
  );
}

/**
 * Takes a percentage from 0 to 100 for the text, while the bar needs a fraction: 45 is written as
 * "45%" and fills 0.45.
 */
const Rate = ({ name, percent, colour }: { name: string; percent: number; colour?: string }) => (
  <li>
    <span class="mb-1.5 flex justify-between gap-3">
      <span>{name}</span>
      <b>{percent}%</b>
    </span>
    <ProgressBar value={percent / 100} colour={colour} />
  </li>
);
