/*
 * Registers the member tools with the shell: their full views, their screens, and the rows and
 * cards of the tools page. Views, cards and sheets are loaded by dynamic imports, so their code
 * isn't needed until one is opened or drawn. A row opens a view directly, opens a sheet through
 * the one `memberTool` screen, or switches something on and off. The wires module is the exception
 * to late loading: it is imported at once, for its side effects.
 */
import { WEEKS_A_YEAR } from '../../core/calendar';
import { type NoProps, open } from '../../core/page';
import { state } from '../../core/state';
import { fetched } from '../../core/this-career';
import type { Feature } from '../../shell/features';
import { onDemand } from '../../shell/on-demand';
import { hitsLeft } from './forced-hits/range';
import { toggleVIPTheme } from './identity/gold-theme';
import './wires/wires';

/**
 * Merges these names into the interfaces of the page module, so that `open` knows them and the
 * props that go with them. A name added here also needs its entry in `views` or `screens` below.
 */
declare module '../../core/page' {
  interface Views {
    'career-snapshot': NoProps;
    'hall-of-fame': NoProps;
    'career-history': NoProps;
    'skill-editor': NoProps;
  }
  interface Screens {
    /** The result of a forced hit, with the fans that it brought. */
    forcedHit: { id: number; fans: number };
    /**
     * Carries no figures, unlike `forcedHit`: the gifts of a forced album are the constants in
     * `ALBUM_GIFTS`, whereas the fans of a forced hit depend on the level.
     */
    forcedAlbum: { id: number };
    /** Money from another career has arrived. */
    incomingWire: { dollars: number };
    /** A sheet or card of one of the member tools. */
    memberTool: { tool: MemberTool };
  }
}

/**
 * All sheets sit in one module. The loader keeps it after the first import, so later calls get the
 * same module again.
 */
const sheets = () => import('./sheets');
/**
 * The names come from the keys of `TOOLS`, so a sheet that is added or removed there changes this
 * type as well, and a row with an unknown name no longer compiles. `typeof` is used for the type
 * alone and loads nothing.
 */
export type MemberTool = keyof Awaited<ReturnType<typeof sheets>>['TOOLS'];
/**
 * Returns a function, because the rows below are built while this module loads and nothing may
 * open at that point. `tool('reach')`, for example, gives a handler that opens `memberTool` with
 * `{ tool: 'reach' }`, and the screen then calls `TOOLS.reach()`.
 */
const tool = (name: MemberTool) => () => open('memberTool', { tool: name });

