/*
 * Lists the player's albums with a tick on each essential one. A tap hands the album to
 * `tunixToggleEssential`, which changes the state directly, so there is nothing left to save:
 * "Done" and the back button both just call `toProfile`.
 */
import { state } from '../../../core/state';
import { useTopOf } from '../../../shell/phone/app-pages';
import { LongList } from '../../../ui/long-list';
import { ScreenHeader } from '../../../ui/screen-header';
import { toProfile } from '../way';
import { CHOICES, ChoiceRow } from './choice-row';
import css from './profile.module.css';
import { albumsToChoose, isEssential, tunixToggleEssential } from './showcase';

/** Where the player chooses the large albums on their page. Each tap counts at once. */
export function EssentialsPage() {
  // Read anew at each drawing. An empty list is replaced by a hint to release an album first.
  const albums = albumsToChoose();
  // The chosen ids joined into one text, so that it differs after each toggle: ids 12 and 7 give
  // "12,7", and removing 7 gives "12".
  useTopOf(state.tunixEssentials.join());
  return (
    <>
      <div class={css.head}>
        <ScreenHeader
          title="Essential Albums"
          line="Choose your profile showcase"
          onBack={toProfile}
          trailing={
            <button type="button" class={css.edit} onClick={toProfile}>
              Done
            </button>
          }
        />
      </div>
      <p class="px-edge pb-3 text-ink-2">
        Selected albums appear as large featured cards on your Tunix artist profile.
      </p>
      {albums.length === 0 ? (
        <p class="px-edge py-6 text-ink-2">Release an album first to showcase it here.</p>
      ) : (
        <LongList
          {...CHOICES}
          items={albums}
          label="Your albums"
          keyOf={({ id }) => id}
          row={(album) => (
            <ChoiceRow
              title={album.title}
              line={album.type || 'Album'}
              cover={album.coverArt}
              isChosen={isEssential(album)}
              onClick={() => tunixToggleEssential(album)}
            />
          )}
        />
      )}
    </>
  );
}
