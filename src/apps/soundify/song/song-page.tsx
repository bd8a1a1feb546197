import { useState } from 'preact/hooks';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { isGone, isScheduled } from '../../../core/record/is-it-out';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { goBack } from '../../../shell/router/path';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { Explicit } from '../pieces/track-row';
import { follow, type Pages } from '../way';
import { openAddToPlaylist } from './add-to-playlist';
import { type AnySong, albumOf, firstCredits, isMine, pageOfArtist, songArtistLine } from './credits';
import { CreditRow, showSongCredits } from './credits-sheet';
import css from './song.module.css';
import { findSong, songStats } from './song-facts';
import { TakenDownSong } from './taken-down-song';
import { UpcomingSong } from './upcoming-song';

export function SongPage({ id }: Pages['song']) {
  const song = findSong(id);
  useLeaveIfGone(song);
  if (!song) return null;
  const cover = song.coverArt || song.cover;
  const album = albumOf(song);
  const state = stateOf(song);
  return (
    <div class={css.song}>
      {cover && <img src={cover} alt="" draggable={false} class={`${css.light} picture-glow`} />}
      <header class={css.head}>
        <button type="button" aria-label="Back" onClick={goBack}>
          <Icon name="chevron-down" />
        </button>
        {state !== 'playing' ? (
          <p class="font-[700]">{state === 'upcoming' ? 'Upcoming' : 'Not available'}</p>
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
        <Icon name="ellipsis" class="justify-self-center" />
      </header>
      {state === 'upcoming' && <UpcomingSong song={song} cover={cover} />}
      {state === 'playing' && <NowPlaying song={song} cover={cover} />}
      {state === 'gone' && <TakenDownSong title={song.title} cover={cover} />}
    </div>
  );
}

function stateOf(song: AnySong): 'upcoming' | 'playing' | 'gone' {
  if (!isMine(song)) return 'playing';
  if (isGone(song)) return 'gone';
  return isScheduled(song) ? 'upcoming' : 'playing';
}

interface NowPlayingProps {
  song: AnySong;
  cover: string | null | undefined;
}

function NowPlaying({ song, cover }: NowPlayingProps) {
  const [isPlaying, setIsPlaying] = useState(false);
  const share = () =>
    open('openXCompose', {
      tag: `song:${song.title}`,
      text: `Stream my new track '${song.title}' out now!`,
    });
  return (
    <>
      <div class={`${css.cover} ${isPlaying ? css.playing : ''}`}>
        <Cover src={cover} size="100%" radius={8} />
      </div>
      <div class="flex items-center gap-3">
        <div class="min-w-0 flex-1">
          <h1 dir="auto" class={css.title}>
            {song.title}
          </h1>
          <button type="button" class="finger max-w-full" onClick={() => follow(pageOfArtist(song))}>
            <span dir="auto" class="flex items-center gap-1.5 text-[15px] text-white/75">
              {song.explicit && <Explicit />}
              <span dir="auto" class="truncate">
                {songArtistLine(song)}
              </span>
            </span>
          </button>
        </div>
        <Icon name="far fa-heart" class="text-[22px]" />
      </div>
      <div class={css.progress}>
        <span />
      </div>
      <p class="mt-1.5 flex justify-between text-[12px] text-white/70">
        <span>0:00</span>
        <span>3:00</span>
      </p>
      <div class={css.controls}>
        <Icon name="shuffle" class="text-[19px]" />
        <Icon name="backward-step" class="text-[27px]" />
        <button
          type="button"
          aria-label={isPlaying ? 'Pause' : 'Play'}
          class={css.play}
          onClick={() => setIsPlaying(!isPlaying)}
        >
          <Icon name={isPlaying ? 'pause' : 'play'} class={isPlaying ? '' : 'translate-x-[2px]'} />
        </button>
        <Icon name="forward-step" class="text-[27px]" />
        <Icon name="repeat" class="text-[19px]" />
      </div>
      <p class="bar-text flex items-center justify-between text-[11px] text-white/75">
        <Icon name="volume-low" class="text-[15px]" />
        <span class="font-[700] tracking-[0.06em]">
          {formatCompact(song.weeklyStreams)} WEEKLY · {formatCompact(song.streams)} TOTAL
        </span>
        <Icon name="bars-staggered" class="text-[15px]" />
      </p>
      <section class={css.card}>
        <header class="mb-1 flex items-center justify-between">
          <h2 class="font-[760] text-[17px]">Credits</h2>
          <button
            type="button"
            class="finger font-[700] text-small"
            onClick={() => showSongCredits(song.id!)}
          >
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
        {isMine(song) && (
          <button type="button" onClick={() => openAddToPlaylist(song.id)}>
            <Icon name="plus" /> Add to Playlist
          </button>
        )}
      </div>
    </>
  );
}
