/*
 * Checks what the player's own label does for the player's music: paying for hype ahead of a
 * release, running campaigns, and writing its name into the credits. Most tests build a career
 * through owner, call one or two services and then read the songs and the bank, which the services
 * change in place. Amounts are exact, so a change to a price or a limit shows up here first. The
 * last tests cover how a credit is put together and that later changes to the label leave it
 * alone.
 */
import { expect, test } from 'vitest';
import { career, project, song, useCareer } from '../../../testing/careers';
import { type OwnedLabel, ownLabelDefaults } from '../../core/record/own-label';
import type { Project } from '../../core/record/project';
import type { Song } from '../../core/record/song';
import { noStreams } from '../../core/record/streams';
import { state } from '../../core/state';
import {
  brandRelease,
  cvtStampReleaseLabel,
  labelNow,
  releaseLabelOf,
} from '../../music/catalog/release-label';
import { lblApplyCampaignPlatformMix, lblBoostWeeklyStreams } from '../../sim/model/label-campaign';
import { lblEnsure } from './ensure';
import {
  cvtFundOwnedPreReleaseCatalog,
  lblApplyOwnedLabelToCatalog,
  lblAutoMarketPlayerRelease,
  lblFundPlayerPreRelease,
  lblLaunchCatalogCampaign,
  lblTogglePlayerCampaignPlatform,
} from './services';

/**
 * The given fields come last, so a test can replace the status too, as those for delisted and
 * scrapped songs do.
 */
const ahead = (fields: Partial<Song> = {}) => song({ status: 'unreleased', ...fields });

/**
 * Puts a career in week 100 into the shared state with a label named Undertow. The fields are
 * spread after the bank and the name, so they can override both. With signed set, the player is
 * also under contract to another label, Harbor.
 */
function owner(bank: number, songs: Song[], fields: Partial<OwnedLabel> = {}, signed = false): OwnedLabel {
  const next = career({
    week: 100,
    songs,
    ownedLabel: { ...ownLabelDefaults(), name: 'Undertow', bank, ...fields },
  });
  if (signed) Object.assign(next.label, { signed: true, name: 'Harbor' });
  useCareer(next);
  // Must come after useCareer, since it works on the career in use. The tests change the bank on
  // the object returned here and expect the services to see it.
  return lblEnsure()!;
}

test('the label fills up the hype of what waits, as far as its bank goes', () => {
  // Hype is filled up to 10,000. The first song lacks 1,000 but the bank has only 500, so it ends
  // at 9,500 and isn't marked as funded. The second lacks nothing and is marked without costing
  // anything.
  const [short, full] = [ahead({ promotionBudget: 9_000 }), ahead({ promotionBudget: 10_000 })];
  const label = owner(500, [short, full]);
  expect(lblFundPlayerPreRelease([short, full])).toBe(500);
  expect([short.promotionBudget, short._ownedLabelPreReleaseFunded]).toEqual([9_500, undefined]);
  expect([full._ownedLabelPreReleaseFunded, label.bank]).toEqual([true, 0]);
  label.bank = 2_000;
  // With money again, the first call pays the missing 500 and the second pays 0, so repeated calls
  // don't charge twice.
  expect([lblFundPlayerPreRelease([short]), lblFundPlayerPreRelease([short])]).toEqual([500, 0]);
});

test("nothing is paid for songs that won't come out, or may vanish with an unfinished album", () => {
  const gone = [
    ahead({ status: 'delisted' }),
    ahead({ mateApprovalStatus: 'rejected' }),
    ahead({ autoMusicPending: true }),
  ];
  // The bank could pay for all three in full, so the 0 comes from the state of the songs and not
  // from a lack of money.
  const label = owner(100_000, gone);
  expect([cvtFundOwnedPreReleaseCatalog(), label.bank]).toEqual([0, 100_000]);
});

