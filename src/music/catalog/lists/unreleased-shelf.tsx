/*
 * Draws a titled shelf that scrolls sideways, and the song and album cards that go on it. The
 * shelf knows nothing of selecting: its caller passes a `card` function, which hands `isPicked`
 * and `onPick` to the card. That one value decides whether a tap opens the work or picks it.
 */
import type { VNode } from 'preact';
import { open } from '../../../core/page';
import type { Project } from '../../../core/record/project';
import type { Song } from '../../../core/record/song';
import { EmptyState } from '../../../ui/empty-state';
import { SectionTitle } from '../../../ui/section-title';
import { useShelf } from '../../../ui/use-shelf';
import { goneLabel } from '../gone';
import { MusicCard } from './music-card';

interface ShelfProps<Item> {
  title: string;
  count: string;
  empty: string;
  items: readonly Item[];
  card: (item: Item) => VNode;
}

/** A shelf with columns of three. */
export function UnreleasedShelf<Item extends Song | Project>({
  title,
  count,
  empty,
  items,
  card,
}: ShelfProps<Item>) {
  // `shown` limits how many items are rendered, while the layout below goes by the full number.
  const { shown, onScroll } = useShelf(items.length, 9);
  // The grid fills column by column, so five items make a column of three and one of two. With
  // fewer than three items there are only as many rows as items, which leaves no empty rows. Up to
  // six items fit in two columns, each giving up 5px for half of the 10px gap.
  return (
    <section>
      <SectionTitle title={title} aside={count} />
      {items.length === 0 ? (
        <EmptyState icon="lock" title={empty} />
      ) : (
        <ul
          class="side-scroll grid grid-flow-col justify-start gap-2.5"
          style={{
            gridTemplateRows: `repeat(${Math.min(3, items.length)}, auto)`,
            // With more than six items, part of the third column is visible, to show that the shelf scrolls.
            gridAutoColumns: items.length > 6 ? '46%' : 'calc(50% - 5px)',
          }}
          aria-label={title}
          onScroll={onScroll}
        >
          {items.slice(0, shown).map((item) => (
            <li key={item.id}>{card(item)}</li>
          ))}
        </ul>
      )}
    </section>
  );
}

interface CardProps {
  /** Undefined while the player isn't selecting anything. */
  isPicked: boolean | undefined;
  /**
   * Called in place of opening the work whenever `isPicked` is true or false.
   */
  onPick: () => void;
}

/**
 * `isPicked` must be compared with undefined, not tested for truth: false means that the player is
 * selecting and this card isn't picked yet. Empty parts of the line are dropped, so a song without
 * genre or label reads "Song · 72%".
 */
export function SongCard({ song, isPicked, onPick }: CardProps & { song: Song }) {
  const { id, title, coverArt, genre, quality } = song;
  return (
    <MusicCard
      title={title}
      line={[genre || 'Song', `${quality}%`, goneLabel(song)].filter(Boolean).join(' · ')}
      cover={coverArt}
      instead="music"
      badge="Vault"
      dot={qualityColour(quality)}
      isPicked={isPicked}
      onClick={isPicked === undefined ? () => open('showSongDetails', { id }) : onPick}
    />
  );
}

/**
 * Here the label for music that is gone takes the place of the badge, while a song card has a
 * fixed badge and puts the label in its line.
 */
export function AlbumCard({ album, isPicked, onPick }: CardProps & { album: Project }) {
  const { id, title, coverArt, type } = album;
  return (
    <MusicCard
      title={title}
      line={type || 'Album'}
      cover={coverArt}
      instead="compact-disc"
      badge={goneLabel(album) ?? 'Unreleased'}
      isPicked={isPicked}
      onClick={isPicked === undefined ? () => open('showProjectDetails', { id }) : onPick}
    />
  );
}

/**
 * Each limit belongs to the higher band, and the checks must run from the top down: 85 is purple,
 * 84 blue, 69 amber and 54 red.
 */
function qualityColour(quality: number): string {
  if (quality >= 85) return '#a855f7';
  if (quality >= 70) return '#3b82f6';
  return quality >= 55 ? '#f59e0b' : '#ef4444';
}
