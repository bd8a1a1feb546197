/*
 * Draws the full page of one song, found by its id. Whether the song is upcoming, playable or gone
 * decides the header and which of three bodies appears. The playable body combines the player
 * controls with credits and figures that other modules derive from the same song object. Opening
 * the page can also change that object, because streams that no service has counted yet are
 * divided among the services and stored in it.
 */
import { useEffect, useState } from 'preact/hooks';
import { songArtists } from '../../../common/credits';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { isGone, isScheduled } from '../../../core/record/is-it-out';
import { inSense } from '../../../i18n/in-language';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { PlayerControls } from '../../../shell/phone/player-controls';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { useBarAbove } from '../../../ui/picture-bar';
import { ActionButton } from '../pieces/buttons';
import { Explicit } from '../pieces/track-row';
import { lengthOf } from '../tracks';
import { follow, goToTab, type Pages, visit, way } from '../way';
import { openAddToPlaylist } from './add-to-playlist';
import { type AnySong, albumOf, firstCredits, isMine, pageOfArtist } from './credits';
import { CreditRow } from './credits-page';
import { TakenDownSong, UpcomingSong } from './silent-song';
import css from './song.module.css';
import { findSong, songStats, songsAround, splitStreams } from './song-facts';

/**
 * The id picks the song, and the optional "on" names the playlist it is played from. Without a
 * playlist, the neighbouring songs are chosen by the artist.
 */
export function SongPage({ id, on }: Pages['song']) {
  const song = findSong(id);
  // This hook and the ones below run even when no song was found, because hooks must be called in
  // the same order at every drawing. The early return therefore has to stay after them.
  useLeaveIfGone(song);
  // Writes to the song, so it runs after drawing and not during it, and again only when another
  // song object is shown. For 1,000 uncounted streams it stores 450, 250, 200 and 100 for the four
  // services. Songs without streams, or with counts of their own, stay as they are.
  useEffect(() => song && splitStreams(song), [song]);
  const bar = useBarAbove<HTMLElement>();
  if (!song) return null;
  // An empty coverArt also falls through to the chart's cover, which "??" would not do.
  const cover = song.coverArt || song.cover;
  // Null for a song without a released album, and then the header shows no album button.
  const album = albumOf(song);
  // The state of this song, not the shared game state that other modules import under the same
  // name.
  const state = stateOf(song);
  return (
    <div class={css.song}>
      {cover && <img src={cover} alt="" draggable={false} class={`${css.light} picture-glow`} />}
      <header ref={bar} class={css.head}>
        <button type="button" aria-label="Back" onClick={() => goToTab('home')}>
          <Icon name="chevron-down" />
        </button>
        {state !== 'playing' ? (
          <p class="font-[700]">
            {state === 'upcoming' ? inSense('Upcoming', 'a release') : 'Not available'}
          </p>
        ) : (
          <div class="min-w-0">
            <p class="text-[12px] text-white/75">Now Playing</p>
            {album && (
              <button type="button" class="finger" onClick={() => follow(album.to)}>
                <b dir="auto" class="block truncate">
                  {album.title}
                </b>
              </button>
            )}
          </div>
        )}
        {state === 'playing' && (
          <button type="button" aria-label="Song options">
            <Icon name="ellipsis" />
          </button>
        )}
      </header>
      {state === 'upcoming' && <UpcomingSong song={song} cover={cover} />}
      {state === 'playing' && <NowPlaying id={id} song={song} cover={cover} on={on} />}
      {state === 'gone' && <TakenDownSong title={song.title} cover={cover} />}
    </div>
  );
}

/**
 * Only the player's songs can be upcoming or gone; one by another artist counts as playing at
 * once. Being gone is tested before the schedule, so a song for which both hold is shown as taken
 * down and gets no countdown.
 */
function stateOf(song: AnySong): 'upcoming' | 'playing' | 'gone' {
  if (!isMine(song)) return 'playing';
  if (isGone(song)) return 'gone';
  return isScheduled(song) ? 'upcoming' : 'playing';
}

interface NowPlayingProps {
  id: number | string;
  song: AnySong;
  cover: string | null | undefined;
  /**
   * The playlist that the song is played from, if there is one.
   */
  on?: string;
}

/**
 * The body for a playable song. Skipping turns to the page of a neighbouring song and passes the
 * playlist on, so the next page picks its neighbours from the same list. The button for adding to
 * a playlist gets a handler only if the song is the player's.
 */
function NowPlaying({ id, song, cover, on }: NowPlayingProps) {
  // Shared by the cover and the controls: the controls set it, and the cover changes its style
  // with it.
  const [isPlaying, setIsPlaying] = useState(false);
  const share = () =>
    open('openXCompose', {
      text: `Stream my new track '${song.title}' out now!`,
      tag: `song:${song.title}`,
    });
  return (
    <>
      <div class={`${css.cover} ${isPlaying ? css.playing : ''}`}>
        <Cover src={cover} size="100%" radius={8} />
      </div>
      <div class="flex items-center gap-3">
        <div class="min-w-0 flex-1">
          <h1 dir="auto" class={`line-clamp-3 ${css.title}`}>
            {song.title}
          </h1>
          <button type="button" class="finger max-w-full" onClick={() => follow(pageOfArtist(song))}>
            <span dir="auto" class="flex items-center gap-1.5 text-[15px] text-white/75">
              {song.explicit && <Explicit />}
              <span dir="auto" class="truncate">
                {songArtists(song)}
              </span>
            </span>
          </button>
        </div>
        <ActionButton label="Like" icon="far fa-heart" />
      </div>
      <div class={css.progress}>
        <span />
      </div>
      <p class="mt-1.5 flex justify-between text-[12px] text-white/70">
        <span>0:00</span>
        <span>{lengthOf(song)}</span>
      </p>
      <PlayerControls
        isPlaying={isPlaying}
        onPlay={setIsPlaying}
        song={id}
        songs={songsAround(song, on)}
        onSkip={(to) => way.turnTo('song', { id: to, on })}
        look={css.play}
        class={css.controls}
      />
      <div class="flex items-center justify-between">
        <ActionButton label="Volume" icon="volume-high" />
        <p class="bar-text text-center font-[700] text-[11px] text-white/75 tracking-[0.06em]">
          {formatCompact(song.weeklyStreams)} WEEKLY · {formatCompact(song.streams)} TOTAL
        </p>
        <ActionButton label="Queue" icon="list-ul" />
      </div>
      <section class={css.card}>
        <header class="mb-1 flex items-center justify-between">
          <h2 class="font-[760] text-[17px]">Credits</h2>
          <button type="button" class="finger font-[700] text-small" onClick={() => visit('credits', { id })}>
            Show all
          </button>
        </header>
        {firstCredits(song).map((credit) => (
          <CreditRow key={credit.role} credit={credit} />
        ))}
      </section>
      <section class={css.card}>
        <h2 class="mb-2 font-[760] text-[17px]">Stats</h2>
        <dl class={css.stats}>
          {songStats(song).map(([label, value]) => (
            <div key={label}>
              <dt>{label}</dt>
              <dd class={label === 'All Streams' ? 'text-(--app)' : ''}>{value}</dd>
            </div>
          ))}
        </dl>
      </section>
      <div class={css.buttons}>
        <button type="button" onClick={share}>
          <Icon name="share-nodes" /> Share
        </button>
        <button type="button" onClick={isMine(song) ? () => openAddToPlaylist(song.id) : undefined}>
          <Icon name="plus" /> Add to Playlist
        </button>
      </div>
    </>
  );
}
