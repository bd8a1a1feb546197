/*
 * Lets the player feature an album, an existing playlist or a new one, or leave the slot empty.
 * Each way ends in `show`, which stores the choice and returns to the profile. A new playlist has
 * to be created first, because the choice refers to it by its id.
 */
import { state } from '../../../core/state';
import { Searchable } from '../../../music/catalog/searchable';
import { LongList } from '../../../ui/long-list';
import { MainButton } from '../../../ui/main-button';
import { Pill } from '../../../ui/pill';
import { ScreenHeader } from '../../../ui/screen-header';
import { FIELD } from '../../../ui/text-field';
import { useTyped } from '../../../ui/use-typed';
import { own, projects, type Track } from '../catalogue';
import { createPlaylist, LONGEST_TITLE } from '../playlists';
import type { TunixFeatured } from '../record';
import { toProfile } from '../way';
import { CHOICES, ChoiceRow } from './choice-row';
import css from './profile.module.css';
import { feature } from './showcase';

/** Where the player chooses what stands at the top of their page. */
export const FeaturedPage = () => (
  <div class={css.choices}>
    <ScreenHeader title="Featured Selection" onBack={toProfile} />
    <p class="px-edge pb-3 text-ink-2">
      Choose what visitors see first. Nothing is featured until you select it.
    </p>
    <div class="px-edge">
      <Pill onClick={() => show(null)}>Leave featured slot empty</Pill>
    </div>
    <h2>Released Albums</h2>
    <Options type="album" line="Released album" works={projects()} none="No released albums yet." />
    <h2>Your Playlists</h2>
    <Options
      type="playlist"
      line="Your playlist"
      works={state.tunixUserPlaylists}
      none="Create your first playlist below."
    />
    <h2>Create a Playlist</h2>
    <NewPlaylist />
  </div>
);

/**
 * Null empties the slot. The choice is stored before leaving, so the profile is drawn with it.
 */
function show(choice: TunixFeatured | null): void {
  feature(choice);
  toProfile();
}

interface OptionsProps {
  /**
   * Stored together with the id of the tapped work, so it must fit the kind of `works` that is
   * passed.
   */
  type: TunixFeatured['type'];
  line: string;
  /**
   * Just the fields that albums and playlists share, so one list can draw both.
   */
  works: readonly { id: number | string; title: string; coverArt?: string | null }[];
  /** Said if there are none. */
  none: string;
}

/**
 * The search field only appears if there are works to search. The rows get no `isChosen`, so they
 * show an arrow instead of a tick: a tap features the work and leaves the page at once.
 */
const Options = ({ type, line, works, none }: OptionsProps) =>
  works.length === 0 ? (
    <p class="px-edge py-2 text-ink-2">{none}</p>
  ) : (
    <Searchable works={works} label="Search this list" class="px-edge">
      {(found) => (
        <LongList
          {...CHOICES}
          items={found}
          above={50}
          keyOf={({ id }) => id}
          row={({ id, title, coverArt }) => (
            <ChoiceRow title={title} line={line} cover={coverArt} onClick={() => show({ type, id })} />
          )}
        />
      )}
    </Searchable>
  );

/** Makes a playlist of the player's own songs, and features it. */
function NewPlaylist() {
  const { text: title, picked, change, end } = useTyped();
  // Rebuilt from `picked` at each drawing. It doesn't depend on the search, so songs that are
  // filtered out stay chosen.
  const chosen = new Set<Track['id']>(picked);
  const toggle = (id: Track['id']) => {
    const next = new Set(chosen);
    // `delete` returns false if the song wasn't chosen, and only then is it added. With 4 and 9
    // picked, a tap on 9 leaves 4, and a tap on 5 gives 4, 9, 5.
    if (!next.delete(id)) next.add(id);
    // The picks are kept as an array of numbers, so this relies on songs having numeric ids.
    change({ picked: [...next].map(Number) });
  };
  const create = () => {
    // Throws a `Refusal` if the name is blank or no song is chosen. The lines below are then
    // skipped, so the typed name and the picks aren't ended and the player stays on the page.
    const { id } = createPlaylist(title, chosen);
    end();
    show({ type: 'playlist', id });
  };
  return (
    <>
      <div class="px-edge pb-2">
        <input
          type="text"
          dir="auto"
          id="tu-playlist-title"
          aria-label="Name of the playlist"
          placeholder="Give your playlist a name"
          maxLength={LONGEST_TITLE}
          autocomplete="off"
          class={FIELD}
          value={title}
          onInput={({ currentTarget }) => change({ text: currentTarget.value })}
        />
      </div>
      <Searchable works={own()} label="Search your songs" class="px-edge">
        {(found) => (
          <LongList
            {...CHOICES}
            items={found}
            above={50}
            label="Your songs"
            keyOf={({ id }) => id}
            row={({ id, title: song, artist, cover }) => (
              <ChoiceRow
                title={song}
                line={artist}
                cover={cover}
                isChosen={chosen.has(id)}
                onClick={() => toggle(id)}
              />
            )}
          />
        )}
      </Searchable>
      <div class="px-edge pt-4">
        <MainButton onClick={create}>Create and feature</MainButton>
      </div>
    </>
  );
}
