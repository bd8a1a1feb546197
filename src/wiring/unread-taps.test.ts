/*
 * Takes the choices in `IDEAS` on a rich career while the check for "has the player read this?"
 * says no, and collects those that cost or change something all the same. `kept` is measured
 * before and after each tap, and the whole career is compared as JSON.
 */
import { expect, test } from 'vitest';
import { useCareer } from '../../testing/careers';
import { IDEAS, thinkOf } from '../../testing/choices';
import { picture } from '../../testing/picture';
import { screensOf } from '../../testing/screens';
import { richCareer } from '../../testing/showcase';
import { RICHLY_SIGNED } from '../../testing/showcase/label';
import { seeded, setChance } from '../core/chance';
import { setPage } from '../core/page';
import { isReleased } from '../core/record/is-it-out';
import { answerTap } from '../core/refusal';
import { state } from '../core/state';
import './features';
import './load';
import './release';
import './week';

/** Screens whose careers have a label, a tour, a business and a film. */
const BUSY = ['label-artist', 'touring', 'business-detail', 'openFilmDetails'];
/** Most choices need some luck, such as a song that is still in the vault. */
const TRIES = 3;
/** Each is more than one tap. */
const MANY_TAPS = ['play a festival night', 'invite a guest'];

/** What the player can't get back, once it is spent or out. */
const kept = (): number[] => [
  state.cash,
  state.energy,
  state.ownedLabel!.bank,
  -state.ownedLabel!.releases.length,
  -state.songs.filter(isReleased).length,
  -state.projects.filter(isReleased).length,
];

// A choice is tried up to three times, until it has been refused once. Faults are gathered in a
// set, so one run names them all and repeats none.
test('a tap that comes before the player could read what it costs pays and changes nothing', async () => {
  setPage({ pickImages: async () => [picture()] });
  setChance(seeded('an evening'));
  const career = useCareer({ ...richCareer(), ...RICHLY_SIGNED, myCommunity: null });
  const places = screensOf(career).filter(({ given }) => given);
  for (const busy of BUSY) Object.assign(career, places.find(({ screen }) => screen === busy)?.given);
  // With endless energy, a tap that uses some might not show in `kept`.
  state.settings.mogulInfiniteEnergy = false;
  const refused = new Set<string>();
  const faults = new Set<string>();
  for (const name of Object.keys(IDEAS).flatMap((name) => Array(TRIES).fill(name))) {
    // Refilled before each try, so that an earlier choice can't leave the next one too poor to
    // happen.
    Object.assign(state, { cash: 1e9, energy: 100 });
    state.ownedLabel!.bank = 1e9;
    const choice = !refused.has(name) && !MANY_TAPS.includes(name) && thinkOf(name);
    if (!choice) continue;
    const before = { kept: kept(), career: JSON.stringify(state) };
    // Notes that the tap did ask, and answers that the player hasn't read it yet.
    answerTap(() => {
      refused.add(name);
      return false;
    });
    // The async wrapper turns an error thrown at once into a rejected promise, which is then
    // ignored: only what happened to the career counts.
    const done = (async () => choice.tap())().catch(() => {});
    // Comes before the `await` on purpose. The refusal covers just the part of the tap that runs
    // at once, so a choice that asks later, after waiting for something, isn't counted as refused.
    answerTap();
    await done;
    // Lower means lost. Releases are counted as negative numbers, so going from 12 to 13 released
    // songs is -12 to -13 and is caught like spent money. Gains pass.
    if (kept().some((sum, place) => sum < before.kept[place]!))
      faults.add(
        `To ${name} spends or releases something without asking at the tap whether the player has read it.`,
      );
    else if (refused.has(name) && JSON.stringify(state) !== before.career)
      faults.add(`To ${name} changes something before it asks whether the player has read what it costs.`);
  }
  expect([...faults]).toEqual([]);
  // Without this, the test would also pass if hardly any choice could be tried.
  expect(refused.size).toBeGreaterThan(80);
});
