/*
 * Draws the top of the song page, with the cover, title, guests, genre, place on an album and
 * buttons. Missing details get a fallback, such as an icon for the cover, while the line for
 * guests is left out. The dot's colour comes from lookOf and the text beside it from statusLabel,
 * so a change to the statuses concerns both.
 */
import { open } from '../../../core/page';
import type { Song } from '../../../core/record/song';
import { Cover } from '../../../ui/cover';
import { Icon } from '../../../ui/icon';
import { Pill } from '../../../ui/pill';
import { albumOf, namesOf, statusLabel } from '../figures/song-facts';
import css from './song-page.module.css';

const DOTS = { released: 'var(--color-up)', scheduled: 'var(--color-gold)', vault: 'var(--color-ink-3)' };

/** The record on the wall: what it is, and where it stands. */
export function SongHero({ song }: { song: Song }) {
  const { id, title, coverArt } = song;
  const guests = namesOf(song.collabs);
  const album = albumOf(song);
  const place = album ? `${album.title} · Track ${song.trackNumber ?? '—'}` : 'Standalone single';
  return (
    <section class={css.hero}>
      {coverArt ? (
        <Cover
          src={coverArt}
          size="var(--cover)"
          radius={14}
          alt={`${title || 'Song'} cover art`}
          class={css.cover}
        />
      ) : (
        <span class={`${css.cover} ${css.noCover}`}>
          <Icon name="music" />
        </span>
      )}
      <h2 dir="auto" class="figure break-words text-balance" style={{ fontSize: titleSize(title) }}>
        {title || 'Untitled'}
      </h2>
      {guests && (
        <p dir="auto" class="mt-2 break-words font-[620]">
          Feat. {guests}
        </p>
      )}
      <p dir="auto" class="small mt-1.5 break-words text-[13px]">
        {song.genre || 'Unknown genre'} · {place}
      </p>
      <div class="mt-3.5 flex flex-wrap justify-center gap-2">
        <Pill dot={DOTS[lookOf(song)]}>{statusLabel(song)}</Pill>
        <Pill icon="pen" onClick={() => open('openEditSongUI', { id })}>
          Edit details
        </Pill>
        <Pill icon="trash" class="text-down" onClick={() => open('confirmDeleteSong', { id })}>
          Scrap song
        </Pill>
      </div>
    </section>
  );
}

/**
 * A physical-only song gets the gold dot even without a schedule, but not once it is released,
 * because that is checked first. Any other status falls through to vault.
 */
function lookOf({ status, physicalOnly }: Song): keyof typeof DOTS {
  if (status === 'released') return 'released';
  return status === 'scheduled' || physicalOnly ? 'scheduled' : 'vault';
}

/** Short titles are loud; the longest still leave the figures in sight. */
function titleSize(title: string): string {
  // Spreading counts code points, so a simple emoji is 1 and not the 2 of title.length.
  const { length } = [...title];
  // A title of 16 gets 34px, 17 to 36 get 26px, and 37 or more get 20px.
  if (length <= 16) return '34px';
  return length <= 36 ? '26px' : '20px';
}
