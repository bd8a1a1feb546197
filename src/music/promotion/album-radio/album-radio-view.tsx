import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { orZero } from '../../../core/numbers';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { inLanguage } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { WorkHero, WorkPage } from '../../../ui/work-page';
import { projectWith } from '../../catalog/find';
import { SongToPick } from '../../catalog/pick-song';
import { tracksStillOn } from '../../catalog/tracks';
import css from './album-radio.module.css';
import { cvtSetAlbumFocus, focusLift, focusOf, weeksBound } from './focus';

/** Lets the player choose a track of an album, to be its focus or to be pitched to a radio station. */
export function AlbumRadioView({ id }: { id: number }) {
  const [picked, pick] = useState<number | null>(null);
  const album = projectWith(id);
  if (!album) return <EmptyState icon="tower-broadcast" title="Project not found." />;
  const focus = focusOf(album);
  const tracks = tracksStillOn(album).flatMap(({ song }) => song ?? []);
  const chosen = tracks.find((song) => song.id === picked) ?? focus ?? tracks[0];
  const isFocus = Boolean(chosen && sameId(album.focusTrackId, chosen.id));
  return (
    <WorkPage
      title="Radio & Focus"
      line={<bdi>{album.title || 'Album'}</bdi>}
      cover={focus?.coverArt || album.coverArt}
      actions={
        chosen && [
          {
            name: 'Pitch',
            run: isReleased(chosen) ? () => open('cvtOpenTrackRadioPitch', { id: chosen.id }) : undefined,
            isMain: isFocus,
          },
          {
            name: isFocus ? 'Focused' : 'Focus',
            run: isFocus ? undefined : () => cvtSetAlbumFocus(album.id, chosen.id),
            isMain: !isFocus,
          },
        ]
      }
    >
      <Lead album={album} focus={focus} />
      {tracks.length === 0 && <EmptyState icon="music" title="No album tracks found." />}
      <ul class="mt-5">
        {tracks.map((song) => (
          <li key={song.id}>
            <SongToPick
              song={song}
              line={<Standing song={song} isFocus={sameId(album.focusTrackId, song.id)} />}
              chosen={song === chosen}
              onClick={() => pick(song.id)}
            />
          </li>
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
          title={focus?.title ?? inLanguage('Choose a focus track')}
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
              Locked for {weeks === 1 ? '1 more week' : sentence`${weeks} more weeks`}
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

function Standing({ song, isFocus }: { song: Song; isFocus: boolean }) {
  if (isFocus) return <b class="text-violet-light">CURRENT FOCUS</b>;
  const { genre, quality, radioPitchHistory = [], radioSpins } = song;
  const [last] = radioPitchHistory;
  return (
    <>
      {last
        ? `Last pitch: ${last.station || 'Station'} · week ${last.week}`
        : `${genre || 'Music'} · ${Math.round(quality)} quality · ${formatCompact(orZero(radioSpins))} radio spins`}
    </>
  );
}

function History({ album: { focusTrackHistory = [] } }: { album: Project }) {
  if (focusTrackHistory.length === 0) return null;
  const last = focusTrackHistory.slice(-4).map(({ title, week }) => `${title} (week ${week})`);
  return <p class="small mt-5 break-words">Focus history: {last.join(' · ')}</p>;
}
