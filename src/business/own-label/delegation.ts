/*
 * Does the week's chores for a label whose owner has delegated them. `lblRunAutonomy` reads the
 * switches in `label.automation` and passes the label to one helper per duty, which changes it in
 * place and logs the outcome. The duties run in a fixed order and share `label.bank`: a renewal
 * fee paid in `extendContracts` is gone by the time `signTheBest` compares an advance with the
 * bank. A renewal that the staff won't touch stays in the inbox.
 */
import { addNewest } from '../../core/add-newest';
import { uniform } from '../../core/chance';
import { showToast, updateUI } from '../../core/page';
import type { LabelAutomation, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { spendFromBank } from './bank';
import { inLuck, lblApplyRenewal, lblArtistWalks } from './contracts';
import { artistNamed, lay } from './inbox';
import { lblMoney, lblNum } from './money-text';
import { lblUniqueMonthlyListeners } from './pages';
import { begin, formatInText, projectOf } from './projects';
import { formatOf, putOut } from './releases';
import { isRosterFull, sign } from './scouting';
import { lblStaff } from './staff';
import { lblLogFeed } from './standing';
import { type LabelFormat, LBL_FORMATS } from './tables.data';

export const AUTOMATION: readonly (readonly [key: keyof LabelAutomation, title: string, text: string])[] = [
  ['master', 'Enable Staff Delegation', 'Master switch for all automatic label duties.'],
  ['autoScout', 'Scout Talent Automatically', 'A&R searches for promising artists every few weeks.'],
  [
    'autoSign',
    'Sign Recommended Artists',
    'A&R may sign strong prospects when budget and roster space allow.',
  ],
  [
    'autoRelease',
    'Artists Release Their Own Music',
    'Signed artists independently record and schedule singles, EPs and albums.',
  ],
  [
    'autoApprove',
    'Approve Finished Projects',
    'Strong finished projects release without waiting for your approval.',
  ],
  ['autoMarketing', 'Run Release Campaigns', 'Marketing staff automatically funds sensible campaigns.'],
  ['autoPlaylist', 'Pitch Playlists & Radio', 'Distribution staff automatically pushes active releases.'],
  ['autoContracts', 'Handle Contract Renewals', 'Operations can renew healthy contracts automatically.'],
];

/**
 * Flips one switch. A key that isn't set yet counts as off, so it turns on.
 */
export function lblToggleAutomation(label: OwnedLabel, key: keyof LabelAutomation): void {
  const isOn = !label.automation[key];
  label.automation[key] = isOn;
  showToast('Delegation Updated', isOn ? 'Staff will handle this duty.' : 'This duty is now manual.', 'info');
  updateUI();
}

/** The week's work of the staff, as far as the player lets them. */
export function lblRunAutonomy(label: OwnedLabel): void {
  // Renewals and signings need more than their switch: without a hired head of operations or of
  // A&R, that duty is skipped.
  const { master, autoRelease, autoApprove, autoContracts, autoSign } = label.automation;
  if (!master) return;
  if (autoRelease) bookSessions(label);
  if (autoApprove) approve(label);
  if (autoContracts && lblStaff(label, 'ops')) extendContracts(label);
  if (autoSign && lblStaff(label, 'anr')) signTheBest(label);
  addNewest('ownedLabel.audienceHistory', {
    week: state.week,
    listeners: lblUniqueMonthlyListeners(label),
    streams: label.roster.reduce((sum, { weeklyStreams }) => sum + weeklyStreams, 0),
  });
}

/** How many weeks an artist rests between two records. */
const restOf = ({ workEthic, perfectionism }: RosterArtist): number =>
  Math.max(1, Math.round(4 - workEthic / 30 + perfectionism / 45));

/**
 * With neither week set, this is the current week. The gap is then 0, below the least rest of 1,
 * so `bookSessions` passes over the artist.
 */
const lastHeardOf = ({ lastReleaseWeek, signedWeek }: RosterArtist): number =>
  lastReleaseWeek || signedWeek || state.week;

const WEEKS_BETWEEN_NOTES = 6;

/** What an artist records next, as far as the bank can pay for it. */
function nextFormat({ bank }: OwnedLabel): LabelFormat | undefined {
  // One draw is held against rising limits, so the shares are the gaps between them: 42% singles,
  // 32% EPs, 16% mixtapes and 10% albums. A draw of 0.8 is a mixtape.
  const luck = uniform(0, 1);
  const wanted = formatOf(luck < 0.42 ? 'single' : luck < 0.74 ? 'ep' : luck < 0.9 ? 'mixtape' : 'album');
  // If the wanted format is too dear, the last affordable one in the table is taken, so the order
  // of `LBL_FORMATS` matters. Undefined means that the bank covers none.
  return wanted.cost <= bank ? wanted : LBL_FORMATS.findLast(({ cost }) => cost <= bank);
}

function bookSessions(label: OwnedLabel): void {
  let waiting = 0;
  for (const artist of label.roster) {
    // A work ethic of 60 and a perfectionism of 45 give a rest of 4 − 2 + 1 = 3 weeks: after a
    // release in week 10, the next session can start in week 13.
    if (projectOf(label, artist.name) || state.week - lastHeardOf(artist) < restOf(artist)) continue;
    const format = nextFormat(label);
    if (!format) {
      waiting += 1;
      continue;
    }
    const project = begin(label, artist, format);
    artist.idleWeeks = 0;
    const title = sentence`${artist.name} started ${formatInText(project)}`;
    lblLogFeed('fa-pen-nib', '#a78bfa', title, 'Staff booked the session.');
  }
  // The default of -99 lets the first note through even in week 1. After a note in week 20, the
  // next can come in week 26.
  if (waiting === 0 || state.week - (label._blockedNoted ?? -99) < WEEKS_BETWEEN_NOTES) return;
  label._blockedNoted = state.week;
  const text =
    waiting === 1
      ? '1 artist ready to record, but the label bank cannot cover studio time.'
      : sentence`${waiting} artists ready to record, but the label bank cannot cover studio time.`;
  lblLogFeed('fa-wallet', '#f59e0b', 'Sessions on hold', text);
}

function approve(label: OwnedLabel): void {
  for (const project of label.projects) {
    if (project.stage !== 'ready') continue;
    const { title, artistName, debutStreams } = putOut(label, project, { byStaff: true });
    // Lower case suits "album" but not "EP", so that one is written out.
    const what = `the finished ${project.format === 'ep' ? 'EP' : project.formatName.toLowerCase()}`;
    const text = sentence`${artistName} released ${what} — ${lblNum(debutStreams)} first week.`;
    lblLogFeed('fa-circle-check', '#4ade80', sentence`Staff approved ${title}`, text);
  }
}

/** Unhappy artists are left to the player. */
const CONTENT = 55;

/**
 * `lblArtistWalks` replaces `label.inbox` with a filtered copy, while this loop goes on over the
 * array it began with. A decision can therefore turn up here after its artist has gone.
 */
function extendContracts(label: OwnedLabel): void {
  for (const decision of label.inbox) {
    if (decision.kind !== 'expiry') continue;
    const artist = artistNamed(label, decision.artist);
    const { fee = 0, odds = 0, years = 3 } = decision;
    if (!artist) {
      lay(label, decision);
      continue;
    }
    // The decision stays in the inbox, so the player can still answer it.
    if (artist.mood < CONTENT || label.bank < fee) continue;
    // The fee is paid before the odds are tried, so a failed renewal costs it, too.
    spendFromBank(label, fee);
    lay(label, decision);
    if (inLuck(odds)) {
      // With no rise of the split, the mood gains 10 instead of 22.
      lblApplyRenewal(artist, years, 0);
      const title = sentence`Operations re-signed ${artist.name}`;
      lblLogFeed('fa-file-signature', '#4ade80', title, sentence`Automatic extension for ${lblMoney(fee)}.`);
    } else {
      lblArtistWalks(label, artist, 'Operations could not close the extension.');
    }
  }
}

const PROMISING = 55;

/** Signs the best artist on the desk, or nobody if that one isn't good or keen enough, or too dear. */
function signTheBest(label: OwnedLabel): void {
  const decision = label.inbox.find(({ kind, list }) => kind === 'shortlist' && list.length > 0);
  if (!decision || isRosterFull(label)) return;
  // The sum ranks them, but each part must reach `PROMISING` by itself. Talent 80 with interest 50
  // (130) beats 65 with 60 (125), then fails on interest, and nobody is signed.
  const [best] = decision.list.toSorted(
    (one, other) => other.talent + other.interest - one.talent - one.interest,
  );
  if (!best || best.talent < PROMISING || best.interest < PROMISING || label.bank < best.advance) return;
  const { name, talent, buzz, interest, advance, split } = best;
  // `spendFromBank` doesn't compare the sum with the bank, so the check above has to come first.
  spendFromBank(label, advance);
  // A buzz of 10,000 gives 2,500 streams a week. Below a buzz of 2,000, the floor of 500 holds.
  const streams = Math.max(500, Math.floor(buzz * 0.25));
  sign(label, best, {
    buzz,
    interest,
    weeklyStreams: streams,
    legacyStreams: streams,
    monthly: Math.max(2_000, buzz),
    mood: 76,
  });
  lay(label, decision);
  const terms = sentence`${talent} talent · ${lblMoney(advance)} advance · ${split}% artist royalty.`;
  lblLogFeed('fa-file-signature', '#4ade80', sentence`A&R signed ${name}`, terms);
}
