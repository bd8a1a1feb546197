/*
 * Lays out the report card of one album. `ReportView` finds the album by its id, has `reportOn`
 * work out the report once, and hands that same object to the sections, to sharing and to copying,
 * so they can't show different numbers. The upper sections are drawn here, and the rest comes from
 * `ReportDetails` inside `Below`. The colour of the genre travels as the CSS property `--accent`,
 * that of the verdict as `--verdict` or directly as a style.
 */
import { formatCompact, formatMoney } from '../../core/format';
import { usualGenre } from '../../data/genres';
import { sentence } from '../../i18n/sentence';
import { projectWith } from '../../music/catalog/find';
import { ownSongsOf } from '../../music/catalog/tracks';
import { showApp } from '../../shell/phone/open-app';
import { Cover } from '../../ui/cover';
import { EmptyState } from '../../ui/empty-state';
import { Figure } from '../../ui/figure';
import { Below } from '../../ui/growing';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';
import { ProgressBar } from '../../ui/progress-bar';
import { SectionTitle } from '../../ui/section-title';
import { textSize } from '../../ui/text-size';
import { TileLabel } from '../../ui/tile-label';
import { WorkPage } from '../../ui/work-page';
import { ScoreTile } from '../ratecritic/pieces';
import { ratedAlbum, verdictOn as wordsOfRateCritic } from '../ratecritic/scores';
import { way as rateCritic } from '../ratecritic/way';
import { type AlbumReport, reportOn } from './report';
import css from './report.module.css';
import { ReportDetails, Stars } from './report-details';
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

/** Grades an album from its quality, its streams and its place on the charts. */
export function ReportView({ id }: { id: number }) {
  const album = projectWith(id);
  // The id may belong to no project. The rest of the view needs an album, so this page has to be
  // returned before a report is made.
  if (!album) {
    return (
      <WorkPage title="Album Report Card">
        <EmptyState icon="compact-disc" title="Album not found." />
      </WorkPage>
    );
  }
  const report = reportOn(album);
  // A second opinion beside the score of the report: it is worked out from the album and its own
  // songs by the rules of RateCritic. The two numbers may differ, which is why the button below
  // says that this one is for the music alone.
  const rating = ratedAlbum(album, ownSongsOf(album)).score;
  // With `||`, an empty genre in `albumMeta` also falls back to the one of the album.
  const genre = usualGenre(album.albumMeta.genre || album.genre);
  // `Object.hasOwn` keeps names that every object inherits, such as 'constructor', from passing as
  // a genre. A genre without a colour gets purple. The style is set twice below, on the title and
  // on the content, since `WorkPage` receives them separately.
  const accent = { '--accent': Object.hasOwn(GENRES, genre) ? GENRES[genre] : '#a855f7' };
  return (
    <WorkPage
      title={
        <span style={accent}>
          <span class={`label block ${css.accent}`}>Album Report Card</span>
          <bdi>{report.title}</bdi>
        </span>
      }
      trailing={
        <span aria-hidden="true" class="grid size-9 place-items-center rounded-[10px] bg-riser text-[17px]">
          🎵
        </span>
      }
      cover={report.cover}
      actions={[
        { name: 'Share Card', icon: 'share-nodes', run: () => shareReport(report), isMain: true },
        { name: 'Copy for chat', icon: 'comment', run: () => copyReport(report) },
      ]}
    >
      <div style={accent} class="pb-4">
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
        <Performance {...report} />
        {report.note && <Note {...report} />}
        <Figures {...report} />
        <Below>
          <ReportDetails {...report} />
          <p class="label mt-8 text-center">Corvanta Simulator</p>
        </Below>
      </div>
    </WorkPage>
  );
}

/**
 * One track has a text of its own, because the template would say "1 tracks". Zero goes through
 * the template: "0 tracks".
 */
const tracksOf = ({ tracks }: AlbumReport) =>
  tracks.length === 1 ? '1 track' : sentence`${tracks.length} tracks`;

/**
 * The top of the card: cover and score side by side, then the title, the artist and the verdict.
 * An empty title is shown as 'Untitled', and the pill appears only for a certified album.
 */
function Hero({ report }: { report: AlbumReport }) {
  const { title, cover, artist, type, genre, year, score, verdict, certification } = report;
  // Spreading counts whole code points, so a simple emoji is one character, where `title.length`
  // would say two. The count sets the size of the heading: 'Neon Heart' has 10 and gets 34, a
  // title of 17 to 40 gets 27, and a longer one 21.
  const { length } = [...title];
  return (
    <header class="pt-2">
      <div class={css.top}>
        <Cover src={cover} size="100%" radius={14} class="self-start" />
        <div class={css.score} style={{ '--verdict': verdict.colour }}>
          <TileLabel>Report score</TileLabel>
          <Figure size={60}>{score}</Figure>
          <span class="small">/ 100</span>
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
        <bdi>{artist}</bdi> · {year} · {tracksOf(report)}
      </p>
      <p class="mt-3 flex flex-wrap items-center gap-x-3">
        <Stars value={report.stars} />
        <b style={{ color: verdict.colour }}>{verdict.name}</b>
      </p>
      {certification && (
        <div class="mt-3">
          <Pill icon="compact-disc">{certification}</Pill>
        </div>
      )}
    </header>
  );
}

