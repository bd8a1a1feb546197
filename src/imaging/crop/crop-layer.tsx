/*
 * Shows the crop screen above the page while a crop job is set, and nothing otherwise.
 */
import { WayBack } from '../../shell/header/way-back';
import { onDemand } from '../../shell/on-demand';
import { LEVEL } from '../../shell/overlays/levels';
import { ScreenFault } from '../../shell/screen-fault';
import { useLive } from '../../ui/use-live';
import { cropping } from './cropping';

/**
 * The import stands inside a function, so loading this module doesn't load the crop screen with
 * it.
 */
const CropScreen = onDemand(async () => (await import('./crop-screen')).CropScreen);

/** The crop screen, which lies on top of the page. */
export function CropLayer() {
  const job = useLive(cropping);
  return (
    job && (
      <section class="leads-back absolute inset-0" style={{ zIndex: LEVEL.crop }}>
        <WayBack />
        <ScreenFault name="crop" attempt={job}>
          <CropScreen />
        </ScreenFault>
      </section>
    )
  );
}
