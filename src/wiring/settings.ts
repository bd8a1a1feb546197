/*
 * Hands the settings screen its content in one call that runs when this module is imported, so
 * nothing is exported. The front page is groups of rows, and a row with `opens` leads to the
 * section whose `title` is the same text, so change both together. A tap calls `run`, while a
 * switch reads its position with `isOn` and passes the new one to `set`. The subsystems keep the
 * values, mostly in `state.settings`. What can change during play is therefore given as a function
 * that reads it when asked, not as a value fixed at import.
 */
import { toggleNPCChirps } from '../apps/chirp/settings/account-settings';
import { exportSaveBackup, triggerImportBackup } from '../boot/backup/backups';
import { saveNowFromSettings } from '../boot/backup/save-now';
import { requestDeleteArtist } from '../boot/slots/delete-question';
import { openSlotManager } from '../boot/slots/slot-manager';
import { returnToMainMenu } from '../boot/switch-career';
import { toggleAutoSubmit } from '../career/awards/auto-submit';
import { AutoSubmitModes } from '../career/awards/auto-submit-modes';
import { open } from '../core/page';
import { state } from '../core/state';
import { hasLanguages } from '../i18n/language';
import { isCropOn, switchCrop } from '../imaging/crop/cropping';
import { isFromStore, isIOS, openStoreReview } from '../platform/links';
import { openGameGuide } from '../shell/guide/game-guide';
import { openGuideHub } from '../shell/guide/guide-hub-panel';
import { FontAndTextSize } from '../shell/look/font-and-text-size';
import { switchHolidays } from '../shell/look/holidays';
import { onDemand } from '../shell/on-demand';
import { setPerformanceProfile } from '../shell/performance/apply-perf-mode';
import { PROFILES, performanceProfile } from '../shell/performance/profile';
import {
  changeHomeBackground,
  homeBackgroundStatus,
  removeHomeBackground,
} from '../shell/phone/home-background';
import { provideSettings } from '../shell/settings/settings-rows';

/**
 * Returns a reader, not the value, so the switch follows `state.settings` even after that object
 * has been replaced, as `pauseNotifications` does. The comparison with `true` makes a flag that
 * was never set count as off: `undefined` gives false.
 */
const careerSwitch = (name: 'notificationsOff' | 'disableNPCChirps') => () => state.settings[name] === true;

/**
 * Stores a new settings object instead of changing the old one, and the spread keeps the other
 * settings. True means paused, so a caller that thinks in "notifications on" has to turn the value
 * round first, as the Gameplay row does.
 */
const pauseNotifications = (isOn: boolean): void => {
  state.settings = { ...state.settings, notificationsOff: isOn };
};

