import { AppPages } from '../../../shell/phone/app-pages';
import { UnderConstruction } from '../../../shell/under-construction';
import { NightPage } from '../night/night-page';
import { way } from './way';

const Soon = () => <UnderConstruction title="Festivals" />;

/** The iOS shell hides its tab bar while it finds this id. */
export const FestivalHub = () => (
  <div id="fes-hub-fs" class="h-full">
    <AppPages
      way={way}
      pages={{
        paper: { draw: Soon },
        article: { draw: Soon },
        season: { draw: Soon },
        festival: { draw: Soon },
        history: { draw: Soon },
        night: { draw: NightPage },
      }}
    />
  </div>
);
