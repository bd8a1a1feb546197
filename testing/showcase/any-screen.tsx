/**
 * Shows any screen of the game, while developing only: open /screens.html for a career of two years, or
 * /screens.html?new for a newcomer's. The address keeps the screen, so it comes back after each change of the code.
 */
// First, as in the game, because later styles change these.
import '../../src/ui/first.css';
import { render } from 'preact';
import { Phone } from '../../src/boot/phone';
import { session } from '../../src/core/saving/session';
import { replaceState, state } from '../../src/core/state';
import { joinGame } from '../../src/wiring/game';
import { ensureChartPools } from '../../src/world/charts/build-world';
import { nameOf, type Place } from '../looks';
import { screensByFolder } from '../screens';
import { newCareer, richCareer } from '../showcase';
import { goTo } from './go-to';
import { remember } from './in-memory';

/** A new screen ignores taps for a moment, and some first fetch their script. */
const REST_MS = 700;

joinGame();
// This career is never saved.
session.isRestoring = true;
replaceState(location.search === '?new' ? newCareer() : richCareer());
// Tours, festivals and guests need an industry.
ensureChartPools();
remember(state);
const places = new Map<string, Place>();
const folders = screensByFolder(state).map(([folder, found]) => [folder, found.map(listed)] as const);
render(<Phone />, document.getElementById('game')!);
addEventListener('hashchange', () => void show());
await show();

/** Some screens only differ in what the career holds, such as the steps of a plan. Their names are numbered. */
function listed(place: Place): string {
  const name = nameOf(place);
  let own = name;
  for (let number = 2; places.has(own); number++) own = `${name} ${number}`;
  places.set(own, place);
  return own;
}

async function show(): Promise<void> {
  const chosen = decodeURIComponent(location.hash.slice(1));
  render(
    folders.map(([folder, names]) => (
      <section key={folder}>
        <h2>{folder}</h2>
        {names.map((name) => (
          <a key={name} href={`#${encodeURIComponent(name)}`} aria-current={name === chosen || undefined}>
            {name}
          </a>
        ))}
      </section>
    )),
    document.getElementById('screens')!,
  );
  document.querySelector('[aria-current]')?.scrollIntoView({ block: 'nearest' });
  const place = places.get(chosen) ?? { screen: 'dashboard' };
  await goTo(place);
  for (const tap of place.taps ?? []) await follow(tap);
}

/** Does what a player would do next, as soon as there is something to tap. */
async function follow(tap: NonNullable<Place['taps']>[number]): Promise<void> {
  for (let patience = 15; patience > 0; patience--) {
    await new Promise((rested) => setTimeout(rested, REST_MS));
    if (typeof tap === 'object' && 'search' in tap ? typed(tap.search) : tapped(tap)) return;
  }
}

function typed(text: string): boolean {
  const field = document.querySelector<HTMLInputElement>('input[type="search"]');
  if (!field) return false;
  field.value = text;
  return field.dispatchEvent(new Event('input', { bubbles: true }));
}

function tapped(wanted: string | { exactly: string }): boolean {
  const isWanted = (control: HTMLElement) => {
    const name = control.ariaLabel ?? control.textContent;
    return typeof wanted === 'string' ? name.includes(wanted) : name.trim() === wanted.exactly;
  };
  const control = [
    ...document.querySelectorAll<HTMLElement>('#phone :is(button, [role="button"], [role="tab"])'),
  ].find((each) => each.checkVisibility() && !each.closest('[inert]') && isWanted(each));
  control?.click();
  return control !== undefined;
}
