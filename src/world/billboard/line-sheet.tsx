import { formatCompact } from '../../core/format';
import { open } from '../../core/page';
import { closeBottomSheet } from '../../shell/overlays/sheet';
import { Avatar } from '../../ui/avatar';
import { Cover } from '../../ui/cover';
import { FactList } from '../../ui/fact-list';
import { FigureTile } from '../../ui/figure-tile';
import { MainButton } from '../../ui/main-button';
import { PlainButton } from '../../ui/plain-button';
import { artistNamed } from '../industry/edit-artist';
import { ChartRun } from './chart-run';
import { type Chart, type Line, lifeOf } from './line';

/** How many weeks of a chart run are shown. */
const RUN_WEEKS = 12;

/** Details about a row of a chart. */
export function LineSheet({ line, chart }: { line: Line; chart: Chart }) {
  const { id, title, by, picture, isMine, lastRank, peak, weeks, figure } = line;
  const { debut, peakNote, weeksAtTop, run } = lifeOf(line, chart);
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
      {isMine && chart !== 'artists' && <OpenWork id={id} isAlbum={chart === 'top200'} />}
      {!isMine && <EditArtist name={chart === 'artists' ? title : by} />}
    </>
  );
}

const numbered = (rank: number | null): string => (rank ? `#${rank}` : '—');

/** Lets the player edit the artist. Guest artists and those of the player's label can't be edited here. */
function EditArtist({ name }: { name: string }) {
  const artist = artistNamed(name);
  if (!artist) return null;
  return (
    <div class="mt-4">
      <PlainButton icon="pen" onClick={() => open('editNpcArtist', { id: String(artist.id) })}>
        Edit {name}
      </PlainButton>
    </div>
  );
}

/** Opens the page of the player's song or album. */
export function OpenWork({ id, isAlbum }: { id: string; isAlbum: boolean }) {
  const openWork = () => {
    closeBottomSheet();
    open(isAlbum ? 'showProjectDetails' : 'showSongDetails', { id: Number(id) });
  };
  return (
    <div class="mt-4">
      <MainButton onClick={openWork}>{isAlbum ? 'Open album' : 'Open song'}</MainButton>
    </div>
  );
}
