import { open } from '../../../core/page';
import { PlainButton } from '../../../ui/plain-button';

/** Artists can't save their own music, but they can ask their followers to. */
export const SharePresave = ({ title }: { title: string }) => (
  <PlainButton
    onClick={() =>
      open('openXCompose', { text: `Pre-saves are live for “${title}”. Save it now on Soundify.` })
    }
  >
    Share
  </PlainButton>
);
