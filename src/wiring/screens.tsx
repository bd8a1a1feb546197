import type { Page, Screens } from '../core/page';
import { closeLayer, showLayer } from '../shell/overlays/layers';
import { UnderConstruction } from '../shell/under-construction';

type Opener<Name extends keyof Screens> = (...args: Screens[Name]) => unknown;

/** Every screen that can be opened by name. A subsystem never imports the screen of another one. */
const openers: { [Name in keyof Screens]: Opener<Name> } = {
  underConstruction,
  openMagazineHub: () => underConstruction('Magazine'),
  openRegionalChart: () => underConstruction('Country Chart'),
  showSongDetails: () => underConstruction('Song'),
};

export const open: Page['open'] = (name, ...args) => {
  (openers[name] as Opener<typeof name>)(...args);
};

function underConstruction(title: string): void {
  const id = 'under-construction';
  showLayer(id, <UnderConstruction title={title} onBack={() => closeLayer(id)} />);
}
