/*
 * Holds the bars at the top of Chirp's views, all built on `PageHeader`. Tabs read their selection
 * from `xState` and write it back through the setters of `way`, so the headers keep no state of
 * their own. Most offer a way out of the app and the player's picture as a shortcut to the
 * profile.
 */
import { inSense } from '../../../i18n/in-language';
import { closeApp } from '../../../shell/phone/open-app';
import { PlayerPicture } from '../pieces/account-picture';
import { ChirpIcon } from '../pieces/chirp-icon';
import { PageHeader } from '../pieces/page-header';
import { Tabs } from '../pieces/tabs';
import { type NotifTab, setChirpNotifTab, setXTab, switchXView, type XTab, xState } from '../way';
import css from './chirp.module.css';

const HOME_TABS: readonly (readonly [XTab, string])[] = [
  ['foryou', 'For You'],
  ['following', 'Following'],
];
/**
 * A function, unlike `HOME_TABS`, so that `inSense` runs at each drawing and not just once when
 * the module loads.
 */
const notifTabs = (): readonly (readonly [NotifTab, string])[] => [
  ['all', 'All'],
  ['verified', inSense('Verified', 'accounts')],
  ['mentions', 'Mentions'],
];
const CLOSE = { label: 'Close Chirp', onClick: closeApp };
/**
 * Does the same as `CLOSE`, with the same label, and differs only in the `isCross` flag.
 */
const CROSS = { ...CLOSE, isCross: true };

export const HomeHeader = () => (
  <PageHeader title="Chirp" way={CLOSE} end={<Me />}>
    <Tabs label="Feed" tabs={HOME_TABS} shown={xState.value.tab} onChoose={setXTab} />
  </PageHeader>
);

/** The field only looks like one. */
export const SearchHeader = () => (
  <PageHeader
    title={
      <p class={`bar-text ${css.search}`}>
        <ChirpIcon name="search" size={17} />
        Search Chirp
      </p>
    }
    way={CROSS}
    end={<Me ring />}
  />
);

export const NotificationsHeader = () => (
  <PageHeader title="Notifications" way={CROSS} end={<Me ring />}>
    <Tabs
      label="Notifications"
      tabs={notifTabs()}
      shown={xState.value.notifTab}
      mark={40}
      onChoose={setChirpNotifTab}
    />
  </PageHeader>
);

export const CommunitiesHeader = () => <PageHeader title="Communities" way={CROSS} end={<Me ring />} />;

/**
 * The way back leads to the profile and doesn't close the app, unlike in the other headers.
 */
export const SettingsHeader = () => (
  <PageHeader
    title="Chirp Settings"
    way={{ label: 'Back to profile', onClick: () => switchXView('profile') }}
  />
);

const Me = ({ ring }: { ring?: boolean }) => (
  <button type="button" aria-label="Your profile" onClick={() => switchXView('profile')}>
    <PlayerPicture size={32} ring={ring} />
  </button>
);
