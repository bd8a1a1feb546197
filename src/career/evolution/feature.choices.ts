/*
 * Makes up moves in the career section for the testing code: whether one is possible now, what it
 * acts on, what it costs and how to carry it out. Each idea draws its details at random and
 * returns a move, or something falsy when it has none. The game's own function runs only inside
 * `tap`, so building a move starts nothing by itself.
 */
import { albumThatIsOut, type Ideas, songThatIsOut } from '../../../testing/choice';
import { CAREER_BREAKS } from '../../common/career-breaks.data';
import { chance, pick } from '../../core/chance';
import type { BreakStatement, BreakType, ComebackTier } from '../../core/record/career-evolution';
import { VERSIONS } from '../../music/editions/versions';
import { canPlanBreak, ce3ConfirmEarlyReturn, cvtConfirmCareerBreak } from './breaks/break';
import { isBusy } from './breaks/commitments';
import { STATEMENTS } from './breaks/statements.data';
import { campaignPrice, ce3LaunchCatalogCampaign } from './catalog/campaign';
import { CAMPAIGNS, type CampaignId } from './catalog/campaigns.data';
import { COMEBACK_TIERS, cvtLaunchComebackPlan, leadCandidates, ROLLOUTS } from './comeback';
import { AGAIN, ce3CreateRemaster, cvtCreateAnniversaryEdition } from './editions/again';
import { extendAlbum, extensionPrice, releaseAnotherVersion } from './editions/extended';
import { cvtFanCommunityAction, FAN_ACTIVITIES, type FanActivityId } from './fans/community';
import { cvtRegionalCampaign, REGIONAL_CAMPAIGN } from './fans/regional-campaign';
import { cvtEnsureCareerEvolution } from './record';
import { CE_COUNTRIES, CE_REGIONS } from './regions.data';

/**
 * `Object.keys` gives plain strings, so the cast holds only for tables without keys beyond their
 * type.
 */
const keysOf = <Key extends string>(table: Record<Key, unknown>) => Object.keys(table) as Key[];

export const choices: Ideas = {
  'take a break': () => {
    const type: BreakType = pick(keysOf(CAREER_BREAKS))!;
    const statement: BreakStatement = pick(keysOf(STATEMENTS))!;
    // The chance comes last, so it is only drawn when a break can be planned and no commitment is
    // in the way.
    if (!canPlanBreak() || isBusy() || !chance(0.12)) return;
    return { on: type, isOnce: true, tap: () => cvtConfirmCareerBreak(type, statement) };
  },
  'end a break early': () => {
    const { break: pause } = cvtEnsureCareerEvolution();
    return pause.active && chance(0.6) && { on: pause.type, isOnce: true, tap: ce3ConfirmEarlyReturn };
  },
  'come back': () => {
    if (!cvtEnsureCareerEvolution().comebackReady) return;
    const tier: ComebackTier = pick(keysOf(COMEBACK_TIERS))!;
    // Without a candidate, the id falls back to the value that the planner's "No lead record" chip
    // sends.
    const leadSongId = String(pick(leadCandidates())?.id ?? '');
    const [rolloutWeeks] = pick(ROLLOUTS)!;
    const tap = () => cvtLaunchComebackPlan({ tier, leadSongId, rolloutWeeks });
    return { on: tier, price: COMEBACK_TIERS[tier].price, isOnce: true, tap };
  },
  'bring an old song back': () => {
    const song = songThatIsOut();
    const kind: CampaignId = pick(keysOf(CAMPAIGNS))!;
    // The `song!` holds because this function is only handed out on the next line when a song was
    // found.
    const tap = () => ce3LaunchCatalogCampaign(song!.id, kind);
    return song && { on: song.title, price: campaignPrice(kind), isOnce: true, tap };
  },
  'remaster an album': () => {
    const album = chance(0.3) && albumThatIsOut();
    const { price } = AGAIN.remaster;
    return album && { on: album.title, price, isOnce: true, tap: () => ce3CreateRemaster(album.id) };
  },
  'celebrate an album': () => {
    const album = albumThatIsOut();
    const { price } = AGAIN.anniversary;
    return (
      album && { on: album.title, price, isOnce: true, tap: () => cvtCreateAnniversaryEdition(album.id) }
    );
  },
  'extend an album': () => {
    const album = chance(0.3) && albumThatIsOut();
    const kind = pick(['deluxe', 'reissue'] as const);
    // This function is made before the return line checks the album, so it needs its own check to
    // satisfy the types.
    const tap = () => album && extendAlbum(kind, album.id);
    return album && { on: album.title, price: extensionPrice(kind), isOnce: true, tap };
  },
  'make one more version': () => {
    const song = chance(0.3) && songThatIsOut();
    const { type, price } = pick(VERSIONS)!;
    const tap = () => song && releaseAnotherVersion(song.id, type);
    // The spread copies the price, so the entry in `VERSIONS` keeps its own fields. This is the
    // one idea here without `isOnce`.
    return song && { on: song.title, price: { ...price, bookedAs: 'nowhere' }, tap };
  },
  'do something for the fans': () => {
    const id: FanActivityId = pick(keysOf(FAN_ACTIVITIES))!;
    return { on: id, price: FAN_ACTIVITIES[id].price, isOnce: true, tap: () => cvtFanCommunityAction(id) };
  },
  'be heard in one part of the world': () => {
    // A campaign takes a region's id or a country's code through the same argument.
    const where = chance(0.3) ? pick(CE_REGIONS)!.id : pick(CE_COUNTRIES)!.code;
    return { on: where, price: REGIONAL_CAMPAIGN, isOnce: true, tap: () => cvtRegionalCampaign(where) };
  },
};
