/*
 * Checks how an interview moves through the career: an invitation waits in `requests`, acceptance
 * puts it in `scheduled`, starting it makes it `running`, and the third answer files it in
 * `archive`. The tests install a career with `useCareer` first, because the functions under test
 * read the shared `state`. Most of them then play an interview with `give`, or with `asked` where
 * the wording of the questions matters. Random draws come from one replaceable source, which a
 * test can seed or fix at a number.
 */
import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import { state } from '../../core/state';
import {
  activeIntSession,
  answerInterview,
  leaveInterview,
  resumeInterview,
  shareInterviewClip,
  startInterview,
} from './interview';
import { acceptInterview, declineInterview, interviewTab } from './invitations';
import { INTERVIEW_OUTLETS } from './outlets.data';
import { INTERVIEW_QUESTIONS } from './questions.data';
import type { InterviewRequest } from './record';
import { generateInterviewRequest } from './request';

const request = (id: number): InterviewRequest => ({
  id,
  outlet: INTERVIEW_OUTLETS[0],
  tone: 'Friendly',
  topics: ['New Music', 'Drama'],
});

/**
 * Replaced before each test, so that a toast from one test can't show up in the expectations of
 * the next.
 */
let page = recordPage();
beforeEach(() => {
  page = recordPage();
});
// The source of chance is shared by the whole module, so a fixed or seeded one would otherwise
// leak into later tests.
afterEach(() => setChance(Math.random));

// The limits are exclusive: a buzz of 200 still brings small outlets only, and 201 is the first to
// add medium ones. Each pair of rows sits on both sides of one limit.
test.each([
  [0, 'Small'],
  [200, 'Small'],
  [201, 'Small Medium'],
  [1_000, 'Small Medium'],
  [1_001, 'Small Medium Large'],
  [5_000, 'Small Medium Large'],
  [5_001, 'Small Medium Large Viral'],
])('a buzz of %i interests outlets that are %s', (buzz, sizes) => {
  setChance(seededChance(1));
  const { interviews, alerts } = useCareer(career({ buzz }));
  // A hundred draws are enough for each permitted size to turn up with this seed. A new outlet or
  // a different order of draws can change that.
  for (let week = 0; week < 100; week++) generateInterviewRequest();
  const asked = interviews.requests.map(({ outlet }) => outlet.size);
  expect(new Set(asked)).toEqual(new Set(sizes.split(' ')));
  expect(interviews.requests.every(({ topics: [one, other] }) => one && other && one !== other)).toBe(true);
  // An invitation comes without a word.
  expect(page.toasts).toEqual([]);
  expect(alerts).toEqual([]);
});

test('requests pile up, also from one outlet', () => {
  const { interviews } = useCareer(career({ buzz: 0 }));
  for (let week = 0; week < 50; week++) generateInterviewRequest();
  expect(interviews.requests).toHaveLength(50);
});

test('accepted interviews wait in the order of acceptance, declined ones are gone', () => {
  const { interviews } = useCareer(
    career({ interviews: { requests: [1, 2, 3].map(request), scheduled: [request(9)], archive: [] } }),
  );
  acceptInterview(2);
  // The second call finds no request with this id, so it must neither schedule the interview twice
  // nor show a second toast.
  acceptInterview(2);
  declineInterview(1);
  expect(interviews).toEqual({ requests: [request(3)], scheduled: [request(9), request(2)], archive: [] });
  expect(page.toasts).toEqual([{ title: 'Accepted', message: 'Added to schedule.' }]);
  acceptInterview(3);
  // Accepting leaves the player on the same tab, ready for the next invitation.
  expect(interviewTab.value).toBe('requests');
});

/**
 * Plays an interview with the given effects, one per question. Fewer than three leave it running,
 * which the tests of interruption and of risky answers rely on. It replaces the whole schedule, so
 * earlier entries there are lost.
 */
const give = (...effects: readonly (readonly [fan: number, buzz: number, risk?: true])[]) => {
  state.interviews.scheduled = [request(1)];
  startInterview(1);
  for (const [fan, buzz, risk] of effects) answerInterview({ text: '', style: '', fan, buzz, risk });
};

// The fan changes sit right at the limits of the grades: 15 + 5 + 1 = 21 is the first positive
// sum, 20 is still mixed despite 90 buzz, and -10 + 5 + 4 = -1 is already a disaster.
test.each([
  [
    'a good one',
    [
      [15, 5],
      [5, 0],
      [1, 0],
    ],
    'Positive',
    121,
    55,
  ],
  [
    'twenty fans are not enough',
    [
      [20, 90],
      [0, 0],
      [0, 0],
    ],
    'Mixed',
    120,
    140,
  ],
  [
    'a bad one',
    [
      [-10, 50],
      [5, 0],
      [4, 0],
    ],
    'Disaster',
    99,
    100,
  ],
] as const)('%s', (_what, effects, result, fans, buzz) => {
  useCareer(career({ fans: 100, buzz: 50, week: 7 }));
  give(...effects);
  // The interview is over, so another answer must be ignored.
  answerInterview(INTERVIEW_QUESTIONS[0].answers[0]);
  expect(state).toMatchObject({ fans, buzz });
  expect(state.interviews).toMatchObject({ scheduled: [], archive: [{ result, week: 7 }] });
  // The archive holds the change and not the new total, for example 121 - 100 = 21.
  expect(state.interviews.archive[0]?.stats.fans).toBe(fans - 100);
});

