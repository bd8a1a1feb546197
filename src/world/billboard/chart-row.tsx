/*
 * Draws one chart entry as a list row that unfolds into details. `ChartRow` works out the entry's
 * life on the chart once, uses it for the closed row and passes it on to `Details`. There the path
 * splits: the player's own song or album gets a button to its page, while anybody else's entry
 * leads to the artist. The same code serves songs, albums and artists, so several places check
 * which chart they are on.
 */
import { formatCompact } from '../../core/format';
import { sameId } from '../../core/ids';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { inSense, textOrName } from '../../i18n/in-language';
import { Avatar } from '../../ui/avatar';
import { Cover } from '../../ui/cover';
import { FactList } from '../../ui/fact-list';
import { FigureTile } from '../../ui/figure-tile';
import { Icon } from '../../ui/icon';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { artistNamed } from '../industry/edit-artist';
import css from './billboard.module.css';
import { ChartRun } from './chart-run';
import { type Chart, isFastRiser, type Life, type Line, lifeOf, moveOf } from './line';

/**
 * Whether the row is open is decided by the parent. The row only reports taps, so it stays as it
 * is until `isOpen` changes.
 */
interface ChartRowProps {
  line: Line;
  chart: Chart;
  isOpen: boolean;
  onToggle: () => void;
}

/** A row of any chart. A tap opens its details below it. */
export function ChartRow({ line, chart, isOpen, onToggle }: ChartRowProps) {
  // On the artist chart `title` is the artist's name and `by` is a line of text below it; on the
  // other charts `by` names the artist.
  const { title, by, picture, isMine, rank, lastRank, peak, weeks } = line;
  // Needed even while the row is closed, for the weeks at number 1.
  const life = lifeOf(line, chart);
  // `undefined` leaves `data-mine` out. With `false`, Preact would write the attribute as "false",
  // and a selector for its presence would match every row. Ranks from 100 up have three digits and
  // get the smaller type. A missing last rank shows as a dash.
  return (
    <li class={`${css.row} ${isMine ? css.mine : ''}`} data-mine={isMine || undefined}>
      <button type="button" aria-expanded={isOpen} class={css.entry} onClick={onToggle}>
        <span class={css.rank}>
          <span class={`figure ${rank < 100 ? 'text-[30px]' : 'text-[22px]'}`}>{rank}</span>
          <Move line={line} />
        </span>
        {chart === 'artists' ? (
          <Avatar name={title} picture={picture} size={60} />
        ) : (
          <Cover src={picture} size={60} />
        )}
        <span class="min-w-0 flex-1 text-left">
          <span dir="auto" class="line-clamp-2 break-words font-[720] leading-[1.15]">
            {title}
          </span>
          <span dir="auto" class="small block truncate text-[13px]">
            {chart === 'artists' ? textOrName(by) : by}
          </span>
          <span class={css.facts}>
            <Fact name="LW" value={lastRank || '—'} />
            <Fact name="PEAK" value={peak} />
            <Fact name="WEEKS ON CHART" value={weeks} />
          </span>
          {life.weeksAtTop > 0 && (
            <span class={css.facts}>
              <Fact name="WEEKS AT NO. 1" value={life.weeksAtTop} />
            </span>
          )}
        </span>
        <span class="flex shrink-0 flex-col items-center gap-2">
          {isFastRiser(line) && <Icon name="star" label="Fast riser" class="text-[11px] text-up" />}
          <Icon
            name={isOpen ? 'minus' : 'plus'}
            label={isOpen ? 'Hide details' : inSense('Show details', 'of a song')}
            class="text-ink-2"
          />
        </span>
      </button>
      {isOpen && <Details line={line} chart={chart} life={life} />}
    </li>
  );
}

/**
 * Without the `nowrap`, a narrow row could break between a label and its figure.
 */
const Fact = ({ name, value }: { name: string; value: string | number }) => (
  <span class="whitespace-nowrap">
    {name} <b class="text-ink">{value}</b>
  </span>
);

