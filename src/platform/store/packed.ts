import { isInBackground } from '../page-life';
import { type Json, type Packed, wholeText } from './json';

/** In bytes. Takes a slow phone some 20 ms. */
const STEP = 65_536;

async function compressed(json: string): Promise<ArrayBuffer> {
  const { readable, writable } = new CompressionStream('gzip');
  const answer = new Response(readable).arrayBuffer();
  const writer = writable.getWriter();
  const bytes = new TextEncoder().encode(json);
  for (let at = 0; at < bytes.length; at += STEP) {
    await writer.write(bytes.subarray(at, at + STEP));
    // Leaves the phone time to react to the player. Hidden pages get no such pause: they may be ended at any moment.
    if (!isInBackground()) await new Promise((resolve) => setTimeout(resolve));
  }
  await writer.close();
  return answer;
}

/**
 * Makes texts smaller, where the browser can. That takes a moment, and a page that closes has none: then a text goes as it
 * is.
 */
export function packer(): (text: Json) => Json | Promise<Json | Packed> {
  let isClosing = false;
  const underWay = new Set<() => void>();
  addEventListener('pagehide', () => {
    isClosing = true;
    for (const giveUp of underWay) giveUp();
  });
  addEventListener('pageshow', () => {
    isClosing = false;
  });
  return (text) => {
    // In pieces, only what has changed is written again, which needs less room than a whole text.
    const isPossible = 'CompressionStream' in globalThis && 'DecompressionStream' in globalThis;
    if (isClosing || !isPossible) return text;
    const json = wholeText(text);
    return new Promise((resolve) => {
      const giveUp = () => resolve(text);
      underWay.add(giveUp);
      compressed(json)
        .then((bytes) => resolve({ json, bytes, length: bytes.byteLength }), giveUp)
        .finally(() => underWay.delete(giveUp));
    });
  };
}

/** Undefined if a part of it is missing. */
export async function unpack(stored: string | ArrayBuffer | undefined): Promise<string | undefined> {
  if (!(stored instanceof ArrayBuffer)) return stored;
  const text = new Blob([stored]).stream().pipeThrough(new DecompressionStream('gzip'));
  return new Response(text).text().catch(() => undefined);
}
