import type { Project } from '../../../core/record/project';
import { sentence } from '../../../i18n/sentence';
import { counted } from '../../../music/catalog/counted';
import { Chip } from '../../../ui/chip';
import { Cover } from '../../../ui/cover';
import { Fold } from '../../../ui/fold';
import { Icon } from '../../../ui/icon';
import { SectionTitle } from '../../../ui/section-title';
import { wholeAlbum } from '../whole-album';
import { hasVersions, markOf } from './alternates';
import {
  alternatesOf,
  bonusSongs,
  bonusSongsAtLabel,
  draft,
  type VinylDraft,
  vinylToggleAlternate,
  vinylToggleExclusive,
} from './draft';
import { type Entry, moved, sidesFor, turned } from './sides';
import css from './vinyl.module.css';

/** What is on the record, and on which side. */
export function TracksStep({ made, album }: { made: VinylDraft; album: Project }) {
  const { entries } = made;
  const sides = sidesFor(entries.length);
  const has = (key: string) => entries.some((entry) => entry.key === key);
  const vault = bonusSongs();
  const atLabel = bonusSongsAtLabel();
  const tracks = wholeAlbum(album).flatMap(({ song }) => (song && hasVersions(song) ? song : []));
  const versions = entries.filter(({ kind }) => kind === 'alternate').length;
  return (
    <>
      <SectionTitle title="Vinyl-only bonus tracks" />
      <p class="small mb-2">These songs stay off streaming until you upload them from the record's page.</p>
      {vault.length === 0 && atLabel === 0 && (
        <p class="card small">No unassigned unreleased songs are available.</p>
      )}
      {atLabel > 0 && (
        <p class="card small mb-2">
          {atLabel === 1
            ? 'Your label has to approve 1 song before you can press it.'
            : sentence`Your label has to approve ${atLabel} songs before you can press them.`}
        </p>
      )}
      <ul class="grid grid-cols-1 gap-2">
        {vault.map((song) => (
          <li key={song.id} class={css.row}>
            <Cover src={song.coverArt ?? album.coverArt} size={44} />
            <span class="min-w-0 flex-1">
              <b dir="auto" class="block truncate">
                {song.title}
              </b>
              <span class="small">
                {song.genre || 'Song'} · {Math.round(song.quality)} quality
              </span>
            </span>
            <Chip isOn={has(`exclusive:${song.id}`)} onClick={() => vinylToggleExclusive(song)}>
              {has(`exclusive:${song.id}`) ? 'On it' : 'Add'}
            </Chip>
          </li>
        ))}
      </ul>
      <div class="mt-5">
        <Fold title={versions > 0 ? `Alternate versions (${versions})` : 'Alternate versions'}>
          {() =>
            tracks.map((song) => (
              <div key={song.id} class="border-line border-t py-3">
                <b dir="auto" class="block truncate">
                  {song.title}
                </b>
                <div class="mt-2 flex flex-wrap gap-1.5">
                  {alternatesOf(song).map(({ variant, key }) => (
                    <Chip key={variant} isOn={has(key)} onClick={() => vinylToggleAlternate(song, variant)}>
                      {variant}
                    </Chip>
                  ))}
                </div>
              </div>
            ))
          }
        </Fold>
      </div>
      <SectionTitle
        title={sides.length === 2 ? 'Single vinyl' : 'Double vinyl'}
        aside={counted(entries.length, 'track')}
      />
      {sides.map((side) => (
        <SideCard key={side} side={side} entries={entries} />
      ))}
    </>
  );
}

function SideCard({ side, entries }: { side: Entry['side']; entries: readonly Entry[] }) {
  const own = entries.filter((entry) => entry.side === side);
  const change = (next: Entry[]) => draft.change({ entries: next });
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
            {entry.kind !== 'song' && <span class={`text-violet-pale ${css.mark}`}>{markOf(entry)}</span>}
          </span>
          <button
            type="button"
            aria-label={`Move ${entry.title} up`}
            onClick={() => change(moved(entries, entry.key, -1))}
          >
            <Icon name="arrow-up" />
          </button>
          <button
            type="button"
            aria-label={`Move ${entry.title} down`}
            onClick={() => change(moved(entries, entry.key, 1))}
          >
            <Icon name="arrow-down" />
          </button>
          <button
            type="button"
            aria-label={`Move ${entry.title} to the next side`}
            onClick={() => change(turned(entries, entry.key))}
          >
            {side}
          </button>
        </div>
      ))}
    </section>
  );
}
