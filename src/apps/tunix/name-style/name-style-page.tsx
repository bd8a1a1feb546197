/*
 * Edits a draft of the name style with a live preview above the controls. The fonts and controls
 * write to nameDraft, which redraws this page and so the preview. Save stores the draft and then
 * returns to the profile, while Cancel only returns. Resetting replaces the whole draft with font
 * 0, so lettering fills in the rest.
 */
import { useEffect } from 'preact/hooks';
import { getPlayerPlatformName } from '../../../core/player-profile';
import { Pill } from '../../../ui/pill';
import { useLive } from '../../../ui/use-live';
import { Portrait } from '../pieces/portrait';
import { toProfile } from '../way';
import { nameDraft, saveNameStyle } from './chosen-style';
import { Controls } from './controls';
import { Fonts, OwnFont } from './fonts';
import { nameStyle } from './lettering';
import css from './name-style.module.css';
import { drawableFonts, fontChoices, loadOwnFonts } from './own-fonts';

/** Where the player designs the letters of their name, which stays in view. */
export function NameStylePage() {
  const style = useLive(nameDraft);
  useLive(drawableFonts);
  // Without a dependency list this runs after every render. That costs little, as loadOwnFonts
  // skips fonts it has already asked for, and it catches fonts whose data came later.
  useEffect(loadOwnFonts);
  // This has to stay below the hooks, which must run in the same order on every render.
  if (!style) return null;
  const save = () => {
    saveNameStyle();
    toProfile();
  };
  return (
    <div class={css.editor}>
      <header class={`bar-text ${css.top}`}>
        <button type="button" class={css.cancel} onClick={toProfile}>
          Cancel
        </button>
        <h1 class="title text-[16px]">Name Style</h1>
        <button type="button" class={`rests-first ${css.save}`} onClick={save}>
          Save
        </button>
      </header>
      <div class={css.preview}>
        <Portrait />
        <h1 dir="auto" class={css.whole} style={nameStyle(style, fontChoices())}>
          {getPlayerPlatformName()}
        </h1>
      </div>
      <div class={css.panel}>
        <Fonts style={style} />
        <Controls style={style} />
        <OwnFont />
        <div class="mt-6 text-center">
          <Pill onClick={() => nameDraft.set({ font: 0 })}>Reset to default</Pill>
        </div>
      </div>
    </div>
  );
}
