import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { Icon } from '../../../ui/icon';
import type { Site } from './site';
import css from './site.module.css';

interface MiniSiteProps {
  site: Site;
  /** Only the top of the site, for where tools need the room. */
  isLow?: boolean;
}

/** The top of the site in a small browser window. */
export function MiniSite({ site, isLow }: MiniSiteProps) {
  const { domain, name, genre, songs, hero } = site;
  return (
    <div class={`${css.window} ${isLow ? css.low : ''}`}>
      <p class={css.browser}>
        <i />
        <i />
        <i />
        <span class="truncate">
          🔒 <bdi>{domain}</bdi>
        </span>
      </p>
      <div class={css.mini} data-hero={hero}>
        <Portrait class={css.miniPortrait} />
        <b dir="auto" class={`${css.miniName} ${[...name].length > 24 ? css.long : ''}`}>
          {name}
        </b>
        <span class={css.overline}>{genre}</span>
      </div>
      {!isLow && songs.length > 0 && (
        <ul class={css.miniSongs}>
          {songs.slice(0, 3).map(({ id, title, streams }) => (
            <li key={id}>
              <i class={css.square} />
              <span dir="auto" class="truncate">
                {title}
              </span>
              <b>{formatCompact(streams)}</b>
            </li>
          ))}
        </ul>
      )}
    </div>
  );
}

/** The artist's picture in a ring of light, or a note. */
export const Portrait = ({ class: look = '' }: { class?: string }) => (
  <div class={`${css.portrait} ${look}`}>
    {state.avatar ? <img src={state.avatar} alt="" draggable={false} /> : <Icon name="music" />}
  </div>
);
