import { WayBack } from '../../../shell/header/way-back';
import { onDemand } from '../../../shell/on-demand';
import { LEVEL } from '../../../shell/overlays/levels';
import { useKeyOf } from '../../../shell/overlays/use-lingering';
import { ScreenFault } from '../../../shell/screen-fault';
import { useLive } from '../../../ui/use-live';
import { visit } from './visit';

const DesignerScreen = onDemand(async () => (await import('./designer-screen')).DesignerScreen);

/** The cover designer, which lies on top of the screen that needs a cover. */
export function DesignerLayer() {
  const open = useLive(visit);
  const turn = useKeyOf(open !== null);
  // The second half of a double tap must not press what lies below.
  if (!open) return turn > 1 && <i key={turn} class="tap-shield" style={{ zIndex: LEVEL.designer }} />;
  return (
    <section class="leads-back absolute inset-0 bg-night" style={{ zIndex: LEVEL.designer }}>
      <WayBack />
      <ScreenFault name="cover designer" attempt={open.use}>
        <DesignerScreen />
      </ScreenFault>
    </section>
  );
}
