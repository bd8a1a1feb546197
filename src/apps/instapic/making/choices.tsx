/*
 * Holds the parts of the composer in which the player picks a song, a person to tag and a place.
 * The song part sits in the page and gets the post as a prop, while the other two are contents of
 * cards and read the draft themselves. Every choice ends in `draft.change`, so the draft is the
 * one place where the answers meet.
 */
import { handleOf } from '../../../common/accounts';
import { state } from '../../../core/state';
import { closeModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { Growing } from '../../../ui/growing';
import { Icon } from '../../../ui/icon';
import { SheetRow } from '../../../ui/sheet-row';
import { SignButton } from '../../../ui/sign-button';
import { Tick } from '../../../ui/tick';
import { InCard } from '../pieces/look';
import { way } from '../way';
import css from './composer.module.css';
import { draft, PLACES, songsToPlay, tagCandidates } from './draft';
import type { PostOrder } from './publish';

/**
 * The list is newest first, so with 12 songs out the row shows the 8 newest, and the other 4 are
 * reached through "Browse all".
 */
const AT_HAND = 8;

/** Lets the player attach a song. */
export function Sound({ post: { songId } }: { post: PostOrder }) {
  const songs = songsToPlay();
  // Searches the full list, not just the songs in the row, so a song picked on the audio page
  // still shows its title and its remove button. With a `songId` of null nothing matches and that
  // line is left out.
  const chosen = songs.find(({ id }) => id === songId);
  return (
    <section class="mt-6">
      <div class="mb-2 flex min-h-8 items-center justify-between">
        <h2 class="font-[620]">Add audio</h2>
        {songs.length > 0 && (
          <button
            type="button"
            class="finger font-[640] text-[13px] text-violet-light"
            onClick={() => way.visit('audio')}
          >
            Browse all
          </button>
        )}
      </div>
      {songs.length === 0 && <p class="small">Release music to attach audio.</p>}
      <div class={`side-scroll ${css.songs}`}>
        <Growing onePhone={5}>
          {songs.slice(0, AT_HAND).map(({ id, title, coverArt }) => (
            <button
              key={id}
              type="button"
              aria-pressed={id === songId}
              class={css.song}
              onClick={() => draft.change({ songId: id })}
            >
              <Cover src={coverArt} size="86px" radius={8} />
              <span dir="auto" class="mt-[7px] line-clamp-2 leading-tight">
                {title}
              </span>
              <small dir="auto">{state.name}</small>
            </button>
          ))}
        </Growing>
      </div>
      {chosen && (
        <p class="mt-2 flex items-center gap-2 rounded-tile bg-violet-soft py-1 pl-3.5 text-[14px]">
          <Icon name="check" class="text-violet-light" />
          <bdi class="min-w-0 flex-1 truncate font-[640]">{chosen.title}</bdi>
          <SignButton
            icon="xmark"
            label="Remove audio"
            class="text-ink-2"
            onClick={() => draft.change({ songId: null })}
          />
        </p>
      )}
    </section>
  );
}

/**
 * Shared by both cards. `value` is a plain string, so the compiler does not check that a place
 * comes from `PLACES`.
 */
function choose(field: 'tag' | 'place', value: string): void {
  draft.change({ [field]: value });
  closeModal();
}

/**
 * The draft keeps the artist's name, and the handle is worked out just for display. The tick
 * therefore compares names, and the published post lists the name too.
 */
export const TagChoice = () => (
  <InCard>
    {tagCandidates().map((artist) => (
      <SheetRow
        key={artist}
        value={<bdi class="break-all">@{handleOf(artist).toLowerCase()}</bdi>}
        isChosen={draft.value?.tag === artist}
        trailing={draft.value?.tag === artist && <Tick isOn />}
        onClick={() => choose('tag', artist)}
      />
    ))}
  </InCard>
);

/**
 * The text of a place is also its stored value and becomes the location of the post. `PLACES` is a
 * constant tuple, so renaming the studio there makes the compiler reject the comparison that picks
 * its icon.
 */
export const PlaceChoice = () => (
  <InCard>
    {PLACES.map((place) => (
      <SheetRow
        key={place}
        icon={place === 'Recording Studio' ? 'microphone-lines' : 'location-dot'}
        value={place}
        isChosen={draft.value?.place === place}
        trailing={draft.value?.place === place && <Tick isOn />}
        onClick={() => choose('place', place)}
      />
    ))}
  </InCard>
);
