/*
 * Prices campaigns for old songs, forecasts them and carries them out. A launch makes its checks,
 * takes the payment, marks the week as used and only then draws the outcome. Success starts a
 * resurgence, and failure leaves an entry in the career's history. The planner shows the same
 * campaignChance that the launch draws with, so a change to the formula affects both.
 */
import { counted } from '../../../common/counted';
import { type Price, pay } from '../../../common/price';
import { addNewest } from '../../../core/add-newest';
import { chance } from '../../../core/chance';
import { formatMoney } from '../../../core/format';
import { orZero, within } from '../../../core/numbers';
import { showToast, updateUI } from '../../../core/page';
import { isReleased } from '../../../core/record/is-it-out';
import type { Song } from '../../../core/record/song';
import { Refusal } from '../../../core/refusal';
import { state } from '../../../core/state';
import { sentence } from '../../../i18n/sentence';
import { songWith } from '../../../music/catalog/find';
import { remember } from '../history';
import { cvtEnsureCareerEvolution } from '../record';
import { ceStartResurgence, resurgenceOf } from '../resurgences';
import { CATALOG_AGE, songAge } from './back-catalogue';
import { CAMPAIGNS, type CampaignId } from './campaigns.data';

/**
 * The cash is taken without an entry in the career's transactions.
 */
export const campaignPrice = (id: CampaignId): Price => {
  const { cash, energy } = CAMPAIGNS[id];
  return {
    cash,
    energy,
    bookedAs: 'nowhere',
    tooPoor: ['Not enough cash', sentence`This campaign costs ${formatMoney(cash)}.`],
    tooTired: ['Not enough energy', sentence`This campaign needs ${energy} energy.`],
  };
};

/** The chance of success in whole percent. It depends on the song's quality and fame, and on the artist's buzz. */
export function campaignChance(
  { quality, streams }: Pick<Song, 'quality' | 'streams'>,
  id: CampaignId,
): number {
  // Grows with the number of digits and stops at 20 points, near 100 million streams. The added 10
  // keeps the logarithm defined for a song without streams, which still gets 2.5 points.
  const remembered = Math.min(20, Math.log10(orZero(streams) + 10) * 2.5);
  // One point for each 20 buzz, up to 12 points at 240.
  const talkedAbout = Math.min(12, orZero(state.buzz) / 20);
  // A cliptok campaign with quality 60, 99,990 streams and 100 buzz: 18 + 25.2 + 12.5 + 5 + 5 =
  // 65.7, so 66 percent.
  const percent = 18 + orZero(quality) * 0.42 + remembered + talkedAbout + CAMPAIGNS[id].bonus;
  // No campaign is certain to work or to fail, whatever the song.
  return within(18, Math.round(percent), 92);
}

/** Refuses songs that are too new, were taken down, or are successful again already. */
export function checkSongForCampaign(song: Song): void {
  if (!isReleased(song)) {
    throw new Refusal('Catalog not eligible', 'This song is no longer available.', 'warning');
  }
  // At an age of 7 weeks, 8 - 7 leaves 1 week to wait. From 8 weeks on, this is 0 or less and the
  // song passes.
  const missing = CATALOG_AGE - songAge(song);
  if (missing > 0) {
    throw new Refusal(
      'Catalog not eligible',
      sentence`This release enters the campaign catalog in ${counted(missing, 'week')}.`,
      'warning',
    );
  }
  if (resurgenceOf(song)) {
    const message = sentence`${song.title} already has an active catalog cycle.`;
    throw new Refusal('Already resurging', message, 'info');
  }
}

function checkCatalogTeam(): void {
  // Only the week of the latest launch is stored, so the limit ends by itself when the week
  // changes.
  if (cvtEnsureCareerEvolution().actions.catalogCampaignWeek !== state.week) return;
  throw new Refusal(
    'Campaign already launched',
    'Your catalog team can launch one campaign each game week.',
    'warning',
  );
}

/** Starts a campaign. True if people listen to the song again. */
export function ce3LaunchCatalogCampaign(songId: number | string, id: CampaignId): boolean {
  const song = songWith(songId);
  if (!song) return false;
  // Both checks come before the payment, so a refusal here costs nothing. The limit is checked
  // first, and so a second try in the same week names the limit even if the song is already
  // resurging.
  checkCatalogTeam();
  checkSongForCampaign(song);
  pay(campaignPrice(id));

  const { week } = state;
  const { title } = song;
  const { name, reason, weeks, multiplier, icon } = CAMPAIGNS[id];
  // Set before the outcome is known: a failed pitch uses up the week too.
  cvtEnsureCareerEvolution().actions.catalogCampaignWeek = week;
  const percent = campaignChance(song, id);
  const success = chance(percent / 100);
  // Records failures as well as successes, with the percentage that this draw used.
  addNewest('careerEvolution.campaignHistory', {
    week,
    songId: song.id,
    title,
    campaign: name,
    chance: percent,
    success,
  });
  // The campaign's reason becomes the name of the resurgence, while its own name goes along as
  // `campaign`.
  if (success) ceStartResurgence(song, { name: reason, weeks, multiplier, icon, campaign: name });
  else remember({ type: 'catalog campaign', week, title, detail: sentence`${name} · no placement` });
  updateUI();
  if (success) showToast('Campaign connected', sentence`${reason} starts now for ${weeks} weeks.`, 'success');
  else {
    showToast('Campaign completed', 'The pitch did not secure a breakout placement this week.', 'info');
  }
  return success;
}
