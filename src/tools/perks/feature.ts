/*
 * Registers the perks with the shell: two full pages and the entries that lead to them, to other
 * screens or to a switch. Entries with `isOn` and `set` are switches, while those with `opens`
 * take the player elsewhere. Where a line depends on the career it is a function, so that it can
 * be worked out anew. The pages and sheets are imported only on demand.
 */
import { isLevelFixed } from '../../career/levels/fixed-level';
import { currentLevel } from '../../career/levels/level-up';
import { isEnergyUnlimited, toggleMogulEnergy } from '../../core/energy';
import { type NoProps, open } from '../../core/page';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import { sentence } from '../../i18n/sentence';
import type { Feature } from '../../shell/features';
import { isLookPlatinum, toggleMogulTheme } from '../../shell/look/career-look';
import { currentTheme, THEMES } from '../../shell/look/themes';
import { onDemand } from '../../shell/on-demand';
import { SOCIAL_LAYOUTS, socialLayout } from '../../shell/social/layout';

/**
 * This adds the two names to the known views, so that `open` accepts them with no props. They must
 * be the same as the keys under `views` below.
 */
declare module '../../core/page' {
  interface Views {
    'contract-tools': NoProps;
    'career-level': NoProps;
  }
}

/**
 * Both style sheets share this module. It is loaded when one of them is first opened, and later
 * imports get the same module back.
 */
const sheets = () => fetched(import('./looks-sheets'));

/** What every career has without doing anything for it, and what its player may decide about it. */
export const perks: Feature = {
  views: {
    'contract-tools': {
      draw: onDemand(async () => (await import('./contract-view')).ContractView),
      full: true,
    },
    'career-level': { draw: onDemand(async () => (await import('./level-view')).LevelView), full: true },
  },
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
    {
      section: 'Perks',
      place: 20,
      icon: 'building-columns',
      name: 'No taxes',
      line: 'Neither your income nor your wealth is taxed.',
      // There is nothing to switch here, so the entry leads to the bank instead.
      opens: () => open('bank'),
    },
    {
      section: 'Your career',
      place: 20,
      icon: 'ranking-star',
      name: 'Career level',
      // The level is read at each call, so the text follows both a rise and a change between fixed
      // and free.
      line: () =>
        isLevelFixed()
          ? sentence`You stay at level ${currentLevel().level}.`
          : sentence`Level ${currentLevel().level}. You can choose another one.`,
      opens: () => open('career-level'),
    },
    {
      section: 'Your career',
      place: 30,
      icon: 'file-signature',
      name: 'Contract tools',
      // The entry stays for independent careers too, and only its line changes. The page it opens
      // can show a career without a deal.
      line: () => (state.label.signed ? 'Change your deal, or leave it.' : "You're already independent."),
      opens: () => open('contract-tools'),
    },
    {
      section: 'Style',
      place: 10,
      icon: 'gem',
      name: 'Platinum look',
      line: "When it's off, buttons are flat and covers don't glow.",
      isOn: isLookPlatinum,
      set: toggleMogulTheme,
    },
    {
      section: 'Style',
      place: 20,
      icon: 'palette',
      name: 'Colors',
      line: () => THEMES[currentTheme()],
      // The opener is part of the module that is loaded on demand, so it can be called only after
      // the import has resolved.
      opens: async () => (await sheets()).openThemes(),
    },
    {
      section: 'Style',
      place: 30,
      icon: 'table-cells-large',
      name: 'Social Hub layout',
      // The title comes from the table of layouts, looked up by the one in use, so the entry names
      // the present choice.
      line: () => SOCIAL_LAYOUTS[socialLayout()].title,
      opens: async () => (await sheets()).openSocialLayoutEditor(),
    },
  ],
};