/** Tools with which players change their own career. Nobody is ever led to them. */
export const memberTools: Feature = {
  views: {
    'career-snapshot': {
      draw: onDemand(async () => (await import('./reports/snapshot-view')).SnapshotView),
      full: true,
    },
    'hall-of-fame': {
      draw: onDemand(async () => (await import('./reports/hall-of-fame')).HallOfFame),
      full: true,
    },
    'career-history': {
      draw: onDemand(async () => (await import('./reports/history-view')).HistoryView),
      full: true,
    },
    'skill-editor': {
      draw: onDemand(async () => (await import('./skills/skill-editor')).SkillEditor),
      full: true,
    },
  },
  screens: {
    // `tool` is the name from the props here and hides the helper of the same name above.
    memberTool: async ({ tool }) => (await fetched(sheets())).TOOLS[tool](),
    forcedHit: async (hit) => (await fetched(sheets())).showForcedHit(hit),
    forcedAlbum: async (album) => (await fetched(sheets())).showForcedAlbum(album),
    incomingWire: async (wire) => (await fetched(sheets())).showIncomingWire(wire),
  },
  tools: [
    {
      section: 'Member rewards',
      place: 10,
      draw: onDemand(async () => (await import('./rewards/reward-card')).RewardCard),
    },
    {
      section: 'Weekly creator controls',
      place: 10,
      draw: onDemand(async () => (await import('./boosts/boost-blocks')).BoostBlocks),
    },
    {
      section: 'Creator suite',
      place: 10,
      icon: 'wand-magic-sparkles',
      name: 'Force hit',
      // A function rather than a fixed text, since the number of uses left changes during the
      // career. `executeForceHit` takes one use as soon as the player confirms, before the song is
      // out.
      line: () => `Release a song that's sure to be a hit. ${hitsLeft()} left this year.`,
      opens: tool('forceHit'),
    },
    {
      section: 'Creator suite',
      place: 20,
      icon: 'compact-disc',
      name: 'Hit album',
      line: 'Release an album that goes Platinum right away.',
      opens: tool('forceAlbum'),
    },
    {
      section: 'Creator suite',
      place: 30,
      icon: 'chart-line',
      name: 'Snapshot',
      line: 'Your whole career in numbers.',
      // Full views take no props and are opened by their own name, without the `tool` helper.
      opens: () => open('career-snapshot'),
    },
    {
      section: 'Creator suite',
      place: 40,
      icon: 'trophy',
      name: 'Hall of Fame',
      line: 'How you compare to the greatest of all time.',
      opens: () => open('hall-of-fame'),
    },
    {
      section: 'Creator suite',
      place: 50,
      icon: 'pen',
      name: 'Rebrand',
      line: 'Change your artist name.',
      opens: tool('rebrand'),
    },
    {
      section: 'Creator suite',
      place: 70,
      icon: 'globe',
      name: 'Edit reach',
      line: 'Set your fans, listeners and followers.',
      opens: tool('reach'),
    },
    {
      section: 'Creator suite',
      place: 80,
      icon: 'sliders',
      name: 'Skill editor',
      line: 'Set your seven skills.',
      opens: () => open('skill-editor'),
    },
    {
      section: 'Protection & style',
      place: 10,
      icon: 'shield-halved',
      name: 'Leak protection',
      line: 'Keep unreleased music protected.',
      // Compared with true, so a career in which the field was never set shows the switch as off.
      isOn: () => state.leakBlockEnabled === true,
      set: (isOn) => {
        state.leakBlockEnabled = isOn;
      },
    },
    {
      section: 'Protection & style',
      place: 20,
      icon: 'crown',
      name: 'Gold theme',
      line: 'Use the premium gold interface.',
      // The flag belongs to the settings, not to the career's top level like the leak protection.
      // Changing it is left to `toggleVIPTheme`.
      isOn: () => state.settings.vipTheme === true,
      set: toggleVIPTheme,
    },
    {
      section: 'Your career',
      place: 60,
      icon: 'timeline',
      name: 'Career History',
      line: 'Every release, award and tour, year by year.',
      opens: () => open('career-history'),
    },
    {
      section: 'Your career',
      place: 70,
      icon: 'gift',
      name: 'Last year, wrapped',
      line: 'The story of your last year, whenever you like.',
      // There must be a full year to look back on. In week `WEEKS_A_YEAR` the row is still hidden,
      // and it appears one week later.
      isShown: () => state.week > WEEKS_A_YEAR,
      opens: tool('lastYear'),
    },
    {
      section: 'Your music',
      place: 60,
      icon: 'address-book',
      name: 'VIP Rolodex',
      line: 'Put a film star on your next song, for $500K.',
      opens: tool('rolodex'),
    },
    {
      section: 'Cash & reach',
      place: 10,
      icon: 'right-left',
      name: 'Multiverse Transfer',
      line: 'Send cash to another of your careers.',
      opens: tool('wire'),
    },
    {
      section: 'Cash & reach',
      place: 20,
      icon: 'vault',
      name: 'Cash grants',
      line: '$100M a day, and another $100M every week you play.',
      opens: tool('grants'),
    },
    {
      section: 'Cash & reach',
      place: 30,
      icon: 'wand-sparkles',
      name: 'VIP God Editor',
      line: 'Add cash, energy, buzz and fans with one tap each.',
      opens: tool('godEditor'),
    },
    {
      section: 'Cash & reach',
      place: 40,
      icon: 'sliders',
      name: 'Live editor',
      line: 'Set cash, energy and buzz to any figure.',
      opens: tool('liveEditor'),
    },
    {
      section: 'Cash & reach',
      place: 50,
      icon: 'gift',
      name: '7-Day Reward Calendar',
      line: 'What each day of your streak brings.',
      opens: tool('calendar'),
    },
  ],
};
