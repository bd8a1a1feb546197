/*
 * Draws the page of one song, found by the id it was opened with. One count of plays yields the
 * likes and reposts, and these figures serve both the action buttons and the table at the bottom.
 * Playing is a flag kept here and handed to PlayerControls alone, so the wave doesn't react to it.
 * A skip turns the app's way to the song page of another id, while Like, Share and the action
 * buttons only answer with a message.
 */
import { useState } from 'preact/hooks';
import { timeAgo } from '../../common/time-ago';
import { formatCompact } from '../../core/format';
import { releaseWeekOf } from '../../core/record/release';
import { state } from '../../core/state';
import { textOrName } from '../../i18n/in-language';
import { songWith } from '../../music/catalog/find';
import { playedAround } from '../../music/catalog/played-around';
import { releaseLabelOf } from '../../music/catalog/release-label';
import { albumOf } from '../../music/catalog/song-facts';
import { useLeaveIfGone } from '../../shell/phone/app-pages';
import { PlayerControls } from '../../shell/phone/player-controls';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { textSize } from '../../ui/text-size';
import { Round, say, ToProfile } from './buttons';
import css from './playing.module.css';
import { likesOf, playsOnPage, repostsOf } from './plays';
import look from './soundwave.module.css';
import { WaveForm } from './wave-form';
import { type Pages, way } from './way';

/**
 * The hooks stand above the early return because Preact matches hooks to their state by call
 * order. A return before them would change that order once the song is gone.
 */
export function SongPage({ id }: Pages['song']) {
  const song = songWith(id);
  const [isPlaying, setPlaying] = useState(false);
  useLeaveIfGone(song);
  if (!song) return null;
  const { title, coverArt } = song;
  // May be empty. The icon, the album title and the dot after it then vanish together, and the
  // line begins with the release label.
  const album = albumOf(song);
  // Stays a number because likesOf and repostsOf count from it. It is formatted only in the table.
  const plays = playsOnPage(song);
  const likes = formatCompact(likesOf(plays));
  const reposts = formatCompact(repostsOf(plays));
  // The fourth entry names a button whose text is a bare figure, as in "Like: " and the count.
  // Rows without one get no aria-label, so their visible text names them. The icon doubles as the
  // key, so no two rows may share one.
  const actions = [
    ['heart', likes, 'Liked!', 'Like'],
    ['retweet', reposts, 'Reposted!', 'Repost'],
    ['plus', 'Add to', 'Added to playlist'],
    ['ellipsis', 'More', 'More options'],
  ] as const;
  // A title of 26 characters is still set at 46, one of 27 at 32. PlayerControls gets the
  // neighbouring songs as ids, and the one it hands to onSkip passes through Number because Pages
  // asks for a numeric id.
  return (
    <div class={`${look.night} ${css.song}`}>
      {coverArt && <img src={coverArt} alt="" draggable={false} class={`${css.light} picture-glow`} />}
      <div class={`bar-text ${css.bar}`}>
        <ToProfile />
        <b translate={false} class={look.name}>
          <span translate={false} class="text-(--app)">
            Sound
          </span>
          Wave
        </b>
        <Round label="Share" icon="share-nodes" onClick={() => say('Share link copied!')} />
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
              {state.name}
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
          <Round label="Like" icon="far fa-heart" onClick={() => say('Liked!')} />
        </div>
        <WaveForm id={id} />
        <PlayerControls
          isPlaying={isPlaying}
          onPlay={setPlaying}
          song={id}
          songs={playedAround(song).map((each) => each.id)}
          onSkip={(to) => way.turnTo('song', { id: Number(to) })}
          onSay={say}
          look={css.play}
          class={css.controls}
        />
        <div class={css.actions}>
          {actions.map(([icon, text, says, label]) => (
            <button
              key={icon}
              type="button"
              aria-label={label && `${label}: ${text}`}
              onClick={() => say(says)}
            >
              <Icon name={icon} />
              {text}
            </button>
          ))}
        </div>
        <dl class={css.stats}>
          {(
            [
              ['Plays', formatCompact(plays)],
              ['Likes', likes],
              ['Reposts', reposts],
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
