/*
 * Finds prospects for the label and turns an accepted offer into a place on the roster.
 * `freshScoutList` rolls the prospects, and `report` puts them into the single open 'shortlist'
 * decision of the inbox. Two callers trigger a report: the occasional find, which leaves an open
 * list alone, and the automated weekly one, which replaces it. Signing then works on that
 * decision: it checks room and money, rolls for the artist's consent, pays, and hands the prospect
 * to `sign`, which builds the roster entry.
 */
import { AGE_YEAR } from '../../core/calendar';
import { chance, shuffled, uniform, whole } from '../../core/chance';
import { CHART_DATA } from '../../core/chart-world';
import { within } from '../../core/numbers';
import { showToast, updateUI } from '../../core/page';
import type {
  LabelDecision,
  LabelStaff,
  OwnedLabel,
  RosterArtist,
  ShortlistProspect,
} from '../../core/record/own-label';
import { Refusal, refuseUnread } from '../../core/refusal';
import { state } from '../../core/state';
import { MASTER_GENRES, usualGenre } from '../../data/genres';
import { sentence } from '../../i18n/sentence';
import { stockFace } from '../../world/artists/faces';
import { FAKE_ARTISTS } from '../../world/artists/pool';
import { npcGenre } from '../../world/artists/profile';
import { checkBank, spendFromBank } from './bank';
import { inLuck, lblRollContractYears } from './contracts';
import { decisionWith, lay, lblQueueDecision } from './inbox';
import { lblMoney } from './money-text';
import { lblStaff } from './staff';
import { lblGainMgmt, lblGainXp, lblLogFeed, lblTier, moveReputation } from './standing';
import { _lblBio } from './titles';

/** Artists whom the head of A&R could bring in. They play what the world knows them for. */
export function freshScoutList(label: OwnedLabel, { skill }: Pick<LabelStaff, 'skill'>): ShortlistProspect[] {
  // Names are compared in lower case, so a different spelling of capitals does not bring a signed
  // artist back as a prospect.
  const signed = new Set(label.roster.map(({ name }) => name.toLowerCase()));
  const free = FAKE_ARTISTS.filter((name) => !signed.has(name.toLowerCase()));
  // Faces from the chart world, keyed by the exact name. Whoever has no picture there gets a stock
  // face below.
  const faces = new Map(CHART_DATA.artists.map(({ name, pic, img }) => [name, img || pic]));
  // A better scout finds more names: skill 29 gives 3, skill 75 gives 5. The list is shorter when
  // fewer artists are free.
  return shuffled(free)
    .slice(0, 3 + Math.floor(skill / 30))
    .map((name) => {
      // Skill moves the middle of the range and luck moves up to 17 points around it. Skill 50
      // gives 18 + 31 = 49, so talents from 32 to about 66, held between 10 and 99.
      const talent = within(10, Math.floor(18 + 0.62 * skill + uniform(-17, 17)), 99);
      // The power makes buzz grow much faster than talent: twice the talent means about five times
      // the buzz. Talent 50 gives roughly 9,800 before the random factor.
      const buzz = Math.floor(talent ** 2.35 * uniform(0.4, 1.4));
      // Price follows both figures: talent 50 with buzz 10,000 asks 400,000 + 1,100,000 + 60,000 =
      // 1,560,000. Interest follows the label instead: reputation 40 and skill 60 give 22 + 28 +
      // 15 = 65 before the random part, and 95 is the most, so an offer keeps some risk.
      return {
        name,
        talent,
        buzz,
        genre: mainGenre(name),
        img: faces.get(name) || stockFace(name),
        advance: Math.floor(400_000 + 22_000 * talent + 6 * buzz),
        split: talent >= 80 ? 28 : talent >= 60 ? 22 : talent >= 40 ? 18 : 14,
        years: lblRollContractYears(talent),
        interest: Math.min(
          95,
          22 + Math.floor(0.7 * label.reputation) + Math.floor(0.25 * skill) + whole(0, 19),
        ),
      };
    });
}

/** A contract names one genre, also for those whom others know for "Pop/R&B" or for "Rap". */
const mainGenre = (name: string): string =>
  npcGenre(name)
    .split('/')
    .map(usualGenre)
    .find((genre) => MASTER_GENRES.includes(genre)) ?? 'Hip-Hop';

/**
 * Uses "at least" and not "equal", so a roster that is larger than the current tier allows also
 * counts as full.
 */
export const isRosterFull = ({ roster, reputation }: OwnedLabel): boolean =>
  roster.length >= lblTier(reputation).maxRoster;

const shortlistOf = (label: OwnedLabel): LabelDecision | undefined =>
  label.inbox.find(({ kind }) => kind === 'shortlist');

/** Lays a new report on the desk, or renews the one that lies there. */
function report(label: OwnedLabel, scout: LabelStaff, blurb: (found: number) => string): boolean {
  // An empty result returns before the inbox is touched, so a list that is already open survives.
  const list = freshScoutList(label, scout);
  if (list.length === 0) return false;
  const about = {
    title: 'A&R Shortlist',
    blurb: blurb(list.length),
    scout: scout.name,
    list,
    scoutedWeek: state.week,
  };
  // Renewing writes into the same decision object, so its id stays valid for a screen that has it
  // open. The old prospects go, together with any interest they lost through refused offers.
  const open = shortlistOf(label);
  if (open) Object.assign(open, about);
  else lblQueueDecision({ kind: 'shortlist', icon: 'fa-magnifying-glass', color: '#4ade80', ...about });
  return true;
}

