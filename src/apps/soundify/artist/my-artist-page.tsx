/*
 * Builds the player's artist page from sections, most of which fetch their own data from my-page
 * or the shared state. MyArtistPage fetches the popular songs once and shares them with the header
 * and the Popular section. The shelves of playlists and guest songs return null when they have
 * nothing to show, so their headings vanish too, while Popular and the releases show a short
 * message instead. Taps lead on through visit.
 */
import { useState } from 'preact/hooks';
import { formatNumber } from '../../../core/format';
import type { Song } from '../../../core/record/song';
import { playsOfSong } from '../../../core/record/streams';
import { state } from '../../../core/state';
import { PLAYLIST_COVERS } from '../../../data/pictures';
import { isHit } from '../../../music/catalog/song-facts';
import { hasVideo } from '../../../music/catalog/song-videos';
import { cvtGameReleaseYear } from '../../../music/release/release-date';
import { Below } from '../../../ui/growing';
import { ActionButton, PillButton } from '../pieces/buttons';
import { CoverCard } from '../pieces/cover-card';
import { editorialCover } from '../pieces/designed-art';
import { Heading, Shelf } from '../pieces/shelf';
import { TrackRow } from '../pieces/track-row';
import { playlistCover } from '../playlists/playlists';
import { visit } from '../way';
import { About } from './about';
import css from './artist.module.css';
import { Countdown } from './countdown';
import { MyHeader } from './my-header';
import { features, latestReleases, playlistsWithMe, popularSongs, titleWithCredit } from './my-page';
import { PickSection } from './pick-section';
import { soundifyFilter } from './release-list';
import { ReleaseRow } from './release-row';

/** The player's page as fans see it, which is the first page of the app. */
export function MyArtistPage() {
  // One list for both, so the header's play button plays songs in the same order as the rows below
  // it.
  const songs = popularSongs();
  return (
    <>
      <MyHeader songs={songs} />
      <Popular songs={songs} />
      <Below isNear={songs.length < FEW}>
        <PickSection />
        <LatestReleases />
        <hr class={css.divider} />
        <Countdown />
        <MyPlaylists />
        <AppearsOn />
        <OnPlaylists />
        <About />
      </Below>
    </>
  );
}

/**
 * Also decides whether the sections below count as near: with 4 songs they do, with 5 they don't.
 */
const FEW = 5;
const MANY = 10;

/**
 * The button appears only if there is more to show than the first five. With 5 songs there is
 * none, with 7 it switches between 5 and 7 rows, and with 12 between 5 and 10.
 */
function Popular({ songs }: { songs: readonly Song[] }) {
  const [showsMany, setShowsMany] = useState(false);
  return (
    <section>
      <Heading>Popular</Heading>
      {songs.length === 0 && <p class="px-edge text-ink-2">No songs released yet.</p>}
      {songs.slice(0, showsMany ? MANY : FEW).map((song, place) => (
        <PopularSong key={song.id} song={song} place={place + 1} />
      ))}
      {songs.length > FEW && (
        <div class="mt-3 text-center">
          <PillButton onClick={() => setShowsMany(!showsMany)}>
            {showsMany ? 'Show less' : 'See more'}
          </PillButton>
        </div>
      )}
    </section>
  );
}

/** The share of its streams, in percent, that a song shows here if nobody has counted it on Soundify. */
const USUAL_SHARE = 46;

/**
 * The place counts from 1. The line below the title starts with "Video" if the song has a music
 * video, followed by its plays on Soundify.
 */
const PopularSong = ({ song, place }: { song: Song; place: number }) => (
  <TrackRow
    place={place}
    title={titleWithCredit(song)}
    isHit={isHit(song)}
    cover={song.coverArt}
    isExplicit={song.explicit}
    line={`${hasVideo(song, 'music_video') ? 'Video · ' : ''}${formatNumber(playsOfSong(song, 'spotify', USUAL_SHARE))}`}
    trailing={<ActionButton label="More" icon="ellipsis" about={song.title} />}
    onClick={() => visit('song', { id: song.id })}
  />
);

function LatestReleases() {
  // Sorted by newest first and not by plays, which is why the row at place 0 can be labelled as
  // the latest release. Four rows are shown at most, and the button leads to the rest.
  const releases = latestReleases();
  return (
    <section>
      <Heading action={['Show all', openReleases]}>Popular releases</Heading>
      {releases.slice(0, 4).map((release, place) => (
        <ReleaseRow
          key={release.work.id}
          release={release}
          label={place === 0 ? 'Latest release' : undefined}
          line={`${release.isAlbum ? 'Album' : 'Single'} · ${cvtGameReleaseYear(release.work)}`}
        />
      ))}
      {releases.length > 0 ? (
        <div class="mt-3 text-center">
          <PillButton onClick={openReleases}>See discography</PillButton>
        </div>
      ) : (
        <p class="px-edge text-ink-2">No releases yet.</p>
      )}
    </section>
  );
}

function MyPlaylists() {
  // A playlist without a cover of its own gets the picture for hits.
  const playlists = state.soundifyUserPlaylists;
  if (playlists.length === 0) return null;
  return (
    <Shelf title="Artist playlists">
      {playlists.map((playlist) => (
        <CoverCard
          key={playlist.id}
          title={playlist.name}
          line={`Created by ${state.name}`}
          cover={playlistCover(playlist) || PLAYLIST_COVERS.hits}
          onClick={() => visit('playlist', { id: playlist.id })}
        />
      ))}
    </Shelf>
  );
}

function AppearsOn() {
  // A guest song that the player has hidden from their page is still listed here.
  const songs = features();
  if (songs.length === 0) return null;
  return (
    <Shelf title="Appears On">
      {songs.map(({ id, title, artist, coverArt }) => (
        <CoverCard
          key={id}
          title={title}
          line={artist || 'Various Artists'}
          cover={coverArt}
          onClick={() => visit('song', { id })}
        />
      ))}
    </Shelf>
  );
}

const MOST_PLAYLISTS = 6;

function OnPlaylists() {
  // The playlists arrive in the order of Soundify's own list, so the cut keeps the first six of
  // that order, whatever the number of the player's songs on them.
  const playlists = playlistsWithMe().slice(0, MOST_PLAYLISTS);
  if (playlists.length === 0) return null;
  return (
    <Shelf title={`Featuring ${state.name}`}>
      {playlists.map(({ id, name }) => (
        <CoverCard
          key={id}
          title={name}
          line="Playlist"
          cover={editorialCover(id)}
          onClick={() => visit('editorialPlaylist', { id })}
        />
      ))}
    </Shelf>
  );
}

/** Opens the full list of releases, without an earlier filter. */
function openReleases(): void {
  // Set before the visit, so that the page already finds it when it draws. The filter lives
  // outside the page and would otherwise keep its last value.
  soundifyFilter.set('all');
  visit('releases');
}
