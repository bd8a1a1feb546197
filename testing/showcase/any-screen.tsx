/**
 * Shows any screen of the game, while developing only: open /screens.html for a career of two years, or
 * /screens.html?new for a newcomer's. The address keeps the screen, so it comes back after each change of the code.
 */
import { render } from 'preact';
import { Phone } from '../../src/boot/phone';
import { session } from '../../src/core/saving/session';
import { replaceState, state } from '../../src/core/state';
import { joinGame } from '../../src/wiring/game';
import { nameOf, type Place } from '../looks';
import { screensOf } from '../screens';
import { newCareer, richCareer } from '../showcase';
import { goTo } from './go-to';
import { remember } from './in-memory';
import '../../src/ui/first.css';

/** A new screen ignores taps for a moment, and some first fetch their script. */
const REST_MS = 700;

joinGame();
// This career is never saved.
session.isRestoring = true;
replaceState(location.search === '?new' ? newCareer() : richCareer());
remember(state);
const places = new Map(screensOf(state).map((place) => [nameOf(place), place]));
render(<Phone />, document.getElementById('game')!);
addEventListener('hashchange', () => void show());
await show();

async function show(): Promise<void> {
  const chosen = decodeURIComponent(location.hash.slice(1));
  render(
    [...places.keys()].map((name) => (
      <a key={name} href={`#${encodeURIComponent(name)}`} aria-current={name === chosen || undefined}>
        {name}
      </a>
    )),
    document.getElementById('screens')!,
  );
  document.querySelector('[aria-current]')?.scrollIntoView({ block: 'nearest' });
  const place = places.get(chosen) ?? { screen: 'dashboard' };
  await goTo(place);
  for (const tap of place.taps ?? []) await follow(tap);
}

async function follow(tap: NonNullable<Place['taps']>[number]): Promise<void> {
  await new Promise((rested) => setTimeout(rested, REST_MS));
  if (typeof tap === 'object' && 'search' in tap) {
    const field = document.querySelector<HTMLInputElement>('input[type="search"]')!;
    field.value = tap.search;
    field.dispatchEvent(new Event('input', { bubbles: true }));
    return;
  }
  const controls = [
    ...document.querySelectorAll<HTMLElement>('#phone :is(button, [role="button"], [role="tab"])'),
  ];
  const isWanted = (control: HTMLElement) => {
    const name = control.ariaLabel ?? control.textContent;
    return typeof tap === 'string' ? name.includes(tap) : name.trim() === tap.exactly;
  };
  controls
    .find((control) => control.checkVisibility() && !control.closest('[inert]') && isWanted(control))
    ?.click();
}
