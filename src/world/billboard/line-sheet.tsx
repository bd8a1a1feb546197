/*
 * Fills the sheet that describes one row of a chart. The kind of chart decides the facts: a
 * country has just its figure, while the worldwide charts add Past, which gets debut, peak note
 * and run from lifeOf. Below that, the player's own songs and albums lead to their page through
 * OpenWork, and rows by others lead to the artist through OtherArtist.
 */
import { formatCompact } from '../../core/format';
import { sameId } from '../../core/ids';
import { open } from '../../core/page';
import { state } from '../../core/state';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { Cover } from '../../ui/cover';
import { FactList } from '../../ui/fact-list';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { artistNamed } from '../industry/edit-artist';
import { ChartRun } from './chart-run';
import { type Chart, type Line, lifeOf, type WorldChart } from './line';

/** How many weeks of a chart run are shown. */
const RUN_WEEKS = 12;

/** Details about a row of a chart. */
export function LineSheet({ line, chart }: { line: Line; chart: Chart }) {
  const { id, title, by, picture, isMine, figure } = line;
  // On the artist chart, the name is in title, because lineOf fills by with the plain word
  // "Artist" there. The player's own row on that chart gets no buttons at all, as there is no song
  // or album to open.
  return (
    <>
      <div class="flex items-center gap-3.5">
        {chart === 'artists' ? (
          <Avatar name={title} picture={picture} size={72} />
        ) : (
          <Cover src={picture} size={72} />
        )}
        <div class="min-w-0 flex-1">
          <h3 dir="auto" class="title line-clamp-3 break-words text-[18px]">
            {title}
          </h3>
          <p dir="auto" class="small truncate text-[13px]">
            {by}
          </p>
        </div>
      </div>
      {chart === 'country' ? (
        <FactList class="mt-1" facts={[[figure.label, formatCompact(figure.amount)]]} />
      ) : (
        <Past line={line} chart={chart} />
      )}
      {isMine && chart !== 'artists' && <OpenWork id={id} isAlbum={chart === 'top200'} />}
      {!isMine && <OtherArtist name={chart === 'artists' ? title : by} />}
    </>
  );
}

/** The charts of countries know only this week, so they have none. */
function Past({ line, chart }: { line: Line; chart: WorldChart }) {
  const { lastRank, peak, weeks, figure } = line;
  // Works on the whole run, while the chart below is cut to the last 12 weeks. For a run of 30
  // weeks, the debut is still that of the first week and weeks at No. 1 count all 30, so the tiles
  // can name weeks that have no bar.
  const { debut, peakNote, weeksAtTop, run } = lifeOf(line, chart);
  return (
    <>
      <div class="mt-2 grid grid-cols-2 gap-2">
        <FigureTile label="DEBUT POSITION" figure={numbered(debut.rank)} note={debut.note} />
        <FigureTile label="PEAK POSITION" figure={numbered(peak)} note={peakNote} />
      </div>
      <FactList
        class="mt-1"
        facts={[
          ['Last Week', numbered(lastRank)],
          ['Weeks charted', weeks || '—'],
          ...(weeksAtTop > 0 ? [['Weeks at No. 1', weeksAtTop] as const] : []),
          [figure.label, formatCompact(figure.amount)],
        ]}
      />
      {run.length > 0 && <ChartRun points={run.slice(-RUN_WEEKS)} size={chart === 'top200' ? 200 : 100} />}
    </>
  );
}

/**
 * Both null and 0 stand for an unknown rank: a row that wasn't on the chart last week has a
 * lastRank of 0 and gets a dash, while 7 becomes #7.
 */
const numbered = (rank: number | null): string => (rank ? `#${rank}` : '—');

/** Leads to the artist's music. Guest artists and those of the player's label can't be edited here. */
function OtherArtist({ name }: { name: string }) {
  // Without a match there is nobody to edit, so just the profile button is left.
  const artist = artistNamed(name);
  const openMusic = () => {
    // The sheet is closed first so that it doesn't stay in front of the page that opens next.
    closeBottomSheet();
    open('openSoundifyArtistProfile', { name });
  };
  return (
    <div class="mt-4 grid gap-2">
      <PlainButton onClick={openMusic}>Open Soundify Profile</PlainButton>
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
  // Only the ids matter here, so one narrow type fits both lists. Rows of country charts are songs
  // and are looked up among the songs.
  const works: readonly { id: number }[] = isAlbum ? state.projects : state.songs;
  if (!works.some((work) => sameId(work.id, id))) return null;
  const openWork = () => {
    closeBottomSheet();
    // Chart rows carry their id as text, but songs and albums have numeric ids, so "42" goes on as
    // 42.
    open(isAlbum ? 'showProjectDetails' : 'showSongDetails', { id: Number(id) });
  };
  return (
    <div class="mt-4">
      <MainButton onClick={openWork}>{isAlbum ? 'Open album' : 'Open song'}</MainButton>
    </div>
  );
}