/**
 * Drawn only if the report has a note, as `ReportView` checks that first. Without the check, an
 * empty pair of quotation marks would stand here.
 */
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

/**
 * Takes the report whole because `tracksOf` needs it too. "Album Strength" isn't another measure:
 * it is the score from the top of the card, in the same colour and out of 100.
 */
function Performance(report: AlbumReport) {
  const { cover, title, artist, certification, type, streams, revenue, peak, score, verdict } = report;
  return (
    <>
      <SectionTitle title="Album Performance" />
      <div class="card">
        <div class="flex items-center gap-3">
          <Cover src={cover} size={64} />
          <div class="min-w-0">
            <b dir="auto" class="block break-words">
              {title || 'Untitled'}
            </b>
            <span class="small">
              <bdi>{artist}</bdi> · {tracksOf(report)}
            </span>
            <p class="mt-1.5 flex flex-wrap gap-1.5">
              {certification && <span class={css.chip}>{certification}</span>}
              <span class={css.chip}>{type}</span>
            </p>
          </div>
        </div>
        <div class="mt-4 grid grid-cols-3 gap-2">
          <Tile label="Streams" figure={formatCompact(streams)} />
          <Tile label="Revenue" figure={formatMoney(revenue)} />
          <Tile label="Peak Rank" figure={place(peak)} />
        </div>
        <p class="mt-4 mb-1.5 flex justify-between">
          Album Strength <b style={{ color: verdict.colour }}>{score}/100</b>
        </p>
        <ProgressBar value={score / 100} colour={verdict.colour} />
      </div>
    </>
  );
}

/**
 * `null` stands for an album without a peak and becomes a dash, so '#null' can't reach a tile.
 */
const place = (peak: number | null): string => (peak === null ? '—' : `#${peak}`);

/**
 * Where `icon` or `colour` is left out, the tile has no sign or keeps its usual colours.
 */
interface TileProps {
  /** The name of an icon, or an emoji. */
  icon?: string;
  /**
   * What the figure means, in a few words above it.
   */
  label: string;
  figure: string | number;
  /** Colours the figure and the frame. */
  colour?: string | false;
}

/**
 * A sign that starts with a small letter is taken for the name of an icon, anything else is
 * printed as it is: 'bolt' is drawn, '🏆' is text. An icon whose name starts with a digit or a
 * capital would therefore appear as a word. The colour reaches the style sheet as `--tone`, which
 * isn't set when `colour` is `false` or missing.
 */
const Tile = ({ icon, label, figure, colour }: TileProps) => (
  <div class={css.tile} style={colour ? { '--tone': colour } : {}}>
    <TileLabel>{label}</TileLabel>
    <Figure size={21} class="mt-1.5">
      {figure}
    </Figure>
    {icon && <span class={css.sign}>{/^[a-z]/.test(icon) ? <Icon name={icon} /> : icon}</span>}
  </div>
);

/**
 * The lower tiles are coloured only when there is something to point out: a peak of 10 or better,
 * at least one hit, at least one flop. Place 11 stays plain. `peak !== null` has to come first,
 * since JavaScript takes `null <= 10` for true and an album without a peak would shine like a top
 * ten.
 */
function Figures({ streams, revenue, thisWeek, quality, peak, hits, flops }: AlbumReport) {
  return (
    <>
      <div class="mt-4 grid grid-cols-2 gap-2">
        <Tile icon="play" label="Total Streams" figure={formatCompact(streams)} />
        <Tile icon="dollar-sign" label="Revenue" figure={formatMoney(revenue)} />
        <Tile icon="bolt" label="This Week" figure={formatCompact(thisWeek)} />
        <Tile icon="sliders" label="Avg Quality" figure={`${quality}%`} colour="var(--accent)" />
      </div>
      <div class="mt-2 grid grid-cols-3 gap-2">
        <Tile icon="🏆" label="Peak" figure={place(peak)} colour={peak !== null && peak <= 10 && '#fbbf24'} />
        <Tile icon="🔥" label="Hits" figure={hits} colour={hits > 0 && '#4ade80'} />
        <Tile icon="📉" label="Flops" figure={flops} colour={flops > 0 && '#f87171'} />
      </div>
    </>
  );
}
