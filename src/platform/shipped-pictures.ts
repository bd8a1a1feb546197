interface PictureShell {
  Android?: {
    /** Answers the picture as a data URL, or anything else when it has none. */
    bundledImageDataUrl?(address: string): unknown;
  };
}

const ANDROID_ASSETS = 'file:///android_asset/';

/**
 * In the phone's own apps the game's pictures are files, which a page may show but not draw into what it wants to keep.
 * Answers an address of the same picture that has no such limits; of any other picture its own. What is not the given
 * address may be an object URL, to be revoked once the picture is there.
 */
export async function drawableAddress(address: string): Promise<string> {
  if (/^(data|blob):/i.test(address)) return address;
  const url = urlOf(address);
  if (url?.protocol !== 'file:') return address;
  const picture = fromAndroid(url.href) ?? (await fileAt(url.href));
  if (picture === null) return address;
  return typeof picture === 'string' ? picture : URL.createObjectURL(picture);
}

function urlOf(address: string): URL | null {
  try {
    return new URL(address, document.baseURI);
  } catch {
    return null;
  }
}

function fromAndroid(address: string): string | null {
  if (!address.startsWith(ANDROID_ASSETS)) return null;
  try {
    const answer = (globalThis as PictureShell).Android?.bundledImageDataUrl?.(address);
    return typeof answer === 'string' && /^data:image\//i.test(answer) ? answer : null;
  } catch {
    return null;
  }
}

/** `fetch` reads no files. As bytes, because a picture written as text takes a third more of the phone's memory. */
function fileAt(address: string): Promise<Blob | null> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    request.open('GET', address);
    request.responseType = 'blob';
    request.timeout = 5_000;
    // A file has no status.
    request.onload = () => resolve(request.status === 0 || request.status < 300 ? request.response : null);
    request.onerror = request.ontimeout = () => resolve(null);
    request.send();
  });
}
