/*
 * Lists what the owner of a label could do at this moment. Each entry looks at the current label,
 * often picks a target at random, and returns a choice, or something falsy if there is nothing to
 * act on. Nothing changes until the choice's `tap` is called. The ids, levels and splits that
 * `tap` passes on are mostly those seen when the choice was made, so the state may have moved on
 * by then.
 */
import type { Choice, Ideas } from '../../../testing/choice';
import { picture } from '../../../testing/picture';
import { pick } from '../../core/chance';
import type { OwnedLabel } from '../../core/record/own-label';
import { state } from '../../core/state';
import { lblToggleAutomation } from './delegation';
import { lblResolve } from './inbox';
import { lblReleaseProject, lblRushProject, lblShelveProject, lblStartProject } from './projects';
import { lblConfirmDrop, lblInvest, lblRenegotiate, lblRenewContract } from './roster';
import { lblSignFromShortlist } from './scouting';
import { lblApplyOwnedLabelToCatalog, lblLaunchCatalogCampaign } from './services';
import { choose, lblDoDeposit, lblDoWithdraw } from './settings';
import { lblConfirmFire, lblHireStaff, lblScoutStaff, lblStaff, slotOf } from './staff';
import { type DeptKey, LBL_DEPTS, LBL_FORMATS, LBL_UPGRADES } from './tables.data';
import { lblBuyUpgrade, upgradeLevel } from './upgrades';

/** Something that an owner can do. The label's own money pays for it, not the player's. */
const owner = (think: (label: OwnedLabel) => Choice | undefined | false | null) => () =>
  state.ownedLabel && think(state.ownedLabel);

/** Artists only come to a label with a head of A&R, so that one is looked for first. Without artists, nothing happens. */
const deptToFill = (label: OwnedLabel): DeptKey => (lblStaff(label, 'anr') ? pick(LBL_DEPTS)!.key : 'anr');

/**
 * Lists such as the roster can be empty, so what is picked from them is tested before use. The
 * fixed tables of departments and upgrades are taken to have entries, hence the `!`.
 */
export const choices: Ideas = {
  'give the label money': owner((label) => {
    // A tenth of the cash, rounded down: $95 gives $9. Below $10 it comes to 0, and there is no
    // choice.
    const amount = Math.floor(state.cash / 10);
    return (
      amount > 0 && {
        price: { cash: amount, bookedAs: 'exchange' },
        // Has to be the same amount as in `price`.
        tap: () => lblDoDeposit(label, amount),
      }
    );
  }),
  'take money from the label': owner((label) => {
    // A twentieth of the bank, so $1,000 gives $50. Less than $20, or a bank in debt, gives no
    // choice.
    const amount = Math.floor(label.bank / 20);
    return (
      amount > 0 && {
        price: { bookedAs: 'exchange' },
        pays: amount,
        tap: () => lblDoWithdraw(label, amount),
      }
    );
  }),
  'look for label staff': owner((label) => {
    const key = deptToFill(label);
    // The first candidate on show, or undefined if nobody has been found yet.
    const seen = slotOf(label, key).candidates[0]?.id;
    return { on: key, isOnce: true, tap: () => lblScoutStaff(label, key, seen) };
  }),
  'hire label staff': owner((label) => {
    const wanted = deptToFill(label);
    const seen = LBL_DEPTS.filter((dept) => slotOf(label, dept.key).candidates.length > 0);
    // Prefers the department to fill, then any other with candidates. If A&R is wanted but only
    // promotion has candidates, promotion is taken. With none at all, the empty object leaves
    // `key` undefined and no choice comes out.
    const { key } = seen.find((dept) => dept.key === wanted) ?? pick(seen) ?? {};
    const staff = key && pick(slotOf(label, key).candidates);
    return staff && { on: staff.name, isOnce: true, tap: () => lblHireStaff(label, key, staff.id) };
  }),
  'fire label staff': owner((label) => {
    const { key } = pick(LBL_DEPTS)!;
    // The department is picked before anyone knows whether it has a head, so an empty one gives no
    // choice this time.
    const { hired } = slotOf(label, key);
    return hired && { on: hired.name, isOnce: true, tap: () => lblConfirmFire(label, key, hired.id) };
  }),
  'equip the label studio': owner((label) => {
    const { key } = pick(LBL_UPGRADES)!;
    const level = upgradeLevel(label, key);
    return { on: key, isOnce: true, tap: () => lblBuyUpgrade(label, key, level) };
  }),
  'sign an artist': owner((label) => {
    const report = label.inbox.find(({ kind }) => kind === 'shortlist');
    // Any prospect may be picked, not the best one as in `signTheBest`.
    const prospect = report && pick(report.list);
    return (
      prospect && {
        on: prospect.name,
        tap: () => lblSignFromShortlist(label, report.id, prospect.name, prospect.interest),
      }
    );
  }),
  'decide for the label': owner((label) => {
    // Shortlists are left out because they are answered by signing somebody, not with a or b.
    const card = pick(label.inbox.filter(({ kind }) => kind !== 'shortlist'));
    const answer = pick(['a', 'b'] as const);
    return card && { on: card.title, isOnce: true, tap: () => lblResolve(label, card.id, answer) };
  }),
  'commission a record': owner((label) => {
    const artist = pick(label.roster);
    // Neither the price of the format nor a record already under way is looked at here.
    const format = pick(LBL_FORMATS);
    return artist && { on: artist.name, tap: () => lblStartProject(label, artist.name, format.id) };
  }),
  'end the work on a record': owner((label) => {
    const project = pick(label.projects);
    return project && { on: project.title, isOnce: true, tap: () => lblRushProject(label, project.id) };
  }),
  'judge a finished record': owner((label) => {
    const project = label.projects.find(({ stage }) => stage === 'ready');
    // Release is listed twice, so that a finished record is shelved only about one time in three.
    const decide = pick([lblReleaseProject, lblReleaseProject, lblShelveProject] as const);
    return project && { on: project.title, isOnce: true, tap: () => decide(label, project.id) };
  }),
  'look after an artist': owner((label) => {
    const artist = pick(label.roster);
    // The next line takes the artist apart, which would throw for an empty roster.
    if (!artist) return undefined;
    const { name, split } = artist;
    // Which of the three it will be is settled now, but it runs only on the tap.
    const act = pick([
      () => lblInvest(label, name),
      () => lblRenegotiate(label, name, split),
      () => lblRenewContract(label, name),
    ] as const);
    return { on: name, tap: act };
  }),
  'let an artist go': owner((label) => {
    // A roster of five can lose one, a roster of four can't, so this choice alone never takes it
    // below four.
    const artist = label.roster.length > 4 && pick(label.roster);
    return artist && { on: artist.name, isOnce: true, tap: () => lblConfirmDrop(label, artist.name) };
  }),
  'have the label promote a song': owner((label) => {
    const song = pick(state.songs);
    // Undefined if the song has no campaign.
    const running = song?.labelCampaign?.id;
    return (
      song && {
        on: song.title,
        isOnce: true,
        tap: () => lblLaunchCatalogCampaign(label, 'song', song.id, running),
      }
    );
  }),
  'put the label on unreleased music': owner((label) => ({ tap: () => lblApplyOwnedLabelToCatalog(label) })),
  'give the label a logo': owner((label) => ({ tap: () => choose(label, 'logoImage', picture()) })),
  'delegate a duty': owner((label) => {
    // The master switch isn't among these, so this choice can't stop all delegation at once.
    const key = pick(['autoSign', 'autoContracts', 'autoApprove'] as const);
    return { on: key, tap: () => lblToggleAutomation(label, key) };
  }),
};
