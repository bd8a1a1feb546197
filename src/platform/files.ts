import { isInFrame, isInOtherApp } from './device';
import { iosShell } from './store/shells';

/**
 * Opens the phone's file chooser. Call it first thing in the tap: phones refuse to open it later. Empty if the player
 * chooses nothing.
 */
export function chooseFiles(accept: string, several = false): Promise<File[]> {
  chooser?.remove();
  const input = document.createElement('input');
  chooser = input;
  Object.assign(input, { type: 'file', accept, multiple: several });
  // Moved off the screen rather than hidden or detached: some web views open no chooser for a hidden input, or lose the
  // choice.
  input.style.cssText = 'position: fixed; left: -9999px; opacity: 0';
  input.tabIndex = -1;
  document.body.append(input);
  return new Promise((resolve) => {
    input.onchange = input.oncancel = () => {
      input.remove();
      resolve([...(input.files ?? [])]);
    };
    input.click();
  });
}

/** The last input. Some web views don't report a cancelled choice, so it is removed when the next one opens. */
let chooser: HTMLInputElement | undefined;

interface FileShell {
  Android?: {
    exportSave?(fileName: string, text: string): unknown;
    /** Returns where the picture was saved, or an empty text if it wasn't. */
    exportImage?(fileName: string, dataUrl: string): unknown;
  };
}

const androidFiles = () => {
  const { Android } = globalThis as FileShell;
  return Android?.exportSave ? Android : null;
};

type FileExit = 'android' | 'ios' | 'browser' | 'unsure';

/** The way to save a file outside the game: one of the native shells, or a browser download. */
export function fileExit(): FileExit {
  if (androidFiles()) return 'android';
  return iosShell() ? 'ios' : browserExit();
}

/** Sites and apps that show the game may refuse a download, and the game can't find that out. */
const browserExit = () => (isInFrame() || isInOtherApp() ? 'unsure' : 'browser');

/** Saves a JSON file. Returns the place if the shell tells it. */
export function handOverFile(fileName: string, json: string): string {
  switch (fileExit()) {
    case 'android':
      return String(androidFiles()?.exportSave?.(fileName, json) ?? '');
    case 'ios':
      iosShell()?.postMessage({
        action: 'export',
        key: fileName,
        data: json,
        reqId: `export_${Date.now()}`,
      });
      return '';
    default:
      download(fileName, new Blob([json], { type: 'application/json' }));
      return '';
  }
}

/** Saves a PNG picture and returns through which way. Throws if a shell refuses. */
export function handOverPicture(fileName: string, dataUrl: string): FileExit {
  const { Android } = globalThis as FileShell;
  if (Android?.exportImage) {
    if (!Android.exportImage(fileName, dataUrl)) throw new Error('Android has not saved the picture');
    return 'android';
  }
  const ios = iosShell();
  if (ios) {
    ios.postMessage({ action: 'exportImage', key: fileName, reqId: `image_${Date.now()}`, data: dataUrl });
    return 'ios';
  }
  download(fileName, new Blob([bytesIn(dataUrl)], { type: 'image/png' }));
  return browserExit();
}

/** The content of a data URL that is written in base 64. Throws if it isn't. */
export const bytesIn = (dataUrl: string): Uint8Array<ArrayBuffer> =>
  Uint8Array.from(atob(dataUrl.slice(dataUrl.indexOf(',') + 1)), (byte) => byte.charCodeAt(0));

/** The whole file as a data URL, as careers store it. Rejects if it can't be read. */
export const readAsDataUrl = (file: Blob): Promise<string> =>
  new Promise((resolve, reject) => {
    const reader = new FileReader();
    reader.onload = () => resolve(String(reader.result));
    reader.onerror = () => reject(reader.error);
    reader.readAsDataURL(file);
  });

function download(fileName: string, file: Blob): void {
  const link = document.createElement('a');
  link.href = URL.createObjectURL(file);
  link.download = fileName;
  document.body.append(link);
  link.click();
  link.remove();
  // Some browsers only read the file once the player has agreed to the download.
  setTimeout(() => URL.revokeObjectURL(link.href), 120_000);
}
