import { addNewest } from '../../core/add-newest';
import { nextId } from '../../core/ids';
import { count } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import { isGone, isReleased } from '../../core/record/is-it-out';
import type { OwnedLabel, PlayerServices } from '../../core/record/own-label';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import type { LabelCampaign } from '../../core/record/song-promotion';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { inSense } from '../../i18n/in-language';
import { sentence } from '../../i18n/sentence';
import { brandRelease } from '../../music/catalog/release-label';
import {
  campaignTerms,
  chooseAffordable,
  FULL_HYPE,
  hypeFrom,
  marketsByItself,
  SERVICES,
  TIERS,
  tierOf,
} from '../../sim/model/label-campaign';
import { spendFromBank } from './bank';
import { lblMoney, lblNum } from './money-text';
import { lblLogFeed } from './standing';

/** The player's songs among these. Lists of an album also contain rows by others. */
const ownSongs = (songs: readonly Song[]): Song[] => {
  const ids = new Set(songs.map(({ id }) => id));
  return state.songs.filter((song) => ids.has(song.id) && !song.guestFeature);
};

/** Not out yet, but it can still come out, also if its release was scrapped after a leak. */
const isStillToCome = (work: Song | Project): boolean => !isReleased(work) && !isGone(work);

/** Whether the label pays for this song's hype. Songs that a label mate leads have to do without. */
const wantsHype = (song: Song): boolean =>
  !song.isFeature && isStillToCome(song) && !song._ownedLabelPreReleaseFunded;

/** Pays for the hype of songs that aren't out yet. Returns the dollars. */
export function lblFundPlayerPreRelease(songs: readonly Song[], project?: Project | null): number {
  const label = state.ownedLabel;
  if (!label || !marketsByItself(label)) return 0;
  const ahead = ownSongs(songs).filter(wantsHype);
  let left = Math.min(
    Math.max(0, label.bank),
    ahead.reduce((sum, { promotionBudget }) => sum + Math.max(0, FULL_HYPE - count(promotionBudget)), 0),
  );
  const spent = left;
  for (const song of ahead) {
    const grant = Math.min(left, Math.max(0, FULL_HYPE - count(song.promotionBudget)));
    song.promotionBudget = count(song.promotionBudget) + grant;
    left -= grant;
    if (song.promotionBudget < FULL_HYPE) continue;
    song._ownedLabelPreReleaseFunded = true;
    song.preReleaseFundedBy = label.name;
    if (spent > 0) song.autoMarketedBy = label.name;
  }
  if (spent <= 0) return 0;
  spendFromBank(label, spent);
  label.playerServices.lifetimeSpend += spent;
  if (project) {
    project.preReleaseMarketing = count(project.preReleaseMarketing) + spent;
    project.preReleaseFundedBy = label.name;
  }
  const title = project?.title || ahead[0]?.title || 'your next release';
  const text = sentence`${label.name} funded ${lblMoney(spent)} of launch hype for ${title}.`;
  lblLogFeed('fa-rocket', '#a78bfa', 'Pre-release campaign', text);
  return spent;
}

/** Does the same for everything that waits. Runs every week, so songs for which the bank was too empty get more. */
export function cvtFundOwnedPreReleaseCatalog(): number {
  if (!state.ownedLabel) return 0;
  let spent = 0;
  const byAlbum = new Map<string, Song[]>();
  for (const song of state.songs) {
    if (!wantsHype(song)) continue;
    // Imported for an album that isn't created yet, which may still leave it out. It would vanish with the money.
    if (song.autoMusicPending) continue;
    if (!song.project) spent += lblFundPlayerPreRelease([song]);
    else byAlbum.set(String(song.project), [...(byAlbum.get(String(song.project)) ?? []), song]);
  }
  for (const project of state.projects) {
    const songs = byAlbum.get(String(project.id));
    if (songs && isStillToCome(project)) spent += lblFundPlayerPreRelease(songs, project);
  }
  return spent;
}

export const campaignOf = (work: Pick<Song | Project, 'labelCampaign'>): 'active' | 'completed' | null => {
  const { labelCampaign: campaign } = work;
  if (!campaign) return null;
  return campaign.status === 'active' && state.week <= campaign.endWeek ? 'active' : 'completed';
};

/** "Active · 3 wk left". Empty without a campaign. */
export function campaignState(work: Pick<Song | Project, 'labelCampaign'>): string {
  const now = campaignOf(work);
  if (now !== 'active') return now ? inSense('Completed', 'a campaign') : '';
  const weeks = (work.labelCampaign?.endWeek ?? 0) - state.week + 1;
  return sentence`Active · ${lblNum(weeks)} wk left`;
}

export const activePlatforms = ({ platforms }: PlayerServices): string[] =>
  SERVICES.filter((service) => platforms[service] !== false);

interface Launched {
  cost: number;
  tierName: string;
}

