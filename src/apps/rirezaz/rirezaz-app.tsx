import { useLayoutEffect } from 'preact/hooks';
import { closeApp } from '../../shell/phone/open-app';
import { Icon } from '../../ui/icon';
import { useFocusInside } from '../../ui/use-focus-inside';
import { useLive } from '../../ui/use-live';
import { catalogue } from './catalogue';
import { EntryPage } from './entry-page';
import { goTo, place, type Section } from './place';
import { PlatformLeaders } from './platform-leaders';
import { RankingPage } from './ranking-page';
import css from './rirezaz.module.css';
import { VideoChart } from './video-chart';

const SECTIONS: readonly (readonly [Section, string])[] = [
  ['artists', 'ARTISTS'],
  ['songs', 'WORLDWIDE SONGS'],
  ['albums', 'WORLDWIDE ALBUMS'],
  ['charts', 'CHARTS'],
  ['videos', 'VIDTUBE'],
];

/** A site of figures about the whole industry. */
export function RirezazApp() {
  const { section, detail } = useLive(place);
  const page = useFocusInside<HTMLDivElement>(detail);
  useLayoutEffect(() => page.current?.scrollTo(0, 0), [section, detail]);

  return (
    <div class={css.app}>
      <header class="flex min-h-13 shrink-0 items-center gap-1 px-edge pt-[max(env(safe-area-inset-top),12px)]">
        <button
          type="button"
          aria-label="Back to Social"
          class="-ml-3 grid size-11 place-items-center text-[18px]"
          onClick={closeApp}
        >
          <Icon name="xmark" />
        </button>
        <b class="font-[800] text-[24px] tracking-tight">
          rirezaz<span class="text-(--app)">.</span>
        </b>
        <span class="label bar-text ml-auto">CORVANTA SIM</span>
      </header>
      <nav aria-label="Music charts" class="shrink-0 px-edge">
        <div class={`side-scroll ${css.sections}`}>
          {SECTIONS.map(([id, name]) => (
            <button
              key={id}
              type="button"
              aria-current={id === section ? 'page' : undefined}
              class={css.section}
              onClick={() => goTo(id)}
            >
              {name}
            </button>
          ))}
        </div>
      </nav>
      <div
        ref={page}
        tabIndex={-1}
        class="min-h-0 flex-1 overflow-y-auto px-edge outline-none pb-[max(env(safe-area-inset-bottom),28px)]"
      >
        <Page />
      </div>
    </div>
  );
}

function Page() {
  const { section, detail } = place.value;
  const lists = catalogue();
  if (section === 'charts') return <PlatformLeaders {...lists} />;
  if (section === 'videos') return <VideoChart songs={lists.songs} />;
  const entry = detail && lists[section].find(({ id, name }) => id === detail.id && name === detail.name);
  if (entry) return <EntryPage ranking={section} entry={entry} lists={lists} />;
  return <RankingPage ranking={section} entries={lists[section]} />;
}