test('what was scrapped after a leak gets hype and the label’s name, because it can still come out', () => {
  const leaked = ahead({ status: 'scrapped' });
  const label = owner(100_000, [leaked]);
  expect(cvtFundOwnedPreReleaseCatalog()).toBe(10_000);
  lblApplyOwnedLabelToCatalog(label);
  expect(releaseLabelOf(leaked)).toBe('Undertow');
});

// The first row wants global but ends with major, which takes 50,000 of the 60,000. In the second,
// 2,500 is exactly enough for organic and leaves 0. One dollar less buys no campaign and the bank
// stays untouched.
test.each([
  [60_000, 'global', 'major', 10_000],
  [2_500, 'major', 'organic', 0],
  [2_499, 'major', undefined, 2_499],
])('with $%d the label runs the best campaign it can pay', (bank, wanted, level, left) => {
  const single = ahead();
  const label = owner(bank, [single]);
  label.playerServices.level = wanted;
  lblAutoMarketPlayerRelease([single]);
  expect([single.labelCampaign?.level, label.bank]).toEqual([level, left]);
  // This holds in all the rows, so the song gets the label's name even when no campaign could be
  // paid.
  expect(releaseLabelOf(single)).toBe('Undertow');
});

test('a song that a label mate leads gets a campaign with its album, but no hype ahead of it', () => {
  // Both belong to album 5, but only the first is the player's own lead, so hype is paid once:
  // 10,000 and not 20,000.
  const tracks = [ahead({ project: 5 }), ahead({ project: 5, isFeature: true })];
  const label = owner(100_000, tracks);
  expect(lblFundPlayerPreRelease(tracks)).toBe(10_000);
  expect(lblAutoMarketPlayerRelease(tracks, project({ id: 5 }))).toBe(12_960);
  expect(tracks.map(releaseLabelOf)).toEqual(['Undertow', 'Undertow']);
  // 100,000 less 10,000 for hype and 12,960 for the campaign.
  expect(label.bank).toBe(77_040);
});

test('what an album only shows is neither paid for nor branded', () => {
  const label = owner(1_000_000, []);
  // Neither song carries the album's id in its project field, so the album lists them without
  // owning them. With a million in the bank, money can't be the reason for the 0.
  expect(lblAutoMarketPlayerRelease([ahead(), ahead()], project())).toBe(0);
  expect(label.bank).toBe(1_000_000);
});

test('a campaign counts once a week, for as long as it was paid', () => {
  const single = ahead();
  // Exactly the price of one campaign at the default level, as the later test with a million in
  // the bank confirms.
  owner(12_000, [single]);
  lblAutoMarketPlayerRelease([single]);
  const first = lblBoostWeeklyStreams(single, 1_000);
  expect(first).toBeCloseTo(1_000 * (1 + 0.12 + 0.005 + 0.065));
  // The second call in the same week returns the first result of about 1,190, although it is given
  // 9,000 streams. A repeated call therefore can't raise the count.
  expect(lblBoostWeeklyStreams(single, 9_000)).toBe(first);
  // The week has to move on before each call, or the result of the current week would simply come
  // back.
  const weeks = Array.from({ length: 7 }, () => {
    state.week += 1;
    return lblBoostWeeklyStreams(single, 1_000) > 1_000;
  });
  // Five more boosted weeks after the first make six in all; from the seventh on the streams stay
  // at 1,000.
  expect(weeks).toEqual([true, true, true, true, true, false, false]);
  expect(single.labelCampaign?.status).toBe('completed');
});

