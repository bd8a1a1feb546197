import { live } from '../../core/live';
import { saveGame, showToast } from '../../core/page';
import { state } from '../../core/state';
import { markPage } from '../../platform/page-life';
import { colourAroundPage } from '../../platform/page-style';

/** Whether lights hang above the game. */
export const areLightsUp = live(false);
/** Each fall of snow has a number and begins with an empty sky; 0 while none falls. */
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

/** As the career wants it. What hung there for the career before is taken down without a word. */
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
