import { type Json, type Packed, wholeText } from './json';

/** Bit by bit, so that the game goes on meanwhile. */
const through = (data: string | ArrayBuffer, change: CompressionStream | DecompressionStream): Response =>
  new Response(new Blob([data]).stream().pipeThrough(change));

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
    if (isClosing) return text;
    const json = wholeText(text);
    if (!('CompressionStream' in globalThis && 'DecompressionStream' in globalThis)) return json;
    return new Promise((resolve) => {
      const giveUp = () => resolve(text);
      underWay.add(giveUp);
      through(json, new CompressionStream('gzip'))
        .arrayBuffer()
        .then((bytes) => resolve({ json, bytes, length: bytes.byteLength }), giveUp)
        .finally(() => underWay.delete(giveUp));
    });
  };
}

/** Undefined if a part of it is missing. */
export async function unpack(stored: string | ArrayBuffer | undefined): Promise<string | undefined> {
  if (!(stored instanceof ArrayBuffer)) return stored;
  return through(stored, new DecompressionStream('gzip'))
    .text()
    .catch(() => undefined);
}
