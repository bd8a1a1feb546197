/*
 * Looks up the ids in lastMade and shows those albums and songs that were created in the current
 * week. Songs on an album are represented by its card, and the others get a list of their own. A
 * note leading to the label appears as soon as one of the shown works is not cleared.
 */
import { open } from '../../core/page';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { albumGenreOf } from '../../music/catalog/album-facts';
import { counted } from '../../music/catalog/counted';
import { projectWith, songWith } from '../../music/catalog/find';
import { OwnSong } from '../../music/catalog/own-song';
import { isCleared } from '../../music/release/clearance';
import { Cover } from '../../ui/cover';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { useLive } from '../../ui/use-live';
import { lastMade } from './plan';

/**
 * Also drops ids for which nothing was found, and works without a createdWeek. As a type guard, it
 * lets the code below use the results without checking for undefined.
 */
const isOfThisWeek = <Work extends { createdWeek?: number }>(work: Work | undefined): work is Work =>
  work?.createdWeek === state.week;

/** What was made last in this week, with the way to it. */
export function Made() {
  const { albums, songs } = useLive(lastMade);
  // lastMade holds ids rather than the works themselves, so title, cover and clearance are read
  // afresh on each drawing.
  const [newAlbums, newSongs] = [
    albums.map(projectWith).filter(isOfThisWeek),
    songs.map(songWith).filter(isOfThisWeek),
  ];
  // makeAlbum writes the album's id into project, so a batch of two albums with ten tracks each
  // shows two cards and no list.
  const loose = newSongs.filter(({ project }) => project === null);
  // Without this, the heading would stand over an empty section once the week has moved on.
  if (newAlbums.length + loose.length === 0) return null;
  return (
    <section aria-label="Just made" class="mb-4">
      <SectionTitle title="Just made" />
      {newAlbums.map((album) => (
        <div key={album.id} class="card mb-2 flex items-center gap-3.5">
          <Cover src={album.coverArt} size={72} radius={12} />
          <div class="min-w-0 flex-1">
            <b dir="auto" class="line-clamp-2 break-words font-[700] leading-tight">
              {album.title}
            </b>
            <span class="small mt-0.5 block">
              {counted(album.songs.length, 'track')} · {albumGenreOf(album)}
            </span>
            <span class="mt-2 flex flex-wrap gap-2">
              <Pill onClick={() => open('showProjectDetails', { id: album.id })}>Open album</Pill>
              <Pill icon="bullhorn" onClick={() => open('blueprint-campaigns', { album: album.id })}>
                Promote
              </Pill>
            </span>
          </div>
        </div>
      ))}
      {loose.length > 0 && (
        <div class="card max-h-[216px] overflow-y-auto py-1">
          {loose.map((song) => (
            <OwnSong key={song.id} song={song} line={sentence`Quality ${song.quality}`} />
          ))}
        </div>
      )}
      {![...newAlbums, ...loose].every(isCleared) && (
        <p class="small flex items-center justify-between gap-3">
          <span>{sentence`${state.label.name} has to hear it before it can come out.`}</span>
          <Pill onClick={() => open('openLabelHub')}>Label</Pill>
        </p>
      )}
    </section>
  );
}
