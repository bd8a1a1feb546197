import { formatNumber } from '../../core/format';
import type { Career } from '../../core/record/career';
import { isReleased } from '../../core/record/is-it-out';
import type { Project } from '../../core/record/project';
import { type Certified, certificationSteps } from '../../core/record/release';
import type { Song } from '../../core/record/song';
import { releasedSongs } from '../../core/released-songs';
import { state } from '../../core/state';
import { getGameDateString } from '../../core/today';
import { sentence } from '../../i18n/sentence';
import { recordAlert } from '../../shell/alerts/alert-history';
import { ownSongsByAlbum } from '../../sim/model/album-songs';
import type { WeeklyEventLog } from '../../sim/week/week';
import { shortenAwards } from './earlier-awards';
import {
  _getUsCertificationFromUnits,
  _miaaAwardValue,
  _miaaLabel,
  _miaaMilestones,
  valueReached,
} from './ladder';
import { _miaaSongSales, _miaaSongUnits, albumUnits, sumOf } from './units';

/** A song or album that has reached a new award. */
interface Risen {
  work: Song | Project;
  label: string;
  isFirst: boolean;
}

/** Gives awards for this week's sales. An award never gets lower. */
export function checkCertifications(log: WeeklyEventLog): void {
  const tracks = ownSongsByAlbum();
  const risen: Risen[] = [];
  const check = (work: Song | Project, units: number) => {
    const isFirst = storedValue(work) === 0;
    const label = certify(work, units);
    if (label) risen.push({ work, label, isFirst });
  };
  for (const song of releasedSongs()) check(song, _miaaSongUnits(song));
  for (const album of state.projects.filter(isReleased)) {
    const sold = sumOf(tracks.get(String(album.id)) ?? []);
    check(album, albumUnits(sold, _miaaSongSales(album)));
  }
  tell(risen, log);
}

export const storedLabel = ({ certLabel, certification }: Certified): string =>
  certLabel || certification || '';
const storedValue = (work: Certified): number => _miaaAwardValue(storedLabel(work));

/** Gives the award for so many units. Returns it, or null if the work already has it. */
export function certify(work: Certified, units: number): string | null {
  const previous = storedValue(work);
  if (previous > 0 && !work.miaaHistory?.length) {
    const { certDate, certWeek } = work;
    work.miaaHistory = [
      { level: storedLabel(work), date: certDate ?? null, week: certWeek ?? null, legacy: true },
    ];
  }
  const next = valueReached(units);
  if (next <= previous) return null;
  const { level } = _getUsCertificationFromUnits(units);
  const label = _miaaLabel(level, units);

  const week = state.week || 1;
  const date = Number.isNaN(state.date.getTime()) ? `Week ${week}` : getGameDateString();
  const steps = _miaaMilestones(previous, next).map((each) => ({ level: each, week }));
  work.miaaHistory = certificationSteps([...(work.miaaHistory ?? []), ...steps]);
  work.certification = level;
  work.certLabel = label;
  work.certDate ||= date;
  work.certWeek ||= week;
  shortenAwards(work);
  return label;
}

/** How many plaques the weekly review shows, and how many get a notice of their own. */
const SHOWN = 12;
const ALERTS = 3;

/** In the second week of a career there is nothing to catch up on yet. */
const FIRST_COUNT = 2;

/** In an older career, iMusic has just counted the copies of all songs for the first time. */
const hasStoreOpened = ({ iMusicSince = 0, week }: Career): boolean =>
  iMusicSince === week - 1 && iMusicSince > FIRST_COUNT;

function tell(risen: Risen[], log: WeeklyEventLog): void {
  if (risen.length > 0 && hasStoreOpened(state)) {
    log.push({
      kind: 'info',
      parts: ['iMusic has opened its books. Every copy it ever sold now counts toward your plaques.'],
    });
  }
  risen.sort((one, other) => _miaaAwardValue(other.label) - _miaaAwardValue(one.label));
  for (const { work, label } of risen.slice(0, SHOWN)) {
    log.push({
      kind: 'hype',
      parts: sentence`💿 ${{ bold: work.title }} is now ${label}`,
    });
  }
  const others = risen.length - SHOWN;
  if (others > 0) {
    log.push({
      kind: 'hype',
      parts: [
        others === 1
          ? '💿 1 more of your releases was certified'
          : sentence`💿 ${formatNumber(others)} more of your releases were certified`,
      ],
    });
  }

  const certified = risen.filter(({ isFirst }) => isFirst);
  if (certified.length > ALERTS) {
    const names = certified.slice(0, 2).map(({ work }) => `"${work.title}"`);
    const message = `${names.join(', ')} and ${formatNumber(certified.length - 2)} more are certified now.`;
    recordAlert({ title: 'MIAA certified!', message, kind: 'success' }, { leadsTo: 'plaques' });
    return;
  }
  for (const { work, label } of certified.toReversed()) {
    // "Certified" alone says nothing in other languages.
    const message =
      label === 'Certified'
        ? sentence`"${work.title}" is now Certified.`
        : sentence`"${work.title}" is now ${label}.`;
    recordAlert({ title: 'MIAA certified!', message, kind: 'success' }, { leadsTo: 'plaques' });
  }
}
