/*
 * Checks three contract perks against the shared game state: approving releases, improving the
 * deal and leaving it. Each test calls `recordPage`, sets up a career, runs one perk and then
 * reads `state`; the first two also read the last toast.
 */
import { expect, test } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../../testing/careers';
import { businessDefaults, type LabelDeal } from '../../core/record/business';
import { state } from '../../core/state';
import { mogulApproveReleases, mogulExitContract, mogulImproveContract } from './contract';

/**
 * Overrides are spread last, so a test names only the fields that matter to it and the rest stay a
 * signed deal at 40%.
 */
const signed = (fields: Partial<LabelDeal> = {}): LabelDeal => ({
  ...businessDefaults().label,
  signed: true,
  id: 'basement',
  name: 'Basement',
  tier: 1,
  royaltyRate: 40,
  albumsLeft: 2,
  ...fields,
});

test('the label says yes to everything, and the player learns whose word is missing', () => {
  const page = recordPage();
  const ahead = { status: 'unreleased' } as const;
  // This song waits for a second approval, kept in fields apart from the label's. The perk doesn't
  // settle that one, which is why the toast still names somebody.
  const guest = { ...ahead, mateApprovalStatus: 'pending', mateApprovalName: 'Jon Vale' } as const;
  const songs = [song({ ...ahead, approvalStatus: 'rejected' }), song(guest)];
  useCareer(career({ label: signed(), songs, projects: [project({ approvalStatus: 'pending' })] }));
  mogulApproveReleases();
  // Songs come before projects, so the three results belong to the rejected song, the guest song
  // and the pending project.
  expect([...state.songs, ...state.projects].map(({ approvalStatus }) => approvalStatus)).toEqual([
    'approved',
    'approved',
    'approved',
  ]);
  expect(page.toasts.at(-1)?.message).toBe('Every pending release is approved. Still waiting on: Jon Vale.');
});

test('an open advance is paid back before the player keeps everything', () => {
  const page = recordPage();
  useCareer(career({ label: signed({ cashAdvance: 1_000_000, dealType: '360 Deal' }) }));
  mogulImproveContract();
  // The rate rises from 40 to 100, but the 2 albums are still owed and the deal stays signed.
  expect(state.label).toMatchObject({ royaltyRate: 100, albumsLeft: 2, signed: true });
  expect(page.toasts.at(-1)?.message).toBe(
    'You now keep 100% of recording royalties. They pay back your advance of $1.0M first. The label still takes a tenth of your merch and your wages.',
  );
});

test('the player leaves without a penalty, and what waited for the label may come out', () => {
  recordPage();
  useCareer(career({ buzz: 90_000, fans: 4e6, label: signed({ cashAdvance: 5_000_000 }) }));
  state.songs = [song({ status: 'unreleased', approvalStatus: 'pending' })];
  mogulExitContract();
  expect(state.label).toMatchObject({ signed: false, royaltyRate: 100 });
  expect(state.songs[0]!.approvalStatus).toBe('approved');
});