test('a campaign moves listeners to its services and loses none', () => {
  const single = ahead();
  const label = owner(12_000, [single]);
  // Switches four services off, which leaves Spotify and Apple as destinations.
  for (const service of ['tidal', 'soundcloud', 'youtube', 'pulse'])
    lblTogglePlayerCampaignPlatform(label, service);
  lblTogglePlayerCampaignPlatform(label, 'spotify');
  // Spotify has just been switched off, so Apple is the last one left and can't be removed. The
  // next line brings Spotify back for the campaign.
  expect(() => lblTogglePlayerCampaignPlatform(label, 'apple')).toThrow('at least one destination');
  lblTogglePlayerCampaignPlatform(label, 'spotify');
  lblAutoMarketPlayerRelease([single]);
  const split = { ...noStreams(), spotify: 46, apple: 24, tidal: 10, soundcloud: 12, pulse: 8 };
  lblApplyCampaignPlatformMix(single, split);
  // Both sides add up to 100. Spotify gains 4 and Apple 1, and those 5 come from Tidal with 2,
  // SoundCloud with 2 and Pulse with 1. YouTube had nothing to give and stays at 0 instead of
  // going negative.
  expect(split).toEqual({ spotify: 50, apple: 25, tidal: 8, soundcloud: 10, youtube: 0, pulse: 7 });
});

test('a campaign that the bank refuses changes no credits', () => {
  const old = song({ releaseLabelName: 'Harbor', releaseLabelLocked: true });
  const label = owner(10, [old]);
  // The price is checked before the credits are touched, so a refusal leaves Harbor in place
  // although that song could be rebranded.
  expect(() => lblLaunchCatalogCampaign(label, 'song', old.id, undefined)).toThrow('cannot afford');
  expect(releaseLabelOf(old)).toBe('Harbor');
  label.bank = 1e6;
  lblLaunchCatalogCampaign(label, 'song', old.id, undefined);
  // A second launch that doesn't name the running campaign costs nothing: the bank falls by 12,000
  // once, to 988,000.
  lblLaunchCatalogCampaign(label, 'song', old.id, undefined);
  expect(releaseLabelOf(old)).toBe('Undertow · distributed by Harbor');
  expect(label.bank).toBe(988_000);
  // The same again, for the full price.
  lblLaunchCatalogCampaign(label, 'song', old.id, old.labelCampaign!.id);
  expect(label.bank).toBe(976_000);
});

test('a release keeps the label it came out on', () => {
  const [early, late] = [song(), song()];
  const label = owner(0, [early, late], {}, true);
  const artistOf = [labelNow()];
  // Stamped while the player is signed to Harbor, so the credit names both labels. The contract
  // then ends and the label is renamed before the second song is stamped.
  cvtStampReleaseLabel(early);
  Object.assign(state.label, { signed: false, name: 'Independent' });
  label.name = 'Overtow';
  artistOf.push(labelNow());
  cvtStampReleaseLabel(late);
  // Without a label of their own and without a contract, labelNow falls back to the name in
  // state.label. The two stamped songs keep their credits, and the unstamped one follows the
  // current state.
  state.ownedLabel = null;
  expect([...artistOf, labelNow()]).toEqual(['Harbor', 'Overtow', 'Independent']);
  expect([early, late, song({ status: 'unreleased' })].map(releaseLabelOf)).toEqual([
    'Undertow · distributed by Harbor',
    'Overtow',
    'Independent',
  ]);
});

// The album's own record decides, not the contract of the moment. The first case credits Harbor
// though nobody is signed, and the second leaves Harbor out though the player is signed. The third
// starts from a credit that already names both and must not gain a second "distributed by".
test.each<[string, Partial<Project>, boolean, string]>([
  ['for another label', { albumMeta: { label: 'Harbor' } }, false, 'Undertow · distributed by Harbor'],
  ['for the own label', { labelId: 'own', albumMeta: { label: 'Independent' } }, true, 'Undertow'],
  [
    'as an edition of an album with both',
    { albumMeta: { label: 'Undertow · distributed by Harbor' } },
    false,
    'Undertow · distributed by Harbor',
  ],
])('an album made %s says so everywhere', (_how, fields, signed, credit) => {
  const album = project(fields);
  const label = owner(0, [], {}, signed);
  brandRelease(label.name, [], album);
  expect(album).toMatchObject({
    labelOwned: true,
    releaseLabelDisplay: credit,
    albumMeta: { label: credit },
  });
  // A set drops repeats, so this passes only if there is at least one platform and they all carry
  // the same credit.
  expect(new Set(Object.values(album.platformLabels!))).toEqual(new Set([credit]));
});
