/*
 * Lists the player's name once in each font and lets them import another one. A font is known by
 * its place in fontChoices, the game's fonts first and the imported ones after them, and that
 * place is what the draft stores. Choosing a button and finishing an import therefore end in the
 * same change to nameDraft.
 */
import { getPlayerPlatformName } from '../../../core/player-profile';
import { textOrName } from '../../../i18n/in-language';
import { sentence } from '../../../i18n/sentence';
import { chooseFiles } from '../../../platform/files';
import { PlainButton } from '../../../ui/plain-button';
import { useLive } from '../../../ui/use-live';
import type { TunixNameStyle } from '../record';
import { nameDraft } from './chosen-style';
import { fontPlace, fontStyle } from './lettering';
import css from './name-style.module.css';
import { drawableFonts, fontChoices, importFont } from './own-fonts';

/** The name in every font. */
export function Fonts({ style }: { style: TunixNameStyle }) {
  // The value isn't used. Reading it redraws the list once an imported font can be drawn.
  useLive(drawableFonts);
  const fonts = fontChoices();
  const chosen = fontPlace(style, fonts);
  return (
    <>
      <p class="small pb-3">
        {sentence`${fonts.length} font choices. System font availability varies by device; import a font for an exact match.`}{' '}
        Only your Tunix artist name changes.
      </p>
      <div class={css.fonts}>
        {fonts.map((font, place) => (
          <button
            key={place}
            type="button"
            aria-pressed={place === chosen}
            class={css.font}
            onClick={() => nameDraft.change({ font: place })}
          >
            <span dir="auto" class={`truncate ${css.sample}`} style={fontStyle(font)}>
              {getPlayerPlatformName()}
            </span>
            <span dir="auto" class="truncate text-[12px] text-ink-2">
              {textOrName(font.label)}
            </span>
          </button>
        ))}
      </div>
    </>
  );
}

export const OwnFont = () => (
  <>
    <div class="mt-4">
      <PlainButton onClick={addFont}>Add your own font</PlainButton>
    </div>
    <p class="small mt-2.5 text-center">TTF or OTF, up to 1 MB. Imported fonts are saved with this career.</p>
  </>
);

/**
 * The file chooser's filter isn't relied on: importFont checks the ending and the size itself and
 * throws a Refusal.
 */
async function addFont(): Promise<void> {
  const [file] = await chooseFiles('.ttf,.otf,font/ttf,font/otf');
  if (!file) return;
  // The import takes a while, and null means that there is no place to put into the draft.
  // Otherwise it is a place among all fonts: with 16 fonts in the game, the first imported one is
  // 16.
  const font = await nameDraft.forThisOne(importFont(file));
  if (font !== null) nameDraft.change({ font });
}
