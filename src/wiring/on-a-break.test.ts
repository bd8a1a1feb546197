/*
 * Checks what a career break stops and what it lets through. Before each test, a new career in
 * week 9 gets a short break with three weeks left, enough cash and copies of the same songs and
 * album. A table of actions must then be refused with one and the same message, while planned
 * releases, automatic posts, playlists and the price of a comeback stay unaffected.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { career, project, recordPage, song, useCareer } from '../../testing/careers';
import { newVideo } from '../apps/vidtube/making/draft';
import { publishFullVideo } from '../apps/vidtube/making/publish';
import { sharePlaylist } from '../apps/vidtube/playlists/playlists';
import { useLabelPR } from '../business/labels/services';
import { COMEBACK_TIERS } from '../career/evolution/comeback';
import { runCountryPromo } from '../career/reach/in-a-country';
import { addPostToFeed } from '../common/posts';
import { whyNotPay } from '../common/price';
import { businessDefaults } from '../core/record/business';
import { Refusal } from '../core/refusal';
import { state } from '../core/state';
import { performTourAction } from '../live/gigs/gigs';
import { launchDanceChallenge, newDance } from '../music/promotion/campaigns/dance';
import { launchSnippetCampaign, newSnippet } from '../music/promotion/campaigns/snippet';
import { startSongPromoInterview } from '../music/promotion/interview/interview';
import { executeUnreleasedPromo } from '../music/promotion/paid-promo';
import { albumPressRun, albumTeaseTracklist } from '../music/promotion/rollout/before-release';
import { dropBySurprise, scheduleAlbum } from '../music/release/album/plan-album';
import { dropSingle, releaseScheduledSingles, scheduleSingle } from '../music/release/plan-single';

const IN_VAULT = song({ status: 'unreleased' });
const OUT = song();
/**
 * Due in week 9, the week in which the career below stands, so the release step has to take it at
 * once.
 */
const PLANNED = song({
  status: 'scheduled',
  approvalStatus: 'approved',
  scheduledReleaseWeek: 9,
  releasedWeek: 9,
});
const ALBUM = project();
const LABEL = { ...businessDefaults().label, signed: true, mates: [{ name: 'Silt' }] } as never;
const pause = { active: true, type: 'short', remainingWeeks: 3 };

// The songs, the album and the label are cloned because the tests act on the state. Without that,
// a song released in one test would already be out in the next.
beforeEach(() => {
  vi.spyOn(console, 'info').mockImplementation(() => {});
  recordPage();
  useCareer(
    career({
      week: 9,
      cash: 1e6,
      songs: structuredClone([IN_VAULT, OUT, PLANNED]),
      projects: structuredClone([ALBUM]),
      label: structuredClone(LABEL),
      ytPlaylists: [{ id: 'pl_1', title: 'Nights', videoIds: [] } as never],
      careerEvolution: { break: pause, history: [], resurgences: [] } as never,
    }),
  );
});

// Each action is a function because the table is built while the file loads, before `beforeEach`
// has filled the state. `state.songs[0]` could not be read that early.
test.each<[what: string, tap: () => unknown]>([
  ['drop a single', () => dropSingle(IN_VAULT.id, { digital: true, physical: false })],
  ['set a date', () => scheduleSingle(IN_VAULT.id, 2)],
  ['drop an album', () => dropBySurprise(ALBUM.id)],
  ['set the date of an album', () => scheduleAlbum(ALBUM.id, 2)],
  ['give an interview', () => startSongPromoInterview(state.songs[0]!)],
  ['pay for promotion', () => executeUnreleasedPromo(IN_VAULT.id, 'blog')],
  ['play live', () => executeUnreleasedPromo(IN_VAULT.id, 'concert')],
  ['play in a coffee shop', () => performTourAction('coffee')],
  ['start a dance', () => launchDanceChallenge(newDance(OUT))],
  ['post a snippet', () => launchSnippetCampaign(newSnippet(IN_VAULT))],
  ['tease an album', () => albumTeaseTracklist(ALBUM.id)],
  ['go on a press run', () => albumPressRun(ALBUM.id)],
  ['advertise in a country', () => runCountryPromo('Japan')],
  ['send the press office out', () => useLabelPR('press')],
  ['make a video', () => publishFullVideo(newVideo({ songId: OUT.id }))],
])('an artist on a break does not %s', (_what, tap) => {
  // A copy from before the tap shows that a refusal comes before any change: no money is taken and
  // no draft or campaign is left behind. The 3 weeks in the message are the `remainingWeeks` of
  // the break.
  const before = structuredClone(state);
  const title = 'Paused during Short Reset';
  expect(tap).toThrow(new Refusal(title, 'This action unlocks in 3 weeks.', 'warning', title));
  expect(state).toEqual(before);
});

// Only new decisions are refused. The single was scheduled before, so its release doesn't ask
// about the break.
test('what was planned before comes out all the same', () => {
  releaseScheduledSingles([]);
  expect(state.songs.find(({ id }) => id === PLANNED.id)?.status).toBe('released');
});

// A post under the artist's own name has to work here too, since `addPostToFeed` returns null when
// it adds nothing. A refusal belongs in the player's actions, not in the feed.
test('the game still posts for them, others go on, and a playlist can be shared', () => {
  expect(() => sharePlaylist('pl_1')).not.toThrow();
  expect(addPostToFeed(state.name, 'Restock incoming.')).not.toBeNull();
  expect(addPostToFeed('Pop Scope', 'Where are they?')).not.toBeNull();
});

// Null means that nothing speaks against paying. The career has a million in cash, so a reason
// given here could come from the price or from the break.
test('a comeback is no promotion that would have to wait', () => {
  expect(whyNotPay(COMEBACK_TIERS.event.price)).toBeNull();
});
