/*
 * Builds the preview of an album by the player: a countdown, the artists, the pre-save count and
 * the track list. The album comes from its id, and its tracks supply a cover if it has none of its
 * own. Two pieces of the page depend on the release week: the countdown box, and the date that
 * dayOf writes out. Tracks reveal their title, guests and link one by one, as each is released.
 */
import { albumPartners } from '../../../common/credits';
import { formatCompact } from '../../../core/format';
import { showToast } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import { inSense, textOrName } from '../../../i18n/in-language';
import { projectWith } from '../../../music/catalog/find';
import { releaseLabelOf } from '../../../music/catalog/release-label';
import { type TrackRow as Track, tracksStillOn } from '../../../music/catalog/tracks';
import { cvtGameReleaseYear, movedBy } from '../../../music/release/release-date';
import { useLeaveIfGone } from '../../../shell/phone/app-pages';
import { Avatar } from '../../../ui/avatar';
import { Cover, FALLBACK_COVER } from '../../../ui/cover';
import { ActionButton, PillButton } from '../pieces/buttons';
import { PageHeader } from '../pieces/page-header';
import { Heading } from '../pieces/shelf';
import { TrackRow } from '../pieces/track-row';
import { getSoundifyProfilePic } from '../profile-picture';
import { visit } from '../way';
import { soundifyCountdown, weeksUntil } from './coming';
import css from './presaves.module.css';
import { SharePresave } from './share-presave';

/** The page of an album that isn't released yet. */
export function AlbumPresavePage({ id }: { id: number }) {
  const album = projectWith(id);
  // Must run before the early return, so that the order of hooks is the same whether or not the
  // album is found.
  useLeaveIfGone(album);
  if (!album) return null;

  const tracks = tracksStillOn(album);
  // An empty string counts as no cover too, so the first track's is tried next. With no tracks the
  // result is undefined, and the header then uses FALLBACK_COVER.
  const cover = album.coverArt || tracks[0]?.coverArt;
  // The more specific type wins, then the general one, then the plain word. It appears in the
  // countdown box and again beside the date.
  const kind = album.albumMeta.albumType || album.type || 'Album';
  const photo = getSoundifyProfilePic();
  const partners = albumPartners(album);
  // Without a scheduled week the box says that no date is set, while the line below can still show
  // the album's stored release date. A scheduled week that has passed counts as 0 weeks left and
  // reads "Releasing this week".
  return (
    <>
      <PageHeader title={album.title} look="photo" picture={cover || FALLBACK_COVER} hidesTitle />
      <div class="grid grid-cols-1 gap-3 px-edge">
        <div class={css.countdown}>
          <Cover src={cover} size={52} radius={4} />
          {album.scheduledReleaseWeek ? (
            <div class="min-w-0">
              <p class="font-[740] text-(--app)">
                {soundifyCountdown(weeksUntil(album.scheduledReleaseWeek))}
              </p>
              <p dir="auto" class="truncate font-[620]">
                {album.title}
              </p>
              <p class="text-[12px] text-ink-2">Upcoming {kind} · Updates as you advance game time</p>
            </div>
          ) : (
            <p class="font-[620]">No release date set</p>
          )}
        </div>
        <div>
          <h2 dir="auto" class="break-words font-[780] text-[24px] leading-tight">
            {album.title}
          </h2>
          <p class={css.artist}>
            <Avatar name={state.name} picture={photo} size={24} />
            {partners.length > 0 && <Avatar name={state.name} picture={photo} size={24} class="-ml-4" />}
            <span dir="auto" class="truncate">
              {[state.name, ...partners].join(', ')}
            </span>
          </p>
          <p class="mt-1">
            {kind} • Releases on {dayOf(album)}
          </p>
        </div>
        <Counter saves={album.presaveCount} />
        <div class="flex items-center gap-2">
          <ActionButton label="Share album" icon="share-nodes" />
          <ActionButton label="More" icon="ellipsis" />
          <PillButton
            onClick={() => showToast('Pre-Saved', 'You will be notified when this drops.', 'success')}
          >
            Pre-save
          </PillButton>
        </div>
        <SharePresave title={album.title} />
      </div>
      <Heading>Tracklist preview</Heading>
      {tracks.length === 0 && <p class="px-edge text-ink-2">No tracks yet.</p>}
      {tracks.map((track, place) => (
        <PreviewedTrack key={place} track={track} place={place + 1} />
      ))}
      <p class="px-edge pt-6 text-[13px] text-ink-2">
        © {cvtGameReleaseYear(album)} <bdi>{state.name}</bdi> / <bdi>{textOrName(releaseLabelOf(album))}</bdi>
      </p>
    </>
  );
}

/**
 * A negative count is shown as 0. The badge turns live from the first pre-save on, so both 0 and
 * -5 read "Waiting".
 */
const Counter = ({ saves }: { saves: number }) => (
  <p class="flex items-baseline gap-2">
    <b class="font-[800] text-[30px] leading-none">{formatCompact(Math.max(0, saves))}</b>
    <span class="text-ink-2">pre-saves</span>
    <span class={`${css.state} ${saves > 0 ? css.live : ''}`}>
      {saves > 0 ? inSense('Live', 'pre-saves') : 'Waiting'}
    </span>
  </p>
);

/** Tracks that aren't released yet hide their title. */
function PreviewedTrack({ track, place }: { track: Track; place: number }) {
  // Decides for each track by itself, so a single that came out ahead of its album is shown in
  // full while its neighbours stay hidden.
  const isOut = isReleased(track);
  const { song } = track;
  // Guests are named only once the track is out. Before that the line shows just the main artist,
  // and so gives no collaboration away.
  const guests = isOut && song ? song.collabs.map(({ name }) => name) : [];
  // An unreleased third track reads "Track 3" and can't be tapped. Even a released one needs its
  // song for the link, because the song's id is what the page is opened with.
  return (
    <TrackRow
      place={place}
      title={isOut ? track.title : `Track ${place}`}
      line={[track.artist || state.name, ...guests].join(', ')}
      onClick={isOut && song ? () => visit('song', { id: song.id }) : undefined}
    />
  );
}

/** The release date, such as "January 15, 2026". */
function dayOf({ scheduledReleaseWeek, releaseDate }: Project): string {
  // With no scheduled week, the stored date is shown just as it was saved, or "TBA" if there is
  // none.
  if (!scheduledReleaseWeek) return releaseDate || 'TBA';
  // The date is worked out from the weeks left: in week 10, an album scheduled for week 12 moves
  // the date by 2. A week that has passed moves it by 0, never backwards.
  return movedBy(weeksUntil(scheduledReleaseWeek)).toLocaleDateString('en-US', {
    month: 'long',
    day: 'numeric',
    year: 'numeric',
  });
}
