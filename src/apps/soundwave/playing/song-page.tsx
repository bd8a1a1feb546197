/*
 * Draws the page of one song as a player: its cover, title and artists, a wave to seek in, the
 * controls and three figures. The song is looked up by id on every render, and the figures all
 * come from one count of plays. Skipping turns the page to another id from `playedAround`. Whether
 * it plays is state of this page, whereas the position in the song belongs to `WaveForm`, and
 * neither knows of the other.
 */
import { useState } from 'preact/hooks';
import { songArtists } from '../../../common/credits';
import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import { open } from '../../../core/page';
import { releaseWeekOf } from '../../../core/record/release';
import { textOrName } from '../../../i18n/in-language';
import { songWith } from '../../../music/catalog/find';
import { playedAround } from '../../../music/catalog/played-around';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { albumOf } from '../../../music/catalog/song-facts';
import { songSeconds } from '../../../music/catalog/song-length';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { PlayerControls } from '../../../shell/phone/player-controls';
import { goBack } from '../../../shell/router/path';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { Round } from '../pieces/buttons';
import { likesOf, repostsOf, wavePlays } from '../plays';
import look from '../soundwave.module.css';
import { type Pages, way } from '../way';
import css from './playing.module.css';
import { WaveForm } from './wave-form';

export function SongPage({ id }: Pages['song']) {
  const song = songWith(id);
  // The page opens as if the song were playing. Only the controls read and change this.
  const [isPlaying, setPlaying] = useState(true);
  // Both hooks stand above the early return, since their order must be the same on every render,
  // even when no song is found.
  useLeaveIfGone(song);
  if (!song) return null;
  const { title, coverArt } = song;
  // A song may have no album; then the disc and the title are left out of the line below the
  // artists.
  const album = albumOf(song);
  // Likes and reposts are shares of this number, rounded down: 1,234 plays give 74 likes and 14
  // reposts.
  const plays = wavePlays(song);
  // Opens the composer of X with a text already written. The tag carries the song's title, not its
  // id.
  const share = () =>
    open('openXCompose', { tag: `song:${title}`, text: `'${title}' is on SoundWave. Press play!` });
  // `WaveForm` needs its key: after a skip, a new id builds it afresh, so that the next song
  // begins at its own 37%, which is 1:14 in a song of 200 seconds. Without the key, the second
  // reached in the song before would remain. The controls pass on the id to skip to, which is made
  // a number before the page turns to it. Titles of more than 26 characters are set at 32 instead
  // of 46.
  return (
    <div class={`${look.night} ${css.song}`}>
      {coverArt && <img src={coverArt} alt="" draggable={false} class={`${css.light} picture-glow`} />}
      <div class={`bar-text ${css.bar}`}>
        <Round label="Back" icon="chevron-left" onClick={goBack} />
        <b translate={false} class={look.name}>
          <span translate={false} class="text-(--app)">
            Sound
          </span>
          Wave
        </b>
        <Round label="Share" icon="share-nodes" onClick={share} />
      </div>
      <div class="px-edge">
        <div class={css.cover}>
          <Cover src={coverArt} size="100%" radius={0} />
        </div>
        <div class="flex items-start gap-2">
          <div class="min-w-0 flex-1">
            <h1 dir="auto" class={look.name} style={{ fontSize: textSize(title.length > 26 ? 32 : 46) }}>
              {title}
            </h1>
            <p dir="auto" class={`mt-2 text-[17px] ${look.orange}`}>
              {songArtists(song)}
            </p>
            <p dir="auto" class="mt-0.5 text-[13px] text-ink-2">
              {album && (
                <>
                  <Icon name="compact-disc" /> {album.title} ·{' '}
                </>
              )}
              {textOrName(releaseLabelOf(song))} · {textOrName(timeAgo(releaseWeekOf(song)))}
            </p>
          </div>
        </div>
        <WaveForm key={id} id={id} seconds={songSeconds(song)} />
        <PlayerControls
          isPlaying={isPlaying}
          onPlay={setPlaying}
          song={id}
          songs={playedAround(song).map((each) => each.id)}
          onSkip={(to) => way.turnTo('song', { id: Number(to) })}
          look={css.play}
          class={css.controls}
        />
        <dl class={css.stats}>
          {(
            [
              ['Plays', formatCompact(plays)],
              ['Likes', formatCompact(likesOf(plays))],
              ['Reposts', formatCompact(repostsOf(plays))],
            ] as const
          ).map(([name, figure]) => (
            <div key={name}>
              <dt>{name}</dt>
              <dd class={look.name}>{figure}</dd>
            </div>
          ))}
        </dl>
      </div>
    </div>
  );
}
