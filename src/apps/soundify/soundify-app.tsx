import { AppPages } from '../../shell/phone/app-pages';
import { AppTabs } from '../../shell/phone/app-tabs';
import { Icon } from '../../ui/icon';
import { PAGES } from './pages';
import { openSoundifyCreateOverlay } from './playlists/create-sheet';
import css from './soundify.module.css';
import { way } from './way';

/** The streaming app, in which players see themselves as fans do. */
export const SoundifyApp = () => (
  <AppPages way={way} pages={PAGES} class={css.look}>
    <AppTabs
      way={way}
      label="Soundify"
      tabs={[
        ['home', 'Home', 'house'],
        ['search', 'Search', 'magnifying-glass'],
        ['charts', 'Charts', 'chart-simple'],
      ]}
    >
      <button type="button" onClick={openSoundifyCreateOverlay}>
        <Icon name="plus" />
        Create
      </button>
    </AppTabs>
  </AppPages>
);
