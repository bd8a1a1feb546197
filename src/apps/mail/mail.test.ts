/*
 * Checks the mail app through its state: offers and their payment, the answers of artists, and the
 * order, date and search of mails. Each test starts from the same career and a chart of two
 * artists, with time and chance under control. What the game would show is recorded in `page` and
 * not drawn.
 */
import { afterEach, beforeEach, expect, it, vi } from 'vitest';
import { career, type PageRecord, recordPage, useCareer } from '../../../testing/careers';
import { sendMail, unreadMails } from '../../common/mail';
import { setChance } from '../../core/chance';
import { emptyChartWorld, replaceChartWorld } from '../../core/chart-world';
import type { ChartArtist } from '../../core/record/chart';
import type { Email } from '../../core/record/mail';
import { state } from '../../core/state';
import { speak } from '../../i18n/translate';
import { answerMail, answersTo } from './answers';
import { contacts, sendArtistEmail } from './contacts';
import { cvtMailDisplayDate, deleteEmail, deleteEveryEmail, inbox, isFound, openMail, way } from './inbox';

let page: PageRecord;

beforeEach(() => {
  // Answers of artists are owed for 1.5 seconds, which the tests skip with `advanceTimersByTime`.
  vi.useFakeTimers();
  page = recordPage();
  // A buzz of 500 is exactly half of Juno Vale's 1,000, which is enough. Ren Itoh has 1,001 and
  // would need 500.5, so he refuses.
  useCareer(career({ week: 9, date: new Date(2025, 2, 1), cash: 100, buzz: 500, fans: 1_000 }));
  replaceChartWorld({
    ...emptyChartWorld(),
    artists: [artist('Juno Vale', 1_000), artist('Ren Itoh', 1_001)],
  });
  setChance(() => 0.5);
});
afterEach(() => {
  // The source of chance is shared, so it has to be put back.
  setChance(Math.random);
  vi.useRealTimers();
});

const artist = (name: string, buzz: number) =>
  ({ name, buzz, pic: `${name}.jpg`, totalFans: 100 }) as ChartArtist;

/**
 * Returns the stored mail itself, so a test can see on it what an answer changes.
 */
function offer(offer: number): Email {
  const letter = { sender: 'Juno Vale', subject: 'A verse', body: 'Please.' };
  sendMail('feature_request', { ...letter, data: { offer, artistBuzz: 10 } });
  return state.emails[0]!;
}

// The limit is 1.5 times the offer: 15,000 is still paid, 15,001 is not. Text that gives no
// positive number falls back to the offer, and cents are cut off.
it.each([
  ['', 10_000],
  ['0', 10_000],
  ['-500', 10_000],
  ['no number', 10_000],
  ['12.9', 12],
  ['15000', 15_000],
  ['15001', 0],
])('an offer of 10,000 answered with "%s" pays %i', (typed, paid) => {
  const mail = offer(10_000);
  const [accept] = answersTo(mail);
  // Keeps the same answer for both taps. The second must neither pay nor throw, even after a
  // refused price.
  const answer = () => answerMail(mail.id, accept!, typed);
  if (paid) answer();
  else expect(answer).toThrow('They rejected your price.');
  // The second tap of a double tap.
  answer();
  expect(state).toMatchObject({ cash: 100 + paid, buzz: paid ? 515 : 500 });
  expect(state.songs).toHaveLength(paid ? 1 : 0);
  expect(state.transactions.map(({ amount }) => amount)).toEqual(paid ? [paid] : []);
  // A refused price uses up the mail as well, because `actionTaken` is set before the price is
  // checked.
  expect(answersTo(mail)).toEqual([]);
});

it('a verse for somebody becomes their song, out at once', () => {
  const mail = offer(10_000);
  answerMail(mail.id, answersTo(mail)[0]!);
  // The 10,000 streams are the minimum. The artist's buzz of 10 counts as 5,000 listeners, of whom
  // at most 14% come, and at most 22% of the player's 1,000 fans: 700 + 220 at best.
  expect(state.songs[0]).toMatchObject({
    title: expect.stringMatching(/^\w+ \w+ \(feat\. Vera Lune\)$/),
    artist: 'Juno Vale',
    status: 'released',
    releasedWeek: 9,
    releaseDate: 'Mar 2025',
    pendingDebut: true,
    debutStreams: 10_000,
    _featureWeeklyFloor: 10_000,
    guestFeature: true,
  });
  expect(page.opened).toEqual([
    ['collabSecured', { sender: 'Juno Vale', picture: undefined, price: 10_000 }],
  ]);
});

it('an offer can be passed on', () => {
  const mail = offer(10_000);
  answerMail(mail.id, answersTo(mail)[1]!);
  expect(page.toasts).toMatchObject([{ title: 'Declined' }]);
  expect([state.cash, mail.actionTaken]).toEqual([100, true]);
});

it('a letter of a festival leads to it, as often as the player likes, unless it is too old to say which', () => {
  const letter = { sender: 'Talent Office', subject: 'Applications Are Open', body: '' };
  sendMail('festival', { ...letter, data: { fid: 'sxse' } });
  const mail = state.emails[0]!;
  // This kind of answer doesn't use up the mail, unlike the answer to an offer.
  for (const _ of [1, 2]) answerMail(mail.id, answersTo(mail)[0]!);
  expect(page.opened).toEqual([
    ['fesOpenDetail', { id: 'sxse' }],
    ['fesOpenDetail', { id: 'sxse' }],
  ]);
  // Without data there is no festival to open, so no answer is offered.
  expect(answersTo({ ...mail, data: undefined })).toEqual([]);
});

