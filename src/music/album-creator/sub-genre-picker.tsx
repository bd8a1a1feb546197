/*
 * A card that unfolds into groups of sub-genres, of which one at most is unfolded at a time. What
 * is unfolded is local state and is lost when the component goes away, while the chosen sub-genre
 * is stored in the draft. An empty `subGenre` means that none is chosen.
 */
import { useState } from 'preact/hooks';
import { sentence } from '../../i18n/sentence';
import { Chip } from '../../ui/chip';
import { Icon } from '../../ui/icon';
import { changeDraft, type ProjectDraft } from './draft';
import { groupOf, SUB_GENRES, subGenreGroups } from './genres.data';

/**
 * Counted once, when the module loads, over all groups and not just those close to the album's
 * genre.
 */
const COUNT = SUB_GENRES.reduce((sum, { subGenres }) => sum + subGenres.length, 0);

/** Lets the player choose a sub-genre, which is optional. */
export function SubGenrePicker({ album: { genre, subGenre } }: { album: ProjectDraft }) {
  // Folds the whole card. `tapped` is separate, so closing and reopening the card keeps the same
  // group unfolded.
  const [isOpen, setOpen] = useState(false);
  // At first, the group with the chosen sub-genre is open.
  const [tapped, setTapped] = useState<string | null>(null);
  // Undefined if no group contains the sub-genre, and then no group is unfolded at first.
  const current = groupOf(subGenre);
  // `tapped` is null until a group is tapped, and '' after the open one has been folded. `??`
  // replaces only null, so '' remains and all groups stay folded. With `||`, the group of the
  // chosen sub-genre would open again at once and could not be closed.
  const shown = tapped ?? current;
  // A second tap on the chosen sub-genre clears it, just as the CLEAR button does.
  const choose = (name: string) => changeDraft({ subGenre: name === subGenre ? '' : name });
  return (
    <>
      <h2 class="mt-[22px] mb-2 flex items-baseline justify-between">
        <span class="title">Sub-genre</span>
        <span class="small">optional</span>
      </h2>
      <div class="card py-1">
        <div class="sheet-row">
          <button
            type="button"
            aria-expanded={isOpen}
            class="row-button min-w-0 flex-1"
            onClick={() => setOpen(!isOpen)}
          >
            <span class="block leading-[1.25] font-[620]">{subGenre || 'No sub-genre'}</span>
            <span class="small block">{subGenre ? 'Tap to change' : sentence`${COUNT} to choose from`}</span>
          </button>
          {subGenre && (
            <button
              type="button"
              class="finger rounded-full bg-riser px-3 py-1.5 text-label font-bold tracking-wider"
              onClick={() => changeDraft({ subGenre: '' })}
            >
              CLEAR
            </button>
          )}
          <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} class="text-small text-ink-3" />
        </div>
        {isOpen &&
          subGenreGroups(genre).map(({ name, subGenres }) => {
            // `shown` holds a single name, so unfolding one group folds the other. The group with
            // the chosen sub-genre keeps its violet name even when folded.
            const isShown = name === shown;
            return (
              <section key={name} class="border-line border-b last:border-0">
                <button
                  type="button"
                  aria-expanded={isShown}
                  class="flex min-h-12 w-full items-center gap-3 text-left text-[14px] font-[620]"
                  onClick={() => setTapped(isShown ? '' : name)}
                >
                  <span class={`flex-1 ${name === current ? 'text-violet-light' : ''}`}>{name}</span>
                  <span class="small">{subGenres.length}</span>
                  <Icon name={isShown ? 'chevron-up' : 'chevron-down'} class="text-[10px] text-ink-3" />
                </button>
                {isShown && (
                  <div class="flex flex-wrap gap-2 pb-3">
                    {subGenres.map((each) => (
                      <Chip key={each} isOn={each === subGenre} onClick={() => choose(each)}>
                        {each}
                      </Chip>
                    ))}
                  </div>
                )}
              </section>
            );
          })}
      </div>
    </>
  );
}
