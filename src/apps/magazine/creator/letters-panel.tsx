/*
 * Lets the player choose a font and a size for each text on the cover. Every role gets the same
 * two controls, and both write into the one `typography` object of the draft. What the player has
 * not touched is simply absent there and is shown with its fallback.
 */
import { inLanguage } from '../../../i18n/in-language';
import {
  FONT_CHOICES,
  type Role,
  SCALES,
  type Typography,
  withinScale,
} from '../../../imaging/magazine/typography';
import { Icon } from '../../../ui/icon';
import { Slider } from '../../../ui/slider';
import { type CoverDraft, changeDraft } from '../draft';
import css from '../magazine.module.css';

/**
 * The roles are also the first half of the keys in `Typography`: `artist` leads to `artistFont`
 * and `artistScale`. A role whose keys do not exist there would change nothing that the cover
 * reads.
 */
const ROLES: readonly (readonly [role: Role, name: string])[] = [
  ['masthead', 'MAGAZINE NAME'],
  ['artist', 'ARTIST NAME'],
  ['headline', 'HEADLINE'],
];

/** The font and size of each text on the cover. */
export function LettersPanel({ cover }: { cover: CoverDraft }) {
  // The settings stay in the draft meanwhile and are back as soon as a layout is chosen.
  if (cover.isPlain) return <p class="small py-4 text-center">There's no text on a plain photo.</p>;
  const { typography } = cover;
  // `changeDraft` merges only the top level and would replace `typography` as a whole. Spreading
  // the old one first keeps the rest: a new `artistFont` leaves `headlineScale` alone.
  const change = (changes: Typography) => changeDraft({ typography: { ...typography, ...changes } });
  return (
    <>
      <p class="label mb-1.5">Cover typography</p>
      <div class="flex flex-col gap-2">
        {ROLES.map(([role, name]) => {
          // A fresh draft has an empty `typography`, so this also gets undefined. The slider and
          // the percentage use the same result and therefore agree. A missing font is shown as
          // "Auto" in the same way.
          const scale = withinScale(typography[`${role}Scale`]);
          return (
            <div key={role} class={css.letters}>
              <b class="label col-span-2">{name}</b>
              <div class="relative col-span-2">
                <select
                  aria-label={`Font of the ${name.toLowerCase()}`}
                  class="h-11 w-full appearance-none rounded-[10px] bg-riser pr-10 pl-3 text-[15px]"
                  value={typography[`${role}Font`] ?? 'Auto'}
                  onChange={({ currentTarget }) => change({ [`${role}Font`]: currentTarget.value })}
                >
                  {FONT_CHOICES.map((font) => (
                    <option key={font} value={font}>
                      {font === 'Auto' ? inLanguage(font) : font}
                    </option>
                  ))}
                </select>
                <Icon
                  name="chevron-down"
                  class="pointer-events-none absolute top-1/2 right-3.5 -translate-y-1/2 text-small text-ink-2"
                />
              </div>
              <Slider
                label={`Size of the ${name.toLowerCase()}`}
                least={SCALES.least}
                most={SCALES.most}
                step={1}
                value={scale}
                onChange={(percent) => change({ [`${role}Scale`]: withinScale(percent) })}
              />
              <span class="small text-right">{scale}%</span>
            </div>
          );
        })}
      </div>
    </>
  );
}
