/*
 * Draws the card about the player: photo, world rank, name, monthly listeners and bio. A bio
 * that's too long is cut to an excerpt with a button that opens the `bio` page, where there's room
 * for the rest, and Edit in the heading opens the bio editor. The texts are read from the player's
 * state at each render.
 */
import { firstLetters, formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { inLanguage } from '../../../i18n/in-language';
import { PillButton } from '../pieces/buttons';
import { Heading } from '../pieces/shelf';
import { visit } from '../way';
import css from './artist.module.css';
import { bioText, worldRank } from './my-page';
import { MyPhoto } from './my-photo';
import { openBioEditor } from './profile-editors';

const LONGEST_EXCERPT = 160;

/** The artist's own text about themselves, or one by Soundify. */
export function About() {
  // Read once, so the length test and the excerpt are sure to use the same text.
  const bio = bioText();
  // A bio of exactly 160 is shown whole; one of 161 is cut and gets the button. `length` counts
  // UTF-16 units, so an emoji adds two or more.
  const isLong = bio.length > LONGEST_EXCERPT;
  return (
    <section>
      <Heading action={['Edit', openBioEditor]}>About</Heading>
      <div class="px-edge">
        <div class={`${css.photoCard} ${css.about}`}>
          <MyPhoto />
          <span class={css.rank}>#{worldRank()} in the world</span>
          <div class="mt-auto flex items-center justify-between gap-3 pt-16">
            <h3 dir="auto" class="min-w-0 break-words font-[780] text-[22px] leading-tight">
              {state.name}
            </h3>
            <PillButton>Follow</PillButton>
          </div>
          <p class="mt-1 font-[620] text-[14px]">{formatCompact(state.listeners)} monthly listeners</p>
          <p dir="auto" class="mt-2 whitespace-pre-line break-words text-[14px] text-ink-2 leading-snug">
            {isLong ? `${firstLetters(bio, LONGEST_EXCERPT)}... ` : bio}
            {isLong && (
              <button
                type="button"
                aria-label="see more of the bio"
                class="finger font-[700] text-ink"
                onClick={() => visit('bio')}
              >
                {inLanguage('see more')}
              </button>
            )}
          </p>
        </div>
      </div>
    </section>
  );
}
