import type { ComponentType } from 'preact';
import { useState } from 'preact/hooks';
import { state } from '../../../core/state';
import { goBack } from '../../../shell/router/path';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { SegmentedTabs } from '../../../ui/segmented-tabs';
import { useLive } from '../../../ui/use-live';
import { Portrait } from '../pieces/portrait';
import type { TunixNameStyle } from '../record';
import { ArtistName } from './artist-name';
import { nameDraft, saveNameStyle } from './chosen-style';
import { FinishPanel } from './finish-panel';
import { FontPanel } from './font-panel';
import { LettersPanel } from './letters-panel';
import css from './name-style.module.css';

const PANELS = { font: FontPanel, letters: LettersPanel, finish: FinishPanel } satisfies Record<
  string,
  ComponentType<{ style: TunixNameStyle }>
>;

/** Where the player designs the letters of their name. It stays in view, as it will stand on their page. */
export function NameStylePage() {
  const style = useLive(nameDraft);
  const [tab, setTab] = useState<keyof typeof PANELS>('font');
  if (!style) return null;
  const Panel = PANELS[tab];
  const close = () => {
    nameDraft.set(null);
    goBack();
  };
  const save = () => {
    saveNameStyle();
    goBack();
  };
  return (
    <div class={css.editor}>
      <ScreenHeader
        title="Name Style"
        line="Only your Tunix artist name changes."
        onBack={close}
        closes="Cancel"
        trailing={
          <button type="button" class={`rests-first ${css.save}`} onClick={save}>
            Save
          </button>
        }
      />
      <div class={css.preview}>
        <Portrait />
        <ArtistName style={style} isLeft={state.tunixUI === 'classic'} />
      </div>
      <div class="px-edge py-3">
        <SegmentedTabs
          label="What to change"
          tabs={[
            ['font', 'Font'],
            ['letters', 'Letters'],
            ['finish', 'Finishing touches'],
          ]}
          current={tab}
          onChange={setTab}
        />
      </div>
      <div key={tab} class={css.panel}>
        <Panel style={style} />
        <div class="mt-6 text-center">
          <Pill onClick={() => nameDraft.set({ font: 0 })}>Reset to default</Pill>
        </div>
      </div>
    </div>
  );
}
