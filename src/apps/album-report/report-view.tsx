import { formatCompact, formatMoney, withSign } from '../../core/format';
import { open } from '../../core/page';
import { isAhead } from '../../core/record/is-it-out';
import { sentence } from '../../i18n/sentence';
import { projectWith } from '../../music/catalog/find';
import { goneLabel } from '../../music/catalog/gone';
import { showApp } from '../../shell/phone/open-app';
import { songsFiledUnder } from '../../sim/model/album-songs';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Figure } from '../../ui/figure';
import { FigureTile } from '../../ui/figure-tile';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';
import { ProgressBar } from '../../ui/progress-bar';
import { ProgressRing } from '../../ui/progress-ring';
import { SectionTitle } from '../../ui/section-title';
import { RowFigure, SongRow } from '../../ui/song-row';
import { textSize } from '../../ui/text-size';
import { TileLabel } from '../../ui/tile-label';
import { WorkPage } from '../../ui/work-page';
import { ScoreTile } from '../ratecritic/pieces';
import { ratedAlbum, verdictOn as wordsOfRateCritic } from '../ratecritic/scores';
import { way as rateCritic } from '../ratecritic/way';
import { type AlbumReport, JUDGED_AFTER, type ReportedTrack, reportOn } from './report';
import css from './report.module.css';
import { copyReport, shareReport } from './share-report';

/** The colour of the card. */
const GENRES: Record<string, string> = {
  'Hip-Hop': '#f97316',
  Pop: '#ec4899',
  'R&B': '#8b5cf6',
  Electronic: '#06b6d4',
  Rock: '#ef4444',
  Jazz: '#22c55e',
  Country: '#f59e0b',
  Classical: '#a78bfa',
  Latin: '#fb923c',
  'K-Pop': '#f472b6',
};

/** The number of tracks on the card. */
const LISTED = 8;

/** Grades an album from its quality, its streams and its place on the charts. */
export function ReportView({ id }: { id: number }) {
  const album = projectWith(id);
  if (!album) {
    return (
      <WorkPage title="Album Report Card">
        <EmptyState icon="compact-disc" title="Album not found." />
      </WorkPage>
    );
  }
  const report = reportOn(album);
  const rating = ratedAlbum(album, songsFiledUnder(album.id)).score;
  return (
    <WorkPage
      title="Album Report Card"
      cover={report.cover}
      actions={[
        { name: 'Copy for chat', run: () => copyReport(report) },
        { name: 'Share Card', run: () => shareReport(report), isMain: true },
      ]}
    >
      <div
        style={{ '--accent': Object.hasOwn(GENRES, report.genre) ? GENRES[report.genre] : '#a855f7' }}
        class="pb-4"
      >
        <Hero report={report} />
        <button
          type="button"
          class={css.rating}
          onClick={() => showApp(rateCritic, 'scores', { kind: 'album', id: album.id })}
        >
          <ScoreTile score={rating} />
          <span class="min-w-0 flex-1">
            <b class="block">RateCritic</b>
            <span class="small">{wordsOfRateCritic(rating)}, for the music alone</span>
          </span>
          <Icon name="chevron-right" class="text-ink-3 text-small" />
        </button>
        {report.note && <Note {...report} />}
        <Performance {...report} />
        <Below>
          <Breakdown {...report} />
          <Press {...report} />
          <Tracks {...report} />
          <Services {...report} />
        </Below>
      </div>
    </WorkPage>
  );
}

