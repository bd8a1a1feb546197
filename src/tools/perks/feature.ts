import { isEnergyUnlimited, toggleMogulEnergy } from '../../core/energy';
import type { Feature } from '../../shell/features';

/** What every career has without doing anything for it, and may give up. */
export const perks: Feature = {
  tools: [
    {
      section: 'Perks',
      place: 10,
      icon: 'bolt',
      name: 'Unlimited energy',
      line: "When it's off, sessions and promotion cost energy, and you get 100 back every week.",
      isOn: isEnergyUnlimited,
      set: toggleMogulEnergy,
    },
  ],
};