/**
 * The two words are handled first, so what remains is a number. Zero must be caught before the
 * sign is tested, or a steady entry would get the arrow down. The arrow carries the sign, so -5
 * shows as an arrow down and 5.
 */
function Move({ line }: { line: Line }) {
  const move = moveOf(line);
  if (move === 'new') return <b class="text-[11px] text-up">{inSense('NEW', 'in a chart')}</b>;
  if (move === 're') return <b class="text-[11px] text-ink-2">RE</b>;
  if (move === 0) return <Icon name="arrow-right" label="steady" class="text-[11px] text-ink-3" />;
  return (
    <b class={`text-[12px] ${move > 0 ? 'text-up' : 'text-down'}`}>
      {move > 0 ? <Icon name="arrow-up" label="up" /> : <Icon name="arrow-down" label="down" />}{' '}
      {Math.abs(move)}
    </b>
  );
}

/** How many weeks of a chart run are shown. */
const RUN_WEEKS = 12;

/**
 * An unknown debut rank shows as a dash, and an entry without a recorded run gets no run chart. A
 * run of 20 weeks is cut to its last 12, weeks 9 to 20, while a shorter one is shown whole. The
 * album chart passes a size of 200, as its ranks go beyond 100. The player's own line on the
 * artist chart gets no button, since it stands for neither a song nor an album.
 */
function Details({ line, chart, life }: { line: Line; chart: Chart; life: Life }) {
  const { id, title, by, isMine, peak, weeks, figure } = line;
  const { debut, peakNote, run } = life;
  return (
    <div class={css.details}>
      <div class="grid grid-cols-2 gap-2">
        <FigureTile label="DEBUT POSITION" figure={debut.rank ? `#${debut.rank}` : '—'} note={debut.note} />
        <FigureTile label="PEAK POSITION" figure={`#${peak}`} note={peakNote} />
      </div>
      <FactList
        class="mt-1"
        facts={[
          [figure.label, formatCompact(figure.amount)],
          ['Weeks charted', weeks || '—'],
        ]}
      />
      {run.length > 0 && (
        <ChartRun week="WK" points={run.slice(-RUN_WEEKS)} size={chart === 'top200' ? 200 : 100} />
      )}
      {isMine && chart !== 'artists' && <OpenWork id={id} isAlbum={chart === 'top200'} />}
      {!isMine && <OtherArtist name={chart === 'artists' ? title : by} />}
    </div>
  );
}

/** Leads to the artist's music. Guest artists and those of the player's label can't be edited here. */
function OtherArtist({ name }: { name: string }) {
  // Looked up by name, because on the song and album charts the id of a line belongs to the work
  // and not to the artist. If nobody is found, only the profile button remains.
  const artist = artistNamed(name);
  return (
    <div class="mt-3 grid gap-2">
      <PlainButton onClick={() => open('openSoundifyArtistProfile', { name })}>
        Open Soundify Profile
      </PlainButton>
      {artist && (
        <PlainButton icon="pen" onClick={() => open('editNpcArtist', { id: String(artist.id) })}>
          Edit {name}
        </PlainButton>
      )}
    </div>
  );
}

/** Opens the page of the player's song or album, unless it was deleted after the chart was printed. */
export function OpenWork({ id, isAlbum }: { id: string; isAlbum: boolean }) {
  // The chart decides which list is searched, so a song is never looked up among the albums. Only
  // the id is needed, which is why the type is cut down to it.
  const works: readonly { id: number }[] = isAlbum ? state.projects : state.songs;
  // Returning nothing at all also avoids the empty margin that the wrapper would leave.
  if (!works.some((work) => sameId(work.id, id))) return null;
  // Chart lines hold the id as text, while songs and projects have numbers, so it is converted for
  // the page.
  const openWork = () => open(isAlbum ? 'showProjectDetails' : 'showSongDetails', { id: Number(id) });
  return (
    <div class="mt-3">
      <MainButton onClick={openWork}>{isAlbum ? 'Open album' : 'Open song'}</MainButton>
    </div>
  );
}
