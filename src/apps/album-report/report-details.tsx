/*
 * Draws the sections below the main figures of the report card. Each of them takes the finished
 * report and picks its own fields from it, so nothing is calculated here but the share that a bar
 * or ring fills. Scores and percentages arrive on a scale to 100, while `ProgressBar` and
 * `ProgressRing` are given fractions of 1. A tap on a track leaves the card for the details of
 * that song.
 */
import { withSign } from '../../core/format';
import { open } from '../../core/page';
import { sentence } from '../../i18n/sentence';
import { Icon } from '../../ui/icon';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { SectionTitle } from '../../ui/section-title';
import { RowFigure, SongRow } from '../../ui/song-row';
import type { AlbumReport, ReportedTrack } from './report';
import css from './report.module.css';

/** The lower half of the card: how the score came about, what the papers say, the tracks and the services. */
export const ReportDetails = (report: AlbumReport) => (
  <>
    <Breakdown {...report} />
    <Press {...report} />
    <Tracks {...report} />
    <Services {...report} />
  </>
);

/**
 * The ring shows the whole score, the list below what it is made of. A term with `most` gets a bar
 * for its part of that, so 10 points of 40 fill a quarter. A term without it shows its points
 * alone. Only points below zero take the colour of their term, and zero is written without going
 * through `withSign`.
 */
function Breakdown({ score, stars, verdict, terms }: AlbumReport) {
  return (
    <>
      <SectionTitle title="Critic Score Breakdown" />
      <div class="card">
        <div class="flex items-center gap-4">
          <ProgressRing size={84} thickness={8} parts={[{ share: score / 100, colour: verdict.colour }]}>
            <b class="figure text-[26px]">{score}</b>
          </ProgressRing>
          <div class="min-w-0">
            <b class="title" style={{ color: verdict.colour }}>
              {verdict.name}
            </b>
            <p class="mt-1 flex flex-wrap items-center gap-x-2">
              <Stars value={stars} />
              <span class="small">{stars.toFixed(1)} / 5.0</span>
            </p>
          </div>
        </div>
        <ul class="mt-5 grid gap-3.5">
          {terms.map(({ name, points, most, colour }) => (
            <li key={name} class={css.term}>
              <span>{name}</span>
              <b style={points < 0 ? { color: colour } : {}}>{points === 0 ? '0' : withSign(points)}</b>
              {most && <ProgressBar value={points / most} colour={colour} />}
            </li>
          ))}
        </ul>
      </div>
    </>
  );
}

/**
 * The outlet can serve as the key because each rule in `pressOn` has outlets of its own, so none
 * appears twice on a card.
 */
const Press = ({ press }: AlbumReport) => (
  <>
    <SectionTitle title="Press Reviews" />
    <div class={`card ${css.press}`}>
      {press.map(({ outlet, text }) => (
        <blockquote key={outlet} class={css.quote}>
          <cite class={`label ${css.accent}`}>{outlet}</cite>
          <p dir="auto" class="mt-1.5">
            “{text}”
          </p>
        </blockquote>
      ))}
    </div>
  </>
);

/** The number of tracks on the card. */
const LISTED = 8;

/**
 * Keeps the order of the report, and the rank is simply the place in it. Of 11 tracks, the first 8
 * are listed with ranks 1 to 8, and the title says so. With 8 or fewer, `aside` is `false` and
 * nothing is said. An album without tracks keeps the title and gets a line instead of rows.
 */
const Tracks = ({ tracks }: AlbumReport) => (
  <>
    <SectionTitle
      title="Track Performance"
      aside={tracks.length > LISTED && sentence`The first ${LISTED} of ${tracks.length}`}
    />
    {tracks.length === 0 && <p class="small">No tracks found.</p>}
    {tracks.slice(0, LISTED).map((track, place) => (
      <Track key={track.song.id} track={track} rank={place + 1} />
    ))}
  </>
);

/**
 * The bar and the number under the title show `percent`, the figure on the right the streams, with
 * the score of the song below them.
 */
function Track({ track: { song, percent, score }, rank }: { track: ReportedTrack; rank: number }) {
  const { id, title, streams, coverArt, explicit } = song;
  // A score of 75 is good, 74 and 55 are modest, and 54 is bad. These limits belong to single
  // tracks; the album has its colour from `verdict`.
  const tone = score >= 75 ? 'text-up' : score >= 55 ? 'text-verdict-modest' : 'text-down';
  return (
    <SongRow
      title={title}
      cover={coverArt}
      isExplicit={explicit}
      rank={rank}
      hasMedals
      line={
        <span class="flex items-center gap-2">
          <ProgressBar value={percent / 100} colour="var(--accent)" class="flex-1" />
          {percent}%
        </span>
      }
      trailing={<RowFigure figure={streams} unit={<span class={tone}>{score}/100</span>} />}
      onClick={() => open('showSongDetails', { id })}
    />
  );
}

/**
 * Each bar is measured against 100 percent and not against the largest service, so 20 percent
 * fills a fifth even where no service has more.
 */
const Services = ({ services }: AlbumReport) => (
  <>
    <SectionTitle title="Platform Split" />
    <ul class="card grid gap-3.5">
      {services.map(({ name, colour, percent }) => (
        <li key={name} class={css.service}>
          <i style={{ background: colour }} />
          <span>{name}</span>
          <ProgressBar value={percent / 100} colour={colour} />
          <b>{percent}%</b>
        </li>
      ))}
    </ul>
  </>
);

/** Five stars, of which the last one may be half full. */
export const Stars = ({ value }: { value: number }) => (
  <span role="img" aria-label={sentence`${value.toFixed(1)} of 5 stars`} class={css.stars}>
    {[1, 2, 3, 4, 5].map((place) => (
      <span key={place}>
        <Icon name="star" class={css.faint} />
        {value >= place ? (
          <Icon name="star" class={css.star} />
        ) : (
          value > place - 1 && (
            <span class={css.half}>
              <Icon name="star" />
            </span>
          )
        )}
      </span>
    ))}
  </span>
);
