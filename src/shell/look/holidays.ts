import { live } from '../../core/live';
import { saveGame, showToast } from '../../core/page';
import { state } from '../../core/state';
import { markPage } from '../../platform/page-life';
import { colourAroundPage } from '../../platform/page-style';

/** True while the Christmas lights are shown. */
export const areLightsUp = live(false);
/** Counts up with each snowfall, so that it starts with an empty sky. 0 if it isn't snowing. */
export const snowfall = live(0);

let falls = 0;

export function startSnowfall(): void {
  falls += 1;
  snowfall.set(falls);
}

export const stopSnowfall = (): void => snowfall.set(0);

export function switchHolidays(isOn: boolean): void {
  decorate(isOn);
  if (isOn) showToast('Merry Christmas!', 'Holiday Theme Active 🎄', 'success');
  else showToast('Theme Off', 'Standard visuals restored.');
  state.settings = { ...state.settings, christmas: isOn };
  saveGame();
}

/** Shows the decorations that this career has switched on, and removes those of the last one. */
export function applyHolidays(): void {
  if (state.settings.christmas === true) switchHolidays(true);
  else if (areLightsUp.value) decorate(false);
}

function decorate(isOn: boolean): void {
  markPage('christmas-mode', isOn);
  areLightsUp.set(isOn);
  if (isOn) startSnowfall();
  else stopSnowfall();
  colourAroundPage(isOn ? '#7f1d1d' : '#000000');
}
