/*
 * Ties the page names of the cinema hub to the components that draw them, and puts four of them on
 * the tab bar. Pages and tabs share one `way`, so a name passed to `way.visit` or `way.goToTab`
 * elsewhere in the hub has to be a key here.
 */
import { AppPages } from '../../../shell/phone/app-pages';
import { AppTabs } from '../../../shell/phone/app-tabs';
import { AuditionPage } from './audition-page';
import { AwardsPage } from './awards-page';
import { FilmPage } from './film-page';
import { HomePage } from './home-page';
import { NetwatchPage } from './netwatch-page';
import { LeavePage, ProductionPage } from './production-page';
import { ProfilePage } from './profile-page';
import { ResultsPage } from './results-page';
import { RolePage } from './role-page';
import { SeriesPage } from './series-page';
import { StudioPage } from './studio-page';
import { way } from './way';

/**
 * The first word of each tab must be a key of `pages`. The four tabs are exactly the pages without
 * `full`. Renaming a page means changing its key, its tab if it has one, and the calls that visit
 * it.
 */
export const CinemaHub = () => (
  <AppPages
    way={way}
    pages={{
      home: { draw: HomePage },
      audition: { draw: AuditionPage },
      netwatch: { draw: NetwatchPage },
      profile: { draw: ProfilePage },
      role: { draw: RolePage, full: true, hasDock: true },
      production: { draw: ProductionPage, full: true },
      leaving: { draw: LeavePage, full: true },
      studio: { draw: StudioPage, full: true, hasDock: true },
      film: { draw: FilmPage, full: true },
      results: { draw: ResultsPage, full: true },
      series: { draw: SeriesPage, full: true },
      awards: { draw: AwardsPage, full: true, hasDock: true },
    }}
  >
    <AppTabs
      way={way}
      label="Cinema"
      tabs={[
        ['home', 'HOME', 'house'],
        ['audition', 'AUDITION', 'video'],
        ['netwatch', 'NETWATCH', 'circle-play'],
        ['profile', 'PROFILE', 'circle-user'],
      ]}
    />
  </AppPages>
);
