import { effort, inOneLine } from '../../../common/price';
import { formatCompact } from '../../../core/format';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { state } from '../../../core/state';
import { formatVideoDuration } from '../../../data/video-formats';
import { projectWith, songWith } from '../../../music/catalog/find';
import { playedAround } from '../../../music/catalog/played-around';
import { songSeconds } from '../../../music/catalog/song-length';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { goBack } from '../../../shell/router/path';
import { heardInAll } from '../../../sim/model/listening';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { trackOf } from '../catalogue';
import { Plus } from '../collections/save-buttons';
import { NO_PICTURE } from '../pieces/card';
import { RoundButton } from '../pieces/round-button';
import { current, play, queue, shuffle, toggle } from '../queue';
import { way } from '../way';
import { openSongOptions } from './options';
import { BUZZ, SHARE, shareTunixSong } from './share-song';
import css from './song.module.css';

/** As the line shows it. */
const PLAYED = 0.34;

/** One of the player's songs in full size, as it plays. Its options lead to where it can be taken down. */
export function SongPage({ id }: { id: number }) {
  const song = songWith(id);
  const isHere = song !== undefined && isReleased(song);
  useLeaveIfGone(isHere);
  return isHere ? <NowPlaying song={song} /> : null;
}

function NowPlaying({ song }: { song: Song }) {
  const { isPlaying: isOn } = useLive(queue);
  const track = trackOf(song);
  const isCurrent = current()?.isMine === true && current()?.id === song.id;
  const isPlaying = isOn && isCurrent;
  const album = song.project ? projectWith(song.project) : undefined;
  const cover = song.coverArt || album?.coverArt || NO_PICTURE;
  const others = playedAround(song).filter((other) => other !== song);
  const playAnother = () => {
    shuffle(others.map(trackOf));
    way.turnTo('song', { id: Number(current()!.id) });
  };
  return (
    <div class={css.page}>
      <img src={cover} alt="" class={`picture-glow ${css.backdrop}`} />
      <header class={css.bar}>
        <RoundButton label="Back" icon="chevron-left" onClick={goBack} />
        <h1>Now Playing</h1>
        <RoundButton label="Options" icon="ellipsis" onClick={() => openSongOptions(song)} />
      </header>
      <div id="tunix-art" class={`${css.art} ${isPlaying ? css.isPlaying : ''}`}>
        <Cover src={cover} size="100%" radius={4} />
      </div>
      <div class={css.facts}>
        <h2 dir="auto">{song.title}</h2>
        <p dir="auto" class={css.artist}>
          {track.artist}
        </p>
        <p class="small">{[song.genre || state.genre || 'Pop', yearOf(song), 'Lossless'].join(' • ')}</p>
      </div>
      <div class={css.time}>
        <i />
        <span>{formatVideoDuration(PLAYED * songSeconds(song))}</span>
        <span>-{formatVideoDuration((1 - PLAYED) * songSeconds(song))}</span>
      </div>
      <div class={css.controls}>
        {others.length > 0 && <RoundButton label="Shuffle" icon="shuffle" onClick={playAnother} />}
        <button
          type="button"
          id="tunix-play-btn"
          aria-pressed={isPlaying}
          class={css.play}
          onClick={() => (isCurrent ? toggle() : play([track]))}
        >
          <Icon name={isPlaying ? 'pause' : 'play'} />
          {isPlaying ? 'Pause' : 'Play'}
        </button>
        <Plus of={`song:${song.id}`} />
      </div>
      <footer class={css.foot}>
        <p>
          <span aria-hidden="true">▶ </span>
          <b class="figure">{formatCompact(heardInAll(song).apple)}</b> <span class="label">Plays</span>
        </p>
        <Share song={song} />
      </footer>
    </div>
  );
}

const Share = ({ song: { title } }: { song: Song }) => (
  <button type="button" class={css.share} onClick={() => shareTunixSong(title)}>
    <Icon name="arrow-up-from-bracket" />
    {inOneLine('Share', effort(SHARE.energy), `+${BUZZ} Buzz`)}
  </button>
);

const yearOf = ({ releaseDate }: Song): string =>
  /\d{4}/.exec(String(releaseDate ?? ''))?.[0] ?? String(state.date.getFullYear());
