/*
 * Lists the screens of the member tools that are to be looked at, with the props and the state
 * that they need. The tools for forcing and the results of forced releases depend on what the
 * sample career holds, so they go through `when`.
 */
import { type Looks, when } from '../../../testing/looks';

const limited = { mogulInfiniteEnergy: false };

export const looks: Looks = ({ career, songOut, songAhead, albumOut, albumAhead }) => {
  // Spread order matters: `limited` comes last and overrides the career's own value, while the
  // other settings stay. The career's settings object itself isn't changed.
  const settings = { ...career.settings, ...limited };
  return [
    { screen: 'openMembershipHub', props: { tab: 'premium' }, given: { settings, isTributeWaiting: true } },
    { screen: 'career-snapshot' },
    { screen: 'hall-of-fame' },
    { screen: 'career-history' },
    { screen: 'career-history', taps: ['Firsts'] },
    { screen: 'skill-editor' },
    { screen: 'memberTool', props: { tool: 'rebrand' } },
    { screen: 'memberTool', props: { tool: 'reach' } },
    { screen: 'memberTool', props: { tool: 'rolodex' } },
    { screen: 'memberTool', props: { tool: 'wire' } },
    { screen: 'memberTool', props: { tool: 'grants' } },
    { screen: 'memberTool', props: { tool: 'godEditor' }, given: { settings } },
    { screen: 'memberTool', props: { tool: 'liveEditor' } },
    { screen: 'memberTool', props: { tool: 'calendar' } },
    { screen: 'incomingWire', props: { dollars: 2_500_000 } },
    ...when(songAhead, [{ screen: 'memberTool', props: { tool: 'forceHit' } }]),
    ...when(albumAhead, [{ screen: 'memberTool', props: { tool: 'forceAlbum' } }]),
    ...when(songOut, [{ screen: 'forcedHit', props: { id: songOut, fans: 26_400 } }]),
    ...when(albumOut, [{ screen: 'forcedAlbum', props: { id: albumOut } }]),
  ];
};