it('writes to label mates first, then to the charts, and never to the player', () => {
  // Ren Itoh is both a mate and in the charts. The mate's entry comes first and wins, with its
  // buzz of 7 and its picture.
  state.label.mates = [{ name: 'Ren Itoh', buzz: 7, img: 'mate.jpg', rel: 50 }];
  replaceChartWorld({
    ...emptyChartWorld(),
    artists: [artist('Vera Lune', 1), artist('Ren Itoh', 2), artist('Juno Vale', 3)],
  });
  expect(contacts()).toEqual([
    { name: 'Ren Itoh', buzz: 7, picture: 'mate.jpg' },
    { name: 'Juno Vale', buzz: 3, picture: 'Juno Vale.jpg' },
  ]);
});

// A mate off the charts counts as having a buzz of 1,000, hence the offer of 10,000 and no
// picture.
it.each([
  [
    'Juno Vale',
    'collab',
    {
      type: 'feature_request',
      body: "I'm down. My rate is usually higher, but for you I'll do it for $10.0K. Attach the contract if you're ready.",
      data: { offer: 10_000, artistPic: 'Juno Vale.jpg' },
    },
  ],
  ['Ren Itoh', 'collab', { type: 'info', sender: 'Ren Itoh Mgmt' }],
  ['A mate off the charts', 'collab', { type: 'feature_request', data: { offer: 10_000, artistPic: null } }],
  ['Ren Itoh', 'checkin', { type: 'reply', subject: 'Re: Checking in' }],
] as const)('%s answers a %s a moment later', (name, kind, expected) => {
  sendArtistEmail(name, kind);
  // Nothing may arrive before the time is up.
  expect(state.emails).toEqual([]);
  vi.advanceTimersByTime(1_500);
  expect(state.emails).toMatchObject([{ time: 'Mar 1, 2025', read: false, ...expected }]);
});

it('artists can be asked again and again, and each time they pay', () => {
  // Half of 2,000 is 1,000, so the player just qualifies, and the offer is ten times the artist's
  // buzz.
  replaceChartWorld({ ...emptyChartWorld(), artists: [artist('Juno Vale', 2_000)] });
  state.buzz = 1_000;
  for (const _ of [1, 2]) sendArtistEmail('Juno Vale', 'collab');
  vi.advanceTimersByTime(1_500);
  expect(state.emails).toMatchObject([{ data: { offer: 20_000 } }, { data: { offer: 20_000 } }]);
});

it('nobody answers a career that has not written', () => {
  sendArtistEmail('Juno Vale', 'collab');
  // The career changes while the answer is still owed. It must not land in the new one.
  useCareer(career());
  vi.advanceTimersByTime(5_000);
  expect(state.emails).toEqual([]);
});

const letter = (id: Email['id'], fields: Partial<Email> = {}) =>
  ({ id, sender: 'A', subject: 'B', body: 'C', type: 'info', time: '', read: false, ...fields }) as Email;

it('lists mails by age, whatever their ids look like, and hides commissions', () => {
  // The text id isn't a number, so its first long run of digits counts: 1700000000003, half a unit
  // newer than the mail before it.
  state.emails = [letter(1), letter(1_700_000_000_002.5), letter('manager-1700000000003-0.2')];
  state.emails.push(letter(5, { type: 'commission' }));
  expect(inbox().map(({ id }) => id)).toEqual(['manager-1700000000003-0.2', 1_700_000_000_002.5, 1]);
  openMail('1');
  // A commission can't be opened, so the last page is still the letter with id 1, found although
  // the id was passed as text. It isn't counted as unread either, which leaves 2.
  openMail('5');
  expect([way.pages.value.at(-1)?.props, unreadMails()]).toEqual([{ id: 1 }, 2]);
  deleteEmail('1700000000002.5');
  // The hidden commission is among the three.
  expect(state.emails).toHaveLength(3);
  deleteEveryEmail();
  expect(state.emails).toEqual([]);
});

// Weeks are counted in sevens from the first of the month: 15 / 7 rounds up to 3, 22 / 7 to 4. A
// text that is no date is shown as it is.
it.each([
  ['Jan 1, 2025', 'Jan · Week 1 · 2025'],
  ['Jan 15, 2024', 'Jan · Week 3 · 2024'],
  ['2026-03-22', 'Mar · Week 4 · 2026'],
  ['Game week 7', 'Game week 7'],
  [undefined, 'Date unavailable'],
])('a mail of "%s" is dated "%s"', (time, shown) => {
  expect(cvtMailDisplayDate(letter(1, { time }))).toBe(shown);
});

it('finds a word anywhere in a mail, in English and as it is read', () => {
  speak({ 'Your invoice': 'Deine Rechnung' }, 'de');
  const mail = letter(1, { body: 'Hello\n\nYour invoice' });
  // Spaces around the query and capitals don't matter, and a blank query finds everything.
  const found = ['  INVOICE ', 'rechnung', ' ', 'label'].map((query) => isFound(mail, query));
  // Goes back to English before the check, so that a failure doesn't leave German on for later
  // tests.
  speak(null);
  expect(found).toEqual([true, true, true, false]);
});
