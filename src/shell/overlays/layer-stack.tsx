/*
 * Draws the open layers in the order of `layers`, each as a full-screen dialog at its own level.
 * `closeLayer` marks a layer as leaving, and the timer here removes it once the animation has had
 * its time.
 */
import { useEffect } from 'preact/hooks';
import { useLive } from '../../ui/use-live';
import { ScreenFault } from '../screen-fault';
import { closeLayer, type Layer, layers, removeLayer } from './layers';
import './overlays.css';
import { useDialog } from './use-dialog';
import { useKeyOf } from './use-lingering';

export function Layers() {
  return useLive(layers).map((layer) => <FullScreen key={layer.id} layer={layer} />);
}

function FullScreen({ layer }: { layer: Layer }) {
  const { id, content, level, runsToItsEnd, isLeaving } = layer;
  // For a layer that runs to its end, the callback stops at `runsToItsEnd` and never reaches
  // `closeLayer`.
  const screen = useDialog<HTMLElement>(!isLeaving && content, level, () => runsToItsEnd || closeLayer(id));
  // `removeLayer` looks for this very object. That works because `closeLayer` ignores a layer that
  // is already leaving and so doesn't replace it while the timer runs.
  useEffect(() => {
    if (!isLeaving) return;
    const timer = setTimeout(() => removeLayer(layer), 200);
    return () => clearTimeout(timer);
  }, [isLeaving]);
  return (
    <section
      ref={screen}
      key={useKeyOf(content)}
      id={id}
      role="dialog"
      aria-modal="true"
      tabIndex={-1}
      class={`layer absolute inset-0 overflow-y-auto bg-night outline-none ${isLeaving ? 'layer-leaves' : ''}`}
      style={{ zIndex: level }}
      inert={isLeaving}
    >
      <ScreenFault name={id}>{content}</ScreenFault>
    </section>
  );
}
