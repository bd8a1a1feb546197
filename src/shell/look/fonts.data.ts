/**
 * Lists the fonts a player can choose, grouped into families, and translates the ids of older
 * careers. `typography.ts` flattens the families into one list and looks up the stored id there,
 * after a look at `OLDER_FONT_IDS`: "mono" becomes "mono.menlo". An id found in neither gets the
 * first font of the first family. The picker shows the same objects by family and compares them by
 * identity, so they must not be copied on the way. `faces` goes into the styles as it stands,
 * except for the phone's font.
 */
export interface Font {
  /** Stored in careers, so it never changes. */
  id: string;
  /**
   * Shown below the sample in the picker and in the line of the first switch. Fonts are looked up
   * by id, so this may change.
   */
  name: string;
  /** CSS font families, in the order in which the browser tries them. */
  faces: string;
}

/**
 * A font belongs in one family only, as the picker takes the first family that contains it as the
 * one in use.
 */
export interface FontFamily {
  /**
   * The key of the family's chip. Careers store the ids of fonts instead. Older ones may hold the
   * same word, such as "rounded", but there it means a font and goes through `OLDER_FONT_IDS`.
   */
  id: string;
  name: string;
  fonts: readonly Font[];
}

/**
 * The choice of a career that never made one, and where a switch leads when it is turned off. For
 * this id `applyTypography` passes no faces to the page.
 */
export const DESIGNED_FONT = 'archivo.default';
export const ROUND_FONT = 'nunito.default';
/**
 * The faces in the entry with this id aren't used by `facesOf`, which asks `phoneFont` instead.
 */
export const PHONE_FONT = 'system.default';

/**
 * The first font of the first family is the fallback for unknown ids, so Archivo must stay in
 * front. The order is also that of the chips. Each list of faces ends with a generic family, so a
 * phone without Optima, Candara and Segoe UI still gets some sans-serif font.
 */
export const FONT_FAMILIES: readonly FontFamily[] = [
  {
    id: 'archivo',
    name: 'Archivo',
    fonts: [{ id: DESIGNED_FONT, name: 'Archivo', faces: '"Archivo Variable", Arial, sans-serif' }],
  },
  { id: 'system', name: 'System Default', fonts: [{ id: PHONE_FONT, name: 'System', faces: 'sans-serif' }] },
  {
    id: 'nunito',
    name: 'Nunito',
    fonts: [{ id: ROUND_FONT, name: 'Nunito', faces: '"Nunito Variable", sans-serif' }],
  },
  {
    id: 'sans',
    name: 'Sans Serif',
    fonts: [
      { id: 'sans.helvetica', name: 'Helvetica', faces: '"Helvetica Neue", Helvetica, Roboto, sans-serif' },
      { id: 'sans.arial', name: 'Arial', faces: 'Arial, Roboto, sans-serif' },
      { id: 'sans.avenir', name: 'Avenir', faces: '"Avenir Next", Avenir, "Segoe UI", Roboto, sans-serif' },
      { id: 'sans.futura', name: 'Futura', faces: 'Futura, "Trebuchet MS", sans-serif' },
      { id: 'sans.gill', name: 'Gill Sans', faces: '"Gill Sans", "Gill Sans MT", Calibri, sans-serif' },
      { id: 'sans.optima', name: 'Optima', faces: 'Optima, Candara, "Segoe UI", sans-serif' },
      { id: 'sans.verdana', name: 'Verdana', faces: 'Verdana, Geneva, sans-serif' },
      { id: 'sans.trebuchet', name: 'Trebuchet', faces: '"Trebuchet MS", Verdana, sans-serif' },
    ],
  },
  {
    id: 'serif',
    name: 'Serif',
    fonts: [
      { id: 'serif.georgia', name: 'Georgia', faces: 'Georgia, "Noto Serif", serif' },
      { id: 'serif.times', name: 'Times', faces: '"Times New Roman", Times, serif' },
      {
        id: 'serif.palatino',
        name: 'Palatino',
        faces: 'Palatino, "Palatino Linotype", "Book Antiqua", serif',
      },
      {
        id: 'serif.baskerville',
        name: 'Baskerville',
        faces: 'Baskerville, "Baskerville Old Face", Georgia, serif',
      },
      { id: 'serif.hoefler', name: 'Hoefler', faces: '"Hoefler Text", Georgia, serif' },
      { id: 'serif.cochin', name: 'Cochin', faces: 'Cochin, Georgia, serif' },
      { id: 'serif.didot', name: 'Didot', faces: 'Didot, "Bodoni MT", Georgia, serif' },
    ],
  },
  {
    id: 'rounded',
    name: 'Rounded',
    fonts: [
      {
        id: 'rounded.system',
        name: 'Rounded',
        faces: 'ui-rounded, "Arial Rounded MT Bold", "Nunito Variable", sans-serif',
      },
      {
        id: 'rounded.chalkboard',
        name: 'Chalkboard',
        faces: '"Chalkboard SE", "Comic Sans MS", casual, sans-serif',
      },
    ],
  },
  {
    id: 'script',
    name: 'Script',
    fonts: [
      { id: 'script.snell', name: 'Snell', faces: '"Snell Roundhand", "Savoye LET", cursive' },
      { id: 'script.savoye', name: 'Savoye', faces: '"Savoye LET", "Snell Roundhand", cursive' },
      { id: 'script.bradley', name: 'Bradley', faces: '"Bradley Hand", "Segoe Script", cursive' },
      { id: 'script.marker', name: 'Marker', faces: '"Marker Felt", "Comic Sans MS", casual, cursive' },
      {
        id: 'script.noteworthy',
        name: 'Noteworthy',
        faces: 'Noteworthy, "Comic Sans MS", casual, cursive',
      },
    ],
  },
  {
    id: 'mono',
    name: 'Monospaced',
    fonts: [
      { id: 'mono.sfmono', name: 'SF Mono', faces: 'ui-monospace, "SF Mono", Menlo, monospace' },
      { id: 'mono.menlo', name: 'Menlo', faces: 'Menlo, Consolas, monospace' },
      { id: 'mono.courier', name: 'Courier', faces: '"Courier New", Courier, monospace' },
      { id: 'mono.typewriter', name: 'Typewriter', faces: '"American Typewriter", "Courier New", serif' },
    ],
  },
  {
    id: 'cond',
    name: 'Condensed',
    fonts: [
      {
        id: 'cond.avenircond',
        name: 'Avenir Cond',
        faces:
          '"Avenir Next Condensed", "Arial Narrow", "Roboto Condensed", sans-serif-condensed, sans-serif',
      },
      {
        id: 'cond.arialnarrow',
        name: 'Arial Narrow',
        faces: '"Arial Narrow", "Roboto Condensed", sans-serif-condensed, sans-serif',
      },
    ],
  },
];

/** The ids of the fonts in older careers. */
export const OLDER_FONT_IDS: ReadonlyMap<unknown, string> = new Map([
  ['nunito', ROUND_FONT],
  ['system', PHONE_FONT],
  ['rounded', 'rounded.system'],
  ['classic', 'serif.georgia'],
  ['modern', 'sans.arial'],
  ['compact', 'cond.arialnarrow'],
  ['mono', 'mono.menlo'],
  ['friendly', 'sans.trebuchet'],
]);