/** Without delegated scouting, the head of A&R still finds somebody now and then. */
export function scoutNowAndThen(label: OwnedLabel): void {
  // The chance is rolled last, after the head, the free place and the empty desk are confirmed. A
  // list that still lies open is never replaced from here.
  const scout = lblStaff(label, 'anr');
  if (!scout || isRosterFull(label) || shortlistOf(label) || !chance(0.45)) return;
  report(label, scout, (found) => sentence`${scout.name} found ${found} names.`);
}

/** Once a week, the head of A&R brings a new report. */
export function cvtRefreshAnrScout(): boolean {
  const label = state.ownedLabel;
  // Both switches are needed: the master one and the one for scouting.
  if (!label?.automation.master || !label.automation.autoScout) return false;
  const scout = lblStaff(label, 'anr');
  if (!scout || isRosterFull(label) || label._lastScoutRefreshWeek === state.week) return false;
  // The week is stamped only after a list has really been laid down. A search that found nobody
  // can therefore be tried again in the same week.
  if (!report(label, scout, (found) => sentence`${scout.name} found ${found} names this week.`)) return false;
  label._lastScoutRefreshWeek = state.week;
  return true;
}

/**
 * Refusals lower interest in steps down to this floor: 50, 35, 20, 5.
 */
const LEAST_INTEREST = 5;

/** Offers a contract. `interest` is what the player saw, so that a double tap asks once. */
export function lblSignFromShortlist(label: OwnedLabel, id: string, name: string, interest: number): void {
  const decision = decisionWith(label, id);
  const prospect = decision?.list.find((each) => each.name === name);
  // A refusal lowers the stored interest and a signing removes the prospect, so a late second tap
  // with the old figure finds no match.
  if (!decision || !prospect || prospect.interest !== interest) return;
  if (isRosterFull(label)) throw new Refusal('Roster Full', 'Build prestige to expand your roster.');
  // Funds are checked before the roll but spent after it, so that a refused offer costs no money.
  checkBank(label, prospect.advance, 'You cannot cover the advance.');
  refuseUnread();
  if (!inLuck(interest)) {
    // Written to the prospect inside the open decision, so the next offer for this artist starts
    // from the lower figure.
    prospect.interest = Math.max(LEAST_INTEREST, interest - 15);
    showToast('Passed', sentence`${name} turned the offer down.`, 'info');
    updateUI();
    return;
  }
  spendFromBank(label, prospect.advance);
  // Buzz of 10,000 becomes 4,500 weekly streams, and the total starts at four such weeks, 18,000.
  const streams = Math.floor(0.45 * prospect.buzz);
  const { advance, split } = prospect;
  const artist = sign(label, prospect, {
    weeklyStreams: streams,
    legacyStreams: streams,
    totalStreams: 4 * streams,
    mood: 78,
  });
  // Talent 80 brings 3 points of reputation. Below 25 the division gives 0, and the signing still
  // brings 1.
  moveReputation(label, Math.max(1, Math.floor(prospect.talent / 25)));
  lblGainMgmt(1, 'You closed a signing.');
  lblGainXp(label, 60);
  const terms = sentence`${artist.contractYears}-year deal · ${lblMoney(advance)} advance at a ${split}% artist split.`;
  lblLogFeed('fa-user-plus', '#4ade80', sentence`Signed ${name}`, terms);
  // The signed prospect leaves the list and the others stay open for offers. With the last one
  // gone, the decision itself is put away.
  decision.list = decision.list.filter((each) => each !== prospect);
  if (decision.list.length === 0) lay(label, decision);
  showToast('Signed', sentence`${name} has joined ${label.name}.`, 'success');
  updateUI();
}

export function lblDismissShortlist(label: OwnedLabel, id: string): void {
  lay(label, { id });
  updateUI();
}

/** Puts a prospect on the roster. */
export function sign(
  label: OwnedLabel,
  { name, genre, talent, img, split, advance, years }: ShortlistProspect,
  own: Partial<RosterArtist>,
): RosterArtist {
  // `own` is spread last, so what the caller passes wins over the defaults here: a signing from
  // the shortlist starts at mood 78 and not 70. Room on the roster and payment of the advance are
  // not looked at, so callers settle both first.
  const artist: RosterArtist = {
    name,
    genre,
    talent,
    img,
    split,
    advance,
    recouped: 0,
    weeklyStreams: 0,
    legacyStreams: 0,
    totalStreams: 0,
    monthlyStreams: 0,
    monthly: 0,
    idleWeeks: 0,
    mood: 70,
    signedWeek: state.week,
    releaseCount: 0,
    bio: _lblBio({ signedWeek: state.week }),
    contractYears: years,
    contractEndWeek: state.week + AGE_YEAR * years,
    renewals: 0,
    ...workingHabits(),
    ...own,
  };
  // The returned object is the one that was pushed, not a second copy.
  label.roster.push(artist);
  return artist;
}

/**
 * Rolls anew on each call, so the result has to be stored with the artist to stay the same.
 */
export const workingHabits = () => ({ workEthic: whole(40, 95), perfectionism: whole(0, 79) });
