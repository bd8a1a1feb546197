/*
 * Draws the settings for the font and the text size, with a sample below them. The parts read the
 * choice from the career through `chosenFont` and `chosenTextSize` and keep no copy of it. Changes
 * go through `typography.ts`, which stores them, styles the page and calls `updateUI`. The one
 * state held here is which family is open in the picker.
 */
import { useLayoutEffect, useRef, useState } from 'preact/hooks';
import { Chip } from '../../ui/chip';
import { Icon } from '../../ui/icon';
import { SheetRow } from '../../ui/sheet-row';
import { Slider } from '../../ui/slider';
import { Switch } from '../../ui/switch';
import css from './font-and-text-size.module.css';
import { FONT_FAMILIES, type FontFamily, PHONE_FONT, ROUND_FONT } from './fonts.data';
import {
  chooseFont,
  chooseTextSize,
  chosenFont,
  chosenTextSize,
  facesOf,
  switchFont,
  TEXT_SIZES,
} from './typography';

/**
 * This panel doesn't follow the text size, or the slider would move under the thumb. Only the sample text shows the new
 * size.
 */
export function FontAndTextSize() {
  // The sample sets `--cvt-text-size` on its own element, so this value wins there over one
  // inherited from the page.
  return (
    <div id="cvt-typography-settings" class={`card ${css.own}`}>
      <div class="flex items-center gap-3">
        <span class="icon-tile">
          <Icon name="text-height" />
        </span>
        <div>
          <h2 class="font-[680]">Font & Text Size</h2>
          <p class="small">Choose the game font and text scale.</p>
        </div>
      </div>
      <FontSwitches />
      <TextSize />
      <FontPicker />
      <p
        id="cvt-font-preview"
        class={css.preview}
        style={{ '--cvt-text-size': chosenTextSize(), fontFamily: facesOf(chosenFont()) }}
      >
        <span>Your next single drops Friday at midnight.</span>
      </p>
    </div>
  );
}

function TextSize() {
  // The size is already within the limits: a stored 130 arrives as 120, so the slider and the
  // number agree.
  const size = chosenTextSize();
  return (
    <>
      <div class="mt-4 flex items-baseline justify-between">
        <span class="font-[620]">Text Size</span>
        <output id="cvt-text-size-value" class="small">
          {size}%
        </output>
      </div>
      <Slider
        label="Text Size"
        least={TEXT_SIZES.least}
        most={TEXT_SIZES.most}
        step={TEXT_SIZES.step}
        value={size}
        onChange={chooseTextSize}
      />
      <div aria-hidden="true" class={`small bar-text ${css.marks}`}>
        <span>Small</span>
        <span>Default</span>
        <span>Large</span>
      </div>
    </>
  );
}

function FontSwitches() {
  // Both switches compare with the same id, so at most one is on, and both are off for a font like
  // Georgia. Switching one off leads to the standard font, not to the font before.
  const { id, name } = chosenFont();
  return (
    <div class="mt-2">
      <SheetRow
        icon="font"
        value="Use Nunito Font"
        line={`Using ${id === PHONE_FONT ? 'System font' : name}`}
        trailing={
          <Switch
            label="Use Nunito Font"
            isOn={id === ROUND_FONT}
            onChange={(isOn) => switchFont(ROUND_FONT, isOn)}
          />
        }
      />
      <SheetRow
        icon="mobile-screen"
        value="Use System Font"
        line="The font your phone uses."
        trailing={
          <Switch
            label="Use System Font"
            isOn={id === PHONE_FONT}
            onChange={(isOn) => switchFont(PHONE_FONT, isOn)}
          />
        }
      />
    </div>
  );
}

function FontPicker() {
  const chosen = chosenFont();
  // This compares objects, not ids. It works because `chosenFont` returns an entry of
  // `FONT_FAMILIES` itself, even for an unknown id, so a family is found each time.
  const home = FONT_FAMILIES.find(({ fonts }) => fonts.includes(chosen))!;
  // Null until a family is tapped, so the picker starts with the family in use. Afterwards the
  // tapped family stays open, even if a switch changes the font.
  const [opened, open] = useState<FontFamily | null>(null);
  const shown = opened ?? home;
  const families = useRef<HTMLDivElement>(null);
  // Runs once, before the browser paints, so the strip doesn't visibly jump and later taps don't
  // move it. On the first draw the open family is the one in use, so its chip is the one looked
  // for.
  useLayoutEffect(() => {
    const inUse = families.current!.querySelector<HTMLElement>('[aria-pressed="true"]')!;
    // Puts the left edge of the chip in the middle: at 300 in a strip 360 wide, it scrolls to 120.
    // A chip at 40 gives -140, which the browser treats as 0. The class `relative` makes the strip
    // the origin of `offsetLeft`.
    families.current!.scrollLeft = inUse.offsetLeft - families.current!.clientWidth / 2;
  }, []);
  return (
    <>
      <div ref={families} id="cvt-font-cats" class="side-scroll relative mt-4">
        {FONT_FAMILIES.map((family) => (
          <Chip key={family.id} isOn={family === shown} onClick={() => open(family)}>
            {family.name}
            {family === home && family !== shown && <span class={css.inUse} title="In use" />}
          </Chip>
        ))}
      </div>
      <div id="cvt-font-grid" class={css.fonts}>
        {shown.fonts.map((font) => (
          <button
            key={font.id}
            type="button"
            aria-pressed={font === chosen}
            class={`choice-card ${css.font}`}
            onClick={() => chooseFont(font.id)}
          >
            <span aria-hidden="true" class={css.sample} style={{ fontFamily: facesOf(font) }}>
              Aa
            </span>
            <span class="small">{font.name}</span>
          </button>
        ))}
      </div>
    </>
  );
}
