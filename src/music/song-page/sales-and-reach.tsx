/*
 * Turns the stored figures of one song into a list of labelled facts about sales, playlists,
 * videos, promotion and radio. Sales and spins that were never stored appear as NOT_RECORDED, so
 * that they can't be mistaken for a real zero.
 */
import { formatCompact } from '../../core/format';
import { count } from '../../core/numbers';
import { releaseWeekOf } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { FactList } from '../../ui/fact-list';
import { Section } from '../../ui/section';
import { NOT_RECORDED, savedDateForWeek } from '../analytics/figures/saved-date';
import { videosOf } from '../catalog/song-videos';

/** Sales, playlists and radio. */
export function SalesAndReach({ song }: { song: Song }) {
  const { digitalSales, itunesBuys, physicalSales, radioSpins } = song;
  const videos = videosOf(song);
  const views = videos.reduce((sum, video) => sum + count(video.views), 0);
  // One stored part is enough for a sum. With (null, 0) the 0 counts as recorded and the parts are
  // added, while (null, undefined) gives NOT_RECORDED.
  const sales = (...parts: (number | null | undefined)[]) =>
    parts.every((part) => part == null)
      ? NOT_RECORDED
      : formatCompact(parts.reduce<number>((sum, part) => sum + count(part), 0));
  // The iMusic row repeats a part of the digital sales above it, so the two must not be added
  // together. For radio, only undefined means not recorded, whereas `sales` also treats null that
  // way.
  return (
    <Section label="Release record" title="Sales & reach">
      <FactList
        facts={[
          ['Release date', savedDateForWeek(releaseWeekOf(song))],
          ['Digital sales (all stores)', sales(digitalSales, itunesBuys)],
          ['Of which iMusic', sales(itunesBuys)],
          ['Physical sales', sales(physicalSales)],
          ['Editorial playlists', playlistCount(song.playlists)],
          ['Pulse playlists', song.pulsePlaylists.length],
          ['Music videos', `${videos.length} · ${formatCompact(views)} views`],
          ['Promotion actions', String(promotionActions(song))],
          [
            'Radio status',
            radioSpins === undefined ? NOT_RECORDED : `${formatCompact(count(radioSpins))} spins`,
          ],
        ]}
      />
    </Section>
  );
}

/** How often the player has promoted the song. */
function promotionActions(song: Song): number {
  const { teaserCount, tiktokChallengeCount, blogPromoCount } = song;
  const { interviewPromoCount, concertPromoCount, influencerCount } = song;
  // All six counters weigh the same: 2 teasers and 1 interview make 3 if the others add nothing.
  return [
    teaserCount,
    tiktokChallengeCount,
    blogPromoCount,
    interviewPromoCount,
    concertPromoCount,
    influencerCount,
  ].reduce<number>((sum, times) => sum + count(times), 0);
}

/** Older careers store the number of playlists instead of a list. */
const playlistCount = (playlists: unknown): number =>
  Array.isArray(playlists) ? playlists.length : count(playlists);
