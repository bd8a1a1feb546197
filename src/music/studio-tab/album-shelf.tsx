/*
 * Shows the player's projects as a shelf that scrolls sideways, or one large button if there are
 * none. AlbumShelf groups the projects and renders only as many as useShelf allows, which also
 * supplies the scroll handler. On each card, albumStageOf gives the state and progressOf adds what
 * is still ahead. A draft in `state` changes the wording of the start button.
 */
import { untilWeek } from '../../common/distance';
import { open } from '../../core/page';
import { canComeOut, isGone, isReleased, isScheduled } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { state } from '../../core/state';
import { Cover } from '../../ui/cover';
import { Icon } from '../../ui/icon';
import { Pill } from '../../ui/pill';
import { SectionTitle } from '../../ui/section-title';
import { useShelf } from '../../ui/use-shelf';
import { albumAccent, albumGenreOf, albumStageOf } from '../catalog/album-facts';
import { counted } from '../catalog/counted';
import { trackRangeOf } from '../catalog/track-range';
import { projectTrackTotal } from '../catalog/tracks';

const ONE_PHONE = 3;

/**
 * Used by the pill and by the empty shelf. The draft isn't passed along, so the call is the same
 * for a new project and a resumed one.
 */
const begin = () => open('openProjectCreator');
/** There may be an unfinished album from last time. */
const beginLabel = () => (state.projectCreationDraft ? 'Resume Project' : 'New Project');

/** The player's albums: first those that need work, then the newest, and finally those that were given up. */
export function AlbumShelf() {
  // Each group keeps the order of `state.projects`: with A gone, B released and C still to come,
  // the shelf shows C, B, A. The three tests must exclude each other, or an album would appear
  // twice with the same key.
  const albums = [canComeOut, isReleased, isGone].flatMap((isSo) => state.projects.filter(isSo));
  // As a hook, this has to run on every render, so it stays ahead of the choice between shelf and
  // first project.
  const { shown, onScroll } = useShelf(albums.length, ONE_PHONE);
  return (
    <section>
      <SectionTitle
        title="Projects"
        aside={
          albums.length > 0 && (
            <Pill icon="plus" onClick={begin}>
              {beginLabel()}
            </Pill>
          )
        }
      />
      {albums.length === 0 ? (
        <FirstProject />
      ) : (
        <ul class="side-scroll items-start gap-3" aria-label="Projects" onScroll={onScroll}>
          {albums.slice(0, shown).map((album) => (
            <li key={album.id} class="w-32 shrink-0 large-text:w-40">
              <OnShelf album={album} />
            </li>
          ))}
        </ul>
      )}
    </section>
  );
}

function OnShelf({ album }: { album: Project }) {
  const { id, title, coverArt } = album;
  // The word and the colour of the dot come from one call, so they belong to the same stage.
  const { name, colour } = albumStageOf(album);
  return (
    <button
      type="button"
      class="block w-full text-left active:opacity-70"
      onClick={() => open('showProjectDetails', { id })}
    >
      {coverArt ? (
        <Cover src={coverArt} size="100%" radius={12} />
      ) : (
        <span class="grid aspect-square place-items-center rounded-[12px] bg-riser">
          <span class="vinyl w-3/4" style={{ '--label': albumAccent(albumGenreOf(album)) }} />
        </span>
      )}
      <span dir="auto" class="mt-2 line-clamp-2 break-words font-[640] text-[14px] leading-tight">
        {title || 'Untitled'}
      </span>
      <span class="small mt-0.5 block">
        <i class="mr-1.5 mb-px inline-block size-[7px] rounded-full" style={{ background: colour }} />
        {name}
        {progressOf(album)}
      </span>
    </button>
  );
}

/** The next thing that the album needs. */
function progressOf(album: Project): string {
  const { scheduledReleaseWeek } = album;
  // Released and gone albums show their stage alone.
  if (!canComeOut(album)) return '';
  // A scheduled album without a week falls through to the track count.
  if (isScheduled(album) && scheduledReleaseWeek) return ` · ${untilWeek(scheduledReleaseWeek)}`;
  const tracks = projectTrackTotal(album);
  const { min } = trackRangeOf(album);
  // With a minimum of 7, an album of 4 tracks shows "4/7". From 7 tracks on, the plain count is
  // shown.
  return ` · ${tracks < min ? `${tracks}/${min}` : counted(tracks, 'track')}`;
}

/**
 * A draft alone doesn't fill the shelf, which looks only at `state.projects`. This button can
 * therefore offer to resume, with the draft's title below if it has one.
 */
function FirstProject() {
  return (
    <button
      type="button"
      class="flex w-full items-center gap-3.5 rounded-card border border-white/15 border-dashed p-3.5 text-left active:bg-stage"
      onClick={begin}
    >
      <span class="grid size-12 shrink-0 place-items-center rounded-tile bg-violet-soft text-[18px] text-violet-pale">
        <Icon name="plus" />
      </span>
      <span class="min-w-0">
        <b class="block font-[680]">{beginLabel()}</b>
        <span class="small block break-words">
          {state.projectCreationDraft?.title || 'Bring your songs together on an EP, a mixtape or an album.'}
        </span>
      </span>
    </button>
  );
}
