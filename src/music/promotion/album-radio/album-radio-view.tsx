/*
 * Shows the radio campaign of an album: the track that leads it, what that brings, the tracks with
 * their buttons, and the focus tracks so far. `AlbumRadioView` finds the album by its id, derives
 * the focus and the sorted tracks on each render and hands them down, so none of the parts keeps
 * state. A new focus goes out through `cvtSetAlbumFocus`, a pitch through the screen
 * `cvtOpenTrackRadioPitch`.
 */
import { formatCompact } from '../../../core/format';
import { sameId } from '../../../core/ids';
import { orZero } from '../../../core/numbers';
import { open } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { asNamed, inLanguage, inSense } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { About } from '../../../ui/about';
import { Cover } from '../../../ui/cover';
import { EmptyState } from '../../../ui/empty-state';
import { FigureTile } from '../../../ui/figure-tile';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { WorkHero, WorkPage } from '../../../ui/work-page';
import { projectWith } from '../../catalog/find';
import { goneLabel } from '../../catalog/gone';
import { ownSongsOf } from '../../catalog/tracks';
import css from './album-radio.module.css';
import { cvtSetAlbumFocus, focusLift, focusOf, weeksBound } from './focus';

/** Lets the player pitch the tracks of an album to radio stations, and choose one to lead the campaign. */
export function AlbumRadioView({ id }: { id: number }) {
  const album = projectWith(id);
  if (!album) return <EmptyState icon="tower-broadcast" title="Project not found." />;
  // Undefined until a track leads. The album's cover then stands in, as it does for a focus track
  // without one.
  const focus = focusOf(album);
  // A song without a track number counts as 0 and comes first; several of them keep the order that
  // `ownSongsOf` gave them, as the sort is stable.
  const tracks = ownSongsOf(album).sort((one, other) => (one.trackNumber ?? 0) - (other.trackNumber ?? 0));
  return (
    <WorkPage
      title="Radio & Focus"
      line={<bdi>{album.title || 'Album'}</bdi>}
      cover={focus?.coverArt || album.coverArt}
    >
      <Lead album={album} focus={focus} />
      {tracks.length === 0 && <EmptyState icon="music" title="No album tracks found." />}
      <ul class="mt-5 grid grid-cols-1 gap-2">
        {tracks.map((song) => (
          <li key={song.id}>
            <Track song={song} album={album} />
          </li>
        ))}
      </ul>
      <History album={album} />
    </WorkPage>
  );
}

/**
 * With no focus it invites the player to choose one, under the album's cover; with one it also
 * shows the gains below. The lock is a matter of the album and not of the song, and its pill goes
 * away once `weeksBound` is down to 0.
 */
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

/**
 * The three figures have different sources: the first is a forecast by `focusLift`, the second is
 * a sum kept on the album, and the third is kept on the song, so it says nothing of earlier focus
 * tracks. A song that is not released gets a dash for its forecast, with the reason from
 * `goneLabel` or else "not out yet".
 */
function Gains({ album, focus }: { album: Project; focus: Song }) {
  const isOut = isReleased(focus);
  return (
    <div class="mt-4 grid grid-cols-3 gap-2">
      <FigureTile
        label="Next week"
        figure={isOut ? `+${formatCompact(focusLift(focus).streams)}` : '–'}
        note={isOut ? 'streams' : (goneLabel(focus) ?? 'not out yet')}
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

/**
 * The focus button is not disabled on the current focus or during the lock, since
 * `cvtSetAlbumFocus` answers both: a toast for the same track, a refusal for another one that
 * comes too early. A song that is not released can be made the focus, but gets no button for a
 * pitch.
 */
function Track({ song, album }: { song: Song; album: Project }) {
  const { id, title, coverArt, genre, quality } = song;
  const isFocus = sameId(album.focusTrackId, id);
  return (
    <article class="card flex gap-3 p-3" aria-label={asNamed(title)}>
      <Cover src={coverArt} size={56} class="self-start" />
      <div class="min-w-0 flex-1">
        <h3 dir="auto" class="truncate font-[680]">
          {title}
        </h3>
        <p class="small truncate">
          {genre || album.genre || 'Music'} · {Math.round(quality)} quality
        </p>
        <p class={`small truncate ${isFocus ? 'font-[680] text-violet-light' : ''}`}>
          {isFocus ? 'CURRENT FOCUS' : lastHeard(song)}
        </p>
        <div class="mt-2.5 flex gap-2">
          <button
            type="button"
            class={`${css.action} ${isFocus ? 'bg-violet-deep text-white' : 'bg-riser'}`}
            onClick={() => cvtSetAlbumFocus(album.id, id)}
          >
            {isFocus ? inSense('Focused', 'a track') : 'Focus'}
            <About>
              <bdi>{title}</bdi>
            </About>
          </button>
          {isReleased(song) && (
            <button
              type="button"
              class={`${css.action} bg-riser`}
              onClick={() => open('cvtOpenTrackRadioPitch', { id })}
            >
              Pitch
              <About>
                <bdi>{title}</bdi>
              </About>
            </button>
          )}
        </div>
      </div>
    </article>
  );
}

/**
 * Takes the first entry of the history as the latest pitch, so new ones must be put in front. A
 * missing history and an empty one both leave `last` undefined, and the radio spins are shown
 * instead.
 */
function lastHeard({ radioPitchHistory: [last] = [], radioSpins }: Song): string {
  return last
    ? `Last pitch: ${last.station || 'Station'} · week ${last.week}`
    : `${formatCompact(orZero(radioSpins))} radio spins`;
}

/**
 * Here the newest entry is at the end, the other way round from the pitches of a song. Of six
 * entries the last four are shown, oldest first, and a missing history counts as an empty one.
 */
function History({ album: { focusTrackHistory = [] } }: { album: Project }) {
  if (focusTrackHistory.length === 0) return null;
  const last = focusTrackHistory.slice(-4).map(({ title, week }) => `${title} (week ${week})`);
  return <p class="small mt-5 break-words">Focus history: {last.join(' · ')}</p>;
}
