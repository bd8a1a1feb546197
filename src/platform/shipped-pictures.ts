interface PictureShell {
  Android?: {
    /** Returns the picture as a data URL, or something else if it doesn't exist. */
    bundledImageDataUrl?(address: string): unknown;
  };
}

const ANDROID_ASSETS = 'file:///android_asset/';

/**
 * In the phone apps, the game's pictures are files. A page may show them, but a canvas that contains one can't be
 * exported. Returns an address of the same picture without this limit. Other pictures keep their address. If the result
 * is a different one, revoke it after loading the picture.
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

/** `fetch` can't read files. Reads bytes, because a picture as text needs a third more memory. */
function fileAt(address: string): Promise<Blob | null> {
  return new Promise((resolve) => {
    const request = new XMLHttpRequest();
    request.open('GET', address);
    request.responseType = 'blob';
    request.timeout = 5_000;
    // Files have no status, so 0 means success.
    request.onload = () => resolve(request.status === 0 || request.status < 300 ? request.response : null);
    request.onerror = request.ontimeout = () => resolve(null);
    request.send();
  });
}
