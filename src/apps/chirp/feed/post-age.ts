import type { ChirpPost } from '../../../core/record/chirp';
import { state } from '../../../core/state';
import { getCurrentLanguage } from '../../../i18n/language';

/**
 * How old a post is: "7h", "1w", "11mo". Posts of this week keep the age that they were given when they were written. After
 * that, a week has seven days, a month thirty and a year 365.
 */
export function postAge(post: Pick<ChirpPost, 'week' | 'time'>): string {
  const age = inEnglish(post);
  const language = getCurrentLanguage();
  const [, figure, sign = ''] = /^(\d+)(\D+)$/.exec(age) ?? [];
  const unit = UNITS[sign];
  return language === 'en' || !unit
    ? age
    : Number(figure).toLocaleString(language, { style: 'unit', unit, unitDisplay: 'short' });
}

const UNITS: Readonly<Record<string, string>> = {
  m: 'minute',
  h: 'hour',
  d: 'day',
  w: 'week',
  mo: 'month',
  y: 'year',
};

function inEnglish({ week, time }: Pick<ChirpPost, 'week' | 'time'>): string {
  const days = week && state.week ? 7 * (state.week - week) : 0;
  if (days < 1) return time || 'now';
  if (days < 30) return `${Math.floor(days / 7)}w`;
  return days < 365 ? `${Math.floor(days / 30)}mo` : `${Math.floor(days / 365)}y`;
}
