import { live } from '../../../core/live';
import { updateUI } from '../../../core/page';
import { CareerLeft, Refusal } from '../../../core/refusal';
import { onCareerReplaced, state } from '../../../core/state';
import { forThisCareer } from '../../../core/this-career';
import { readAsDataUrl } from '../../../platform/files';
import { type OpenFont, openFont } from '../../../platform/fonts';
import { GAME_FONTS, type TunixFontChoice } from './fonts.data';

const familyOf = (place: number): string => `TunixCustom${place}`;

/** What the files were called that came since the career was opened. The career keeps their names without the ending. */
const fileNames = new Map<number, string>();

/** All fonts for the name: those of the game, then the player's own in the order in which they came. */
export const fontChoices = (): TunixFontChoice[] => [
  ...GAME_FONTS,
  ...state.tunixCustomFonts.map(({ name }, place) => ({
    label: fileNames.get(place) ?? name,
    // Letters that the font lacks, such as Cyrillic ones, look like the rest of the game.
    family: `${familyOf(place)}, var(--font-sans)`,
    weight: 400,
    style: 'normal' as const,
  })),
];

/** Fonts that the page can draw with, by their place among the player's own. */
export const drawableFonts = live<ReadonlyMap<number, OpenFont>>(new Map());

// The next career has other fonts under the same names.
onCareerReplaced(() => {
  for (const face of drawableFonts.value.values()) face.remove();
  asked.clear();
  fileNames.clear();
  drawableFonts.set(new Map());
});

const asked = new Set<number>();

/** Lets the page draw with the player's own fonts. One that can't be read is replaced by the font of the game. */
export function loadOwnFonts(): void {
  for (const [place, { data }] of state.tunixCustomFonts.entries()) {
    // While the career is being read, its fonts are still empty.
    if (!data || asked.has(place)) continue;
    asked.add(place);
    void forThisCareer(openFont(data)).then(
      (face) => draw(place, face),
      (fault) => {
        if (!(fault instanceof CareerLeft)) console.warn('[TUNIX] a stored font could not be read');
      },
    );
  }
}

function draw(place: number, face: OpenFont): void {
  face.addAs(familyOf(place));
  drawableFonts.set(new Map(drawableFonts.value).set(place, face));
}

export const LARGEST_FONT = 1_048_576;
/** The player can't remove fonts. With more than this, a backup would be too large for phones to open. */
const ROOM_FOR_FONTS = 4 * LARGEST_FONT;

/** Keeps a font file in the career. Returns its place in the list of all fonts. */
export async function importFont(file: File): Promise<number> {
  if (!/\.(ttf|otf)$/i.test(file.name) || file.size > LARGEST_FONT) {
    throw new Refusal('Font', 'Choose a TTF/OTF font smaller than 1 MB.');
  }
  const [data, face] = await forThisCareer(
    readAsDataUrl(file).then(async (data) => [data, await openFont(data)] as const),
  ).catch((fault) => {
    if (fault instanceof CareerLeft) throw fault;
    throw new Refusal('Font', 'That font file could not be loaded.');
  });

  const fonts = state.tunixCustomFonts;
  const known = fonts.findIndex((font) => font.data === data);
  if (known >= 0) return GAME_FONTS.length + known;
  if (fonts.reduce((sum, font) => sum + font.data.length, data.length) > ROOM_FOR_FONTS) {
    throw new Refusal('Font', 'There’s no room left for another font in this career.');
  }
  asked.add(fonts.length);
  fileNames.set(fonts.length, file.name);
  state.tunixCustomFonts = [...fonts, { name: file.name.replace(/\.(ttf|otf)$/i, ''), data }];
  draw(fonts.length, face);
  updateUI();
  return GAME_FONTS.length + fonts.length;
}