/** Starts a campaign, with the dearest plan up to the chosen one that the bank can pay. All of it is paid now. */
function launch(
  label: OwnedLabel,
  songs: readonly Song[],
  project: Project | null,
  manual: boolean,
): Launched | null {
  const { playerServices } = label;
  const choice = songs.length > 0 && chooseAffordable(label, playerServices.level, songs.length);
  if (!choice) return null;
  const { tier, cost } = choice;
  spendFromBank(label, cost);
  playerServices.lifetimeSpend += cost;
  const platforms = activePlatforms(playerServices);
  const about: LabelCampaign = {
    id: `own_${state.week}_${nextId()}`,
    labelName: label.name,
    level: tier.key,
    status: 'active',
    startedWeek: state.week,
    endWeek: state.week + tier.weeks - 1,
    platforms,
    totalBudget: cost,
  };
  const hype = hypeFrom(cost, songs.length);
  for (const song of songs) {
    song._ownedLabelAutoMarketed = true;
    song.promotionBudget = Math.max(count(song.promotionBudget), hype);
    song.labelCampaign = {
      ...about,
      ...campaignTerms(label, tier),
      lastProcessedWeek: null,
      lastBoost: 0,
      platformReach: {},
    };
  }
  if (project) {
    project._ownedLabelAutoMarketed = true;
    project.marketing = Math.max(count(project.marketing), cost);
    project.labelCampaign = { ...about };
  }
  const title = project?.title || songs[0]!.title;
  const { id, level } = about;
  addNewest('ownedLabel.playerServices.history', {
    id,
    level,
    platforms,
    week: state.week,
    title,
    cost,
    tracks: songs.length,
    manual,
  });
  const text = sentence`${label.name} invested ${lblMoney(cost)} in ${title} across ${platforms.length} platforms.`;
  lblLogFeed('fa-bullhorn', '#60a5fa', 'Player campaign launched', text);
  return { cost, tierName: tier.name };
}

/** Runs before each release of the player: the label puts its name on it and starts a campaign. */
export function lblAutoMarketPlayerRelease(songs: readonly Song[], project: Project | null = null): number {
  const label = state.ownedLabel;
  if (!label) return 0;
  const own = ownSongs(songs);
  brandRelease(label.name, own, project);
  if (!marketsByItself(label)) return 0;
  const quiet = own.filter((song) => campaignOf(song) !== 'active');
  return launch(label, quiet, project, false)?.cost ?? 0;
}

type Kind = 'song' | 'project';

function songsOf(kind: Kind, id: number): { songs: Song[]; project: Project | null } {
  const project = kind === 'project' ? (state.projects.find((each) => each.id === id) ?? null) : null;
  const songs = state.songs.filter((song) =>
    project ? String(song.project) === String(id) : kind === 'song' && song.id === id,
  );
  return { songs: ownSongs(songs).filter(isReleased), project };
}

/** Starts a campaign for music that is out. `running` is the campaign that the player saw there. */
export function lblLaunchCatalogCampaign(
  label: OwnedLabel,
  kind: Kind,
  id: number,
  running: string | undefined,
): void {
  const { songs, project } = songsOf(kind, id);
  if ((project ?? songs[0])?.labelCampaign?.id !== running) return;
  if (songs.length === 0) {
    throw new Refusal('No Released Music', 'This campaign needs at least one released song.');
  }
  // A campaign that is refused leaves the credits as they are.
  if (!chooseAffordable(label, label.playerServices.level, songs.length)) {
    throw new Refusal('Label Bank', 'The label cannot afford this campaign.');
  }
  refuseUnread();
  brandRelease(label.name, songs, project);
  const launched = launch(label, songs, project, true);
  if (!launched) return;
  const { tierName, cost } = launched;
  const text = sentence`${label.name} launched a ${tierName} campaign for ${lblMoney(cost)}.`;
  showToast('Campaign Live', text, 'success');
  updateUI();
}

export function lblSetPlayerCampaignLevel({ playerServices }: OwnedLabel, level: string): void {
  if (!TIERS.some(({ key }) => key === level)) return;
  playerServices.level = tierOf(level).key;
  updateUI();
}

export function lblTogglePlayerCampaignPlatform({ playerServices }: OwnedLabel, key: string): void {
  const active = activePlatforms(playerServices);
  if (active.length === 1 && active[0] === key) {
    throw new Refusal('Keep One Platform', 'A campaign needs at least one destination.');
  }
  playerServices.platforms[key] = !active.includes(key);
  updateUI();
}

export type CampaignOption = 'playlistPitch' | 'radioPush' | 'socialRollout';

export function lblTogglePlayerCampaignOption({ playerServices }: OwnedLabel, option: CampaignOption): void {
  playerServices[option] = !playerServices[option];
  updateUI();
}

const waits = (work: Song | Project): boolean => isStillToCome(work) && !work.releaseLabelLocked;

/** Puts the label's name on everything that isn't out yet. */
export function lblApplyOwnedLabelToCatalog(label: OwnedLabel): void {
  const songs = ownSongs(state.songs).filter(waits);
  const projects = state.projects.filter(waits);
  brandRelease(label.name, songs, null);
  for (const project of projects) brandRelease(label.name, [], project);
  const text = sentence`${songs.length} unreleased songs and ${projects.length} unreleased projects are ready for ${label.name}. Released history was not changed.`;
  showToast('Metadata Prepared', text, 'success');
  updateUI();
}
