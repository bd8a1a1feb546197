import { addNewest } from '../../core/add-newest';
import { formatCompact, formatMoney } from '../../core/format';
import { showToast, updateUI } from '../../core/page';
import type { LabelAutomation, LabelProject, OwnedLabel, RosterArtist } from '../../core/record/own-label';
import { state } from '../../core/state';
import { sentence } from '../../i18n/sentence';
import { inLuck, LIKELY, lblApplyRenewal, lblArtistWalks } from './contracts';
import { bestFormat, isTeamFree, isWorthSigning } from './forecast';
import { artistNamed, lay } from './inbox';
import { lblUniqueMonthlyListeners } from './listeners';
import { fixedCosts } from './money';
import { begin, formatInText, projectOf } from './projects';
import { putOut } from './releases';
import { isRosterFull, sign } from './scouting';
import { lblStaff } from './staff';
import { lblLogFeed } from './standing';

export const AUTOMATION: readonly (readonly [key: keyof LabelAutomation, title: string, text: string])[] = [
  ['master', 'Enable Staff Delegation', 'Master switch for all automatic label duties.'],
  ['autoScout', 'Scout Talent Automatically', 'A&R searches for promising artists every few weeks.'],
  [
    'autoSign',
    'Sign Recommended Artists',
    "A&R signs strong prospects while there's room, the budget allows it and they'd earn more than they cost.",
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

export function lblToggleAutomation(label: OwnedLabel, key: keyof LabelAutomation): void {
  const isOn = !label.automation[key];
  label.automation[key] = isOn;
  showToast('Delegation Updated', isOn ? 'Staff will handle this duty.' : 'This duty is now manual.', 'info');
  updateUI();
}

/** Careful staff keep the costs of half a year in the bank; with the budget approved, those of a whole year. */
const reserve = (label: OwnedLabel): number => fixedCosts(label) * (label.budgetApproved ? 52 : 26);

/** What the staff may spend now. */
const budget = (label: OwnedLabel): number => label.bank - reserve(label);

/** The week's work of the staff, as far as the player lets them. */
export function lblRunAutonomy(label: OwnedLabel): void {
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

const lastHeardOf = ({ lastReleaseWeek, signedWeek }: RosterArtist): number =>
  lastReleaseWeek || signedWeek || state.week;

const WEEKS_BETWEEN_NOTES = 6;

function bookSessions(label: OwnedLabel): void {
  let waiting = 0;
  // The team can't push many records at once, and artists who never get their turn become unhappy.
  const inTurn = label.roster.toSorted((one, other) => lastHeardOf(one) - lastHeardOf(other));
  for (const artist of inTurn) {
    if (projectOf(label, artist.name)) continue;
    if (!isTeamFree(label, artist) || state.week - lastHeardOf(artist) < restOf(artist)) continue;
    const format = bestFormat(label, artist, budget(label));
    if (!format) {
      waiting += 1;
      continue;
    }
    const project = begin(label, artist, format);
    artist.idleWeeks = 0;
    const title = sentence`${artist.name} started ${formatInText(project)}`;
    lblLogFeed('fa-pen-nib', '#a78bfa', title, 'Staff booked the session.');
  }
  if (waiting === 0 || state.week - (label._blockedNoted ?? -99) < WEEKS_BETWEEN_NOTES) return;
  label._blockedNoted = state.week;
  const who =
    waiting === 1 ? '1 artist is ready to record' : sentence`${waiting} artists are ready to record`;
  lblLogFeed(
    'fa-wallet',
    '#f59e0b',
    'Sessions on hold',
    sentence`${who}, but on their budget, your staff don't see a record that would pay for itself.`,
  );
}

/** Weaker records wait some weeks for the player, since releasing them hurts the label's name. */
const WORTH_RELEASING = 40;
const WEEKS_TO_DECIDE = 4;

const waitsForPlayer = ({ quality = 50, readyWeek = 0 }: LabelProject): boolean =>
  quality < WORTH_RELEASING && state.week - readyWeek < WEEKS_TO_DECIDE;

function approve(label: OwnedLabel): void {
  for (const project of label.projects) {
    if (project.stage !== 'ready' || waitsForPlayer(project)) continue;
    const { title, artistName, debutStreams } = putOut(label, project, { byStaff: true });
    const what = `the finished ${project.format === 'ep' ? 'EP' : project.formatName.toLowerCase()}`;
    const text = sentence`${artistName} released ${what} — ${formatCompact(debutStreams)} first week.`;
    lblLogFeed('fa-circle-check', '#4ade80', sentence`Staff approved ${title}`, text);
  }
}

/** Artists who are unhappy, and extensions that are too dear, are left to the player. */
const CONTENT = 55;

function extendContracts(label: OwnedLabel): void {
  for (const decision of label.inbox) {
    if (decision.kind !== 'expiry') continue;
    const artist = artistNamed(label, decision.artist);
    const { fee = 0, odds = 0, years = 3 } = decision;
    if (!artist) {
      lay(label, decision);
      continue;
    }
    if (artist.mood < CONTENT || label.bank < fee || odds < LIKELY) continue;
    label.bank -= fee;
    lay(label, decision);
    if (inLuck(odds)) {
      lblApplyRenewal(artist, years, 0, fee);
      const title = sentence`Operations re-signed ${artist.name}`;
      lblLogFeed(
        'fa-file-signature',
        '#4ade80',
        title,
        sentence`Automatic extension for ${formatMoney(fee)}.`,
      );
    } else {
      lblArtistWalks(label, artist, 'Operations could not close the extension.');
    }
  }
}

/** An artist has to earn their advance back, so the staff only sign with three times as much on top of their reserve. */
const CUSHION = 3;
/** Without any artist, a label earns nothing new, so waiting would be worse. */
const LAST_CUSHION = 0.2;
const PROMISING = 55;

/** Whether the label could pay this advance and still has plenty for records. */
export const isSafeAdvance = (label: OwnedLabel, advance: number): boolean =>
  budget(label) >= advance * (1 + (label.roster.length > 0 ? CUSHION : LAST_CUSHION));

function signTheBest(label: OwnedLabel): void {
  const decision = label.inbox.find(({ kind, list }) => kind === 'shortlist' && list.length > 0);
  if (!decision || isRosterFull(label)) return;
  const strong = decision.list.filter(
    ({ talent, interest, advance }) =>
      talent >= PROMISING && interest >= PROMISING && isSafeAdvance(label, advance),
  );
  const best = strong.toSorted((one, other) => other.talent + other.interest - one.talent - one.interest)[0];
  if (!best || !isWorthSigning(label, best)) return;
  const { name, talent, buzz, interest, advance, split } = best;
  label.bank -= advance;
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
  const terms = sentence`${talent} talent · ${formatMoney(advance)} advance · ${split}% artist royalty.`;
  lblLogFeed('fa-file-signature', '#4ade80', sentence`A&R signed ${name}`, terms);
}
