/*
 * Shows the tracklist of a vinyl draft, where bonus songs and other versions go on or off and
 * tracks change place or side. Entries come in through `made`, and taps write back through the
 * toggle functions or `draft.change`, so the chips, the heading and the side cards have one shared
 * source. The only state kept here is the key of the track that was moved last. It goes from a
 * side card up to the step, which tells the track's new place on its side.
 */
import { useState } from 'preact/hooks';
import { counted } from '../../../common/counted';
import type { Project } from '../../../core/record/project';
import { inSense } from '../../../i18n/in-language';
import { playingOrder } from '../../../music/catalog/tracks';
import { About } from '../../../ui/about';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { NewPlace } from '../../../ui/new-place';
import { SectionTitle } from '../../../ui/section-title';
import {
  alternateKey,
  bonusSongs,
  draft,
  VARIANTS,
  type VinylDraft,
  vinylToggleAlternate,
  vinylToggleExclusive,
} from './draft';
import { type Entry, MARKS, moved, sidesFor, turned } from './sides';
import css from './vinyl.module.css';

interface Props {
  made: VinylDraft;
  album: Project;
}

/**
 * Whether a chip is on is read from the draft's entries, with no flag of its own, so it can't
 * disagree with the side editor. The key must be spelt the way the toggle functions write it.
 */
const has = ({ entries }: VinylDraft, key: string): boolean => entries.some((entry) => entry.key === key);

/** What is on the record, and on which side. */
export function TracksStep({ made, album }: Props) {
  const { entries } = made;
  // The sides follow from the number of entries, so adding or removing a track can change how many
  // cards there are, and with them the words single or double above.
  const sides = sidesFor(entries.length);
  // Holds a key and not an entry, because a move puts a new list in the draft and an entry kept
  // from before could have an old side.
  const [last, setLast] = useState('');
  // Undefined until something was moved, and again once that track has been taken off the record;
  // the place below is then -1.
  const song = entries.find(({ key }) => key === last);
  // Narrowed to one side so that the index is the place on that side. With eight tracks on side A
  // ahead of it, the second track of side B has index 1 here, but 9 among all entries.
  const besides = entries.filter(({ side }) => side === song?.side);
  return (
    <>
      <Vault made={made} album={album} />
      <Alternates made={made} album={album} />
      <SectionTitle title="Side editor" />
      <b>
        {sides.length === 2 ? 'Single vinyl' : 'Double vinyl'} · {counted(entries.length, 'track')}
      </b>
      <p class="small mt-1">
        Use the arrows to reorder a side. Tap the side button to move a track to the next side.
      </p>
      {sides.map((side) => (
        <SideCard key={side} side={side} entries={entries} onMove={setLast} />
      ))}
      <NewPlace place={song ? besides.indexOf(song) : -1} title={song?.title}>
        Side {song?.side}
      </NewPlace>
    </>
  );
}

/**
 * Tapping a chip puts the song on the record or takes it off again. The `exclusive:` key in the
 * chips has to match the one `vinylToggleExclusive` gives its entries, or a chip would stay at
 * Add. An empty genre falls through to the album's, as `||` is used there.
 */
function Vault({ made, album }: Props) {
  const vault = bonusSongs();
  return (
    <>
      <SectionTitle title="Vinyl-only bonus tracks" />
      <b>Choose from your vault</b>
      <p class="small mt-1 mb-2">
        These songs stay off streaming until you upload them from the pressing analytics.
      </p>
      {vault.length === 0 && <p class="card small">No unassigned unreleased songs are available.</p>}
      <ul class="grid grid-cols-1 gap-2">
        {vault.map((song) => (
          <li key={song.id} class={css.row}>
            <Cover src={song.coverArt ?? album.coverArt} size={44} />
            <span class="min-w-0 flex-1">
              <b dir="auto" class="block truncate">
                {song.title}
              </b>
              <span class="small">
                {song.genre || album.genre || 'Song'} · {Math.round(song.quality)} quality
              </span>
            </span>
            <Chip isOn={has(made, `exclusive:${song.id}`)} onClick={() => vinylToggleExclusive(song)}>
              {has(made, `exclusive:${song.id}`) ? inSense('Added', 'a track') : 'Add'}
              <About>
                <bdi>{song.title}</bdi>
              </About>
            </Chip>
          </li>
        ))}
      </ul>
    </>
  );
}

/**
 * Slots of the album without a song are left out. A version has a key made of song and variant, so
 * the same song can be on the record as a demo and live at once.
 */
const Alternates = ({ made, album }: Props) => (
  <>
    <SectionTitle title="Alternate versions" />
    <b>Create physical-only versions</b>
    <p class="small mt-1 mb-2">
      Acoustic, live, demo, remix, instrumental and extended versions can be uploaded digitally later.
    </p>
    <ul class="grid grid-cols-1 gap-2">
      {playingOrder(album).map(
        ({ song }) =>
          song && (
            <li key={song.id} class="card py-3">
              <div class="flex items-center gap-3">
                <Cover src={song.coverArt ?? album.coverArt} size={44} />
                <span class="min-w-0">
                  <b dir="auto" class="block truncate">
                    {song.title}
                  </b>
                  <span class="small">Original digital track</span>
                </span>
              </div>
              <div class="mt-2.5 flex flex-wrap gap-1.5">
                {VARIANTS.map((variant) => (
                  <Chip
                    key={variant}
                    isOn={has(made, alternateKey(song, variant))}
                    onClick={() => vinylToggleAlternate(song, variant)}
                  >
                    {variant}
                    <About>
                      <bdi>{song.title}</bdi>
                    </About>
                  </Chip>
                ))}
              </div>
            </li>
          ),
      )}
    </ul>
  </>
);

interface SideCardProps {
  side: Entry['side'];
  /**
   * All entries of the record, not just this side's: the result of a move replaces the draft's
   * whole list, and a shorter one would lose the other sides.
   */
  entries: readonly Entry[];
  /** Gets the key of the track that was moved. */
  onMove: (key: string) => void;
}

function SideCard({ side, entries, onMove }: SideCardProps) {
  const own = entries.filter((entry) => entry.side === side);
  // Stores the new list, then reports the key. A track that is already at the end of its side
  // keeps its place, and is reported all the same.
  const change = (key: string, next: Entry[]) => {
    draft.change({ entries: next });
    onMove(key);
  };
  return (
    <section class={css.side}>
      <h3 class="flex justify-between pb-2 font-[700]">
        Side {side} <span class="small">{counted(own.length, 'track')}</span>
      </h3>
      {own.map((entry, place) => (
        <div key={entry.key} class={css.track}>
          <span class="small">{place + 1}</span>
          <span class="min-w-0">
            <span dir="auto" class="block truncate text-[14px]">
              {entry.title}
            </span>
            <span class={`${entry.kind === 'song' ? 'text-ink-3' : 'text-violet-pale'} ${css.mark}`}>
              {MARKS[entry.kind]}
            </span>
          </span>
          <button
            type="button"
            aria-label={`Move ${entry.title} up`}
            onClick={() => change(entry.key, moved(entries, entry.key, -1))}
          >
            <Icon name="arrow-up" />
          </button>
          <button
            type="button"
            aria-label={`Move ${entry.title} down`}
            onClick={() => change(entry.key, moved(entries, entry.key, 1))}
          >
            <Icon name="arrow-down" />
          </button>
          <button
            type="button"
            aria-label={`Move ${entry.title} to the next side`}
            onClick={() => change(entry.key, turned(entries, entry.key))}
          >
            {side}
          </button>
        </div>
      ))}
    </section>
  );
}
