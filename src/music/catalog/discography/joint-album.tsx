/*
 * Shows one joint album in a modal: its cover, credit and total, then its tracks. The title is the
 * only key, as joint albums are not stored but gathered from released songs by jointAlbumNamed.
 * The opener and the card both do that lookup, the first to decide whether to open and the second
 * to get the figures.
 */
import { counted } from '../../../common/counted';
import { formatCompact } from '../../../core/format';
import { state } from '../../../core/state';
import { asNamed } from '../../../i18n/in-language';
import { closeModal, showModal } from '../../../shell/overlays/modal';
import { Cover } from '../../../ui/cover';
import { PlainButton } from '../../../ui/plain-button';
import { jointAlbumNamed } from './discography';
import { FIRST_COVER } from './shown';

export function openJointAlbumDetail(title: string): void {
  // Checked first so that an unknown title opens no empty modal. The card gets the title rather
  // than the album, and so works out fresh figures whenever it is drawn.
  if (jointAlbumNamed(title)) showModal(asNamed(title), JointAlbumCard, { title });
}

function JointAlbumCard({ title }: { title: string }) {
  const album = jointAlbumNamed(title);
  // The album can be gone by a later drawing, for instance once none of its songs counts as
  // released.
  if (!album) return null;
  // The tracks arrive sorted by track number but are numbered by their place, so tracks 2 and 5
  // alone show as 1 and 2. They all share the album's cover.
  const { cover, partner, tracks, streams } = album;
  // Used for the album and again for each track, so a track's row names all partners of the album,
  // not just its own.
  const credit = `${state.name} & ${partner}`;
  return (
    <>
      <div class="flex items-center gap-3.5">
        <Cover src={cover} instead={FIRST_COVER} size={84} />
        <div class="min-w-0">
          <p dir="auto" class="break-words text-left font-[700] text-[17px] text-ink leading-tight">
            {title}
          </p>
          <p dir="auto" class="mt-1 break-words text-left font-[620]">
            {credit}
          </p>
          <p class="small mt-1">
            {counted(tracks.length, 'track')} · {formatCompact(streams)} total streams
          </p>
        </div>
      </div>
      <ol class="mt-4 rounded-tile border border-line bg-night px-3 py-1">
        {tracks.map((track, place) => (
          <li key={track.id} class="sheet-row py-2">
            <span class="w-5 shrink-0 text-center font-bold text-[13px] text-ink-3">{place + 1}</span>
            <Cover src={cover} instead={FIRST_COVER} size={36} />
            <span class="min-w-0 flex-1">
              <span dir="auto" class="block truncate text-left font-[640] text-ink leading-tight">
                {track.title}
              </span>
              <span dir="auto" class="small block truncate text-left">
                {credit}
              </span>
            </span>
            <span class="shrink-0 font-[640] text-[13px] text-ink">{formatCompact(track.streams)}</span>
          </li>
        ))}
      </ol>
      <div class="mt-4">
        <PlainButton onClick={closeModal}>Close</PlainButton>
      </div>
    </>
  );
}
