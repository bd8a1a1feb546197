import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { WayToRelease } from '../../../music/catalog/way-on';
import { Pill } from '../../../ui/pill';
import { own, projects } from '../catalogue';
import { hasNativeDock } from '../native-dock';
import { visit } from '../way';
import { featured } from './featured';
import css from './profile.module.css';

/** What the player can change about the whole page. Without music, they find the way to it here, too. */
export const Tools = () => (
  <div class={css.tools}>
    <Pill icon="thumbtack" onClick={() => visit('featured')}>
      {featured() ? 'Change featured' : 'Choose featured'}
    </Pill>
    <Pill onClick={changeLook}>{state.tunixUI === 'classic' ? 'iOS 27 style: Off' : 'iOS 27 style: On'}</Pill>
    {own().length + projects().length === 0 && <WayToRelease />}
  </div>
);

/** The shell draws its dock anew for the other look, and says when it is there. */
function changeLook(): void {
  state.tunixUI = state.tunixUI === 'classic' ? 'ios27' : 'classic';
  hasNativeDock.set(false);
  updateUI();
}
