import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { orZero } from '../../../core/numbers';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { WorkHero, WorkPage } from '../../../ui/work-page';
import { projectWith } from '../../catalog/find';
import { tracksToHear } from '../../catalog/tracks';
import css from './album-radio.module.css';
import { cvtSetAlbumFocus, focusLift, focusOf, weeksBound } from './focus';

/** Lets the player choose the focus track of an album, and pitch single tracks to radio stations. */
export function AlbumRadioView({ id }: { id: number }) {
  const album = projectWith(id);
  if (!album) return <EmptyState icon="tower-broadcast" title="Project not found." />;
  const focus = focusOf(album);
  const tracks = tracksToHear(album).flatMap(({ song }) => song ?? []);
  return (
    <WorkPage
      title="Radio & Focus"
      line={<bdi>{album.title || 'Album'}</bdi>}
      cover={focus?.coverArt || album.coverArt}
    >
      <Lead album={album} focus={focus} />
      {tracks.length === 0 && <EmptyState icon="music" title="No album tracks found." />}
      <ul class="mt-5">
        {tracks.map((song) => (
          <Track key={song.id} song={song} album={album} />
        ))}
      </ul>
      <History album={album} />
    </WorkPage>
  );
}

function Lead({ album, focus }: { album: Project; focus: Song | undefined }) {
  const weeks = weeksBound(album);
  return (
    <>
      <div class={`${css.lead} ${focus ? css.sends : ''}`}>
        <WorkHero
          title={focus?.title ?? 'Choose a focus track'}
          cover={focus?.coverArt || album.coverArt}
          alt={focus ? 'Cover of the focus track' : 'Album cover'}
          instead={<Icon name="tower-broadcast" />}
        >
          <p class="label -order-1 mb-2">Album campaign</p>
          <p class="mx-auto mt-2.5 max-w-[310px] text-balance text-[14px] text-ink-2">
            {focus
              ? 'Your active focus track receives coordinated radio, playlist and social attention each game week.'
              : 'One album track can lead the campaign at a time. You can switch after a two-week commitment.'}
          </p>
          {weeks > 0 && (
            <Pill icon="lock" class="mt-3">
              Locked for {weeks === 1 ? '1 more week' : `${weeks} more weeks`}
            </Pill>
          )}
        </WorkHero>
      </div>
      {focus && <Gains album={album} focus={focus} />}
    </>
  );
}

function Gains({ album, focus }: { album: Project; focus: Song }) {
  const isOut = isReleased(focus);
  return (
    <div class="mt-4 grid grid-cols-3 gap-2">
      <FigureTile
        label="Next week"
        figure={isOut ? `+${formatCompact(focusLift(focus).streams)}` : '–'}
        note={isOut ? 'streams' : 'not out yet'}
        tone={isOut ? 'text-up' : ''}
      />
      <FigureTile
        label="Campaign"
        figure={formatCompact(orZero(album.focusCampaignStreams))}
        note="streams so far"
      />
      <FigureTile label="On the air" figure={formatCompact(orZero(focus.radioSpins))} note="spins" />
    </div>
  );
}

function Track({ song, album }: { song: Song; album: Project }) {
  const { id, title, coverArt, genre, quality } = song;
  const isFocus = sameId(album.focusTrackId, id);
  return (
    <li class={css.track}>
      <Cover src={coverArt || album.coverArt} size={48} />
      <div class="min-w-0 flex-1">
        <b dir="auto" class="line-clamp-2 break-words font-[640] leading-tight">
          {title || 'Untitled'}
        </b>
        <span class="small block truncate">
          {genre || album.genre || 'Music'} · {Math.round(quality)} quality
        </span>
        <div class="mt-1.5 flex flex-wrap items-center gap-1.5">
          <Standing song={song} isFocus={isFocus} />
          <Chip isOn={isFocus} onClick={() => cvtSetAlbumFocus(album.id, id)}>
            {isFocus ? 'Focused' : 'Focus'}
          </Chip>
          {isReleased(song) && (
            <Chip isOn={false} onClick={() => open('cvtOpenTrackRadioPitch', { id })}>
              Pitch
            </Chip>
          )}
        </div>
      </div>
    </li>
  );
}

function Standing({
  song: { radioPitchHistory = [], radioSpins },
  isFocus,
}: {
  song: Song;
  isFocus: boolean;
}) {
  if (isFocus) return <p class="label flex-1 text-violet-light">CURRENT FOCUS</p>;
  const [last] = radioPitchHistory;
  return (
    <p class="small flex-1 text-ink-3">
      {last
        ? `Last pitch: ${last.station || 'Station'} · week ${last.week}`
        : `${formatCompact(orZero(radioSpins))} radio spins`}
    </p>
  );
}

function History({ album: { focusTrackHistory = [] } }: { album: Project }) {
  if (focusTrackHistory.length === 0) return null;
  const last = focusTrackHistory.slice(-4).map(({ title, week }) => `${title} (week ${week})`);
  return (
    <p dir="auto" class="small mt-5 break-words">
      Focus history: {last.join(' · ')}
    </p>
  );
}
