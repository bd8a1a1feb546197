import { openPhoto, redrawDataUrl, shrinkPhoto } from '../pictures';
import { CatalogueFault } from './faults';
import { shellRequests } from './shell-requests';
import { getWithin } from './web';

interface CoverShells {
  Android?: { autoMusicCoverRequest?(url: string, id: string): void };
  webkit?: {
    messageHandlers?: { cvtAutoMusicCover?: { postMessage(message: { url: string; id: string }): void } };
  };
}

/** In bytes. */
const LARGEST = 3 * 1024 * 1024;
/** The same as for a photo that the player picks. */
const COVER = { longestEdge: 640, quality: 0.82 };

const shell = shellRequests('cover', 15_000, 'Cover download timed out.');
export const onCoverResponse = shell.answer;

const downloads = new Map<string, Promise<string>>();

/**
 * Downloads a cover and redraws it as a JPEG small enough to store. Redrawing removes anything else that the file may
 * contain. Each cover is loaded once; failed ones are tried again.
 */
export function downloadCover(address: string): Promise<string> {
  const known = downloads.get(address);
  if (known) return known;
  const download = fetchCover(address);
  downloads.set(address, download);
  download.catch(() => downloads.delete(address));
  return download;
}

function fetchCover(address: string): Promise<string> {
  const { Android, webkit } = globalThis as CoverShells;
  const ios = webkit?.messageHandlers?.cvtAutoMusicCover;
  if (Android?.autoMusicCoverRequest)
    return throughShell((id) => Android.autoMusicCoverRequest?.(address, id));
  if (ios) return throughShell((id) => ios.postMessage({ url: address, id }));
  return throughWeb(address);
}

async function throughShell(send: (id: string) => void): Promise<string> {
  const data = await shell.ask(send);
  if (!/^data:image\/(?!svg)/i.test(data)) throw new CatalogueFault('Cover download failed.');
  // Base64 writes three bytes as four letters.
  if ((data.length * 3) / 4 > LARGEST) throw new CatalogueFault('Cover file is unavailable or too large.');
  return redrawDataUrl(data, COVER).catch(notSaved);
}

const throughWeb = (address: string): Promise<string> =>
  getWithin(10_000, address, {}, async (response) => {
    if (!response.ok) throw new CatalogueFault('Cover download failed.');
    const file = await response.blob();
    if (!file.type.startsWith('image/') || file.size > LARGEST)
      throw new CatalogueFault('Cover file is unavailable or too large.');
    const photo = await openPhoto(file).catch(notSaved);
    try {
      return shrinkPhoto(photo, COVER);
    } finally {
      photo.close();
    }
  });

function notSaved(): never {
  throw new CatalogueFault('Could not save cover image.');
}
