import { songCredit } from '../../../common/credits';
import { timeAgo } from '../../../common/time-ago';
import { formatCompact } from '../../../core/format';
import { releaseWeekOf } from '../../../core/record/release';
import { textOrName } from '../../../i18n/in-language';
import { songWith } from '../../../music/catalog/find';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { albumOf } from '../../../music/catalog/song-facts';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { goBack } from '../../../shell/router/path';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { textSize } from '../../../ui/text-size';
import { Play, Round } from '../pieces/buttons';
import { say } from '../pieces/say';
import { likesOf, repostsOf, wavePlays } from '../plays';
import look from '../soundwave.module.css';
import type { Pages } from '../way';
import css from './playing.module.css';
import { WaveForm } from './wave-form';

export function SongPage({ id }: Pages['song']) {
  const song = songWith(id);
  useLeaveIfGone(song);
  if (!song) return null;
  const { title, coverArt } = song;
  const album = albumOf(song);
  const plays = wavePlays(song);
  const [likes, reposts] = [likesOf(plays), repostsOf(plays)].map(formatCompact);
  const actions = [
    ['heart', likes, 'Liked!'],
    ['retweet', reposts, 'Reposted!'],
    ['plus', 'Add to', 'Added to playlist'],
    ['ellipsis', 'More', 'More options'],
  ] as const;
  return (
    <div class={`${look.night} ${css.song}`}>
      {coverArt && <img src={coverArt} alt="" draggable={false} class={`${css.light} picture-glow`} />}
      <div class={`bar-text ${css.bar}`}>
        <Round label="Back" icon="chevron-left" onClick={goBack} />
        <b class={look.name}>
          <span class="text-(--app)">Sound</span>Wave
        </b>
        <Round label="Share" icon="share-nodes" onClick={say('Share link copied!')} />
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
              {songCredit(song)}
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
          <Round label="Like" icon="far fa-heart" onClick={say('Liked!')} />
        </div>
        <WaveForm id={id} />
        <div class={css.controls}>
          <Round label="Shuffle" icon="shuffle" onClick={say('Shuffle on')} />
          <Round label="Previous" icon="backward-step" onClick={say('Previous')} />
          <Play onClick={say('Now playing...')} />
          <Round label="Next" icon="forward-step" onClick={say('Next')} />
          <Round label="Repeat" icon="repeat" onClick={say('Repeat on')} />
        </div>
        <div class={css.actions}>
          {actions.map(([icon, name, message]) => (
            <button key={icon} type="button" onClick={say(message)}>
              <Icon name={icon} />
              {name}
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