/** All settings, with the subsystems that keep them. */
provideSettings({
  front: [
    [
      { icon: 'house', label: 'Main Menu', run: returnToMainMenu },
      {
        icon: 'bell-slash',
        label: 'Pause notifications',
        isOn: careerSwitch('notificationsOff'),
        set: pauseNotifications,
      },
      { icon: 'sliders', label: 'General settings', opens: 'Gameplay' },
    ],
    [
      { icon: 'moon', label: 'Appearance', detail: 'Font, text size and background', opens: 'Appearance' },
      {
        icon: 'language',
        label: 'Language',
        opens: 'Language & Translation',
        isShown: hasLanguages,
      },
      { icon: 'gauge', label: 'Performance', opens: 'Performance' },
      {
        icon: 'crown',
        label: 'Memberships',
        // The screen is asked for by name, so its code needs no import here. The second argument
        // goes along to it and picks the tab.
        run: () => open('openMembershipHub', { tab: 'premium' }),
      },
    ],
    [
      { icon: 'floppy-disk', label: 'Save & backup', opens: 'Save & Backup' },
      { icon: 'circle-question', label: 'Help & support', opens: 'Help & Support' },
      { icon: 'ghost', label: 'Past careers', run: () => open('past-lives') },
    ],
  ],
  sections: [
    {
      title: 'Gameplay',
      rows: [
        {
          icon: 'bell',
          label: 'Pop-up Notifications',
          detail: 'Show toast alerts during gameplay',
          // Shows the same flag as "Pause notifications" on the front page, but the other way
          // round. A career without the flag has pop-ups on: `undefined` is turned into true.
          isOn: () => !state.settings.notificationsOff,
          // Turning this on passes true, which becomes `pauseNotifications(false)` and stores
          // `notificationsOff: false`. Without the `!`, the switch would jump back to where it
          // was, because `isOn` turns the flag round as well.
          set: (isOn) => pauseNotifications(!isOn),
        },
        {
          icon: 'trophy',
          label: 'Auto-Submit to Awards',
          id: 'autosubmit-toggle',
          detail: 'If you run out of time, the game enters you automatically before submissions close',
          // A missing flag counts as off. The next row uses the same condition, so keep the two
          // alike.
          isOn: () => state.settings.autoSubmitAwards === true,
          set: toggleAutoSubmit,
        },
        {
          icon: 'ranking-star',
          label: 'What to enter',
          // Choosing what to enter only matters while the game enters by itself, so this row
          // depends on the switch above. It is a function because the answer changes when that
          // switch is tapped. `draws` gives the row a component of its own instead of a tap or a
          // switch.
          isShown: () => state.settings.autoSubmitAwards === true,
          draws: AutoSubmitModes,
        },
        {
          icon: 'comment-slash',
          label: "Stop other people's posts",
          detail: "The weekly posts about charts and releases stop, and fans don't review your music.",
          isOn: careerSwitch('disableNPCChirps'),
          set: toggleNPCChirps,
        },
        {
          icon: 'layer-group',
          label: 'Artist packs',
          detail: "Choose who's in the industry.",
          // The arrow matters: a bare `open('openArtistPacks')` would open the screen while this
          // table is being built.
          run: () => open('openArtistPacks'),
        },
        {
          icon: 'crop-simple',
          label: 'Crop screen',
          detail: 'Crop your photos before you use them.',
          isOn: isCropOn,
          set: switchCrop,
        },
      ],
    },
    {
      title: 'Appearance',
      first: FontAndTextSize,
      rows: [
        {
          icon: 'snowflake',
          label: 'Holiday decorations',
          id: 'christmas-switch',
          detail: 'Falling snow and a string of lights',
          // The flag is stored under `christmas`, although the label speaks of holidays. Renaming
          // the field would lose the choice in careers that already have it.
          isOn: () => state.settings.christmas === true,
          set: switchHolidays,
        },
        {
          icon: 'image',
          label: 'Custom Background',
          id: 'home-bg-status',
          detail: homeBackgroundStatus,
          run: changeHomeBackground,
        },
        {
          icon: 'rotate-left',
          label: 'Remove Background',
          detail: 'Reset to default dark theme',
          run: removeHomeBackground,
        },
      ],
    },
    {
      title: 'Language & Translation',
      first: onDemand(async () => (await import('../shell/language/language-grid')).LanguageGrid),
      rows: [],
    },
    {
      title: 'Performance',
      rows: [
        {
          icon: 'gauge',
          label: 'Visual effects',
          // Looked up anew at each call, so the line changes with the choice: after 'speed' is
          // chosen, it is `PROFILES.speed.line`. The choices below are built once at import as
          // pairs of id and name, and `as const` keeps the ids narrow enough to be keys of
          // `PROFILES`.
          detail: () => PROFILES[performanceProfile()].line,
          choices: (['auto', 'quality', 'speed'] as const).map((id) => [id, PROFILES[id].name]),
          chosen: performanceProfile,
          choose: setPerformanceProfile,
        },
      ],
    },
    {
      title: 'Save & Backup',
      rows: [
        {
          icon: 'floppy-disk',
          label: 'Save Now',
          detail: 'Force-write your progress immediately',
          run: saveNowFromSettings,
        },
        {
          icon: 'file-export',
          label: 'Export Backup',
          detail: 'Download a copy of your game to keep safe',
          // The arrow calls the export without arguments, whatever the row may hand to `run`.
          run: () => exportSaveBackup(),
        },
        {
          icon: 'file-import',
          label: 'Restore Backup',
          detail: 'Recover your game from an exported file',
          // Call this directly in the tap, or the phone refuses to open the file chooser.
          run: () => triggerImportBackup(),
        },
        { icon: 'layer-group', label: 'Switch career', run: openSlotManager },
        {
          icon: 'box-archive',
          label: 'Save Slots',
          detail: 'Under Development',
          // This name is a key in `views.ts`, where the view is imported on demand, so the
          // settings don't bring its code with them. "Switch career" above calls its function
          // directly instead.
          run: () => open('save-slots'),
        },
        {
          icon: 'trash',
          label: 'Delete Artist',
          detail: 'Permanently erase all progress',
          run: requestDeleteArtist,
          danger: true,
        },
      ],
    },
    {
      title: 'Help & Support',
      rows: [
        {
          icon: 'book-open',
          label: 'How to Play',
          detail: 'Read guide or take the interactive tour',
          run: openGuideHub,
        },
        {
          icon: 'lightbulb',
          label: 'Game Guide',
          detail: 'The basics on one page',
          run: openGameGuide,
        },
        {
          icon: 'code-branch',
          label: 'Dev Log',
          detail: 'New features and bug fixes',
          // Opened by name, like the other screens that this table doesn't import.
          run: () => open('dev-log'),
        },
        {
          icon: 'star',
          label: isIOS() ? 'Rate on App Store' : 'Rate on Play Store',
          id: 'rate-store-label',
          isShown: isFromStore,
          run: openStoreReview,
        },
      ],
    },
  ],
});
