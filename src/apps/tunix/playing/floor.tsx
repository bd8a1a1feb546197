import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { useLive } from '../../../ui/use-live';
import { collectionWith } from '../collections/find';
import { hasNativeDock } from '../native-dock';
import { NO_PICTURE } from '../pieces/card';
import { current, next, openPlayer, queue, toggle } from '../queue';
import { way } from '../way';
import css from './floor.module.css';

const TABS = [
  ['home', 'Home', 'house'],
  ['new', 'New', 'table-cells-large'],
  ['charts', 'Charts', 'chart-simple'],
  ['profile', 'Profile', 'user'],
] as const;

/** What lies over the foot of each page: the song that plays, and the tabs. Pages with a list have no tabs. */
export function Floor() {
  const hasTabs = useLive(way.pages).at(-1)!.name !== 'collection';
  // The shell's own dock shows both.
  if (useLive(hasNativeDock) && hasTabs) return null;
  return (
    <div class={css.floor}>
      <Strip />
      {hasTabs && <Tabs />}
    </div>
  );
}

function Strip() {
  const { isPlaying } = useLive(queue);
  const track = current();
  if (!track) return null;
  const { id, title, artist, isMine, onlyOn } = track;
  // Country charts have other songs every week, so this one may have no page any more.
  const hasPage = isMine || collectionWith(`song:${id}`, onlyOn) !== undefined;
  return (
    <section aria-label="Now playing" class={`bar-text ${css.strip}`}>
      <button type="button" class={css.what} disabled={!hasPage} onClick={openPlayer}>
        <Cover src={track.cover} size={44} radius={3} instead={NO_PICTURE} />
        <span class="min-w-0 flex-1">
          <span dir="auto" class={css.title}>
            {title}
          </span>
          <span dir="auto" class={css.artist}>
            {artist}
          </span>
        </span>
      </button>
      <button type="button" aria-label={isPlaying ? 'Pause' : 'Play'} class={css.control} onClick={toggle}>
        <Icon name={isPlaying ? 'pause' : 'play'} />
      </button>
      <button type="button" aria-label="Next song" class={css.control} onClick={next}>
        <Icon name="forward-step" />
      </button>
    </section>
  );
}

function Tabs() {
  const tab = way.currentTab();
  return (
    <nav aria-label="Tunix navigation" class={`bar-text ${css.tabs}`}>
      {TABS.map(([page, name, icon]) => (
        <button
          key={page}
          type="button"
          aria-current={page === tab ? 'page' : undefined}
          onClick={() => way.goToTab(page)}
        >
          <Icon name={icon} />
          {name}
        </button>
      ))}
    </nav>
  );
}
