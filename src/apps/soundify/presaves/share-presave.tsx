import { open } from '../../../core/page';
import { GreenButton } from '../pieces/green-button';

/** Artists can't save their own music, but they can ask their followers to. */
export const SharePresave = ({ title }: { title: string }) => (
  <GreenButton
    onClick={() =>
      open('openXCompose', { text: `Pre-saves are live for “${title}”. Save it now on Soundify.` })
    }
  >
    Share
  </GreenButton>
);
