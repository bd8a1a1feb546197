import { afterEach, beforeEach, expect, test } from 'vitest';
import { career, recordPage, song, useCareer } from '../../../testing/careers';
import { seededChance, setChance } from '../../core/chance';
import type { InterviewRequest } from '../../core/record/stage';
import { state } from '../../core/state';
import {
  activeIntSession,
  answerInterview,
  leaveInterview,
  resumeInterview,
  shareInterviewClip,
  startInterview,
} from './interview';
import { acceptInterview, declineInterview } from './invitations';
import { INTERVIEW_OUTLETS } from './outlets.data';
import { INTERVIEW_QUESTIONS } from './questions.data';
import { generateInterviewRequest } from './request';

const request = (id: number): InterviewRequest => ({
  id,
  outlet: INTERVIEW_OUTLETS[0],
  tone: 'Friendly',
  topics: ['New Music', 'Drama'],
});

let page = recordPage();
beforeEach(() => {
  page = recordPage();
});
afterEach(() => setChance(Math.random));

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
  for (let week = 0; week < 100; week++) generateInterviewRequest();
  const asked = interviews.requests.map(({ outlet }) => outlet.size);
  expect(new Set(asked)).toEqual(new Set(sizes.split(' ')));
  expect(interviews.requests.every(({ topics: [one, other] }) => one && other && one !== other)).toBe(true);
  // Nobody is interrupted: the notice waits to be found.
  expect(page.toasts).toEqual([]);
  expect(alerts).toEqual([]);
  expect(state.alerts).toMatchObject([{ title: 'Interview Request', answeredIn: 'interviews' }]);
  while (interviews.requests[0]) declineInterview(interviews.requests[0].id);
  expect(state.alerts).toEqual([]);
});

test('accepted interviews wait in the order of acceptance, declined ones are gone', () => {
  const { interviews } = useCareer(
    career({ interviews: { requests: [1, 2, 3].map(request), scheduled: [request(9)], archive: [] } }),
  );
  acceptInterview(2);
  acceptInterview(2);
  declineInterview(1);
  expect(interviews).toEqual({ requests: [request(3)], scheduled: [request(9), request(2)], archive: [] });
  expect(page.toasts).toEqual([{ title: 'Accepted', message: 'Added to schedule.' }]);
});

const give = (...effects: readonly (readonly [fan: number, buzz: number, risk?: true])[]) => {
  state.interviews.scheduled = [request(1)];
  startInterview(1);
  for (const [fan, buzz, risk] of effects) answerInterview({ text: '', style: '', fan, buzz, risk });
};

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
  // It is over: whoever taps once more says nothing.
  answerInterview(INTERVIEW_QUESTIONS[0].answers[0]);
  expect(state).toMatchObject({ fans, buzz });
  expect(state.interviews).toMatchObject({ scheduled: [], archive: [{ result, week: 7 }] });
  expect(state.interviews.archive[0]?.stats.fans).toBe(fans - 100);
});

test('an interview that the game has cut off can begin again, one that was left or finished cannot', () => {
  const { interviews } = useCareer(career());
  give([5, 5]);
  resumeInterview();
  expect([interviews.scheduled, interviews.archive]).toEqual([[request(1)], []]);
  give([5, 5]);
  leaveInterview();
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
  expect(state.interviews.archive[0]).toMatchObject({ result: 'Disaster', stats: { fans: -30 } });
});

test.each([
  ['goes viral', 0.49, 20, 200],
  ['backfires', 0.5, -10, 0],
])('a risky answer %s', (_what, luck, fans, buzz) => {
  useCareer(career({ fans: 100 }));
  setChance(() => luck);
  give([10, 100, true]);
  expect(activeIntSession.value).toMatchObject({ fansGained: fans, buzzGained: buzz });
});

test('every question speaks of this career, whatever its songs are called', () => {
  const songs = [
    song({ title: 'Old', streams: 9 }),
    song({ title: "$& {fans} $'", streams: 9 }),
    song({ title: 'Quiet', streams: 1 }),
  ];
  useCareer(career({ fans: 12_000, netWorth: 3_400_000, songs }));
  const told = INTERVIEW_QUESTIONS.map((_, place) => {
    setChance(() => (place + 0.5) / INTERVIEW_QUESTIONS.length);
    give();
    const { q, answers } = activeIntSession.value!.question;
    return [q, ...answers.map(({ text }) => text)].join(' ');
  });
  expect(told[0]).toContain(`"$& {fans} $'"`);
  expect(told[4]).toContain('12.0K');
  expect(told[5]).toContain('$3.4M');
  expect(told[5]).toContain('My luxury car.');
  expect(told.slice(4).join()).not.toMatch(/[{}]/);
  useCareer(career());
  setChance(() => 0);
  give();
  expect(activeIntSession.value?.question.q).toContain('call your latest single the');
});

test('a clip is shared as often as the player taps, also by those who post everything themselves', () => {
  useCareer(career({ chirpAutoPostOff: true }));
  give([1, 1], [1, 1], [1, 1]);
  shareInterviewClip();
  shareInterviewClip();
  expect(state.posts.map(({ text }) => text)).toEqual(
    Array(2).fill('Just had a chat with Local FM. Watch the full interview now! 🎥'),
  );
});