test('an interview that the game has cut off can begin again, one that was left or finished cannot', () => {
  const { interviews } = useCareer(career());
  give([5, 5]);
  // One answer was given, so the interview is still marked as running and goes back to the
  // schedule. Its gains were never added to the career.
  resumeInterview();
  expect([interviews.scheduled, interviews.archive]).toEqual([[request(1)], []]);
  give([5, 5]);
  leaveInterview();
  // Leaving has cleared the mark, so there is nothing to put back.
  resumeInterview();
  expect(interviews.scheduled).toEqual([]);
  give([5, 5], [5, 5], [5, 5]);
  resumeInterview();
  expect([interviews.scheduled, interviews.archive.length]).toEqual([[], 1]);
});

test('an artist can lose no more fans than there are', () => {
  useCareer(career({ fans: 4 }));
  give([-10, 0], [-10, 0], [-10, 0]);
  expect(state.fans).toBe(0);
  // The archive keeps the full loss of 30, although only 4 fans were there to lose.
  expect(state.interviews.archive[0]).toMatchObject({ result: 'Disaster', stats: { fans: -30 } });
});

test.each([
  ['goes viral', 0.49, 20, 200],
  ['backfires', 0.5, -10, 0],
])('a risky answer %s', (_what, luck, fans, buzz) => {
  useCareer(career({ fans: 100 }));
  // Both draws lie next to the even odds: 0.49 doubles 10 fans and 100 buzz, while 0.5 turns the
  // fans into -10 and drops the buzz. The interview must stay unfinished, as the gains are read
  // from the session.
  setChance(() => luck);
  give([10, 100, true]);
  expect(activeIntSession.value).toMatchObject({ fansGained: fans, buzzGained: buzz });
});

/** The questions and answers of this many interviews. */
function asked(interviews: number): string[] {
  return Array.from({ length: interviews }, () => {
    // Each round archives one interview, so the length of the archive gives a fresh id.
    const id = state.interviews.archive.length;
    state.interviews.scheduled = [request(id)];
    startInterview(id);
    return [1, 2, 3].map(() => {
      // Read before the answer, because answering replaces the question with the next one.
      const { q, answers } = activeIntSession.value!.question;
      answerInterview();
      return [q, ...answers.map(({ text }) => text)].join(' ');
    });
  }).flat();
}

test('every question speaks of this career', () => {
  const songs = [
    song({ title: 'Old', streams: 9 }),
    song({ title: "$& {fans} $'", streams: 9 }),
    song({ title: 'Quiet', streams: 1 }),
  ];
  useCareer(career({ fans: 12_000, netWorth: 3_400_000, songs }));
  setChance(seededChance(3));
  const all = asked(60).join();
  // The two top songs tie at 9 streams, so the later one is named. Its title holds `$&` and
  // `{fans}`, which must appear as typed and not be treated as a replacement pattern or a
  // placeholder.
  for (const fact of [`"$& {fans} $'"`, '12.0K', '$3.4M', 'My luxury car.']) expect(all).toContain(fact);
  // The title's own `{fans}` is removed first. A brace that is left after that is a placeholder
  // nobody filled in.
  expect(all.replaceAll('{fans}', '')).not.toMatch(/[{}]/);
});

test('a newcomer is asked everything, too', () => {
  useCareer(career({ songs: [] }));
  setChance(seededChance(3));
  const questions = new Set(asked(100));
  // Skipped answers change no fans, so a question reads the same each time and the set counts it
  // once.
  expect(questions.size).toBe(INTERVIEW_QUESTIONS.length);
  // Four questions mention `{song}`. Adding or removing one changes this number.
  expect([...questions].filter((text) => text.includes('your latest single'))).toHaveLength(4);
});

test.each([
  ['by those who post everything themselves', { chirpAutoPostOff: true }],
  ['while the account is suspended', { chirpBanned: true }],
])('a clip is shared as often as the player taps, also %s', (_when, account) => {
  useCareer(career(account));
  // The interview is finished here, but its session stays available for sharing.
  give([1, 1], [1, 1], [1, 1]);
  shareInterviewClip();
  shareInterviewClip();
  expect(state.posts.map(({ text }) => text)).toEqual(
    Array(2).fill('Just had a chat with Local FM. Watch the full interview now! 🎥'),
  );
});
