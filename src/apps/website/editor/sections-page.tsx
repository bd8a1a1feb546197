/*
 * Lists the sections of the site with a switch for each and a line on what the career has to fill
 * it. The lines are worked out from siteNow, while the switches read and write the sections in the
 * site record. A flip is stored at once through changeSite, so the save button only confirms and
 * goes home.
 */
import { showToast } from '../../../core/page';
import { textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { MainButton } from '../../../ui/main-button';
import { ScreenHeader } from '../../../ui/screen-header';
import { SheetRow } from '../../../ui/sheet-row';
import { Switch } from '../../../ui/switch';
import { changeSite } from '../publishing';
import type { SiteSections } from '../record';
import { type Site, siteNow } from '../site/site';
import { way } from '../way';
import css from '../website.module.css';
import { Sign } from './sign';

interface Row {
  /**
   * The key in the record that the switch turns on or off.
   */
  section: keyof SiteSections;
  icon: string;
  name: string;
  line: string;
}

/**
 * The order here is the order on the page. One item has its own wording, so 1 gives a released
 * song, while 0 and 3 give released songs. Without a label, the last row offers to show the
 * independent status.
 */
function rowsOf({ songs, albums, merch, videos, label }: Site): Row[] {
  return [
    {
      section: 'music',
      icon: '🎵',
      name: 'Music',
      line: songs.length === 1 ? '1 released song' : sentence`${songs.length} released songs`,
    },
    {
      section: 'albums',
      icon: '💿',
      name: 'Albums',
      line: albums.length === 1 ? '1 released project' : sentence`${albums.length} released projects`,
    },
    { section: 'merch', icon: '👕', name: 'Merch', line: inStore(merch.length) },
    { section: 'videos', icon: '🎬', name: 'Videos', line: onFilm(videos.length) },
    { section: 'skills', icon: '⭐', name: 'Skills', line: 'Vocals, writing & production stats' },
    { section: 'label', icon: '🏷', name: 'Label', line: label?.name ?? 'Show independent status' },
  ];
}

/**
 * An empty store gets a hint on where to begin instead of a count; 1 and 4 give 1 item and 4
 * items.
 */
function inStore(items: number): string {
  if (items === 0) return 'No merch yet — visit the Merch tab';
  return items === 1 ? '1 item in your store' : sentence`${items} items in your store`;
}

function onFilm(videos: number): string {
  if (videos === 0) return 'No videos yet';
  return videos === 1 ? '1 music video' : sentence`${videos} music videos`;
}

export function SectionsPage() {
  const site = siteNow();
  const { sections } = site.record;
  const save = () => {
    showToast('✅ Sections Saved!', 'Sections updated');
    way.goToTab('home');
  };
  return (
    <>
      <ScreenHeader title="📐 Sections" />
      <div class="px-edge pb-4">
        <p class="small mb-4">All data is pulled directly from your career — nothing fake.</p>
        <div class="mb-5 grid gap-2">
          {rowsOf(site).map(({ section, icon, name, line }) => {
            // A section that the record does not know counts as off, and the first flip then adds
            // it as on.
            const isOn = Boolean(sections[section]);
            // changeSite replaces the whole sections object, so the others are copied along;
            // without that they would be lost. The new value is fixed when the row is drawn, so
            // two calls from the same drawing store the same value and do not cancel each other.
            const flip = () => changeSite({ sections: { ...sections, [section]: !isOn } });
            return (
              <div key={section} class={css.section} data-on={isOn}>
                <SheetRow
                  picture={<Sign>{icon}</Sign>}
                  value={name}
                  line={<bdi>{textOrName(line)}</bdi>}
                  trailing={<Switch label={name} isOn={isOn} onChange={flip} />}
                  onClick={flip}
                />
              </div>
            );
          })}
        </div>
        <MainButton onClick={save}>Save Sections</MainButton>
      </div>
    </>
  );
}
