import { formatCompact, formatMoney } from '../../../core/format';
import { orZero } from '../../../core/numbers';
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { textOrName } from '../../../i18n/in-language';
import { socialRank } from '../../../life/events/look';
import { WayToRelease } from '../../../music/catalog/way-on';
import { Avatar } from '../../../ui/avatar';
import { CoverGlow } from '../../../ui/cover-glow';
import { Figure } from '../../../ui/figure';
import { Icon } from '../../../ui/icon';
import { ProgressBar } from '../../../ui/progress-bar';
import { ScreenHeader } from '../../../ui/screen-header';
import { SectionTitle } from '../../../ui/section-title';
import { SongRow } from '../../../ui/song-row';
import { TileLabel } from '../../../ui/tile-label';
import css from './reports.module.css';
import { bestRankOf, careerSnapshot, milestonesOf, RATINGS, type Snapshot } from './snapshot';

export function SnapshotView() {
  const shot = careerSnapshot();
  return (
    <div class="flex h-full flex-col bg-night">
      <ScreenHeader title="Career Snapshot" />
      {/* biome-ignore lint/a11y/noNoninteractiveTabindex: nothing in it needs the focus, and keys have to scroll it. */}
      <div tabIndex={0} class="-outline-offset-2 custom-scroll min-h-0 flex-1 px-edge pb-8">
        <Hero {...shot} />
        <Tiles {...shot} />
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
      </div>
    </div>
  );
}

function Hero({ rating, labelName }: Snapshot) {
  const rank = socialRank(orZero(state.buzz));
  return (
    <section class={css.hero}>
      <CoverGlow src={state.avatar} />
      <Avatar name={state.name} picture={state.avatar} size={104} class="relative" />
      <div class="relative min-w-0 flex-1">
        <p class="label" style={{ color: rank.colour }}>
          {rank.name}
        </p>
        <h2 dir="auto" class="figure mt-1 line-clamp-3 break-words text-[24px] uppercase">
          {state.name}
        </h2>
        <p class="small mt-1.5">
          {state.genre || 'Pop'} · {state.country || 'US'} · <bdi>{textOrName(labelName)}</bdi>
        </p>
      </div>
      <div class={css.rating}>
        <p class="label">Career Rating</p>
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

function Tiles(shot: Snapshot) {
  const { quality } = shot;
  const tone = quality >= 80 ? 'text-up' : quality >= 60 ? 'text-gold' : 'text-down';
  const tiles: [label: string, figure: string | number, tone?: string][] = [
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
    ['Career Length', `${shot.years} yrs`],
    ['Avg Quality', `${quality}%`, shot.released > 0 ? tone : 'text-ink-3'],
  ];
  return (
    <dl class="mt-2 grid grid-cols-2 gap-2">
      {tiles.map(([label, figure, colour]) => (
        <div key={label} class="min-w-0 rounded-tile border border-line bg-stage p-3">
          <dt>
            <TileLabel>{label}</TileLabel>
          </dt>
          <dd>
            <Figure size={24} class={`mt-2 ${colour ?? ''}`}>
              {figure}
            </Figure>
          </dd>
        </div>
      ))}
    </dl>
  );
}

function Highlight({ name, song, isDim }: { name: string; song: Song; isDim?: boolean }) {
  const rank = bestRankOf(song);
  const peak = !isDim && Number.isFinite(rank) ? ` · Peak #${rank}` : '';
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

const Rate = ({ name, percent, colour }: { name: string; percent: number; colour?: string }) => (
  <li>
    <span class="mb-1.5 flex justify-between gap-3">
      <span>{name}</span>
      <b>{percent}%</b>
    </span>
    <ProgressBar value={percent / 100} colour={colour} />
  </li>
);
