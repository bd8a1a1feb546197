import { titleGuests } from '../../../common/credits';
import { MONTHS } from '../../../core/calendar';
import { count } from '../../../core/numbers';
import { wasReleased } from '../../../core/record/is-it-out';
import type { Project } from '../../../core/record/project';
import { state } from '../../../core/state';
import type { TrackerCard } from '../../../imaging/cards/album-tracker';
import { sharedOut } from '../../../sim/model/listening';
import { albumCoverOf } from '../../catalog/album-facts';
import { projectAllTracks, type TrackRow } from '../../catalog/tracks';
import { SNAPSHOT_PLATFORMS, type SnapshotPlatform } from '../snapshot/snapshot';

interface Wish {
  platform: SnapshotPlatform;
  period: 'weekly' | 'daily';
}

/** The streams of every track that is out, on one service or on all of them. */
export function albumTracker(album: Project, { platform, period }: Wish): TrackerCard {
  const days = period === 'daily' ? 7 : 1;
  const counted = projectAllTracks(album);
  const tracks = counted
    .filter(({ song, ...row }) => wasReleased(song ?? row))
    .map((row) => {
      const { song, title, weeklyStreams, streams } = row;
      const perPeriod = (amount: unknown) => partOn(platform, row, Math.floor(count(amount) / days));
      return {
        title: title || 'Untitled',
        line: lineOf(row),
        ...compared(perPeriod(weeklyStreams), perPeriod(song?.prevWeeklyStreams ?? weeklyStreams)),
        lifetime: partOn(platform, row, Math.floor(count(streams))),
      };
    });
  const sum = (of: 'now' | 'change' | 'lifetime') => tracks.reduce((all, track) => all + track[of], 0);
  return {
    title: album.title,
    artist: state.name,
    cover: albumCoverOf(album, counted) ?? '',
    platform: SNAPSHOT_PLATFORMS.find(({ key }) => key === platform)?.name ?? 'Total',
    when: weekLine(state.date),
    isDaily: period === 'daily',
    tracks,
    sum: { ...compared(sum('now'), sum('now') - sum('change')), lifetime: sum('lifetime') },
  };
}

const compared = (now: number, before: number) => ({
  now,
  change: now - before,
  percent: before > 0 ? ((now - before) / before) * 100 : null,
});

/** Divides any amount of a track's streams as all of its streams are divided. */
const partOn = (platform: SnapshotPlatform, { song }: TrackRow, amount: number): number =>
  platform === 'total' ? amount : sharedOut(amount, song?.platStreams)[platform];

/** "Mar. wk3 · 2031" */
function weekLine(date: Date): string {
  const week = Math.min(5, Math.floor((date.getDate() - 1) / 7) + 1);
  return `${MONTHS[date.getMonth()]}. wk${week} · ${date.getFullYear()}`;
}

/** The streams of all tracks on an average day. The week is divided only once, so no track's remainder is lost. */
export function trackTable(album: Project): TrackerCard {
  const [daily, weekly] = (['daily', 'weekly'] as const).map((period) =>
    albumTracker(album, { platform: 'total', period }),
  ) as [TrackerCard, TrackerCard];
  return { ...daily, sum: { ...daily.sum, now: Math.floor(weekly.sum.now / 7) } };
}

/** The partners on a track, or its artist if that is someone else of the label. */
function lineOf({ song, artist }: TrackRow): string {
  if (!song) return artist;
  const partners = titleGuests(song).join(', ');
  return partners && `ft. ${partners}`;
}
