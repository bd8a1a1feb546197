/*
 * Settles one week of the player's own label. Streams come first, royalties are worked out from
 * them, and the ledger turns those into the change of the bank. Departures, staff growth,
 * reputation, department work, heat and contracts follow, and several of them read the new bank
 * balance and this week's streams, so the order matters. Everything works directly on the one
 * label record, and what needs the player's answer is put into its inbox as a card.
 */
import { addNewest } from '../../core/add-newest';
import { chance, pick, uniform } from '../../core/chance';
import { sumOf } from '../../core/numbers';
import { showToast } from '../../core/page';
import type { OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { getLevelCeilings } from '../../sim/model/level-ceilings';
import { lblArtistWalks, lblWeeksLeft } from './contracts';
import { lblRunAutonomy } from './delegation';
import { lblEnsure } from './ensure';
import { artistNamed, HUSH_MONEY, lblQueueDecision, matchFee } from './inbox';
import { lblRoyaltyWeek, lblWeeklyLedger, STANDARD_SPLIT } from './money';
import { lblMoney, lblNum } from './money-text';
import { lblAdvanceProject } from './projects';
import { chartSyncs, playRelease } from './releases';
import { expiryOf, inWeeksLeft, offerRenewal } from './roster';
import { cvtRefreshAnrScout, scoutNowAndThen } from './scouting';
import { cvtFundOwnedPreReleaseCatalog } from './services';
import { lblSkill, lblStaff, staffOf } from './staff';
import { lblGainXp, lblLogFeed, lblStaffCap, moveReputation, vibeOf } from './standing';
import { upgradeLevel } from './upgrades';

/** The label's week. It goes on during a break, because others do the work. */
export function processLabelEconomics(): void {
  const label = lblEnsure();
  if (!label) return;
  // The books are closed before the delegated work runs, so a project started there is not in this
  // week's `net`.
  baseWeek(label);
  lblRunAutonomy(label);
  try {
    // A failure here is only logged, so that the catalogue step below still runs.
    cvtRefreshAnrScout();
  } catch (error) {
    console.error('[A&R REFRESH]', error);
  }
  cvtFundOwnedPreReleaseCatalog();
}

function baseWeek(label: OwnedLabel): void {
  // Sets this week's streams of the releases, which `listen` adds up per artist.
  for (const release of label.releases) playRelease(label, release);
  chartSyncs(label.releases, label);
  listen(label);
  const royalties = lblRoyaltyWeek(label, true);
  for (const project of label.projects) {
    // A finished project waits here until it is released.
    if (project.stage !== 'ready') lblAdvanceProject(label, project);
  }

  const { share: rev, pay, over, mkt, tax, net } = lblWeeklyLedger(label, royalties);
  // This can take the bank below zero. `learn` and `moveStanding` look at it afterwards.
  label.bank += net;
  // The lifetime figure counts the gross, while `rev` in the history is only the label's share.
  label.lifetimeRev += royalties.gross;
  label.taxPaid += tax;
  addNewest('ownedLabel.history', { week: state.week, rev, costs: pay + over + mkt + tax, net });

  // They leave after the ledger is done, so their last week is still accounted for.
  for (const artist of royalties.departures) {
    const reason = 'Their advance was fully recouped, completing their label obligation.';
    lblArtistWalks(label, artist, reason, true);
  }
  tellOfDepartures(royalties.departures);
  learn(label);
  moveStanding(label, royalties.gross);
  departmentsWork(label);
  if (state.label.signed) heatUp(label);
  else coolDown(label);
  // A copy, because an artist whose contract has ended is taken off the roster on the way.
  for (const artist of [...label.roster]) watchContract(label, artist);
  dispute(label);
}

function tellOfDepartures(artists: readonly RosterArtist[]): void {
  if (artists.length === 0) return;
  const names = artists.map(({ name }) => name).join(', ');
  const text =
    artists.length === 1
      ? sentence`${names} has completed the deal and left the active roster.`
      : sentence`${names} have completed the deal and left the active roster.`;
  showToast('Advance Recouped', text);
}

/** People play the artists: what they brought with them fades, what the label released takes its place. */
function listen(label: OwnedLabel): void {
  // The level at which an artist's weekly streams begin to flatten, not a hard limit.
  const cap = 4 * getLevelCeilings().streamPerSong;
  // Mood lost per week: 1.2 without an operations head, 0.6 at skill 50, and never less than 0.15.
  const decay = Math.max(0.15, 1.2 - lblSkill(label, 'ops') * 0.012);
  // The weekly chance of a talent point: 0.06 per upgrade level, so 0.6 at level 10.
  const develop = upgradeLevel(label, 'develop') * 0.06;
  const atWork = new Set(label.projects.map(({ artistName }) => artistName));
  for (const artist of label.roster) {
    const releases = label.releases.filter(({ artistName }) => artistName === artist.name);
    const played = sumOf(releases, ({ weeklyStreams }) => weeklyStreams);
    // Null means no release at all. Releases that nobody plays give 0, which ends the legacy
    // streams at once.
    fadeLegacy(artist, releases.length > 0 ? played : null);
    const streams = Math.max(0, artist.legacyStreams + played);
    // Above the cap only the logarithm counts: ten times the cap becomes 1.4 times the cap.
    artist.weeklyStreams = streams > cap ? Math.floor(cap * (1 + Math.log10(streams / cap) * 0.4)) : streams;
    artist.totalStreams += artist.weeklyStreams;
    artist.monthlyStreams = Math.floor(artist.weeklyStreams * 4.3);
    const heard = 0.45 * sumOf(releases, ({ totalStreams }) => totalStreams) + 1.2 * artist.legacyStreams;
    // Listeners follow from monthly streams at about three plays each: 100,000 a week are 430,000
    // a month, or roughly 134,000 listeners. The second figure holds back artists whom few have
    // heard so far, but not below 2,000.
    artist.monthly = Math.floor(Math.min(artist.monthlyStreams / uniform(2.9, 3.5), Math.max(2_000, heard)));
    const isBusy = atWork.has(artist.name);
    const bored = artist.idleWeeks > 8 && !isBusy ? 0.9 : 0;
    // An artist in the studio with 150,000 plays and a decay of 0.6 gains 0.7. One who has been
    // idle for nine weeks without plays loses 1.5.
    const mood = artist.mood - decay - bored + (played > 100_000 ? 0.8 : 0) + (isBusy ? 0.5 : 0);
    artist.mood = Math.min(100, Math.max(0, mood));
    if (artist.talent < 99 && chance(develop)) artist.talent += 1;
  }
}

/** `played` is null for artists without a release. */
function fadeLegacy(artist: RosterArtist, played: number | null): void {
  // Falls from 1 in the week of signing to 0 a year later. Without a signing week the artist
  // counts as signed now.
  const fade = Math.max(0, 1 - (state.week - (artist.signedWeek || state.week)) / 52);
  if (played === null) {
    // Keeps 94% in the week of signing, but only about 52% per week once a year has passed.
    artist.legacyStreams = Math.floor(artist.legacyStreams * 0.94 * (0.55 + fade * 0.45));
    artist.idleWeeks += 1;
    return;
  }
  const kept = Math.floor(artist.legacyStreams * (0.9 + 0.06 * fade));
  // Legacy streams may not exceed a falling share of the real ones: after 26 weeks, 100,000 plays
  // allow at most 40,000. After a year nothing is left.
  artist.legacyStreams = Math.min(kept, Math.floor(played * 0.8 * fade));
  artist.idleWeeks = 0;
}

/** The heads grow up to what the player's management allows, and sink to it if they were better. */
function learn(label: OwnedLabel): void {
  const cap = lblStaffCap();
  for (const head of staffOf(label)) {
    if (head.skill < cap) {
      // Growth comes in about every second week. A negative value counts as none, so this branch
      // never lowers a skill.
      if (chance(0.5)) head.skill = Math.min(cap, head.skill + Math.max(0, head.growth));
    } else {
      head.skill = Math.max(cap, head.skill - 0.2);
    }
    // Keeps one decimal, so that steps such as 0.2 leave no trail of rounding errors.
    head.skill = Math.round(head.skill * 10) / 10;
    if (label.bank < 0) head.loyalty = Math.max(0, head.loyalty - 3);
  }
}

function moveStanding(label: OwnedLabel, gross: number): void {
  const { bank, roster } = label;
  // With exactly zero in the bank, or money but no artists, reputation stays where it is.
  // Experience is still earned below.
  if (bank > 0 && roster.length > 0) {
    const mood = roster.reduce((sum, artist) => sum + artist.mood, 0) / roster.length;
    const press = 1 + lblSkill(label, 'pr') * 0.008;
    // A mood of 55 is neutral. At 80, with no press head and a factor of 1 from the vibe,
    // reputation rises by 0.1. Below 55 it falls, and a press head makes that stronger too.
    moveReputation(label, ((mood - 55) / 100) * 0.4 * vibeOf(label).reputation * press);
  } else if (bank < 0) {
    moveReputation(label, -0.6);
  }
  // One point per 40,000 gross, rounded down: 100,000 gives 2.
  lblGainXp(label, Math.floor(gross / 40_000));
}

const WEEKS_BETWEEN_BUDGETS = 8;

function departmentsWork(label: OwnedLabel): void {
  scoutNowAndThen(label);
  if (label.automation.master && label.automation.autoPlaylist) pitch(label);

  const pr = lblStaff(label, 'pr');
  if (pr && chance(0.3)) {
    // A head with skill 50 brings 0.6.
    moveReputation(label, pr.skill * 0.012);
    const text = sentence`${pr.name} landed a feature. Prestige nudged up.`;
    lblLogFeed('fa-newspaper', '#60a5fa', 'Press coverage', text);
  }

  const finance = lblStaff(label, 'finance');
  // A proposal that is still unanswered when the next one is due takes its place, so two never lie
  // side by side.
  if (finance && state.week % WEEKS_BETWEEN_BUDGETS === 0 && !isOnDesk(label, 'budget')) {
    lblQueueDecision({
      kind: 'budget',
      icon: 'fa-chart-pie',
      color: '#f59e0b',
      title: 'Quarterly Budget',
      blurb: sentence`${finance.name} has a proposal.`,
      body: sentence`${finance.name} wants to restructure the spend: trim marketing, hold payroll, and push the surplus into the bank. It protects the balance sheet but slows stream growth. Your call.`,
      optA: 'Approve the plan',
      optB: 'I will steer it',
    });
  }
}

const isOnDesk = (label: OwnedLabel, kind: string): boolean => label.inbox.some((card) => card.kind === kind);

/** Distribution offers a release to playlists and radio. What that brings only lasts this week. */
function pitch(label: OwnedLabel): void {
  const head = lblStaff(label, 'dist');
  const release = head && chance(0.55) ? pick(label.releases) : undefined;
  if (!head || !release) return;
  const { title } = release;
  // Skill 60 and network level 3 give 0.12 + 0.42 + 0.12 = 0.66. Even the best keep a risk of 8%.
  const odds = Math.min(0.92, 0.12 + head.skill * 0.007 + upgradeLevel(label, 'network') * 0.04);
  if (!chance(odds)) {
    const text = sentence`${head.name} pitched "${title}" and was passed over.`;
    lblLogFeed('fa-tower-broadcast', '#94a3b8', 'Submission rejected', text);
    return;
  }
  // A release with 10,000 streams gains between 8,500 and 17,500. The fixed 5,000 makes a
  // placement worthwhile for small ones.
  const lift = Math.floor(release.weeklyStreams * uniform(0.35, 1.25)) + 5_000;
  // Royalties were worked out earlier in the week, so this lift is not in them.
  release.weeklyStreams += lift;
  const artist = artistNamed(label, release.artistName);
  // The release can outlast its artist's contract. For those still here, the lift counts when
  // `dispute` looks for stars.
  if (artist) artist.weeklyStreams += lift;
  const text = sentence`${head.name} placed "${title}" — ${lblNum(lift)} extra weekly streams.`;
  lblLogFeed('fa-tower-broadcast', '#4ade80', 'Playlist add', text);
}

/** A label of one's own is a secret from the one that the player is signed to. */
function heatUp(label: OwnedLabel): void {
  // Four artists add 3.2 a week without a legal head. Skill 60 takes off 3.6, and the heat sinks
  // by 0.4.
  const rise = 2.2 + 0.25 * label.roster.length - lblSkill(label, 'legal') * 0.06;
  label.heat = Math.min(100, Math.max(0, label.heat + rise));
  const { name, relationship, trust } = state.label;
  if (label.heat >= 100) {
    // Back below the 60 at which reporters start to ask, so exposure is not followed by a card at
    // once.
    label.heat = 55;
    state.label.relationship = Math.max(0, relationship - 12);
    // A contract that keeps no trust is left without one.
    if (trust !== undefined) state.label.trust = Math.max(0, trust - 10);
    lblLogFeed('fa-fire', '#fb7185', 'Exposed', sentence`${name} learned about your ownership stake.`);
    showToast('Parent Label Upset', sentence`${name} found out about your side business.`);
  } else if (label.heat > 60 && chance(0.25) && !isOnDesk(label, 'heat')) {
    const price = lblMoney(HUSH_MONEY);
    lblQueueDecision({
      kind: 'heat',
      icon: 'fa-fire',
      color: '#fb7185',
      title: 'A Reporter Is Asking',
      blurb: 'Someone is digging into your ownership.',
      body: sentence`A trade journalist has been calling around about your stake in ${label.name}. Counsel says it can be made to go away for ${price}.`,
      optA: sentence`Pay ${price}`,
      optB: 'Let it run',
    });
  }
}

/** Without another label there is no secret, and nothing left to ask about. */
function coolDown(label: OwnedLabel): void {
  label.heat = Math.max(0, label.heat - 4);
  // An open question from a reporter would otherwise still ask for money over a secret that no
  // longer exists.
  label.inbox = label.inbox.filter(({ kind }) => kind !== 'heat');
}

const HALF_A_YEAR = 26;
const LAST_WEEKS = 8;

function watchContract(label: OwnedLabel, artist: RosterArtist): void {
  const { name, contractYears } = artist;
  const left = lblWeeksLeft(artist);
  if (left === 0) {
    lblArtistWalks(label, artist, 'Their contract ran out and was not renewed.');
    return;
  }
  // An exact match, so the note appears in one week and not in every week after it.
  if (left === HALF_A_YEAR) {
    const text = sentence`Half a year left on a ${contractYears}-year contract.`;
    lblLogFeed('fa-hourglass-half', '#f59e0b', sentence`${name}'s deal is running out`, text);
  }
  // From eight weeks before the end an offer is made, unless one for this artist is already open.
  if (left > LAST_WEEKS || expiryOf(label, name)) return;
  const about = sentence`${name} comes off a ${contractYears}-year deal in ${inWeeksLeft(artist)}. Their camp is listening to offers.`;
  offerRenewal(label, artist, sentence`${name}'s Contract Ends`, about);
}

function dispute(label: OwnedLabel): void {
  const artist = chance(0.18) ? pick(label.roster) : undefined;
  // One open card per artist, of whatever kind, so that two demands cannot contradict each other.
  if (!artist || label.inbox.some((card) => card.artist === artist.name)) return;
  const { name, split, mood, weeklyStreams } = artist;
  // Tested first: an unhappy star asks for a better split and draws no rival offer that week.
  if (mood < 45) {
    lblQueueDecision({
      kind: 'raise',
      artist: name,
      icon: 'fa-handshake',
      color: '#f59e0b',
      title: sentence`${name} Wants More`,
      blurb: 'Renegotiation request on the table.',
      body: sentence`${name} is unhappy with a ${split || STANDARD_SPLIT}% split and wants five points more. Their manager says they will not deliver another record otherwise.`,
      optA: 'Give them 5%',
      optB: 'Hold the line',
    });
  } else if (weeklyStreams > 250_000 && chance(0.4)) {
    // Worked out once and stored on the card, so the text and the card name the same sum.
    const fee = matchFee(artist);
    lblQueueDecision({
      kind: 'poach',
      artist: name,
      icon: 'fa-user-minus',
      color: '#c084fc',
      title: sentence`Rival Offer for ${name}`,
      blurb: 'Another label is circling.',
      body: sentence`A competing label has made ${name} a buyout offer. You can match it for ${lblMoney(fee)} or let them walk.`,
      fee,
      optA: 'Match the offer',
      optB: 'Let them go',
    });
  }
}
