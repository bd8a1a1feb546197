/*
 * Draws the head of a song page inside WorkHero: the cover or a music icon, then guests, genre,
 * album and the pills for state, editing and scrapping. The colour of the state pill comes from
 * lookOf and DOTS but its words from statusLabel, so a new state has to be handled in both.
 * Verdicts are added only for a released song.
 */
import { isGuestVerse } from '../../common/credits';
import { open } from '../../core/page';
import { isGone, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Song } from '../../core/record/song';
import { creditLine } from '../../core/record/song-credits';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';
import { WorkHero } from '../../ui/work-page';
import { albumOf, artistOf, guestLine, statusLabel } from '../catalog/song-facts';
import { Verdicts } from '../catalog/verdicts';

/**
 * The keys of this table are also the return type of lookOf, so a look needs a colour here before
 * lookOf can return it.
 */
const DOTS = {
  released: 'var(--color-up)',
  scheduled: 'var(--color-gold)',
  vault: 'var(--color-ink-3)',
  gone: 'var(--color-down)',
};

/** The top of the page: cover, title and state. */
export function SongHero({ song }: { song: Song }) {
  const { id, title, coverArt } = song;
  const guests = guestLine(song);
  // Without an album, the link gives way to the words for a single.
  const album = albumOf(song);
  return (
    <WorkHero
      title={title}
      cover={coverArt}
      alt={`${title || 'Song'} cover art`}
      instead={<Icon name="music" />}
    >
      {guests && (
        <p class="mt-2 break-words font-[620]">
          {isGuestVerse(song) ? creditLine(artistOf(song), [guests]) : <>Feat. {guests}</>}
        </p>
      )}
      <p class="small mt-1.5 break-words text-[13px]">
        {song.genre || 'Unknown genre'} ·{' '}
        {album ? (
          <button
            type="button"
            class="finger break-words text-ink underline decoration-white/25 underline-offset-4"
            onClick={() => open('showProjectDetails', { id: album.id })}
          >
            <bdi>{album.title}</bdi> · Track {song.trackNumber ?? '—'}
          </button>
        ) : (
          'Standalone single'
        )}
      </p>
      <div class="mt-3.5 flex flex-wrap justify-center gap-2">
        <Pill dot={DOTS[lookOf(song)]}>{statusLabel(song)}</Pill>
        <Pill icon="pen" onClick={() => open('openEditSongUI', { id })}>
          Edit details
        </Pill>
        <Pill icon="trash" class="text-down!" onClick={() => open('confirmDeleteSong', { id })}>
          Scrap song
        </Pill>
      </div>
      {isReleased(song) && <Verdicts work={song} />}
    </WorkHero>
  );
}

/**
 * The first match wins, so a song with `physicalOnly` that is gone looks gone, not scheduled.
 */
function lookOf(song: Song): keyof typeof DOTS {
  if (isReleased(song)) return 'released';
  if (isGone(song)) return 'gone';
  // A song with `physicalOnly` shares the scheduled look even without a planned release. What is
  // left counts as vault.
  return isScheduled(song) || song.physicalOnly ? 'scheduled' : 'vault';
}
