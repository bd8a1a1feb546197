/*
 * Renders two independent blocks from a song: a list of its sales and reach, and a plaque for its
 * certificate. SalesAndReach turns the figures into text first and hands pairs of label and text
 * to FactList. Sales and radio spins that were never stored read as NOT_RECORDED, which keeps them
 * apart from a stored zero.
 */
import { formatCompact } from '../../../core/format';
import { count } from '../../../core/numbers';
import { releaseWeekOf } from '../../../core/record/release';
import type { Song } from '../../../core/record/song';
import { playlistLift } from '../../../sim/model/playlist-placements';
import { Icon } from '../../../ui/icon';
import { Section } from '../../../ui/section';
import { certificateOf } from '../figures/certificate';
import { NOT_RECORDED, savedDateForWeek } from '../figures/saved-date';
import { playlistCount, promotionActions, videosOf } from '../figures/song-facts';
import { FactList } from './fact-list';

/** What it sold, and who spreads it. */
export function SalesAndReach({ song }: { song: Song }) {
  const { digitalSales, itunesBuys, physicalSales, radioSpins } = song;
  const { videos, views } = videosOf(song);
  // Follows the playlist count only when it is above 0.
  const lift = playlistLift(song);
  // One stored part is enough for a sum, and a stored 0 counts as stored: 0 and null give a
  // figure, null and null give NOT_RECORDED. The digital row adds both of its counts, so the
  // iMusic row below it is a part of that sum and not an addition to it.
  const sales = (...parts: (number | null | undefined)[]) =>
    parts.every((part) => part == null)
      ? NOT_RECORDED
      : formatCompact(parts.reduce<number>((sum, part) => sum + count(part), 0));
  return (
    <Section label="Release record" title="Sales & reach">
      <FactList
        facts={[
          ['Release date', savedDateForWeek(releaseWeekOf(song))],
          ['Digital sales (all stores)', sales(digitalSales, itunesBuys)],
          ['Of which iMusic', sales(itunesBuys)],
          ['Physical sales', sales(physicalSales)],
          [
            'Editorial playlists',
            playlistCount(song.playlists) + (lift > 0 ? ` · +${formatCompact(lift)} next week` : ''),
          ],
          ['Pulse playlists', String(song.pulsePlaylists?.length ?? 0)],
          ['Music videos', `${videos} · ${formatCompact(views)} views`],
          ['Promotion actions', String(promotionActions(song))],
          ['Radio status', radioSpins == null ? NOT_RECORDED : `${formatCompact(count(radioSpins))} spins`],
        ]}
      />
    </Section>
  );
}

/** The plaque, in the colour of its metal. */
export function Plaque({ song }: { song: Song }) {
  const certificate = certificateOf(song);
  if (!certificate) return null;
  // The styles append two hex digits of opacity to the colour, so it has to have the form #rrggbb.
  // For the border, 66 is 102 of 255, or 40 percent; for the background, 14 is 20 of 255, or about
  // 8 percent.
  const { label, colour, icon } = certificate;
  return (
    <div
      class="mt-3 flex items-center gap-3.5 rounded-card border p-4"
      style={{ borderColor: `${colour}66`, background: `${colour}14` }}
    >
      <span class="text-[30px]" style={{ color: colour }}>
        <Icon name={icon} />
      </span>
      <p class="min-w-0">
        <b class="title block text-[17px]" style={{ color: colour }}>
          {label} certification
        </b>
        <span class="small">US MIAA award · matches your certification directory</span>
      </p>
    </div>
  );
}
