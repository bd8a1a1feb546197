import { onDemand } from '../../shell/on-demand';
import { ScreenFault } from '../../shell/screen-fault';
import { useLive } from '../../ui/use-live';
import { cancelCropping, cropping } from './cropping';

const CropScreen = onDemand(async () => (await import('./crop-screen')).CropScreen);

/** Lies over the page while photos are being cut. */
export function CropLayer() {
  const job = useLive(cropping);
  return (
    job && (
      <ScreenFault name="crop" attempt={job} onLeave={cancelCropping}>
        <CropScreen />
      </ScreenFault>
    )
  );
}