function Hero({ report }: { report: AlbumReport }) {
  const { title, cover, artist, type, genre, year, tracks, score, verdict, certification } = report;
  const { length } = [...title];
  return (
    <header class="pt-2">
      <div class={css.top}>
        <Cover src={cover} size="100%" radius={14} class="self-start" />
        <div class={css.score} style={{ '--verdict': verdict.colour }}>
          <TileLabel>Report score</TileLabel>
          <Figure size={60}>{score}</Figure>
          <span class="small">/ 100</span>
          <Stars value={report.stars} />
          <b class={css.verdict}>{verdict.name}</b>
        </div>
      </div>
      <p class={`label mt-5 ${css.accent}`}>
        {type} · {genre}
      </p>
      <h2
        dir="auto"
        class="figure mt-2 text-balance break-words leading-[1.08]"
        style={{ fontSize: textSize(length <= 16 ? 34 : length <= 40 ? 27 : 21) }}
      >
        {title || 'Untitled'}
      </h2>
      <p class="mt-2 text-ink-2">
        <bdi>{artist}</bdi> · {year} · {tracks.length === 1 ? '1 track' : sentence`${tracks.length} tracks`}
      </p>
      {certification && (
        <div class="mt-3">
          <Pill icon="compact-disc">{certification}</Pill>
        </div>
      )}
    </header>
  );
}

/** Five stars, of which the last one may be half full. */
const Stars = ({ value }: { value: number }) => (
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

const Note = ({ note, artist }: AlbumReport) => (
  <>
    <SectionTitle title="Artist's Note" />
    <blockquote class={`card ${css.quote}`}>
      <p dir="auto">“{note}”</p>
      <footer class="small mt-2">
        — <bdi>{artist}</bdi>
      </footer>
    </blockquote>
  </>
);

function Performance({ streams, revenue, thisWeek, quality, peak, hits, flops, isEarly }: AlbumReport) {
  return (
    <>
      <SectionTitle title="Album Performance" />
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="Total Streams" figure={formatCompact(streams)} />
        <FigureTile label="Revenue" figure={formatMoney(revenue)} />
        <FigureTile label="This Week" figure={formatCompact(thisWeek)} note="streams" />
        <FigureTile label="Avg Quality" figure={`${quality}%`} note="of all tracks" />
      </div>
      <div class="mt-2 grid grid-cols-3 gap-2">
        <FigureTile
          label="Peak"
          figure={peak === null ? '—' : `#${peak}`}
          note="Hot 100"
          tone={peak !== null && peak <= 10 ? 'text-gold' : ''}
        />
        <FigureTile label="Hits" figure={hits} tone={hits > 0 ? 'text-up' : 'text-ink-3'} />
        <FigureTile label="Flops" figure={flops} tone={flops > 0 ? 'text-down' : 'text-ink-3'} />
      </div>
      {isEarly && <p class="small mt-2.5">{sentence`Hits and flops count from week ${JUDGED_AFTER} on.`}</p>}
    </>
  );
}

function Breakdown({ score, stars, verdict, terms }: AlbumReport) {
  return (
    <>
      <SectionTitle title="Score Breakdown" />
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
              <b style={points < 0 ? { color: colour } : {}}>
                {points === 0 ? '0' : points < 0 ? String(points) : withSign(points)}
              </b>
              {most && <ProgressBar value={points / most} colour={colour} />}
            </li>
          ))}
        </ul>
      </div>
    </>
  );
}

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

const Tracks = ({ tracks }: AlbumReport) => (
  <>
    <SectionTitle
      title="Track Performance"
      aside={tracks.length > LISTED && sentence`The first ${LISTED} of ${tracks.length}`}
    />
    {tracks.length === 0 && <p class="small">No tracks found.</p>}
    {tracks.slice(0, LISTED).map((track, place) => (
      <Track key={track.row.trackNumber} track={track} rank={place + 1} />
    ))}
  </>
);

function Track({ track: { row, percent, score }, rank }: { track: ReportedTrack; rank: number }) {
  const { song, title, streams, coverArt, explicit } = row;
  const away = goneLabel(song ?? row) ?? (isAhead(song ?? row) ? 'Not out yet' : null);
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
          {away && <span class="shrink-0">{away}</span>}
          <ProgressBar value={percent / 100} colour="var(--accent)" class="flex-1" />
          {percent}%
        </span>
      }
      trailing={<RowFigure figure={streams} unit={<span class={tone}>{score}/100</span>} />}
      {...(song && { onClick: () => open('showSongDetails', { id: song.id }) })}
    />
  );
}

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
