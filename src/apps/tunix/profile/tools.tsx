import { updateUI } from '../../../core/page';
import { state } from '../../../core/state';
import { WayToRelease } from '../../../music/catalog/way-on';
import { Pill } from '../../../ui/pill';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { own, projects } from '../catalogue';
import { visit } from '../way';
import { featured } from './featured';
import css from './profile.module.css';

/** What the player can change about the whole page. Without music there is nothing to feature yet. */
export function Tools() {
  const hasMusic = own().length + projects().length > 0;
  return (
    <div class={`${css.tools} ${hasMusic ? '' : css.waits}`}>
      {hasMusic ? (
        <Pill icon="thumbtack" onClick={() => visit('featured')}>
          {featured() ? 'Change featured' : 'Choose featured'}
        </Pill>
      ) : (
        <WayToRelease />
      )}
      <SegmentedTabs
        label="Look"
        tabs={[
          ['classic', 'Classic'],
          ['ios27', 'Immersive'],
        ]}
        current={state.tunixUI}
        onChange={changeLook}
      />
    </div>
  );
}

function changeLook(look: typeof state.tunixUI): void {
  state.tunixUI = look;
  updateUI();
}
