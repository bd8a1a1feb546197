/*
 * Draws the page of one editorial playlist. An id is looked up first, and only a playlist that was
 * found reaches the inner component, which works out the songs, the cover, the saves and the
 * length again on each render. The same song list feeds the figures, the play button and the long
 * list, so they agree with one another. Saving, the options and pitching are left to other
 * modules, and a tap on a row leads to that song's page.
 */
import { useLayoutEffect } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import type { SoundifyPlaylist } from '../../../data/soundify-playlists.data';
import { formatVideoDuration } from '../../../data/video-formats';
import { goBack } from '../../../shell/router/path';
import { Icon } from '../../../ui/icon';
import { LongList } from '../../../ui/long-list';
import { BarButton } from '../../../ui/picture-bar';
import { ActionButton, PillButton, PlayList } from '../pieces/buttons';
import { editorialCover, soundifyDesignedArt } from '../pieces/designed-art';
import { DesignedCover } from '../pieces/designed-cover';
import { PageHeader } from '../pieces/page-header';
import { TRACK_HEIGHT, TrackRow } from '../pieces/track-row';
import { industryTracks, myTracks, pageOf, type Track } from '../tracks';
import { follow, goToTab } from '../way';
import css from './editorial.module.css';
import { openSoundifyPlaylistOptions } from './editorial-options';
import {
  editorialPlaylistWith,
  editorialTracks,
  gradeOf,
  isSaved,
  playingTime,
  savesOf,
  toggleSoundifyPlaylistSaved,
} from './editorial-playlist';
import { pitchSongModal } from './pitch-modal';

/** A playlist by Soundify's editors, with the player's songs first. */
export function EditorialPage({ id }: { id: string }) {
  const playlist = editorialPlaylistWith(id);
  // An unknown id draws nothing and sends the player to the home tab. The move waits for an effect
  // because rendering itself should not navigate, and a layout effect runs before the browser
  // paints, so the empty page doesn't flash up.
  useLayoutEffect(() => {
    if (!playlist) goToTab('home');
  }, [playlist]);
  return playlist ? <Playlist playlist={playlist} /> : null;
}

/**
 * Kept apart from the lookup so that the playlist surely exists here and no step below has to
 * handle a missing one.
 */
function Playlist({ playlist }: { playlist: SoundifyPlaylist }) {
  const { id, name, desc } = playlist;
  // `placed` counts only the songs an editor took. A song that got on an open list such as
  // "discover" by matching it is in `tracks` too, but not in the count, so the list can hold songs
  // of the player while the banner stays away.
  const { tracks, placed } = editorialTracks(id);
  // The art is chosen from the player's and the industry's tracks at large, not just from those on
  // this list. Without designed art the header gets the plain editorial cover instead, never both.
  const art = soundifyDesignedArt(playlist, [...myTracks(), ...industryTracks()]);
  // The bounds are exclusive: a difficulty of 81 is "Hard", 80 is still "Moderate", and 60 is
  // "Easy".
  const grade = gradeOf(playlist);
  // Grows with the difficulty and with the weekly streams of the listed songs. A difficulty of 90
  // and 23,100 streams give 25,000 + 288,000 + 77 = 313,077 before formatting.
  const saves = formatCompact(savesOf(playlist, tracks));
  const duration = playingTime(tracks);
  const openOptions = () => openSoundifyPlaylistOptions(playlist);
  return (
    <>
      <PageHeader
        title={name}
        look="cover"
        picture={art ? null : editorialCover(id)}
        tint={art?.base}
        artwork={art && <DesignedCover art={art} />}
        onBack={goBack}
        trailing={<BarButton label="Playlist options" icon="ellipsis" onClick={openOptions} />}
      >
        <p class="text-[14px] leading-snug">{desc}</p>
        <p class="mt-3 flex items-center gap-2 font-[700] text-ink">
          <span class={css.owner}>
            <Icon name="headphones" class="text-[12px]" />
          </span>
          Soundify
        </p>
        <p class="mt-2">
          {saves} saves · {duration}
        </p>
      </PageHeader>
      <div class="flex items-center px-edge pb-2">
        <ActionButton
          label={isSaved(id) ? 'Remove from your saved playlists' : 'Save playlist'}
          icon={isSaved(id) ? 'circle-check' : 'circle-plus'}
          onClick={() => toggleSoundifyPlaylistSaved(id)}
        />
        <ActionButton label="More" icon="ellipsis" onClick={openOptions} />
        <PillButton onClick={() => pitchSongModal(playlist)}>Pitch</PillButton>
        <span class="ml-auto" />
        <PlayList songs={tracks.map(pageOf)} />
      </div>
      <p class="flex flex-wrap gap-2 px-edge pb-2">
        <span class={css.grade}>{saves} saves</span>
        <span class={css.grade}>{duration}</span>
        <span class={css.grade} style={{ color: grade.colour }}>
          {grade.label} to get on
        </span>
      </p>
      {placed > 0 && (
        <div class={css.banner}>
          <p class="min-w-0 flex-1">
            <b class="block text-[16px]">You're on this playlist!</b>
            {placed} {placed === 1 ? 'track' : 'tracks'} featured
          </p>
          <b class="text-[30px]">{placed}</b>
        </div>
      )}
      {tracks.length === 0 && <p class="py-8 text-center text-ink-2">No songs on this playlist yet.</p>}
      <p aria-hidden="true" class="flex gap-3 px-edge py-2 text-ink-2 text-small">
        <span class="w-[26px] text-center">#</span>
        <span class="flex-1">Title</span>
        <Icon name="far fa-clock" />
      </p>
      <LongList
        items={tracks}
        rowHeight={TRACK_HEIGHT}
        above={400}
        label={name}
        row={(track, place) => <EditorialTrack track={track} place={place + 1} />}
      />
    </>
  );
}

/**
 * `isHit` is set from `isMine`, so on this page it marks the player's own songs and says nothing
 * about their success. An empty artist name is shown as "Unknown".
 */
const EditorialTrack = ({ track, place }: { track: Track; place: number }) => (
  <TrackRow
    place={place}
    title={track.title}
    isHit={track.isMine}
    cover={track.cover}
    isExplicit={track.isExplicit}
    line={
      <>
        {track.isMine && <b class={css.you}>YOU</b>}
        {track.artist || 'Unknown'}
      </>
    }
    trailing={formatVideoDuration(track.seconds)}
    onClick={() => follow(pageOf(track))}
  />
);
